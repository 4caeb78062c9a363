"""Decorations of the restaurant: six kinds in several sets. The asset id of a part is its set and kind: "sea_floor".

A part has one piece for the hall of the sales day (1) and, where that would not fit, one for the home room (2).
Upper left corners of the pieces in the pictures of 1920 x 1080:

    kind      hall                                       home
    floor     1 at (120, 706)                            1 at (120, 745)
    wall      1 at (110, 30), (1450, 30)                 2 at (105, 84), (1395, 84)
    stove     1 at (700, -8)                             2 at (1392, 486)
    counter   1 at (152 | 567 | 982 | 1397, 560)         2 at (536, 560)
    table     none: guests stand there                   1 at (140, 738), (1410, 738)
    outside   1 at (0, 0)                                1 at (0, 0)"""
from math import cos, sin, tau

from .paint import dark, light, points, smooth
from .places import Place
from .render import render
from .signs import thing

HANG = dict(bead=("bead", 5), flower=("flower", 5), flag=("pennant", 5), light=("needles", 9))
SETS = {
    "wood": dict(
        main="#6fb394",
        deep="#3f8069",
        cloth="#fff6e4",
        accent="#e8b45c",
        rope="#8a5a3c",
        pattern="planks",
        garland="bead",
        beads=["#c98549", "#f0cf9c", "#a8603c"],
        icons=["wheat", "basket", "bread", "potted-plant"],
    ),
    "spring": dict(
        main="#f2a0b8",
        deep="#d4708f",
        cloth="#fff4f4",
        accent="#ffd257",
        rope="#6fae58",
        pattern="scales",
        garland="flower",
        beads=["#ff9dbb", "#ffffff", "#ffd24c"],
        icons=["tulip", "bouquet", "butterfly", "blossom"],
    ),
    "sea": dict(
        main="#5fa8d8",
        deep="#3f78b0",
        cloth="#f4fbff",
        accent="#ffd98a",
        rope="#d9b07c",
        pattern="waves",
        garland="flag",
        beads=["#5fb0e0", "#ffffff", "#f27a62"],
        icons=["spiral-shell", "ring-buoy", "fish", "anchor"],
    ),
    "winter": dict(
        main="#c95560",
        deep="#8f3a50",
        cloth="#fffaf4",
        accent="#ffd76a",
        rope="#3f7d5a",
        pattern="diamonds",
        garland="light",
        beads=["#ffd76a", "#ff8a7a", "#8fd0ff"],
        icons=["christmas-tree", "wrapped-gift", "bell", "snowman"],
    ),
}


def garland(p, t, a, b, sag, n, size=20):
    kind, width = HANG[t["garland"]]
    p.string(a, b, sag, n, kind, t["beads"], size * (1.5 if kind == "pennant" else 1), t["rope"], width)


def panel(p, t, x, y, w, h):
    """The front of a counter, with the pattern of its set."""
    p.rect(x, y, w, h, 18, p.linear(dark(t["main"], 0.16), light(t["main"], 0.2)))
    fill, line = p.linear((0, t["cloth"], 0.4), (1, t["cloth"], 0.14)), dict(stroke_opacity=0.45)
    n = max(2, round(w / 56))
    step = (w - 20) / n
    with p.group(clip_path=p.clip(f"M{x + 8} {y + 8}h{w - 16}v{h - 16}h{16 - w}z")):
        for i in range(n):
            left = x + 10 + i * step
            if t["pattern"] == "planks":
                p.rect(left + 3, y + 10, step - 6, h - 20, 12, fill)
            if t["pattern"] == "diamonds":
                middle = left + step / 2
                corners = (middle, y + 6), (left + step, y + h / 2), (middle, y + h - 6), (left, y + h / 2)
                p.path(points(corners), fill)
            for row in range(4) if t["pattern"] == "scales" else ():
                p.ellipse(left + step * (row % 2 * 0.5 + 0.5), y + 8 + row * h / 4, step * 0.48, h * 0.2, fill)
        for row in range(4) if t["pattern"] == "waves" else ():
            top = y + h * (row + 0.6) / 4
            p.line(f"M{x} {top}" + f"q{step / 4} {-step / 3} {step / 2} 0t{step / 2} 0" * n, t["cloth"], 7, **line)


def counter(t):
    p = Place(380, 250)
    p.fall(190, 226, 160, 18, 0.45)
    p.rect(22, 60, 336, 168, 24, p.shaded(t["main"], 0.15, 0.18), filter=p.soft(6))
    panel(p, t, 44, 100, 292, 108)
    p.insert(thing(t["icons"][0]), 144, 112, 92 / 32)
    p.box(6, 40, 368, 48, 20, t["cloth"], shadow=8)
    p.rect(24, 70, 332, 8, 4, t["accent"], fill_opacity=0.7)
    garland(p, t, (20, 88), (190, 88), 16, 7, 13)
    garland(p, t, (190, 88), (360, 88), 16, 7, 13)
    return p


def bar(t):
    """The long counter of the home room."""
    p = Place(848, 250)
    p.fall(424, 226, 400, 20, 0.45)
    p.rect(24, 40, 800, 184, 26, p.shaded(t["main"], 0.15, 0.18), filter=p.soft(7))
    panel(p, t, 52, 92, 744, 112)
    p.insert(thing(t["icons"][0]), 374, 99, 100 / 32)
    p.box(0, 20, 848, 46, 18, t["cloth"], shadow=10)
    p.rect(26, 50, 796, 8, 4, t["accent"], fill_opacity=0.7)
    for i in range(4):
        garland(p, t, (20 + i * 202, 68), (222 + i * 202, 68), 18, 8, 14)
    return p


def hood(t):
    p = Place(520, 184)
    p.path("M74 0L24 150H496L446 0z", p.linear(t["deep"], light(t["main"], 0.2)), filter=p.soft(8))
    p.line("M110 14L74 128", "#ffffff", 10, stroke_opacity=0.35)
    p.icon(t["icons"][2], 222, 36, 76)
    garland(p, t, (66, 40), (454, 40), 34, 13, 14)
    p.box(6, 140, 508, 34, 14, t["cloth"], shadow=8)
    p.rect(26, 160, 468, 6, 3, t["accent"], fill_opacity=0.7)
    return p


def oven(t):
    """A round little stove, for the home room and the icon."""
    p = Place(190, 300)
    p.fall(98, 286, 84, 14, 0.45)
    p.rect(74, 0, 26, 90, 8, p.linear("#6d5560", "#8a7488", x2=1, y2=0))
    for x in (34, 132):
        p.rect(x, 262, 24, 26, 8, "#5d4a60")
    p.path(
        "M20 130Q20 96 54 96H136Q170 96 170 130V236Q170 270 136 270H54Q20 270 20 236z",
        p.shaded(t["main"], 0.2, 0.25),
        filter=p.soft(9),
    )
    p.rect(48, 150, 94, 76, 22, t["deep"], filter=p.soft(4))
    p.rect(56, 158, 78, 60, 16, p.linear("#ffc05a", "#f2603f"))
    p.icon("fire", 68, 160, 54)
    p.box(10, 86, 170, 24, 12, t["cloth"], shadow=6)
    p.icon(t["icons"][2], 84, 22, 74)
    garland(p, t, (26, 114), (164, 114), 14, 7, 11)
    return p


def table(t):
    p = Place(380, 330)
    p.table(190, 112, 1, (), t["cloth"])
    p.ellipse(190, 112, 122, 27, p.linear(light(t["main"], 0.3), t["main"]), fill_opacity=0.85)
    dots = dict(stroke="#ffffff", stroke_width=3, stroke_dasharray="2 9", stroke_linecap="round")
    p.ellipse(190, 112, 106, 21, "none", **dots)
    garland(p, t, (26, 140), (190, 160), 12, 6, 12)
    garland(p, t, (190, 160), (354, 140), 12, 6, 12)
    p.icon(t["icons"][1], 142, 14, 100, shadow=True)
    return p


def curtains(t, w, h):
    """Two curtains on a pole, tied at the sides."""
    p = Place(w, h)
    side, tie = w * 0.29, h * 0.68
    for mirror in ("", f"translate({w},0) scale(-1,1)"):
        with p.group(mirror):
            edge = f"Q{side * .96} {h * .42} {side * .42} {tie - 10}Q{side * .34} {tie} {side * .5} {tie + 12}"
            cloth = f"M14 26H{side}{edge}Q{side * .66} {h * .82} {side * .7} {h - 22}H14z"
            p.path(cloth, p.linear(light(t["main"], 0.35), t["main"], x2=1, y2=0.3), filter=p.soft(7, 0.3, 0.4))
            for i in range(3):
                x, y = side * (0.3 + i * 0.2), side * (0.24 + i * 0.07)
                fold = (
                    f"M{x} 30Q{x} {h * .46} {y} {tie - 6}M{y} {tie + 16}Q{y + 4} {h * .84} {y + 6 + i * 6} {h - 26}"
                )
                p.line(fold, dark(t["main"], 0.3), 4, stroke_opacity=0.28)
            p.rect(12, tie - 8, side * 0.44, 18, 8, t["accent"], filter=p.soft(2))
    p.rect(2, 12, w - 4, 18, 9, p.linear("#cf9a78", "#a8603c"))
    for x in (14, w - 14):
        p.ellipse(x, 21, 14, 14, t["accent"], filter=p.soft(3))
    garland(p, t, (22, 32), (w - 22, 32), h * 0.17, round(w / 28), 17)
    p.icon(t["icons"][3], w / 2 - 32, 4, 64)
    return p


def ring(shape, x, y, rx, ry):
    """The edge of a rug: round, in petals, in waves or with corners."""
    count, depth = dict(planks=(0, 0), scales=(16, 0.05), waves=(28, 0.025), diamonds=(8, 0.045))[shape]
    turns = [i / 112 * tau for i in range(112)]
    reach = lambda a: 1 - depth * (1 - abs(sin(count * a / 2)))
    return smooth([(x + rx * reach(a) * cos(a), y + ry * reach(a) * sin(a)) for a in turns])


def rug(t, h=150):
    p = Place(1680, 2 * h + 30)
    x, y, main = 840, h + 12, t["main"]
    p.fall(x, y + 10, 715, h * 0.86, 0.4)
    edge = lambda size, wide=1: ring(t["pattern"], x, y, 824 * size * wide, h * size)
    p.path(edge(1), p.linear(t["deep"], main))
    p.path(edge(0.95), p.shaded(t["cloth"], 0.1, 0.1))
    p.path(edge(0.86, 1.04), p.linear(main, light(main, 0.35)))
    for i in range(44):
        a, bead = i / 44 * tau, t["beads"][i % 3]
        bead = t["accent"] if bead == "#ffffff" else bead
        p.ellipse(x + 752 * cos(a), y + h * 0.88 * sin(a), 13, h * 0.043, bead)
    p.ellipse(x, y, 600, h * 0.65, "none", stroke=t["cloth"], stroke_width=5, stroke_opacity=0.7)
    for i in range(9):
        a = i / 9 * tau
        p.ellipse(x + 150 * cos(a), y + h * 0.17 * sin(a), 92, h * 0.113, t["cloth"], fill_opacity=0.4)
    p.ellipse(x, y, 74, h * 0.087, t["accent"], fill_opacity=0.8)
    return p


def awning(t, w=1920):
    """The edge of the awning outside: it hangs into the picture from above."""
    p = Place(w, 120)
    n = round(w / 96)
    for i in range(n):
        left, colour = i * w / n, (t["main"], t["cloth"])[i % 2]
        scallop = (
            f"M{left:.1f} -20H{left + w / n + 0.5:.1f}V34q0 26"
            f" {-w / n / 2 - 0.25:.1f} 26t{-w / n / 2 - 0.25:.1f} -26z"
        )
        p.path(scallop, p.linear(dark(colour, 0.2), colour))
    for i in range(4):
        garland(p, t, (i * w / 4 - 6, 26), ((i + 1) * w / 4 + 6, 26), 44, max(5, round(w / 4 / 36)), 18)
        p.ellipse(i * w / 4, 26, 17, 17, t["accent"], filter=p.soft(4))
    return p


PIECES = {
    "counter": (counter, bar),
    "stove": (hood, oven),
    "table": (table,),
    "wall": (lambda t: curtains(t, 360, 260), lambda t: curtains(t, 420, 480)),
    "floor": (rug,),
    "outside": (awning,),
}


def count(asset):
    """Of how many pieces a part consists."""
    return len(PIECES[asset.rsplit("_", 1)[1]])


def icon(t, kind):
    """The part on 256 x 256: a stove as at home, a rug from higher up, of an awning only a piece."""
    part = rug(t, 420) if kind == "floor" else awning(t, 384) if kind == "outside" else PIECES[kind][kind == "stove"](t)
    size = max(part.width, part.height)
    p = Place(256, 256)
    p.glow(128, 128, 126, t["accent"], 0.35)
    scale = 244 / size
    return p.insert(part, 128 - part.width * scale / 2, 128 - part.height * scale / 2, scale)


def draw(inputs, outputs, asset):
    """All pieces of a part, then its icon."""
    name, kind = asset.rsplit("_", 1)
    t = SETS[name]
    render(zip([*(piece(t) for piece in PIECES[kind]), icon(t, kind)], outputs))
