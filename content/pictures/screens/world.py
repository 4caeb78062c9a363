"""Where animals rest, a house to let, and the clouds over countries that nobody knows yet."""
from ..paint import dark, light
from ..places import Place, place

W, H = 400, 480  # a place to rest; its animal stands behind the front


def room(p):
    """A wide room at dusk; the floor in front stays free for five places to rest."""
    p.horizon = 430
    p.room("#f7dcc4", "#d69c70", "#c3b0d2", None, "#a8653c")
    windows = dict(frame="#e8b27c", arch=True, glass=("#f7a9a0", "#ffe2a8"), view=("#b5b57f", "#93a87c"))
    p.window(p.back, 420, 850, 640, 800, **windows)
    p.window(p.back, 3440, 850, 640, 800, **windows)
    p.shelves(p.back, 1680, 1130, 1140, (("books", "teddy-bear", "potted-plant"),), 380, back="#8f5a48")
    p.string((-20, 130), (1940, 130), 76, 25, "lamp", ("#ffd98a",), 20)
    p.rug(0, 1.06, 1010, 0.24, "#8ab4b0")
    lamps = [(x, 420, 520) for x in (200, 580, 960, 1340, 1720)]
    p.dusk("#d2b4d4", "#ffe2c8", "#efc4b8", [*lamps, (960, 900, 800)], 0.1)
    for i in range(25):
        t = (i + 0.5) / 25
        p.glow(1960 * t - 20, 130 + 304 * t * (1 - t) + 10, 62, "#fff0b8", 0.75)
    p.finish(b=0.26)


def pillow(p, x, y, w=230, h=110, colour="#fffaf2"):
    p.rect(x - w / 2, y - h / 2, w, h, 46, p.linear(colour, dark(colour, 0.14)), filter=p.soft(9, 0.3, 0.5))


def bed_back(p):
    p.fall(200, 452, 180, 20, 0.4)
    p.path("M36 450V200Q36 92 200 92Q364 92 364 200V450z", p.linear("#e3a468", "#a8623a"), filter=p.soft(10))
    p.path("M66 420V212Q66 124 200 124Q334 124 334 212V420z", p.linear("#c98549", "#e0a068"))
    p.icon("crescent-moon", 178, 134, 44)
    p.rect(52, 290, 296, 130, 30, "#fff3e6")
    pillow(p, 200, 262, 270, 130)


def quilt(p, colour, top, dots="#ffffff"):
    p.path(f"M44 {top + 24}Q120 {top - 22} 200 {top + 8}Q280 {top - 22} 356 {top + 24}Q376 380 366 436Q200 458 34 436Q24 380 44 {top + 24}z",
           p.linear(light(colour, 0.35), colour), filter=p.soft(14, 0.4, 0.5))
    p.line(f"M52 {top + 22}Q120 {top - 18} 200 {top + 10}Q280 {top - 18} 348 {top + 22}", "#fffaf0", 30)
    for i in range(10):
        p.ellipse(76 + i % 5 * 62, top + 66 + i // 5 * 52, 8, 7, dots, fill_opacity=0.75)


def bed_front(p):
    quilt(p, "#6fa3d8", 302)
    p.box(26, 414, 348, 48, 22, "#c98549", 0.3)


def bath_back(p):
    p.fall(200, 456, 180, 20, 0.4)
    p.ellipse(200, 304, 172, 52, p.linear("#8f5636", "#c98a58"))
    p.ellipse(200, 314, 156, 42, p.linear("#8fdcea", "#c8f4f6"))


def bath_front(p):
    p.path("M28 306Q28 356 200 358Q372 356 372 306L350 440Q342 462 200 464Q58 462 50 440z", p.linear("#eab37a", "#b3703f"), filter=p.soft(10))
    for i in range(1, 9):
        x, q = 28 + i * 38.4, (i - 4.5) / 4.5
        p.line(f"M{x:.0f} {356 - 34 * q * q:.0f}L{200 + (x - 200) * 0.86:.0f} {462 - 14 * q * q:.0f}", "#8f4f2c", 3, stroke_opacity=0.4)
    for y, w in ((386, 162), (430, 152)):
        p.line(f"M{200 - w} {y - 18}Q{200 - w * 0.8} {y + 6} 200 {y + 8}Q{200 + w * 0.8} {y + 6} {200 + w} {y - 18}", "#f4cf6a", 12)
    for x, y, r in ((60, 306, 26), (98, 318, 32), (142, 326, 34), (190, 330, 38), (238, 328, 34), (282, 322, 34), (324, 312, 28), (120, 300, 22), (264, 302, 24), (350, 300, 16)):
        p.ellipse(x, y, r, r * 0.84, p.radial("#ffffff", "#f4fbff", "#cfe6f4", cx=0.4, cy=0.35, r=0.7))
    yellow = p.linear("#ffe680", "#ffbe3c")
    p.ellipse(312, 300, 34, 22, yellow, filter=p.soft(5))
    p.path("M336 292Q352 282 350 270Q330 276 322 288z", yellow)
    p.path("M270 272Q254 276 262 284Q272 288 282 282z", "#f2803c")
    p.ellipse(290, 270, 20, 19, yellow, filter=p.soft(4))
    p.ellipse(284, 266, 3.4, 4, "#4e2a17")


def kotatsu_back(p):
    p.fall(200, 452, 186, 20, 0.4)
    p.cushion(200, 300, 250, 190, "#f2b95c")


def kotatsu_front(p):
    c = "#e8707a"
    p.path("M60 344H340L384 432Q330 462 290 444Q245 466 200 448Q155 466 110 444Q70 462 16 432z", p.linear(light(c, 0.25), c), filter=p.soft(12, 0.4, 0.45))
    for i in range(12):
        p.ellipse(70 + i % 6 * 52, 386 + i // 6 * 34, 7, 6, "#fff3dc", fill_opacity=0.8)
    p.box(36, 320, 328, 36, 16, "#d9955c", 0.3, shadow=8)
    p.icon("strawberry", 52, 262, 70, shadow=True)
    p.icon("cookie", 286, 262, 70, shadow=True)


def nest_back(p):
    p.path("M36 290Q60 190 200 186Q340 190 364 290Q364 380 200 400Q36 380 36 290z", p.linear("#6d9f78", "#8cc090"), filter=p.soft(10))
    pillow(p, 200, 262, 250, 120, "#fff6dc")


def ropes(p):
    """They lead up to the ceiling; below them hangs the nest."""
    for a in (46, 354):
        p.line(f"M{a} 700L{a + (200 - a) * 0.3:.0f} -20", "#d9a066", 9)
        p.line(f"M{a} 700L{a + (200 - a) * 0.3:.0f} -20", "#f4cf9a", 3)


def nest_front(p):
    c = "#8fc795"
    p.path("M26 286Q100 338 200 334Q300 338 374 286Q384 436 200 444Q16 436 26 286z", p.linear(light(c, 0.4), c), filter=p.soft(14, 0.4, 0.5))
    p.line("M30 292Q100 342 200 338Q300 342 370 292", "#fff6dc", 20)
    for i in range(7):
        p.icon("blossom", 58 + i * 41, 356 + (0, 26)[i % 2], 30)
    for x in (30, 370):
        p.ellipse(x, 288, 13, 13, "#f4cf6a", filter=p.soft(3))


def chair_back(p):
    p.fall(200, 456, 186, 20, 0.4)
    p.cushion(200, 270, 310, 330, "#b48ac8")
    p.cushion(200, 280, 240, 270, light("#b48ac8", 0.2))


def chair_front(p):
    c = "#b48ac8"
    p.path("M84 330Q200 306 316 330L330 432Q200 456 70 432z", p.linear("#fff0cc", "#f2c878"), filter=p.soft(12, 0.35, 0.5))
    for y in (352, 384, 416):
        p.line(f"M80 {y}Q200 {y - 18} 320 {y}", "#ee8f6c", 8, stroke_opacity=0.75)
    for m in (-1, 1):
        p.cushion(200 + m * 150, 376, 84, 164, c)


def to_let(p):
    """A house that waits for its restaurant."""
    p.shop_front(128, 236, 0.245, roof=("#d8cbb8", "#b3a08c"), awning="#c9b79f")
    for x, y, t in ((128, 176, -14), (128, 196, 9)):   # planks, and a sign with a coin
        with p.group(f"rotate({t} {x} {y})"):
            p.rect(x - 66, y - 8, 132, 17, 4, p.linear("#e0a468", "#a8653c"), filter=p.soft(2))
            for m in (-58, 56):
                p.ellipse(x + m, y, 2.4, 2.4, "#6b3a20")
    p.rect(104, 166, 48, 40, 8, p.linear("#fffaf0", "#f0d9b8"), filter=p.soft(2))
    p.icon("key", 112, 170, 32)


def cloud(p):
    p.cloud(240, 176, 1, "#ffffff", "#dfe6fa", 0.97)


def parcel(p):
    """A place to rest that nobody has unpacked yet."""
    p.fall(200, 452, 170, 20, 0.4)
    p.icon("package", 50, 172, 300)


def steam(p):
    with p.group(filter=p.blur(5)):
        for x, y, q in ((40, 140, 1), (80, 120, 1.2), (120, 146, 0.9)):
            p.line(f"M{x} {y}q{-22 * q} {-26 * q} 0 {-52 * q}t0 {-50 * q}", "#ffffff", 13, stroke_opacity=0.75)


def small(draw, width=W, height=H):
    p = Place(width, height, zoom=1.5 if width == W else 1)
    draw(p)
    return p


RESTS = bed_back, bed_front, bath_back, bath_front, kotatsu_back, kotatsu_front, nest_back, nest_front, chair_back, chair_front
PICTURES = {f"world/{part.__name__}": lambda part=part: small(part) for part in RESTS}
PICTURES |= {
    "world/rest_room": lambda: place(room),
    "world/ropes": lambda: small(ropes, W, 700),
    "world/to_let": lambda: small(to_let, 256, 256),
    "world/cloud": lambda: small(cloud, 480, 200),
    "world/parcel": lambda: small(parcel),
    "world/steam": lambda: small(steam, 160, 170),
}
