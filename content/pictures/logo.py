"""The name of the game, as a sign of wood with sugar letters; and its icon, for the menus of desktops."""
from jobs import tool

from .cast import CAST
from .cast.portraits import head
from .paint import Picture, star
from .render import render

# Letter, place, turn, light and deep colour
LETTERS = [
    ("T", 90, 300, -5, "#ffb36b", "#f4684f"),
    ("a", 262, 312, 3, "#ffe17a", "#f9a02a"),
    ("r", 418, 300, -3, "#c4ea84", "#58b457"),
    ("v", 540, 306, 3, "#a5e4f7", "#4798d8"),
    ("i", 690, 300, -4, "#ffc4d6", "#e8669c"),
    ("k", 778, 306, 5, "#ffb36b", "#f4684f"),
]


def letters(p, width, colour=None, down=0, **more):
    """One layer of the whole word, its lines `width` thick."""
    with p.group(f"translate(0,{down})", **more):
        for letter, x, y, turn, light, deep in LETTERS:
            fill = colour or p.span(0, y - 190, 0, y, light, deep)
            shape = f'x="{x}" y="{y}" transform="rotate({turn},{x + 60},{y - 80})"'
            p.add(f'<text {shape} fill="{fill}" stroke="{fill}" stroke-width="{width}">{letter}</text>')


def logo():
    p = Picture(1000, 420)
    font = dict(font_family="RocknRoll One", font_size=270)
    with p.group(**font, stroke_linejoin="round", stroke_linecap="round"):
        letters(p, 62, "#3a1a0c", 26, opacity=0.3, filter=p.blur(9))
        letters(p, 62, "#7c3a1c", 14)
        letters(p, 62, "#9a4c26")
        letters(p, 38, "#ffe9c8", 5)
        letters(p, 38, "#ffffff")
        letters(p, 13)
    return p


def draw(inputs, outputs):
    render([(logo(), outputs[0])])


def icon():
    p = Picture(256, 256, zoom=2, corner=112)
    p.rect(0, 0, 256, 256, fill=p.linear("#8ed27c", "#2f9a74"))
    p.path(star(128, 150, 400, 12, 0.25), "#fff6d8", opacity=0.22)
    return p.insert(head(CAST["mocha"]), -6, 10, 1.05)


def draw_icon(inputs, outputs):
    """In the sizes that outputs name; the first is the largest."""
    render([(icon(), outputs[0])])
    for file in outputs[1:]:
        tool("convert", outputs[0], "-resize", file.parts[-3], "-strip", file)
