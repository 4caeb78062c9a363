"""The small figures: one atlas with all parts of a member, and a file that tells how they move.

`skeleton.json` is the same for all; only the pictures differ. Its unit is a fifth of a pixel on the screen.
The file of a figure is in pixels of the screen, at the size in which the figure stands there:

    scale   pixels of the atlas for one pixel of the figure
    parts   back to front: name, parent, joint `at` in the parent, `upright` for things that do not turn with the
            hand, and `looks`: for each the `rect` in the atlas and the joint in it (`pivot`), in pixels of the atlas
    clips   `length` in seconds, `order` of the parts from back to front (others are hidden),
            `looks`: part -> [[second, look]], `tracks`: "part.channel" -> [[second, value]]

Channels: r degrees, x and y pixels, sx and sy scale, a alpha. Between two keys a value goes along a cosine.
A joint moves and turns with its parent; the parent's sy also scales the height of the joint."""
import json
from pathlib import Path

from ..render import measure, render
from .bodies import part, thing
from .doll import Doll

FILE = Path(__file__).with_name("skeleton.json")
SKELETON = json.loads(FILE.read_text())
UNIT = 0.2  # pixels on the screen
ZOOM, CROWD = 0.42, 0.36  # pixels of the atlas for a unit; of guests, who are many
SPACE, WIDTH = 2, 1024  # between the parts; of the atlas
UNSEEN = "delicious", "sleep"  # faces that no guest makes


def is_guest(m):
    return "human" in m


def density(m):
    return CROWD if is_guest(m) else ZOOM


def looks(m):
    """All pictures of a figure: (part, look) and how it is drawn, its joint at (0, 0)."""
    guest = is_guest(m)
    for name, about in SKELETON["parts"].items():
        kind = "leg" if name.startswith("leg") else name
        for look in about.get("looks", [""]):
            if guest and look in UNSEEN:
                continue
            yield (name, look), lambda p, kind=kind, look=look: part(p, m, kind, look or "small")
    for name, about in {} if guest else SKELETON["props"].items():
        options = {key: value for key, value in about.items() if key in ("icon", "size", "turn", "grip", "flip")}
        yield (name, ""), lambda p, options=options: thing(p, **options)


def pack(sizes):
    """Lays boxes in rows, high ones first. Returns their places and the height of all."""
    places, x, y, row = {}, 0, 0, 0
    for key, (w, h) in sorted(sizes.items(), key=lambda one: -one[1][1]):
        if x + w > WIDTH:
            x, y, row = 0, y + row + SPACE, 0
        places[key], x, row = (x, y), x + w + SPACE, max(row, h)
    return places, y + row


def atlas(m):
    """The picture with all parts, and for each its rectangle and joint."""
    drawn, half, zoom = dict(looks(m)), 800, density(m)
    probes = []
    for draw in drawn.values():
        probe = Doll(2 * half, 2 * half, zoom=zoom)
        with probe.group(f"translate({half} {half})"):
            draw(probe)
        probes.append(probe)
    boxes = dict(zip(drawn, measure(probes)))
    places, height = pack({key: (w, h) for key, (_, _, w, h) in boxes.items()})
    picture, found = Doll(WIDTH, height), {}
    for key, (left, top, w, h) in boxes.items():
        x, y = places[key]
        pivot = half * zoom - left, half * zoom - top
        with picture.group(f"translate({x + pivot[0]:.2f} {y + pivot[1]:.2f}) scale({zoom})"):
            drawn[key](picture)
        found[key] = dict(rect=[x, y, w, h], pivot=[round(v, 2) for v in pivot])
    return picture, found


def bones(found, size):
    parts = []
    for name, about in (SKELETON["parts"] | SKELETON["props"]).items():
        at = [round(v * UNIT * size, 2) for v in about["at"]]
        own = {look or "normal": place for (owner, look), place in found.items() if owner == name}
        if not own:
            continue
        parts.append(dict(name=name, parent=about["parent"], at=at, looks=own))
        if name in SKELETON["props"]:
            parts[-1]["upright"] = True
    return parts


def clips(found, size):
    """What a figure can do with the pictures it has: guests neither cook nor eat here."""
    result, shown = {}, found.keys() | {(name, "") for name, _ in found}
    for name, clip in SKELETON["clips"].items():
        needs = {(owner, "") for owner in clip.get("order", [])}
        needs |= {(owner, look) for owner, changes in clip["looks"].items() for _, look in changes}
        if not needs <= shown:
            continue
        tracks = {}
        for channel, keys in clip["tracks"].items():
            unit = UNIT * size if channel[-2:] in (".x", ".y") else 1
            tracks[channel] = [[t, round(value * unit, 3)] for t, value in keys]
        order = clip.get("order", list(SKELETON["parts"]))
        result[name] = dict(length=clip["length"], order=order, looks=clip["looks"], tracks=tracks)
    return result


def draw(inputs, outputs, m):
    """A picture and a file for one member or guest."""
    picture, found = atlas(m)
    size = m.get("size", 1)
    about = dict(scale=round(density(m) / UNIT / size, 4), parts=bones(found, size), clips=clips(found, size))
    render([(picture, outputs[0])])
    outputs[1].write_text(json.dumps(about, separators=(",", ":")))
