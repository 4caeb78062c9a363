"""Large pictures and icons of the members of the cast."""
import json

from ..render import measure, render
from .bodies import standing, standing_face
from .doll import Doll
from .faces import MOODS

W, H, FEET = 880, 1000, (440, 975)  # a standing picture, and where its feet are
STANDINGS = "normal", "cheer", "calm"


def canvas():
    return Doll(W, H)


def on_floor(p):
    return p.group(f"translate({FEET[0]} {FEET[1]})")


def base(m, pose):
    p = canvas()
    with on_floor(p):
        standing(p, m, pose)
    return p


def mood(m, name):
    p = canvas()
    with on_floor(p):
        standing_face(p, m, name)
    return p


def whole(m, pose="normal", name="smile"):
    p = canvas()
    with on_floor(p):
        standing(p, m, pose)
        standing_face(p, m, name)
    return p


def icon(m, size, top):
    """A bust or a face, looking straight ahead; `size` and `top` choose the part of the standing picture."""
    p = Doll(256, 256)
    with p.group(f"scale({256 / size:.4f}) translate({size / 2} {-top})"):
        standing(p, m, "plain")
        standing_face(p, m, "normal", "plain")
    return p


def bust(m):
    return icon(m, 600, -900 if m.get("hat") == "toque" else -860)


def head(m):
    """With all of a tall hat; the face is smaller then."""
    [(_, highest, _, _)] = measure([base(m, "plain")])
    top = min(-815, highest - FEET[1] - 8)
    return icon(m, -345 - top, top)


def draw(inputs, outputs, m):
    """All that lies in the bundle of a member: bodies, faces, and where their feet are."""
    *pictures, notes = outputs
    names = [file.stem.removeprefix(f"sc_{m['asset']}_") for file in pictures]
    drawn = [base(m, name[5:]) if name.startswith("base_") else mood(m, name) for name in names]
    render(zip(drawn, pictures))
    notes.write_text(json.dumps({file.stem: dict(size=(W, H), pivot=FEET) for file in pictures}))


def files(m):
    """The names of the pictures that `draw` makes."""
    return [f"sc_{m['asset']}_{name}.png" for name in [f"base_{pose}" for pose in STANDINGS] + list(MOODS)]


def draw_icons(inputs, outputs, m):
    """Bust and face."""
    render(zip([bust(m), head(m)], outputs))


def draw_interface(inputs, outputs, m):
    """The whole figure and its face, for screens that show before any bundle is there."""
    render(zip([whole(m), head(m)], outputs))
