"""What the goals' screens need beyond the set: the long table, the stalls of the market and their garlands, and marks."""
from math import pi, sin

from ..paint import BROWN, SHADOW, Picture, dark, light, points

WOOD = "#c98549"


def table(done):
    """A strip of the long table, one scallop wide: pieces of any length stand side by side without a seam."""
    p = Picture(70, 300, rim=0)
    if not done:
        p.rect(0, 30, 70, 62, 0, "#ffffff", fill_opacity=0.24)
        p.path("M15 30H55M15 92H55", stroke="#ffffff", stroke_width=7, stroke_linecap="round")
        return p
    cloth = "#fff6e8"
    p.path("M0 136H70V146Q35 200 0 146z", SHADOW, fill_opacity=0.3, filter=p.blur(6))
    p.path("M0 84H70V132Q35 176 0 132z", p.linear(cloth, dark(cloth, 0.2)))
    for x in (0, 70):  # folds fall from the edge
        p.path(f"M{x} 90Q{x + 7} 116 {x} 134Q{x - 7} 116 {x} 90z", dark(cloth, 0.3), fill_opacity=0.55)
    p.path("M0 116Q35 154 70 116", stroke="#ee6a55", stroke_width=5, stroke_opacity=0.85)
    p.ellipse(35, 144, 9, 9, "#ee6a55")
    p.ellipse(35, 144, 4, 4, "#ffd257")
    p.path("M0 28H70V90H0z", p.linear("#ffffff", cloth))
    p.path("M0 46H70V70H0z", "#f9b9a6", fill_opacity=0.5)
    p.rect(0, 88, 70, 5, 0, "#e9cfae")
    return p


def chair():
    """Its back, for somebody who is not here yet."""
    p = Picture(240, 350, rim=0)
    p.fall(120, 324, 100, 16, 0.45)
    for x in (34, 184):
        p.box(x, 22, 24, 300, 11, WOOD)
    p.path("M24 40Q120 -12 216 40V84Q120 44 24 84z", p.shaded(WOOD, 0.4, 0.12), filter=p.soft(6))
    for y in (124, 190):
        p.box(46, y, 148, 30, 12, light(WOOD, 0.12))
    p.path("M120 70C104 54 92 46 100 36 108 28 118 34 120 42 122 34 132 28 140 36 148 46 136 54 120 70z", "#8a4e29", fill_opacity=0.55)
    return p


def plate():
    p = Picture(280, 74, rim=0)
    p.ellipse(140, 46, 132, 24, BROWN, fill_opacity=0.25, filter=p.blur(4))
    p.ellipse(140, 36, 134, 30, p.linear("#ffffff", "#dfe6f2"))
    p.ellipse(140, 34, 96, 18, p.linear("#d9e0ee", "#ffffff"))
    return p


def cover(gold):
    """A dish cover: silver while nobody knows what is below, gold when it may be lifted."""
    tones = ("#fff3b0", "#ffc941", "#e88a2a") if gold else ("#ffffff", "#cfd6e8", "#8f95bd")
    p = Picture(280, 220, rim=0)
    p.path("M28 196C28 96 76 44 140 44S252 96 252 196z", p.linear(*tones, x1=0.1, x2=0.7), filter=p.soft(8))
    p.path("M62 160C66 112 86 84 112 72 96 98 88 128 88 166z", "#ffffff", fill_opacity=0.75)
    p.rect(14, 184, 252, 28, 14, p.linear(tones[0], tones[1]), filter=p.soft(4))
    p.ellipse(140, 30, 21, 20, p.radial((0, "#ffffff"), (0.4, tones[1]), (1, tones[2]), cx=0.36, cy=0.3, r=0.8))
    return p


def stall(colour, second="#fff6e6"):
    """Roof, a lamp-lit back, the board for the goods, a front of planks for the paper."""
    p = Picture(430, 800, rim=0)
    p.rect(40, 770, 350, 24, 12, SHADOW, fill_opacity=0.45, filter=p.blur(9))
    p.rect(36, 90, 358, 300, 0, p.linear("#7a4630", "#a5623a"))
    p.glow(215, 250, 190, "#ffdf92", 0.95)
    for x in (24, 380):
        p.box(x, 90, 26, 690, 8, "#9a5a35")
    p.box(16, 372, 398, 400, 16, "#b9723f")
    for y in (470, 570, 670):
        p.line(f"M22 {y}H408", "#7d4526", 4, stroke_opacity=0.4)
    p.box(4, 352, 422, 40, 14, "#dc9c5e", shadow=10)
    p.rect(28, 118, 374, 50, 0, p.linear((0, "#3a1a0c", 0.45), (1, "#3a1a0c", 0)))
    n, w = 7, 430 / 7
    for i in range(n):
        q, x = (colour, second)[i % 2], i * w
        a, b = 40 + (430 - 80) * i / n, 40 + (430 - 80) * (i + 1) / n
        p.path(points([(a, 8), (b, 8), (x + w, 96), (x, 96)]), p.shaded(q, 0.3, 0.08))
        scallop = [(x + w * t, 96 + 36 * sin(pi * t) ** 0.6) for t in [j / 12 for j in range(13)]]
        p.path(points(scallop), p.linear(dark(q, 0.05), dark(q, 0.18)))
    p.rect(38, 2, 354, 14, 7, light(colour, 0.45))
    return p


def garland(kind):
    """Over the whole width, a second one may hang behind it."""
    p = Picture(2400, 190, rim=0)
    bows = 5
    w = 2400 / bows
    rope = "M0 14" + "".join(f"Q{w * (i + 0.5)} 96 {w * (i + 1)} 14" for i in range(bows))
    p.line(rope, "#4e2a17", 5, stroke_opacity=0.7)
    colours = "#ee6a55 #ffc941 #5fb14e #4fa9dc #e3639a".split()
    for i in range(bows):
        for j in range(5):
            t = (j + 0.5) / 5
            x, y = w * (i + t), 14 + 2 * 82 * t * (1 - t)
            if kind == "lanterns":
                p.glow(x, y + 52, 70, "#ffcf6a", 0.6)
                p.icon("red-paper-lantern", x - 44, y - 2, 88, turn=(j - 2) * 2)
            elif kind == "blossoms":
                p.icon("cherry-blossom", x - 30, y - 18, 60, turn=37 * j)
            else:
                c = colours[(5 * i + j) % 5]
                p.path(f"M{x - 32} {y - 3}H{x + 32}L{x} {y + 66}z", p.shaded(c, 0.35, 0.12), filter=p.soft(3))
    return p


def calendar():
    """Wire binding for the wall calendar, one ring; they stand in a row."""
    p = Picture(40, 76, rim=0)
    p.ellipse(20, 60, 11, 11, "#6a3a20", fill_opacity=0.55)
    p.line("M20 60V16", "#8f95bd", 9)
    p.line("M18 58V16", "#eef1fb", 4)
    return p


STALLS = dict(red="#ef6b57", green="#58b368", blue="#4fa3dc", gold="#f4ad35", pink="#ec7fae")
PICTURES = {
    "goals/table_done": lambda: table(True),
    "goals/table_plan": lambda: table(False),
    "goals/seat": chair,
    "goals/plate": plate,
    "goals/cover": lambda: cover(False),
    "goals/cover_gold": lambda: cover(True),
    "goals/ring": calendar,
}
PICTURES |= {f"goals/stall_{name}": lambda colour=colour: stall(colour) for name, colour in STALLS.items()}
PICTURES |= {f"goals/garland_{kind}": lambda kind=kind: garland(kind) for kind in ("lanterns", "flags", "blossoms")}
