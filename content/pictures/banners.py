"""Pictures with members of the cast before a place: banners of draws and events, news, chapters, calendars.

The left half of a banner is left to the text that the game lays over it."""
from dataclasses import dataclass, field
from random import Random

from .cast import CAST
from .cast.portraits import whole
from .paint import SHADOW, dark, light, points
from .places import Place, place
from .render import render
from .scenery import PLACES


@dataclass
class Banner:
    """`view` is the part of the place: left, top, width. People and things stand in pixels of the banner."""

    place: str
    view: tuple
    people: list = field(default_factory=list)  # id, mood, x and y of the top of the head, size; mirrored, pose
    things: list = field(default_factory=list)  # picture of the set, x, y, size
    veil: str = ""  # colour behind the text
    card: tuple = ()  # free paper for days or texts: x, y, width, height, colour of its ribbon
    size: tuple = (960, 300)
    corner: int = 30


NEWS, ART, CALENDAR = dict(size=(1200, 675)), dict(size=(960, 540)), dict(size=(2000, 1200), corner=0)
BANNERS = {
    "gacha_banner_regular": Banner(
        "street_day", (560, 260, 1000), [("chai", "smile", 640, 70, 0.4), ("rusk", "normal", 790, 60, 0.42, True)],
        [("fork-and-knife-with-plate", 470, 184, 92), ("sparkles", 520, 24, 64)], "#2f86a8",
    ),
    "gacha_banner_kitchen": Banner(
        "kitchen", (420, 300, 1080), [("mocha", "delicious", 780, 72, 0.43)],
        [("pot-of-food", 520, 176, 104), ("star", 600, 30, 60)], "#b8503c",
    ),
    "gacha_banner_floor": Banner(
        "restaurant_day", (420, 260, 1080), [("yuzu", "smile", 770, 50, 0.44)],
        [("bellhop-bell", 540, 186, 92), ("star", 600, 30, 60)], "#3f6fa8",
    ),
    "gacha_banner_gold": Banner(
        "stage", (330, 330, 1260),
        [("masala", "smile", 620, 74, 0.38), ("goma", "normal", 860, 74, 0.38), ("mochi", "smile", 740, 56, 0.44)],
        [("crown", 476, 180, 92), ("sparkles", 500, 24, 64)], "#8f2c58",
    ),
    "gacha_banner_daily": Banner(
        "street_evening", (480, 300, 1040), [("anzu", "smile", 760, 44, 0.44, True)],
        [("alarm-clock", 520, 178, 92)], "#4a3a7a",
    ),
    "gacha_banner_travels": Banner(
        "country_4", (420, 240, 1040), [("anzu", "delicious", 770, 44, 0.44, True)],
        [("world-map", 540, 180, 96), ("cherry-blossom", 600, 30, 64)], "#3f7d5a",
    ),
    "gacha_banner_tutorial": Banner(
        "square", (420, 240, 1080), [("kurumi", "smile", 650, 66, 0.42), ("anzu", "smile", 830, 56, 0.44, True)],
        [("party-popper", 470, 176, 100)], "#d9608c",
    ),
    "banner_blossom": Banner(
        "country_4", (440, 240, 1040), [("wasabi", "delicious", 760, 46, 0.44)],
        [("cherry-blossom", 540, 24, 84), ("dango", 860, 20, 92), ("cherry-blossom", 570, 200, 56)], "#d9608c",
    ),
    "banner_sunny": Banner(
        "restaurant_day", (150, 180, 1040), [("yuzu", "blush", 680, 56, 0.46), ("rusk", "surprise", 850, 60, 0.44, True)],
        [("sun", 540, 18, 96)], "#d98a2c",
    ),
    "banner_after_you": Banner(
        "street_day", (440, 240, 1040), [("mochi", "worry", 660, 56, 0.44), ("rusk", "smile", 830, 60, 0.44, True)],
        [("teacup-without-handle", 520, 170, 100)], "#6a5aa8",
    ),
    "banner_lanterns": Banner(
        "country_5", (440, 240, 1040), [("chai", "smile", 660, 56, 0.44), ("goma", "normal", 840, 56, 0.42, True)],
        [("red-paper-lantern", 510, 20, 96), ("moon-cake", 530, 186, 84)], "#4a3a7a",
    ),
    "after_you": Banner(
        "street_day", (240, 120, 1440), [("mochi", "worry", 300, 120, 0.52), ("yuzu", "normal", 690, 120, 0.52, True)],
        [("teacup-without-handle", 430, 390, 120)], **ART,
    ),
    "lanterns": Banner(
        "country_5", (240, 120, 1440), [("goma", "delicious", 300, 120, 0.52), ("chai", "smile", 690, 120, 0.52, True)],
        [("red-paper-lantern", 60, 30, 120), ("moon-cake", 430, 390, 120)], **ART,
    ),
    "blossom": Banner(
        "country_4", (240, 100, 1440), [("wasabi", "smile", 280, 130, 0.52), ("momo", "delicious", 700, 130, 0.52, True)],
        [("cherry-blossom", 40, 30, 110), ("basket", 430, 380, 130), ("cherry-blossom", 820, 40, 80)], **ART,
    ),
    "sunny": Banner(
        "restaurant_day", (240, 120, 1440), [("yuzu", "blush", 300, 120, 0.52), ("rusk", "surprise", 690, 120, 0.52, True)],
        [("sun", 800, 24, 120)], **ART,
    ),
    "chapter_1": Banner(
        "restaurant_evening", (240, 120, 1440), [("kurumi", "smile", 480, 90, 0.62)], [("old-key", 720, 360, 120)], **ART
    ),
    "chapter_2": Banner(
        "square", (240, 120, 1440),
        [("mocha", "smile", 480, 100, 0.56, False, "cheer"), ("goma", "normal", 250, 150, 0.48), ("mochi", "smile", 720, 140, 0.48, True)],
        [], **ART,
    ),
    "blossom_hunt": Banner(
        "country_4", (0, 0, 1920), [("wasabi", "delicious", 760, 190, 0.72), ("anzu", "smile", 1010, 180, 0.7, True)],
        [("cherry-blossom", 560, 90, 110), ("basket", 500, 500, 150)], "#fff0f6", **NEWS,
    ),
    "sunny_seat": Banner(
        "restaurant_day", (0, 0, 1920), [("yuzu", "blush", 760, 180, 0.72), ("rusk", "surprise", 1010, 190, 0.7, True)],
        [("sun", 540, 70, 130), ("tumbler-glass", 420, 510, 140)], "#fff3d0", **NEWS,
    ),
    "lantern_night": Banner(
        "country_5", (0, 0, 1920), [("chai", "smile", 760, 190, 0.7), ("goma", "delicious", 1010, 190, 0.7, True)],
        [("red-paper-lantern", 550, 70, 130), ("moon-cake", 400, 510, 140)], "#f3e9ff", **NEWS,
    ),
    "after_you_week": Banner(
        "street_day", (0, 0, 1920), [("mochi", "worry", 760, 190, 0.7), ("yuzu", "normal", 1010, 180, 0.7, True)],
        [("teacup-without-handle", 510, 500, 150)], "#eef0ff", **NEWS,
    ),
    # 1600 by 900 of a calendar show on every screen; the rest is for wide and high ones
    "login_bonus_days10": Banner(
        "country_4", (60, 0, 1800), [("mochi", "smile", 1652, 580, 0.66)],
        [("wrapped-gift", 1390, 892, 150), ("bouquet", 240, 800, 190), ("star", 290, 280, 90)],
        card=(330, 340, 1180, 590, "#f2809c"), **CALENDAR,
    ),
    "login_bonus_days20": Banner(
        "country_6", (60, 0, 1800), [("anzu", "smile", 1668, 590, 0.62)],
        [("crown", 230, 250, 120), ("wrapped-gift", 1430, 920, 120)],
        card=(290, 300, 1230, 700, "#8f78d8"), **CALENDAR,
    ),
}  # fmt: skip
# Who waits at a draw: they stand on the background of the draw screen
WAITING = {
    "regular": [("rusk", "smile", 650, 60), ("masala", "smile", 330, 120), ("yuzu", "smile", 970, 110)],
    "gacha_tutorial": [("momo", "smile", 650, 70), ("goma", "normal", 330, 120), ("rusk", "smile", 970, 100)],
}


def person(p, who, mood, x, y, size, mirrored=False, pose="normal"):
    """(x, y) is the top of the head."""
    shade = dict(fill_opacity=0.25, filter=p.blur(18))
    p.ellipse(x + 14, y + 640 * size, 230 * size, 330 * size, SHADOW, **shade)
    with p.group(f"translate({x},{y - 60 * size}) scale({-size if mirrored else size},{size}) translate(-440,0)"):
        p.insert(whole(CAST[who], pose, mood))


def paper(p, x, y, w, h, ribbon):
    """A wooden frame round free paper, with a ribbon for the title."""
    p.rect(x + 6, y + 22, w, h, 52, SHADOW, fill_opacity=0.4, filter=p.blur(18))
    p.rect(x - 16, y - 16, w + 32, h + 32, 62, p.linear("#f0c490", "#c98549"), filter=p.soft(8))
    p.rect(x, y, w, h, 48, p.linear("#fffdf6", "#fdeed3"), stroke="#ffffff", stroke_width=4)
    wide = w * 0.56
    left = x + (w - wide) / 2
    for side, end in ((-1, left), (1, left + wide)):
        tail = (-30, -44), (74, -44), (44, 2), (74, 48), (-30, 48)
        edge = [(end + side * a, y + b) for a, b in tail]
        p.path(points(edge), p.linear(dark(ribbon, 0.2), dark(ribbon, 0.4)), filter=p.soft(4))
    p.rect(left, y - 66, wide, 96, 24, p.linear(light(ribbon, 0.35), ribbon), filter=p.soft(6))


def banner(b):
    left, top, wide = b.view
    (w, h), scale = b.size, b.size[0] / wide
    p = place(PLACES[b.place], view=(left, top, wide, h / scale), zoom=scale, corner=b.corner)
    with p.group(f"translate({left},{top}) scale({1 / scale:.4f})"):
        if b.veil:
            fade = (0, b.veil, 0.92), (0.42, b.veil, 0.62), (0.68, b.veil, 0)
            p.rect(-20, -20, w + 40, h + 40, 0, p.linear(*fade, x2=1, y2=0))
            p.ellipse(w * 0.12, -h * 0.1, w * 0.5, h * 0.6, p.radial((0, "#ffffff", 0.28), (1, "#ffffff", 0)))
        if b.card:
            p.rect(-20, -20, w + 40, h + 40, 0, "#fff6e4", fill_opacity=0.22)
            paper(p, *b.card)
        for name, x, y, size in b.things:
            p.icon(name, x, y, size)
        for one in b.people:
            person(p, *one)
    return p


def waiting(people):
    """On clear ground."""
    p = Place(1300, 1000)
    for who, mood, x, y in people:
        person(p, who, mood, x, y, 0.9, x > 650, "cheer")
    return p


def by_chance(name, kind):
    """What a banner shows that nobody has thought out yet: always the same for a name."""
    r = Random(name)
    about = dict(NEWS=NEWS, ART=ART, CALENDAR=CALENDAR).get(kind, {})
    scale = about.get("size", (960, 300))[0] / 960
    (a, b), place = r.sample(sorted(CAST), 2), r.choice([f"country_{i}" for i in range(1, 7)])
    people = [
        (a, "smile", 640 * scale, 64 * scale, 0.4 * scale),
        (b, "normal", 820 * scale, 64 * scale, 0.4 * scale, True),
    ]
    veil = r.choice(("#2f86a8", "#b8503c", "#3f6fa8", "#d9608c", "#4a3a7a"))
    return Banner(place, (240, 200, 1440), people, [("sparkles", 500 * scale, 30 * scale, 64 * scale)], veil, **about)


def draw(inputs, outputs, name, kind=""):
    """`kind` is the size of a banner that is not in the list above: NEWS, ART, CALENDAR or none."""
    known = BANNERS.get(name) or by_chance(name, kind)
    render([(waiting(WAITING[name]) if name in WAITING else banner(known), outputs[0])])
