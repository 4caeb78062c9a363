"""The soft shapes that all members of the cast are made of.

Heads use the units of the picture set, 32 x 32. Bodies use pixels of the standing picture: feet at (0, 0), up is
negative. Shade is violet here, as on the heads of the set."""
import math
import re

from ..paint import Picture, mix

INK = "#3a1c2c"
GOLD = "#ffd25a"
TORSO = (
    "M-60 -405C-104 -400 -118 -352 -124 -300C-131 -244 -146 -190 -140 -150C-134 -112 -70 -104 0 -104"
    "C70 -104 134 -112 140 -150C146 -190 131 -244 124 -300C118 -352 104 -400 60 -405Z"
)
SIDES = (-1, 1)
# How soft a thing is: large, middle and small parts of the body; heads and fine parts of heads
LARGE, MIDDLE, SMALL = (14, 0.4, 0.42), (8, 0.4, 0.42), (4, 0.35, 0.45)
HEAD, FINE = (1.3, 0.35, 0.4), (0.5, 0.35, 0.5)


def light(colour, t=0.3):
    return mix(colour, "#fff4e8", t)


def dark(colour, t=0.3):
    return mix(colour, "#3c1a52", t)


def pair(d, axis=0):
    """A path and its mirror image; its points are written as "x y", its commands are capitals."""
    return d + re.sub(r"(-?[\d.]+) (-?[\d.]+)", lambda point: f"{2 * axis - float(point[1]):g} {point[2]}", d)


def tube(start, bend, end, a, b):
    """Outline of a bent tube with round ends, `a` wide at its start and `b` at its end."""
    left, right = [], []
    for i in range(15):
        t = i / 14
        u, half = 1 - t, (a + (b - a) * t) / 2
        x, y = (u * u * start[j] + 2 * u * t * bend[j] + t * t * end[j] for j in (0, 1))
        dx, dy = (u * (bend[j] - start[j]) + t * (end[j] - bend[j]) for j in (0, 1))
        length = math.hypot(dx, dy) or 1
        left.append((x - dy * half / length, y + dx * half / length))
        right.insert(0, (x + dy * half / length, y - dx * half / length))
    text = lambda points: "L".join(f"{x:.1f} {y:.1f}" for x, y in points)
    return (
        f"M{text(left)}A{b / 2} {b / 2} 0 0 0 {text(right[:1])}L{text(right)}A{a / 2} {a / 2} 0 0 0 {text(left[:1])}Z"
    )


class Doll(Picture):
    def lit(self, kind):
        """Options of a shape or a group with the light of the set."""
        return dict(filter=self.soft(*kind, tint="#55206e", margin="12%"))

    def form(self, d, colour, kind=LARGE):
        """A soft shape of one colour."""
        fill = self.linear(light(colour, 0.18), colour, dark(colour, 0.16), x1=0.3, x2=0.6)
        self.path(d, fill, **self.lit(kind))

    def dots(self, spots, r, colour):
        with self.group(**self.lit(SMALL)):
            for x, y in spots:
                self.ellipse(x, y, r, r, colour)

    def on_torso(self):
        """A group that is cut off at the edge of the body."""
        return self.group(clip_path=self.clip(TORSO))
