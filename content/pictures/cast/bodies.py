"""Whole members of the cast: the standing picture, its faces and the parts of the small figure."""
import math

from .clothes import TAILS, back, dress, front, neck_shade, pack, wears
from .doll import MIDDLE, SIDES, SMALL, light, tube
from .faces import face
from .heads import head

# Elbow and wrist of the arm at the right of the picture
POSES = {
    "down": ((158, -290), (166, -222)),
    "hip": ((214, -262), (146, -212)),
    "wave": ((186, -256), (232, -338)),
    "cheer": ((226, -318), (262, -424)),
    "chest": ((196, -246), (108, -262)),
    "hold": ((160, -270), (214, -300)),
    "tray": ((170, -262), (236, -312)),
    "small": ((122, -280), (116, -226)),  # of the small figure, hanging and bent at the elbow
    "bent": ((168, -262), (176, -330)),
}


def on_neck(p, m, size=1, lean=0):
    """A group in the units of the head, its chin at the neck."""
    s = 14.6 * m.get("head", 1) * size
    move = f"translate({-16 * s:.2f} {-368 - m.get('chin', 29.6) * s:.2f}) scale({s:.3f})"
    return p.group(f"rotate({lean} 0 -380) {move}")


def leg(p, m, x):
    p.form(tube((x, -140), (x * 1.03, -90), (x * 1.03, -52), 100, 88), m["trousers"])
    shoe = f"M{x - 54} -22C{x - 58} -66 {x + 62} -66 {x + 58} -22C{x + 56} 2 {x - 52} 2 {x - 54} -22Z"
    p.form(shoe, m["shoes"], MIDDLE)


class Arm:
    """Sleeve, cuff and paw; `side` is 1 at the right of the picture."""

    def __init__(self, m, side, pose):
        self.m, self.side, self.pose = m, side, pose
        self.elbow, self.wrist = ((side * x, y) for x, y in POSES[pose])
        self.hand = self.along(36)
        self.outline = tube((side * 96, -346), self.elbow, self.wrist, 78, 64)

    def along(self, distance):
        """A point beyond the wrist, in the direction of the lower arm."""
        (ex, ey), (wx, wy) = self.elbow, self.wrist
        length = math.hypot(wx - ex, wy - ey)
        return wx + (wx - ex) / length * distance, wy + (wy - ey) / length * distance

    def shadow(self, p):
        p.path(self.outline, "#4a1c66", opacity=0.4, filter=p.blur(6))

    def sleeve(self, p):
        colour = self.m.get("sleeve", self.m["cloth"])
        p.form(self.outline, colour, MIDDLE)
        cuff = tube(self.along(-4), self.along(6), self.along(16), 68, 66)
        p.form(cuff, self.m.get("cuff", light(colour)), SMALL)

    def paw(self, p):
        p.ellipse(*self.hand, 34, 33, self.m["fur"], **p.lit(MIDDLE))
        if self.pose not in ("down", "small", "bent"):
            x, y = self.along(44)
            x, y = x - self.side * 22, y - 14
            p.ellipse(
                x, y, 13, 17, self.m["fur"], transform=f"rotate({self.side * -30} {x:.1f} {y:.1f})", **p.lit(SMALL)
            )


def thing(p, icon, size, at=(0, 0), grip=(16, 16), turn=0, flip=False, side=1):
    """A thing of the set, held at the point `grip` of its picture."""
    s, (x, y) = size / 32, at
    mirror = -side * s if flip else side * s
    move = (
        f"translate({x:.2f} {y:.2f}) rotate({side * turn}) scale({mirror:.3f} {s:.3f})"
        f" translate({-grip[0]} {-grip[1]})"
    )
    with p.group(move):
        p.symbol(icon)


def hold(p, what, at, side):
    if what.get("tray"):
        x, y = at
        p.ellipse(x, y - 26, 104, 17, "#b9b4cc", **p.lit(SMALL))
        p.ellipse(x, y - 30, 90, 10, "#dcd8ea")
        thing(p, what["icon"], what["size"], (x, y - 28), (16, 30), what["turn"], side=side)
    else:
        thing(p, what["icon"], what["size"], at, what["grip"], what["turn"], what.get("flip"), side)


def build(m):
    """How broad a member is. Its head keeps its size."""
    return f"scale({m.get('build', 1)} 1)"


def lean(m, pose):
    return 0 if pose == "plain" else m.get("lean", 0)


def standing(p, m, pose="normal"):
    """The large picture without its face.

    Poses: normal, with a thing in one hand; cheer, one hand up and one at the hip; calm, both down; plain, for icons."""
    side = -1 if m.get("side") == "left" else 1
    held = m["hold"] if pose == "normal" else None
    arms = dict(cheer=("cheer", "hip"), calm=("down", "down"), plain=("down", "down")).get(pose)
    busy, free = arms or ("tray" if held.get("tray") else "hold", m.get("free", "down"))
    busy, free = Arm(m, side, busy), Arm(m, -side, free)
    p.ellipse(0, -4, 190, 20, "#6b4a7a", opacity=0.25, filter=p.blur(6))
    with p.group(build(m)):
        if wears(m, "backpack"):
            pack(p, m)
        elif m.get("tail") in ("long", "bushy"):
            with p.group(f"scale({side} 1)"):
                TAILS[m["tail"]](p, m)
        for foot in SIDES:
            leg(p, m, foot * 60)
        dress(p, m)
        with p.on_torso():
            busy.shadow(p)
            free.shadow(p)
        neck_shade(p, 0.42)
        busy.sleeve(p)
        free.sleeve(p)
    with on_neck(p, m, lean=lean(m, pose)):
        head(p, m)
    if held:
        x, y = busy.hand
        hold(p, held, (x * m.get("build", 1), y), side)
    with p.group(build(m)):
        busy.paw(p)
        free.paw(p)


def standing_face(p, m, mood, pose="normal"):
    """Lies over the standing picture at the same place."""
    with on_neck(p, m, lean=lean(m, pose)):
        face(p, m, mood)


def part(p, m, name, look=""):
    """A part of the small figure, its joint at (0, 0)."""
    if name == "head":
        with p.group("translate(0 380)"), on_neck(p, m, 1.2):
            head(p, m, look == "back")
            if look != "back":
                face(p, m, look)
    elif name == "body":
        with p.group(f"translate(0 130) {build(m)}"):
            back(p, m) if look == "back" else front(p, m)
    elif name == "leg":
        with p.group("translate(0 140)"):
            leg(p, m, 0)
    else:
        side = -1 if name == "arm_l" else 1
        arm = Arm(m, side, look)
        with p.group(f"translate({side * -96} 346)"):
            arm.sleeve(p)
            arm.paw(p)
