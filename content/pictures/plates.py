"""Plates, buttons, bars and frames of the interface: pictures of nine parts, whose middle the game stretches.

Each has PAD clear pixels around it for its shadow."""
import math

from .paint import BROWN, Picture, mix, rounded
from .render import render

PAD = 24
# Light, face, deep, foot
KINDS = {
    "main": ("#ffd768", "#ffb638", "#f98a2b", "#c4611a"),
    "good": ("#b9e377", "#86cc58", "#4fae55", "#39803f"),
    "danger": ("#ff9f88", "#f4705f", "#dc4a5c", "#a83348"),
    "info": ("#9be0f5", "#5fbfe8", "#4696d8", "#306fa8"),
    "love": ("#ffc0d3", "#f98db1", "#e3639a", "#b04376"),
    "plain": ("#ffffff", "#fff6e4", "#f8dcb4", "#cf9a63"),
    "wood": ("#e6b27a", "#cd9058", "#ae7045", "#7c4a2a"),
    "off": ("#efe5d7", "#e2d5c3", "#d0c0aa", "#b7a58d"),
}
# Middle, edge, rim: plain, green, blue, violet, gold, rainbow
RARITIES = [
    ("#fffaf0", "#f6e2c2", "#c99a66"),
    ("#f4ffe0", "#cbeeb0", "#62b24a"),
    ("#e9f8ff", "#b5def8", "#3f9add"),
    ("#f9efff", "#dcc2f8", "#9a62d8"),
    ("#fffbe0", "#ffdf86", "#f0981a"),
    ("#fff6fb", "#ffc9dc", "#e8507e"),
]


class Plate(Picture):
    def __init__(self, width, height):
        super().__init__(width, height, pad=PAD)

    def shadow(self, r, dy=7, blur=5, opacity=0.34, h=None):
        h = self.height if h is None else h
        self.rect(2, dy, self.width - 4, h, r, BROWN, fill_opacity=opacity, filter=self.blur(blur))

    def clay(self, x, y, w, h, r, top, face, deep):
        """The soft face of a button: light from above, warm shade below, a shine in the corner."""
        edge = self.linear((0, "#ffffff", 0.75), (0.55, "#ffffff", 0.12), (1, "#ffffff", 0))
        with self.group(f"translate({x},{y})"):
            self.rect(0, 0, w, h, r, self.linear((0, top), (0.45, face), (1, mix(face, deep, 0.75))))
            with self.group(clip_path=self.clip(rounded(0, 0, w, h, r))):
                shade = dict(stroke=deep, stroke_width=10, stroke_opacity=0.55, filter=self.blur(3))
                self.rect(-6, -3, w + 12, h + 4, r + 4, "none", **shade)
                self.rect(3, 3.5, w - 6, h + 20, r - 3, "none", stroke=edge, stroke_width=4, filter=self.blur(1))
            q = max(r - 10, 5)
            shine = f"M10 {10 + q * .92:.1f}A{q} {q} 0 0 1 {10 + q * .92:.1f} 10"
            self.line(shine, "#ffffff", max(r * 0.13, 3), stroke_opacity=0.85)


def button(w, h, r, colours, lip=9):
    """A soft, full button: clay on a deeper foot."""
    top, face, deep, foot = colours
    p = Plate(w, h)
    p.shadow(r, opacity=0.32)
    p.rect(0, 0, w, h, r, p.linear(mix(foot, face, 0.35), foot))
    p.clay(3, 3, w - 6, h - 6 - lip, r - 3, top, face, deep)
    return p


def paper(w, h, r, top, low, rim, edge=4, shadow=0.26, inner="#ffffff"):
    """A quiet surface with a rim and a light inner line."""
    p = Plate(w, h)
    p.shadow(r, 6, 5, shadow)
    p.rect(0, 0, w, h, r, p.linear(mix(rim, "#ffffff", 0.18), rim))
    p.rect(edge, edge, w - 2 * edge, h - 2 * edge, r - edge, inner)
    p.rect(edge + 3, edge + 3, w - 2 * edge - 6, h - 2 * edge - 5, r - edge - 3, p.linear(top, low))
    return p


def well(w, h, r, top, low, line):
    """A hollow: darker at its upper edge, light below."""
    p = Plate(w, h)
    p.rect(0, 2, w, h, r, "#ffffff", fill_opacity=0.75)
    p.rect(0, 0, w, h, r, p.linear(top, low))
    with p.group(clip_path=p.clip(rounded(0, 0, w, h, r))):
        edge = dict(stroke=line, stroke_width=9, stroke_opacity=0.5, filter=p.blur(2))
        p.rect(-4, -4, w + 8, h + 12, r + 4, "none", **edge)
    return p


def rarity(middle, edge, rim, w=132, r=28):
    p = Plate(w, w)
    p.shadow(r, 5, 3, 0.28)
    p.rect(0, 0, w, w, r, p.linear((0, mix(rim, "#ffffff", 0.35)), (0.6, rim), (1, mix(rim, BROWN, 0.25))))
    p.rect(5, 5, w - 10, w - 10, r - 5, "#ffffff")
    p.rect(8, 8, w - 16, w - 16, r - 8, p.radial(middle, edge, cy=0.4, r=0.75))
    return p


def window(w=260, h=260, r=48):
    """A wooden frame round paper."""
    p = Plate(w, h)
    p.rect(4, 14, w - 8, h, r, "#3d1605", fill_opacity=0.42, filter=p.blur(8))
    p.rect(0, 0, w, h, r, "#8a4e29")
    p.rect(3, 2, w - 6, h - 7, r - 3, p.linear("#f0b878", "#d08d52", "#a9683c"))
    edge = p.linear((0, "#ffffff", 0.7), (0.4, "#ffffff", 0.05))
    p.rect(5, 4, w - 10, h - 12, r - 5, "none", stroke=edge, stroke_width=3)
    p.rect(15, 15, w - 30, h - 32, r - 14, "#8a4e29", fill_opacity=0.55)
    p.rect(17, 18, w - 34, h - 36, r - 16, "#ffffff")
    p.rect(20, 21, w - 40, h - 41, r - 19, p.linear("#fffbf2", "#fff0d6"))
    return p


def ribbon(top, face, deep, foot):
    """For titles: folded tails left and right, 80 each."""
    w, h = 320, 96
    p = Plate(w, h)
    with p.group(filter=p.blur(3), opacity=0.35):
        p.path("M4 24H316V100H4z", BROWN)
    tail = p.linear(mix(face, foot, 0.35), mix(deep, foot, 0.5))
    for side in ("", f"translate({w},0) scale(-1,1)"):
        with p.group(side):
            edge = dict(stroke=foot, stroke_width=3, stroke_linejoin="round")
            p.path("M2 24H70V92H2q-2 0 -1-2L18 58L1 26q-1-2 1-2z", tail, **edge)
            p.path("M38 78H70V94z", foot)
    p.rect(36, -1, w - 72, 83, 18, foot)
    p.clay(38, 0, w - 76, 78, 16, top, face, deep)
    return p


def tab(top, low, rim):
    """A lit tab joins the paper below it."""
    p = Plate(140, 100)
    p.path("M0 100V34Q0 0 34 0H106Q140 0 140 34V100z", rim)
    p.path("M5 100V36Q5 5 36 5H104Q135 5 135 36V100z", p.linear(top, low))
    p.line("M12 30Q16 11 36 10H104Q124 11 128 30", "#ffffff", 4, stroke_opacity=0.6)
    return p


def board():
    """A shelf board, seen a little from above."""
    p = Plate(900, 36)
    p.shadow(8, 12, 5, 0.4, h=30)
    p.rect(0, 0, 900, 34, 8, p.linear((0, "#f3c48e"), (0.35, "#dca065"), (0.36, "#b8743f"), (1, "#96592e")))
    p.rect(6, 2, 888, 3, 1.5, "#ffffff", fill_opacity=0.6)
    return p


def tail():
    """Of a speech bubble, pointing down left."""
    p = Plate(60, 48)
    edge = dict(stroke="#c98a52", stroke_width=5, stroke_linejoin="round")
    p.path("M14 -6Q12 22 -10 38Q34 34 48 -6", "#fff8ec", **edge)
    p.path("M10 -12H52V-5H10z", "#fff8ec")
    return p


def badge():
    p = Plate(48, 48)
    p.shadow(24, 4, 2, 0.4)
    p.rect(0, 0, 48, 48, 24, "#ffffff")
    p.rect(4, 4, 40, 40, 20, p.linear("#ff8d75", "#e02f4e"))
    p.line("M11 20A13 13 0 0 1 20 11", "#ffffff", 4, stroke_opacity=0.8)
    return p


def ground():
    """The soft shadow under a figure."""
    p = Plate(160, 40)
    p.ellipse(80, 20, 78, 15, "#4a1d08", fill_opacity=0.42, filter=p.blur(5))
    return p


def glow():
    p = Plate(400, 400)
    stops = (0, "#fff6cf", 0.95), (0.3, "#ffdc8c", 0.55), (0.65, "#ffc878", 0.14), (1, "#ffb054", 0)
    p.ellipse(200, 200, 210, 210, p.radial(*stops))
    return p


def rays():
    """Light that turns slowly behind good news."""
    p = Plate(600, 600)
    stops = (0, "#ffe08a", 0.95), (0.5, "#ffb454", 0.5), (1, "#ff9440", 0)
    fill = p.radial(*stops, cx=300, cy=300, r=310, gradientUnits="userSpaceOnUse")
    at = lambda angle: f"L{300 + 420 * math.cos(angle):.1f} {300 + 420 * math.sin(angle):.1f}"
    p.path("".join(f"M300 300{at(i * math.tau / 22)}{at(i * math.tau / 22 + .14)}z" for i in range(22)), fill)
    return p


def plates():
    """All of them: name and picture."""
    all_ = {
        "plate": paper(120, 120, 28, "#fffaf0", "#fff1da", "#e0b27c", 3, 0.22),
        "card": paper(140, 140, 26, "#fffdf8", "#fff4e1", "#d9a56c", 4, 0.28),
        "card_on": paper(140, 140, 26, "#fffbe6", "#ffeeb5", "#ff9a1f", 7, 0.36),
        "card_off": paper(140, 140, 26, "#fbe8c8", "#f5d7a9", "#dfae74", 4, 0.12, "#fff3dc"),
        "pill": paper(100, 76, 32, "#fffdf7", "#fff0d8", "#b8753f", 4, 0.32),
        "bubble": paper(140, 140, 44, "#ffffff", "#fff8ec", "#c98a52", 5, 0.3),
        "well": well(120, 120, 26, "#f4e0c1", "#f9ead2", "#b98450"),
        "slot": well(120, 120, 24, "#ebd2ab", "#f6e6ca", "#94602f"),
        "night": well(120, 80, 30, "#7a4527", "#96592f", "#3d1a08"),
        "window": window(),
        "tab_on": tab("#fffdf8", "#fff8ea", "#d08d52"),
        "tab_off": tab("#eebb82", "#d89a5c", "#a9683c"),
        "ribbon": ribbon(*KINDS["danger"]),
        "ribbon_gold": ribbon(*KINDS["main"]),
        "ribbon_good": ribbon(*KINDS["good"]),
        "board": board(),
        "tail": tail(),
        "badge": badge(),
        "ground": ground(),
        "glow": glow(),
        "rays": rays(),
    }
    for name, colours in KINDS.items():
        all_[f"btn_{name}"] = button(160, 104, 40, colours)
        all_[f"small_{name}"] = button(110, 72, 30, colours, lip=6)
        all_[f"round_{name}"] = button(104, 104, 52, colours)
    for name in ("plain", "main", "good", "info", "love", "danger", "off"):  # tiles of the home menu
        all_["tile" if name == "plain" else f"tile_{name}"] = button(150, 150, 34, KINDS[name], lip=11)
    for i, colours in enumerate(RARITIES):
        all_[f"rarity_{i + 1}"] = rarity(*colours)
    return all_


def draw(inputs, outputs, zoom):
    pictures = plates()
    for picture in pictures.values():
        picture.zoom = zoom
    render([(pictures[file.stem.removesuffix("@2x")], file) for file in outputs])
