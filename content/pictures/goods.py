"""Pictures of single things: dishes, tools, materials, spirits, parcels of the shop, fronts of small restaurants."""
from math import cos, radians, sin, tau

from .cast import BY_ASSET
from .cast.bodies import part
from .cast.doll import Doll
from .paint import Picture, points
from .places import Place
from .render import render
from .signs import thing

PARCELS = {  # colour of the light, and what looks out
    "pack_pearl": ("#ffc8dc", ["pearl", "sparkles", "pearl", "gold-coin", "star"]),
    "pack_start": ("#ffe9a8", ["bread", "red-apple", "carrot", "cheese-wedge", "glass-of-milk"]),
    "pack_cook": ("#ffd3a0", ["cooking", "tomato", "kitchen-knife", "bowl-with-spoon", "hot-pepper"]),
    "pack_party": ("#c8e0ff", ["shortcake", "balloon", "party-popper", "crown", "cupcake"]),
}
ROOFS = {  # roof above and below, awning; then what grows or hangs there
    "house": ("#f58a6c", "#cf4d55", "#f26a5a"),
    "derelict-house": ("#8fb47a", "#4f7d5c", "#7cb46a"),
    "hut": ("#e8c07a", "#b07c48", "#d99a4c"),
    "red-paper-lantern": ("#7a86c0", "#4a4f8c", "#e0604f"),
}


def spirit(asset):
    """A member of the cast in a ball of light."""
    p = Doll(256, 256)
    p.glow(128, 128, 128, "#ffd98a", 1)
    p.ellipse(128, 128, 104, 104, p.radial((0, "#ffffff", 0.95), (0.7, "#ffe9b8", 0.9), (1, "#ffc04a", 0.85)))
    with p.group("translate(128,202) scale(.32)"):
        part(p, BY_ASSET[asset], "head", "normal")
    p.ellipse(128, 128, 106, 106, "none", stroke="#fffbe6", stroke_width=7)
    for x, y, size in ((8, 20, 64), (190, 168, 56)):
        p.icon("sparkles", x, y, size)
    return p


def parcel(icon, colour, goods):
    p = Picture(480, 480)
    p.glow(240, 240, 236, colour, 1)
    p.glow(240, 230, 170, "#ffffff", 0.9)
    at = lambda a, reach: (240 + reach * cos(a), 240 + reach * sin(a))
    fade = p.radial((0, "#ffffff", 0.7), (1, "#ffffff", 0.1))
    for i in range(12):
        a = i / 12 * tau
        p.path(points([(240, 240), at(a, 226), at(a + 0.22, 226)]), fade, fill_opacity=0.5, filter=p.blur(3))
    for i, name in enumerate(goods):
        x, y = at(radians(200 + i * 35), 140)
        p.insert(thing(name), x - 58, y - 62, 116 / 32, f"rotate({(i - 2) * 11},16,16)")
    p.fall(250, 428, 150, 20, 0.4)
    p.icon(icon, 110, 172, 262)
    return p


def front(kind):
    """How a small restaurant looks from outside."""
    p = Place(256, 256, zoom=1.5)
    p.shop_front(128, 236, 0.245, roof=ROOFS[kind][:2], awning=ROOFS[kind][2])
    if kind == "derelict-house":
        for i, (x, y, r) in enumerate(
            ((34, 206, 20), (26, 166, 18), (36, 128, 16), (222, 200, 20), (228, 160, 16), (66, 98, 15))
        ):
            p.blobs(x, y, r, "#6fae58", i, detail=0.6)
    if kind == "red-paper-lantern":
        p.string((20, 112), (236, 112), 16, 7, "lantern", ("#f2554a", "#f2a93c"), 12, "#5a3a5c", 2)
    return p


def good(bundle, name, icon, about):
    if about.startswith("spirit of "):
        return spirit(about.removeprefix("spirit of "))
    if bundle == "shop":
        colour, goods = PARCELS.get(name, ("#ffe9a8", [icon, "star", icon]))
        return parcel("wrapped-gift" if name == "pack_pearl" else icon, colour, goods)
    return front(icon) if bundle == "exterior" else thing(icon)


def draw(inputs, outputs, bundle, goods):
    """`goods`: name, picture of the set and English name of each."""
    render(zip([good(bundle, *one) for one in goods], outputs))
