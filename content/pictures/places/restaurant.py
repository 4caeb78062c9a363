"""The restaurant itself: the home room, the hall of the sales day in six seasons, its front and its pantry."""
from random import Random

from ..paint import BROWN, dark, light, mix
from . import place
from .countries import COUNTRIES
from .scene import H, W

# What the six seasons change: wall, hood and mat of the kitchen in the hall; wall and wainscot at home
SEASONS = [
    ("#dfe3ea", "#b0586a", "#b9cbe0", "#f3dfd0", "#8fa8c4"),
    ("#f6d9a0", "#d98a3c", "#e6d2a4", "#fbdc9c", "#d9a06a"),
    ("#cfe6ea", "#4f93c0", "#b4d8dc", "#dceee6", "#7fb4cc"),
    ("#f6d3c4", "#e0708c", "#c6dcb4", "#fbdccb", "#a4c890"),
    ("#e8c0b0", "#b8485c", "#c4b4d4", "#f3c4a4", "#a87890"),
    ("#e9d6ec", "#a07cc8", "#d4cdea", "#f0e0f0", "#b8a4d8"),
]


def view_of(p, season, scale, left, right):
    """Draws the country of a season behind a window; `left` and `right` say which part."""
    land = place(COUNTRIES[season - 1])

    def outside(x, y, w, h):
        p.insert(land, x - (left if x < W / 2 else right), y - 40 * scale, scale)

    return outside


def warm(p, cy=0.38, r=0.8):
    """Last veil: warm light from above, soft corners."""
    veil = (0, "#fff2c8", 0.18), (0.55, "#ffdca0", 0.05), (1, "#6b2a18", 0.3)
    p.rect(*p.view, 0, p.radial(*veil, cy=cy, r=r))


def lamplight(p, *pools):
    """Evening: the colours are multiplied with plum, then lamps give some back."""
    p.rect(0, 0, W, H, 0, p.linear("#8d6aa8", "#d39a9a", "#93689c"), style="mix-blend-mode:multiply")
    fill = p.radial((0, "#ffb85a", 0.6), (0.5, "#ff9a4a", 0.24), (1, "#ff8a4a", 0))
    for x, y, r in pools:
        p.ellipse(x, y, r, r * 0.7, fill, style="mix-blend-mode:screen")


def home(p, evening=False, season=None):
    """The room where the day begins and ends. Its middle is calm: there stands the assistant.

    In a season, what can be decorated is not drawn here."""
    wall, foot = ("#f3b98a", "#8fa592") if evening else SEASONS[season - 1][3:] if season else ("#fbd3a2", "#9fbf9a")
    outside = p.nightfall if evening else view_of(p, season, 0.4, 90, 350) if season else p.morning
    p.striped_wall(640, wall)
    p.wainscot(560, 205, foot)
    for x in (150, 1440):
        p.wall_window(x, 110, 330, 400, outside)
    p.box(610, 120, 700, 420, 30, "#b5703f", shadow=14)
    p.rect(632, 142, 656, 376, 18, p.linear("#7a4326", "#a8683d"))
    p.wall_shelf(
        640, 262, 640, ("jar", "teapot", "honey-pot", "potted-plant", "wine-glass", "amphora"), 88, "#d9995c"
    )
    row = "fork-and-knife-with-plate", "hot-beverage", "bowl-with-spoon", "canned-food", "bottle-with-popping-cork"
    p.wall_shelf(640, 384, 640, (*row, "cupcake"), 88, "#d9995c")
    row = "books", "baguette-bread", "basket", "teacup-without-handle", "red-apple", "bread"
    p.wall_shelf(640, 506, 640, row, 88, "#d9995c")
    p.rect(632, 142, 656, 376, 18, "#a8602f", fill_opacity=0.2)
    p.planks(760, "#cf8d5c" if evening else "#dfa268")
    p.icon("framed-picture", 508, 210, 76)
    p.icon("mantelpiece-clock", 1334, 250, 78)
    if season:
        warm(p)
        p.hanging_lamp(880, 30, 0.8, "#f6b23c", 0.4)
        return
    p.box(560, 590, 800, 190, 26, "#d9814f", shadow=16)
    for i in range(6):
        p.rect(590 + i * 125, 650, 112, 110, 14, p.linear("#c26a40", "#e29a66"))
    p.box(536, 570, 848, 44, 18, "#f6dcb4", shadow=10)
    for name, x, y, size in (
        ("bellhop-bell", 1230, 506, 74),
        ("bouquet", 600, 470, 112),
        ("shortcake", 1090, 500, 80),
    ):
        p.icon(name, x, y, size, shadow=True)
    for a, b, c, d in () if evening else ((210, 420, 540, 190), (1500, 1710, 1560, 1170)):  # light on the floor
        p.path(f"M{a} 770L{b} 770L{c} 1080L{d} 1080z", "#fff3c0", fill_opacity=0.25, filter=p.blur(10))
    p.icon("potted-plant", 20, 560, 230, shadow=True)
    p.icon("potted-plant", 1690, 570, 220, flip=True, shadow=True)
    for x, flip in ((60, False), (470, True), (1330, False), (1740, True)):
        p.icon("chair", x, 760, 190, flip=flip, shadow=True)
    p.table(330, 850, 1, ("pancakes", "hot-beverage"))
    p.table(1600, 850, 1, ("spaghetti", "wine-glass"), "#ffe3dc")
    warm(p)
    if evening:
        lamplight(p, (330, 850, 260), (1600, 850, 260), (960, 560, 520))
    p.hanging_lamp(880, 30, 0.8, "#f6b23c", 0.7 if evening else 0.4)
    for x in (400, 1685) if evening else ():
        p.icon("candle", x, 745, 100, shadow=True)
        p.glow(x + 50, 770, 230, "#ffe08a", 0.55)


WINDOWS = (160, 1500)  # of the hall, each 260 x 200, 60 from above
COUNTERS = (152, 567, 982, 1397)  # their left edges; each is 380 wide
ROOMY = dict(rim=330, view=(-320, -180, 2560, 1480))  # room around the hall: wide and high screens show more of it


def side_door(p, x, colour):
    """A swing door to the back rooms."""
    frame = f"M{x - 14} 418V150Q{x - 14} 40 {x + 96} 40Q{x + 206} 40 {x + 206} 150V418z"
    p.path(frame, p.shaded("#b5703f", 0.4, 0.2), filter=p.soft(6))
    leaf = f"M{x + 4} 418V152Q{x + 4} 60 {x + 96} 60Q{x + 188} 60 {x + 188} 152V418z"
    p.path(leaf, p.shaded(colour, 0.35, 0.1), filter=p.soft(6))
    p.ellipse(x + 96, 158, 50, 50, p.shaded("#b5703f", 0.3, 0.2))
    p.ellipse(x + 96, 158, 39, 39, p.linear("#fff3c8", "#ffd88a"))
    p.line(f"M{x + 74} 176L{x + 104} 134", "#ffffff", 8, stroke_opacity=0.6)
    p.rect(x + 26, 250, 140, 130, 14, p.linear(dark(colour, 0.12), light(colour, 0.15)))
    p.box(x + 150, 214, 20, 60, 10, "#f2c565", line=False)


def hall(p, season=None):
    """The sales day: the kitchen behind, a wide floor before it. What can be decorated is not drawn here."""
    wall, hood, mat = SEASONS[season - 1][:3] if season else ("#f2cf9f", "#d97a54", "#b9cfc0")
    outside = view_of(p, season, 0.26, 60, 180) if season else p.morning
    left, top, wide, _ = p.view
    p.rect(left, top, wide, 420 - top, 0, p.linear(wall, light(wall, 0.75)))
    for row in range(-4, 8):
        for i in range(-4, 23):
            x = i * 100 + row % 2 * 50 + 3
            p.rect(x, row * 50 + 3, 94, 44, 10, p.linear("#fffaf0", light(wall, 0.45)), fill_opacity=0.8)
    for x in (-240, 1968):
        side_door(p, x, hood)
    for x in WINDOWS:
        p.wall_window(x, 60, 260, 200, outside, arch=False)
    p.path("M806 -180L720 150H1200L1114 -180z", p.linear(dark(hood, 0.1), light(hood, 0.25)))
    p.box(704, 140, 512, 34, 14, "#f3c08a", shadow=10)
    p.wall_shelf(450, 190, 230, ("jar", "honey-pot", "canned-food"), 66)
    p.wall_shelf(1240, 190, 230, ("teapot", "salt", "amphora"), 66)
    p.box(30, 320, 1860, 100, 14, "#d98a5c", shadow=12, line=False)
    p.box(14, 298, 1892, 34, 13, "#fff0d6", shadow=8)
    for i in range(9):
        p.rect(56 + i * 204, 346, 180, 60, 12, p.linear("#c9754c", "#e6a06f"))
    for x in (60, 470, 885, 1300):  # one stove behind each cook
        p.box(x, 340, 180, 74, 14, "#6d5560")
        p.rect(x + 16, 354, 148, 46, 10, p.linear("#ffb04a", "#f2603f"))
        p.rect(x + 10, 292, 160, 14, 7, p.linear("#8a7488", "#5d4a60"))
    pots = ("pot-of-food", 250), ("fondue", 745), ("shallow-pan-of-food", 1590), ("honey-pot", 1780)
    larder = ("bread", 330), ("cheese-wedge", 660), ("tomato", 1075), ("broccoli", 1135), ("carrot", 1195)
    for name, x in (*pots, *larder, ("basket", 1500), ("cupcake", 1690)):
        p.icon(name, x, 232, 76, shadow=True)
    p.rect(left, 414, wide, 170, 0, p.linear(mat, light(mat, 0.4)))
    for i in range(-23, 24):
        for row in range(3):
            if (i + row) % 2:
                a, b, y = 60 + row * 4, 64 + row * 4, 414 + row * 52 + row * row * 2
                p.path(f"M{960 + i * a} {y}h{a}L{960 + (i + 1) * b} {y + 56}h-{b}z", "#ffffff", fill_opacity=0.38)
    p.rect(left, 414, wide, 30, 0, p.linear((0, BROWN, 0.3), (1, BROWN, 0)))
    p.planks(578, "#eebd86", plank=150, vy=120, rows=3)
    warm(p, 0.45, 0.75)


def morning_light(p):
    """Lies over the hall in the morning: low sun through both windows."""
    p.rect(*p.view, 0, p.linear((0, "#ffe9a8", 0.05), (1, "#ffc98a", 0.03)))
    for x in WINDOWS:
        for a, b, o in ((20, 118, 0.26), (142, 240, 0.26), (0, 260, 0.08)):
            fill = p.linear((0, "#fff6cc", o), (0.5, "#ffe9a0", o * 0.62), (1, "#ffe08a", 0))
            ray = f"M{x + a} 90L{x + b} 90L{x + b * 1.9 + 470} 1080L{x + a * 1.9 + 380} 1080z"
            p.path(ray, fill, filter=p.blur(10))


def evening_light(p):
    """Lies over the hall in the evening: dusk from the sides; lamps keep counters and stoves warm."""
    lamps = [(x + 190, 660, 430, 400, 0.85) for x in COUNTERS] + [(960, 360, 980, 250, 0.72)]
    left, top, wide, high = p.view

    def holes(name):
        area = f'x="{left}" y="{top}" width="{wide}" height="{high}"'
        text = f'<mask id="{name}" maskUnits="userSpaceOnUse" {area}><rect {area} fill="white"/>'
        for x, y, rx, ry, o in lamps:
            fill = p.radial((0, "#000000", o), (0.45, "#000000", o * 0.7), (1, "#000000", 0))
            text += f'<ellipse cx="{x}" cy="{y}" rx="{rx}" ry="{ry}" fill="{fill}"/>'
        return text + "</mask>"

    dusk = (0, "#21124e", 0.6), (0.22, "#4a1c4c", 0.46), (0.42, "#6e2c1c", 0.34), (0.7, "#5e2420", 0.36)
    with p.group(mask=p.define("holes", holes)):
        p.rect(*p.view, 0, p.linear(*dusk, (1, "#24103f", 0.58)))
        p.rect(*p.view, 0, p.radial((0.45, "#1c1050", 0), (1, "#1c1050", 0.5), r=0.62))
    for x, y, rx, ry, o in lamps:
        p.ellipse(x, y, rx, ry, p.radial((0, "#ffb648", 0.2 * o), (0.5, "#ff9a3c", 0.1 * o), (1, "#ff8a3a", 0)))
    for left in COUNTERS:
        for i in range(9):  # a string of little lamps
            x, y = left + 30 + i * 40, 650 + (0, 10, 15, 10)[i % 4]
            p.glow(x, y, 34, "#ffc85a", 0.75)
            p.ellipse(x, y, 6, 7, "#fff3c0")


def evening_panes(p):
    """What the windows of the hall show after sunset; lies under the curtains."""
    for x in WINDOWS:
        pane = f"M{x + 16} 94Q{x + 16} 76 {x + 42} 76H{x + 218}Q{x + 244} 76 {x + 244} 94V244H{x + 16}z"
        with p.group(clip_path=p.clip(pane)):
            p.nightfall(x, 60, 260, 200)
        p.rect(x + 123, 70, 14, 178, 3, p.linear(light("#c98549", 0.4), "#c98549", x2=1, y2=0))
        p.rect(x + 12, 152, 236, 13, 3, light("#c98549", 0.25))


def fence(p):
    """Stands in place of a closed counter, 380 x 250: pickets with flowers, and a sign that sleeps."""
    p.fall(190, 228, 170, 16, 0.4)
    for y in (112, 176):
        p.box(14, y, 352, 22, 8, "#d9a06a", shadow=4)
    for x in range(20, 372, 44):
        p.path(f"M{x} 226V92L{x + 16} 72L{x + 32} 92V226z", p.shaded("#fff0d6", 0.5, 0.16), filter=p.soft(4))
        for y in (123, 187):
            p.ellipse(x + 16, y, 3.5, 3.5, "#b5703f", fill_opacity=0.7)
    for x, names in ((18, ("tulip", "blossom")), (270, ("blossom", "tulip"))):
        p.box(x, 184, 92, 42, 10, "#c9754c", shadow=6)
        for i, name in enumerate(names):
            p.icon(name, x + 4 + i * 40, 128 + i * 6, 62)
    p.line("M140 96L190 60L240 96", "#8a5a3c", 5)
    p.ellipse(190, 58, 8, 8, "#f2c565")
    p.box(118, 92, 144, 86, 16, "#b5703f", shadow=8)
    p.rect(128, 102, 124, 66, 10, p.linear("#fff6e0", "#f3dfbf"))
    p.icon("crescent-moon", 136, 108, 54)
    p.icon("zzz", 194, 108, 48)


def puff(p):
    """Steam, 96 x 96; a rim of lilac shows it before a light wall."""
    for x, y, r in ((48, 54, 38), (26, 58, 24), (70, 60, 24), (52, 34, 28)):
        p.ellipse(x, y, r, r, p.radial((0, "#a890b8", 0), (0.6, "#a890b8", 0.5), (1, "#a890b8", 0)))
    for x, y, r in ((48, 52, 35), (27, 57, 20), (69, 59, 20), (51, 35, 24)):
        p.glow(x, y, r, "#ffffff", 1)


def rain(p):
    """Lies over the hall on rainy days: drops on the panes, wet steps on the floor, umbrellas by the door."""
    r = Random(4)
    for x in WINDOWS:
        p.rect(x + 16, 76, 228, 158, 12, "#5f7fb0", fill_opacity=0.36)
        for _ in range(46):
            a, b, q = x + 20 + r.random() * 216, 80 + r.random() * 140, 6 + r.random() * 12
            p.line(f"M{a:.0f} {b:.0f}l{-q * 0.3:.1f} {q:.1f}", "#e9f6ff", 2.4, stroke_opacity=0.8)
    for _ in range(26):
        x, y = r.randint(60, 1860), 640 + r.random() ** 0.7 * 420
        q = (y - 420) / 9 * (0.5 + r.random() * 0.7)
        p.ellipse(x, y, q, q * 0.2, p.linear((0, "#dff2ff", 0.7), (1, "#8fb8dc", 0.4)))
        p.ellipse(x - q * 0.25, y - q * 0.05, q * 0.4, q * 0.05, "#ffffff", fill_opacity=0.8)


def rain_home(p):
    """Lies over the room at home on rainy days: a grey street behind wet panes."""
    r = Random(7)
    for x in (150, 1440):
        pane = f"M{x + 16} 494V275Q{x + 16} 126 {x + 165} 126Q{x + 314} 126 {x + 314} 275V494z"
        with p.group(clip_path=p.clip(pane)):
            p.rect(x, 110, 330, 400, 0, p.linear((0, "#50688f", 0.72), (1, "#8499b4", 0.5)))
            for _ in range(110):
                a, b, q = x + 10 + r.random() * 310, 120 + r.random() * 360, 9 + r.random() * 18
                p.line(f"M{a:.0f} {b:.0f}l{-q * 0.3:.1f} {q:.1f}", "#e9f6ff", 2.6, stroke_opacity=0.8)
        p.rect(x + 158, 120, 14, 378, 3, p.linear(light("#c98549", 0.4), "#c98549", x2=1, y2=0))
        p.rect(x + 12, 294, 306, 13, 3, light("#c98549", 0.25))


def pot(p, x, y, size, colour="#e08a5c"):
    """A flower pot; (x, y) is the middle of its foot."""
    a, b, h = size * 0.5, size * 0.36, size * 0.72
    p.fall(x + size * 0.1, y, size * 0.55, size * 0.1, 0.4)
    p.path(f"M{x - a} {y - h}H{x + a}L{x + b} {y}H{x - b}z", p.shaded(colour, 0.2, 0.2), filter=p.soft(6))
    p.rect(x - a * 1.1, y - h - size * 0.1, a * 2.2, size * 0.22, size * 0.08, light(colour, 0.25), filter=p.soft(4))


def season_piece(p, season):
    """Stands at the edge of the hall, 300 x 420."""
    plant = dict(y=1050 - 330, shadow=False)
    if season == 1:
        p.fir(150 - W / 2, 1, 300, **plant)
        p.string((76, 250), (222, 214), 22, 6, "lamp", ("#ffd76a", "#ff8a7a", "#8fd0ff"), 13, "#3f7d5a", 2)
        p.string((60, 310), (240, 284), 24, 7, "lamp", ("#8fd0ff", "#ffd76a", "#ff8a7a"), 13, "#3f7d5a", 2)
        p.icon("star", 122, 10, 56)
    if season == 3:
        p.blobs(150, 226, 92, "#6fb88a", 3)
        for x, y, size in ((74, 190, 62), (146, 142, 70), (176, 222, 60), (106, 250, 54)):
            p.icon("hibiscus", x, y, size)
    if season == 2:
        p.palm(146 - W / 2, 1, 300, 0.04, **plant)
    if season == 4:
        p.tree(150 - W / 2, 1, 300, "pink", **plant)
    if season == 5:
        p.tree(150 - W / 2, 1, 290, "#d9705c", "#ffb36a", **plant)
        for x, y, size, colour in ((70, 166, 26, "#f2554a"), (226, 150, 28, "#f2a93c"), (176, 214, 22, "#f2554a")):
            p.lantern(x, y, size, colour, 0)
    if season == 6:
        p.blobs(150, 210, 96, "#a8d8b0", 3, dots="#e6b8f0")
        p.wisteria(62, 238, 176, 15)
    pots = "#a8605a", "#d98a3c", "#4f93c0", "#f0a8b8", "#8f4a6a", "#f3eaf6"
    pot(p, 150, 408, 130, pots[season - 1])
    if season == 3:
        p.icon("anchor", 200, 300, 92, turn=12)
        p.icon("spiral-shell", 20, 352, 60)


def title(p):
    """The restaurant on its hill; above stands the name of the game, before it the staff."""
    p.sky("#5fc0ee", "#a8e3f5", "#fff3cf", y=H)
    p.sun(1500, 120, 620, "#fff6c4", 0)
    for x, y, size in (
        (230, 210, 1),
        (1640, 330, 1.1),
        (820, 90, 0.6),
        (1240, 470, 0.5),
        (480, 480, 0.6),
        (1880, 110, 0.7),
    ):
        p.cloud(x, y, size)
    for colour, x, y, wide in (
        ("#b8e08a", 300, 900, 900),
        ("#93d070", 1500, 970, 1000),
        ("#76bf5f", 800, 1040, 1500),
    ):
        fill = p.linear(light(colour, 0.35), colour, mix(colour, "#3f8f74", 0.3))
        p.ellipse(x, y, wide, 300, fill)
    trees = (
        (-880, 1.9, 640, "#7fc26c"),
        (-720, 1.7, 480, "#8fcb74"),
        (760, 1.7, 470, "#7fc26c"),
        (900, 1.9, 660, "#8fcb74"),
    )
    for x, z, size, colour in trees:
        p.tree(x * z, z, size, colour, y=-230)
    p.path("M760 1080Q860 960 900 900H1020Q1060 960 1160 1080z", p.linear("#f2d3a0", "#ffe9c4"))
    p.shop_front(960, 930, 0.86)
    for x, r in ((450, 56), (560, 42), (1370, 46), (1480, 60)):
        p.blobs(x, 930, r, "#7cc463", 4, dots="#ffe3ee")
    for x in (300, 1640):
        p.ellipse(x, 1120, 620, 130, p.linear("#a9dd7a", "#6cb85c"))
    r = Random(5)
    for i in range(34):
        x, y = r.choice((r.randint(0, 660), r.randint(1260, 1920))), r.randint(1004, 1070)
        p.blossom(x, y, r.randint(8, 14), r.choice(("#ffffff", "#ff9dbb", "#ffd24c", "#c9a0f0")))
    p.petals(26, ("#ffd0e0", "#ffb3cd", "#ffffff"))


def pantry(p):
    """Quiet ground for lists: wall and light stripes, with things of the kitchen in white."""
    p.rect(0, 0, W, H, 0, p.linear((0, "#f6c48c"), (0.3, "#fbdcb0"), (1, "#fbe3bf")))
    for x in range(0, W, 120):
        p.rect(x, 0, 60, H, 0, p.linear((0, "#ffffff", 0.05), (1, "#ffffff", 0.3)))
    white = '<feColorMatrix values="0 0 0 0 1  0 0 0 0 1  0 0 0 0 .94  0 0 0 .34 0"/>'
    things = "fork-and-knife", "teacup-without-handle", "carrot", "star", "cupcake", "red-heart"
    with p.group(filter=p.filter("white", white, "0%")):
        for row in range(6):
            for i in range(9):
                x, turn = i * 240 + row % 2 * 120 - 30, -16 + (i * 7 + row * 11) % 32
                p.icon(things[(i * 5 + row * 3) % 6], x, row * 190 + 20, 64, turn=turn)
    p.rect(0, 0, W, 120, 0, p.linear((0, "#a8522f", 0.35), (1, "#a8522f", 0)))
    p.rect(0, 0, W, H, 0, p.radial((0, "#fff6dc", 0.4), (0.6, "#fff6dc", 0), (1, "#a8522f", 0.25), cy=0.4, r=0.8))
