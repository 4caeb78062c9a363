"""Small pictures of the interface: things of the set, the white signs on buttons, and our own coin and pearl."""
from functools import partial

from .paint import Picture
from .render import render

SIGNS = {
    "back": "M60 26L32 50L60 74M34 50H72",
    "close": "M32 32L68 68M68 32L32 68",
    "play": "M40 30L70 50L40 70z",
    "pause": "M38 32V68M62 32V68",
    "fast": "M28 32L50 50L28 68zM54 32L76 50L54 68z",
    "plus": "M50 28V72M28 50H72",
    "minus": "M28 50H72",
    "sort": "M28 34H72M36 50H64M44 66H56",
    "check": "M30 52L45 67L72 35",
    "right": "M42 28L66 50L42 72",
    "left": "M58 28L34 50L58 72",
    "menu": "M30 34H70M30 50H70M30 66H70",
    "down": "M28 42L50 66L72 42",
    "help": "M36 38Q36 25 50 25Q64 25 64 38Q64 47 54 52Q50 54 50 60M50 75V75.1",
    "auto": "M30 70V30L62 50z M72 32V68",
    "log": "M28 32V32.1M44 32H74M28 50V50.1M44 50H74M28 68V68.1M44 68H74",
    "eye": "M16 50Q50 12 84 50Q50 88 16 50L16.5 49.5M46 50A4 4 0 1 1 54 50A4 4 0 1 1 46 50",
    "tune": "M26 36H74M26 64H74M40 30V42M62 58V70",
}


def sign(path):
    p = Picture(100, 100, zoom=2)
    white = p.span(0, 24, 0, 78, "#ffffff", "#fff0d8")
    closed = "z" in path
    with p.group("translate(0,3)"):
        p.line(path, "#5d2a12", 22, stroke_opacity=0.55)
    p.line(path, white, 12, **({"style": f"fill:{white}"} if closed else {}))
    return p


def pearl(p, blue=False):
    """Lies in a blue shell, and a blue one in a rosy shell."""
    shell = p.linear(*(("#ffd3de", "#f58fb0", "#d9578f") if blue else ("#8fe3f2", "#47b6e6", "#3f73d6")))
    blur = p.blur(0.7)
    p.path(
        "M16 30.5C7 30.5 1.5 24.5 1.6 17.5Q1.7 15.8 3.6 15.8H28.4Q30.3 15.8 30.4 17.5C30.5 24.5 25 30.5 16 30.5z",
        shell,
    )
    folds = "M16 29V19M10 28L7.5 19M22 28L24.5 19M5 24L3.8 19M27 24L28.2 19"
    p.line(folds, "#b23a72" if blue else "#2f62c4", 1, stroke_opacity=0.45)
    edge = "M2 17.8Q4.8 14.6 7.6 17.8Q10.4 20.8 13.2 17.8Q16 14.8 18.8 17.8Q21.6 20.8 24.4 17.8Q27.2 14.6 30 17.8"
    p.line(edge, p.linear(*(("#ffe6ee", "#f7a3bf") if blue else ("#c9f3fa", "#62c3ea"))), 2.6)
    p.ellipse(16, 19, 9, 2.2, "#7d2350" if blue else "#24408f", fill_opacity=0.4, filter=blur)
    light, half, dark = ("#e2f4ff", "#5fb4f2", "#3f62d0") if blue else ("#ffeef4", "#f5a9cd", "#a86fd8")
    skin = (0, "#ffffff"), (0.35, light), (0.68, half), (1, dark)
    p.ellipse(16, 11.5, 9.6, 9.6, p.radial(*skin, cx=0.38, cy=0.3, r=0.8))
    p.ellipse(16.5, 18, 6, 2, "#ffc4d8" if blue else "#9fe6f5", fill_opacity=0.55, filter=blur)
    p.ellipse(12.4, 7.6, 2.7, 1.8, "#ffffff", transform="rotate(-32 12.4 7.6)")


def coin(p):
    """Bears a dish cover."""
    p.ellipse(16, 16.8, 14.4, 14.4, "#c8601f")
    p.ellipse(16, 15.8, 14.4, 14.4, p.linear("#ffe476", "#ffc23c", "#f08a2c", x2=0.3))
    p.ellipse(16, 15.8, 11, 11, p.linear("#ee9a2e", "#ffc04a"))
    p.line("M6 9.5A11.8 11.8 0 0 1 12.5 4.6", "#fffbd8", 1.5)
    cover = "M8.8 18.2C8.8 13.4 12 10.6 16 10.6S23.2 13.4 23.2 18.2z"
    gold = p.linear("#fff0a0", "#ffc941")
    p.path(cover, "#b4581a", filter=p.blur(0.5), transform="translate(0,1.2)")
    p.path(cover, gold)
    p.ellipse(16, 9.4, 1.7, 1.7, gold)
    p.rect(7.4, 19.3, 17.2, 2.5, 1.25, gold)
    p.line("M11.3 16C11.7 14.2 12.9 13 14.3 12.6", "#ffffff", 1.1, stroke_opacity=0.9)


def rice_cake(p):
    """Grilled, and about to burst."""
    p.ellipse(16, 27.4, 13, 2.6, "#8a5a3c", fill_opacity=0.3, filter=p.blur(0.8))
    puff = "M9.5 15C7.6 8.6 11.6 4.4 16.4 4.6C21.4 4.4 24.6 8.8 22.6 15z"
    p.path(puff, p.linear("#ffffff", "#f6e6cc"), filter=p.soft(1, 0.3, 0.5))
    body = "M5 14.6Q5 12.6 8 12.8Q16 14.2 24 12.8Q27 12.6 27 14.6L27.8 23.4Q28 27.4 24 27.4H8Q4 27.4 4.2 23.4z"
    p.path(body, p.linear("#fffdf6", "#f3dfbf"), filter=p.soft(1.2, 0.34, 0.6))
    p.line("M9 18.6Q16 20.4 23 18.6M9.4 22.4Q16 24 22.6 22.4", "#c98549", 1.5, stroke_opacity=0.75)
    p.ellipse(13.4, 8, 1.6, 1.1, "#ffffff", transform="rotate(-30 13.4 8)")


def seaweed(p):
    """Three crisp sheets."""
    for dx, dy, turn in ((2.4, -2, 8), (0.8, -0.6, 2), (-1, 1, -5)):
        with p.group(f"translate({dx} {dy}) rotate({turn} 16 16)"):
            p.rect(6, 6, 20, 20, 1.6, p.linear("#4f8a6a", "#1f4a44", x2=0.6), filter=p.soft(0.7, 0.4, 0.4))
            p.line("M9 10H23M9 13.6H21M9 17.2H23M9 20.8H19", "#12322f", 0.8, stroke_opacity=0.45)
            p.line("M8 8L14 7.6", "#a8d8b4", 0.7, stroke_opacity=0.7)


def tea_egg(p):
    """Cracked all over, and so the tea gets in."""
    p.symbol("egg")
    cracks = (
        "M6.3 16.2L8.6 17.6L10 15.4L12.8 18L14.3 16.2L17.2 18.4L18.8 15.6L21.6 17.4L23 15.8L25.8 17.2"
        "M10 15.4L9.4 12.6L11.2 10.4L10.6 7.6M11.2 10.4L13.8 9.6M18.8 15.6L18 12.4L20.2 9.8L19 6.4M20.2 9.8L22.6 9.4"
        "M12.8 18L11.6 21.2L13.6 23.4L12.4 26.6M11.6 21.2L8.8 22M17.2 18.4L18.6 21.6L17.4 24.4L19.4 27.2"
        "M18.6 21.6L21.8 22.8"
    )
    p.line(cracks, "#7a3c22", 0.5, stroke_opacity=0.8)


def wheat(p):
    """Three ears, tied as bakers paint them."""
    grain = p.linear("#fff3b4", "#ffd564", "#f2a23a")
    for turn in (-35, 35, 0):
        with p.group(f"rotate({turn} 16 25)", filter=p.soft(0.5, 0.4, 0.5)):
            p.line("M16 30.5V7", "#ffe2a0", 1.2)
            for y in (15.2, 11.6, 8):
                for side in (-1, 1):
                    x = 16 + side * 2.1
                    p.ellipse(x, y, 1.7, 3, grain, transform=f"rotate({side * 30} {x} {y})")
            p.ellipse(16, 3.9, 1.7, 3.1, grain)
    p.rect(12.8, 23.2, 6.4, 3, 1.5, p.linear("#ff9a7a", "#d9503f"))


def bitten(p, name):
    """Three teeth at the upper right."""
    left = "M0 0H17.5A4.6 4.6 0 0 0 18 8A4.6 4.6 0 0 0 24 14A4.6 4.6 0 0 0 32 14.5V32H0z"
    with p.group(filter=p.soft(0.8, 0.4, 0.5)), p.group(clip_path=p.clip(left)):
        p.symbol(name)


OWN = {"pearl": pearl, "blue-pearl": partial(pearl, blue=True), "gold-coin": coin, "rice-cake": rice_cake}
OWN |= {"seaweed": seaweed, "tea-egg": tea_egg, "wheat": wheat}
OWN |= {f"bitten-{name}": partial(bitten, name=name) for name in ("cookie", "moon-cake")}


def thing(name, size=256):
    """A picture of the set or one of our own, as an icon."""
    p = Picture(32, 32, zoom=size / 32)
    OWN[name](p) if name in OWN else p.symbol(name)
    return p


def icon(name):
    return sign(SIGNS[name.removeprefix("mark-")]) if name.startswith("mark-") else thing(name)


def draw(inputs, outputs):
    render([(icon(file.stem), file) for file in outputs])
