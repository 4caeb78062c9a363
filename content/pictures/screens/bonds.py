"""The plant of a bond: a heart flower in a pot, one picture for each of the seven levels; and a pink heart."""
from math import cos, radians, sin

from ..paint import dark
from ..places import Place

GREEN, STEM = "#6fbf5a", "#5aa04c"
# leaves: height above the earth, side, length, angle; flowers: x, y, size, angle; stem: how tall
LEVELS = {
    1: ([(16, -1, 46, 34), (18, 1, 50, 38)], [], 18),
    2: ([(52, -1, 88, 24), (60, 1, 92, 28)], [], 60),
    3: ([(44, -1, 100, 8), (52, 1, 104, 12), (116, -1, 88, 38), (124, 1, 92, 42)], [], 124),
    4: ([(36, -1, 116, 2), (44, 1, 120, 6), (104, -1, 104, 26), (112, 1, 108, 28), (176, -1, 84, 46), (182, 1, 84, 50)], [], 186),
    5: ([(36, -1, 120, 2), (44, 1, 124, 6), (104, -1, 108, 22), (112, 1, 110, 26), (166, -1, 88, 40)], [(236, 110, 78, 14)], 200),
    6: ([(36, -1, 124, 2), (44, 1, 128, 6), (104, -1, 112, 22), (112, 1, 114, 26), (160, -1, 88, 34)], [(226, 92, 130, 10)], 200),
    7: ([(36, -1, 126, 0), (44, 1, 130, 4), (104, -1, 112, 16), (112, 1, 114, 20)], [(106, 136, 104, -18), (298, 142, 100, 18), (204, 78, 140, 3)], 210),
}


def leaf(p, x, y, side, length, angle):
    a = radians(-angle if side > 0 else 180 + angle)
    ux, uy = cos(a), sin(a)
    at = lambda along, across: f"{x + ux * along - uy * across:.1f} {y + uy * along + ux * across:.1f}"
    wide = length * 0.34
    d = f"M{at(0, 0)}C{at(length * .2, wide * 1.2)} {at(length * .75, wide * 1.1)} {at(length, 0)}C{at(length * .75, -wide * 1.1)} {at(length * .2, -wide * 1.2)} {at(0, 0)}z"
    p.path(d, p.shaded(GREEN, 0.35, 0.18), filter=p.soft(7))
    p.line(f"M{at(6, 0)}L{at(length * .8, 0)}", dark(GREEN, 0.22), 4, stroke_opacity=0.5)


def plant(level):
    p = Place(400, 480, rim=0)
    leaves, flowers, tall = LEVELS[level]
    earth = 340
    p.fall(200, 462, 110, 12, 0.34)
    p.path("M108 350H292L270 448Q268 460 254 460H146Q132 460 130 448z", p.shaded("#e08a5a", 0.3, 0.2), filter=p.soft(10))
    p.path("M92 334Q92 322 104 322H296Q308 322 308 334V356Q308 370 294 370H106Q92 370 92 356z", p.shaded("#ee9d6a", 0.35, 0.15), filter=p.soft(7))
    p.ellipse(200, 334, 96, 17, "#7a4630")
    for x, y, size, turn in flowers:  # each on its own stalk, as far as the tip of the heart
        p.line(f"M200 {earth}Q200 {earth - 120} {x - sin(radians(turn)) * size * .4:.0f} {y + size * .36:.0f}", STEM, 11)
    if not flowers:
        p.line(f"M200 {earth}V{earth - tall}", STEM, 11)
    for up, side, length, angle in leaves:
        leaf(p, 200, earth - up, side, length, angle)
    for x, y, size, turn in flowers:
        pink(p, x - size / 2, y - size / 2, size, turn)
    return p


def pink(p, x, y, size, turn=0):
    """The heart of the set, as soft as Theme.love."""
    with p.group(filter=p.tone((0.88, 0.86, 0.84), (0.07, 0.13, 0.1))):
        p.icon("pink-heart", x, y, size, turn=turn)


def heart():
    p = Place(256, 256, rim=0)
    pink(p, 0, 0, 256)
    return p


PICTURES = {f"bonds/plant_{level}": lambda level=level: plant(level) for level in LEVELS} | {"icon/pink-heart": heart}
