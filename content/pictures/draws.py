"""The stage of draws on banners, and the light behind the door of a draw, for one to three stars; the game swells and
turns it."""
from math import cos, exp, pi, sin, tau
from random import Random

from .paint import dark, light, mix, points, spark
from .places import Place
from .places.scene import H, W
from .render import render

LIGHTS = ("#d3ecff", "#8fc8ff", 10), ("#fff3b8", "#ffc04a", 14), ("#ffffff", "#ffd0f0", 18)
RAINBOW = "#ff8fa8", "#ffc46a", "#fff08a", "#9fe8a0", "#8fd4ff", "#c4a0ff"


def curtain(p, side, colour="#c4404f"):
    """Gathered by a golden band; `side` is -1 at the left."""
    wide = lambda y: 560 - 330 * exp(-(((y - 690) / 210) ** 2)) - 60 * min(1, y / 600)
    at = lambda t, y: t * wide(y) if side < 0 else W - t * wide(y)
    ys = range(-20, 1121, 40)
    for i in range(9):
        fold = mix(colour, dark(colour, 0.5), i % 2 * 0.35 + 0.2 * (1 - i / 9))
        shades = (0, dark(fold, 0.35)), (0.35, light(fold, 0.16)), (0.7, fold), (1, dark(fold, 0.4))
        edge = [(at(i / 9, y), y) for y in ys] + [(at((i + 1) / 9 + 0.01, y), y) for y in reversed(ys)]
        p.path(points(edge), p.linear(*shades, x2=1, y2=0))
    x = at(1, 690)
    p.rect(min(at(0, 690), x) - 8, 668, wide(690) + 16, 46, 22, p.linear("#ffe3a0", "#d99a4c"), filter=p.soft(5))
    p.ellipse(x + side * 6, 692, 30, 30, "#ffd476", filter=p.soft(6))
    tassel = f"M{x - 14} 716L{x - 24} 800H{x + 24}L{x + 14} 716z"
    p.path(tassel, p.linear("#ffd98a", "#d9964c"), filter=p.soft(4))


def stage(p):
    r = Random(4)
    glow = (0, "#ffcf9a"), (0.22, "#e07f8c"), (0.55, "#8a4688"), (1, "#3c2560")
    p.rect(0, 0, W, H, 0, p.radial(*glow, r=0.72))
    ray = lambda a: (960 + 1500 * cos(a), 560 + 1500 * sin(a))
    for i in range(24):
        p.path(points([(960, 560), ray(i * tau / 24), ray(i * tau / 24 + 0.13)]), "#fff0c8", fill_opacity=0.055)
    for _ in range(60):
        q, x, y = r.randint(3, 22), r.randint(420, 1500), r.randint(120, 640)
        p.ellipse(x, y, q, q, r.choice(("#ffe3a8", "#ffc8d8", "#ffffff")), fill_opacity=0.1 + r.random() * 0.25)
    p.land(800, "#7a3a52", "#c9705c")
    for i in range(-12, 13):
        p.line(f"M{960 + i * 90} 800L{960 + i * 260} 1080", "#5a2440", 3, stroke_opacity=0.4)
    p.ellipse(960, 900, 900, 170, p.radial((0, "#ffe3a8", 0.75), (1, "#ffb07a", 0)))
    for y, q, h, c in ((955, 640, 74, "#b8485c"), (880, 520, 70, "#f0c07a")):  # two steps with lamps
        p.fall(976, y + h + 8, q * 1.03, q * 0.17, 0.4)
        side = f"M{960 - q} {y}V{y + h}A{q} {q * 0.16} 0 0 0 {960 + q} {y + h}V{y}z"
        p.path(side, p.linear((0, light(c, 0.35)), (0.4, c), (1, dark(c, 0.45)), x2=1, y2=0))
        top = p.linear(dark(c, 0.06), light(c, 0.5))
        p.ellipse(960, y, q, q * 0.16, top, stroke=light(c, 0.6), stroke_width=4)
        for a in [pi * i / 16 for i in range(1, 16)]:
            lamp = 960 - q * cos(a), y + h * 0.55 + q * 0.16 * sin(a)
            p.glow(*lamp, 34, "#ffe9a8", 0.8)
            p.ellipse(*lamp, 8, 9, "#fffbe0")
    curtain(p, -1)
    curtain(p, 1)
    for x in range(0, W, 240):
        valance = f"M{x - 6} -10H{x + 246}V70Q{x + 120} 236 {x - 6} 70z"
        p.path(valance, p.linear((0, "#8f2c48"), (0.7, "#d14f5c"), (1, "#f08070")), filter=p.soft(12))
        p.line(f"M{x - 4} 72Q{x + 120} 236 {x + 244} 72", "#ffd98a", 13)
        p.ellipse(x, 76, 20, 22, "#ffd98a", filter=p.soft(4))
    p.finish("#fff0c8", "#3a1a5c", a=0.1, b=0.45)


def burst(rarity):
    p = Place(1400, 1400)
    near, far, rays = LIGHTS[rarity - 1]
    r = Random(rarity)
    at = lambda a, reach: (700 + reach * cos(a), 700 + reach * sin(a))
    for i in range(rays):
        colour = RAINBOW[i % 6] if rarity == 3 else (near, far)[i % 2]
        a, half, reach = i / rays * tau, tau / rays * (0.17 + 0.11 * (i % 2)), 690 * (0.84 if i % 2 == 0 else 1)
        fade = (0, "#ffffff", 0.95), (0.4, colour, 0.75), (1, colour, 0)
        fill = p.radial(*fade, cx=700, cy=700, r=reach, gradientUnits="userSpaceOnUse")
        p.path(points([(700, 700), at(a - half, reach), at(a + half, reach)]), fill, filter=p.blur(5))
    p.glow(700, 700, 520, far, 0.8)
    p.glow(700, 700, 330, "#ffffff", 1)
    if rarity > 1:
        ring = dict(stroke=near, stroke_width=12, stroke_opacity=0.6, filter=p.blur(4))
        p.ellipse(700, 700, 470, 470, "none", **ring)
    for i in range(rarity * 16):
        colour = "#ffffff" if i % 3 else RAINBOW[i % 6] if rarity == 3 else near
        p.path(spark(*at(r.random() * tau, 200 + r.random() * 440), 8 + r.random() * 10 * rarity), colour)
    return p


DRAWN = {f"light_{i}": lambda i=i: burst(i) for i in (1, 2, 3)}


def draw(inputs, outputs):
    render((DRAWN[file.stem](), file) for file in outputs)
