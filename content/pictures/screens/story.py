"""Books for the shelves (nine parts), and a pointing hand."""
from ..paint import mix
from ..places import Place
from ..plates import Plate

COVERS = {  # light, face, deep
    "red": ("#f58a74", "#dd5a55", "#a83348"),
    "blue": ("#7fc4e6", "#4a90c8", "#2f5f9c"),
    "green": ("#9fd078", "#62a858", "#39743f"),
    "gold": ("#ffd27a", "#efa23c", "#b9661f"),
    "violet": ("#c3a2e6", "#9068c4", "#5f4092"),
    "pink": ("#fbb2c8", "#e67ba2", "#a94672"),
    "off": ("#e3c8a3", "#cfae84", "#a07c55"),
}


def book(top, face, deep, w=240, h=300, r=16):
    """Stands with its cover to us: the fold at the left, pages at the right and below."""
    p = Plate(w, h)
    p.shadow(r, 9, 6, 0.42)
    p.rect(0, 0, w, h, r, p.linear(mix(deep, face, 0.3), mix(deep, "#4a1d08", 0.35)))
    p.rect(20, 10, w - 24, h - 15, 9, p.linear("#fff8ea", "#ecd6b0"))
    for i in range(2):
        p.line(f"M{w - 8 - 3 * i} 20V{h - 16}M30 {h - 8 - 3 * i}H{w - 14}", "#c9a878", 1, stroke_opacity=0.8)
    with p.group("translate(0,0)"):
        p.clay(0, 0, w - 12, h - 13, r, top, face, deep)
        p.rect(24, 4, 7, h - 21, 3, mix(deep, "#4a1d08", 0.2), fill_opacity=0.42)
        p.rect(31, 4, 3, h - 21, 1, "#ffffff", fill_opacity=0.3)
    return p


def hand():
    """White as the gloves of a good waiter, with an edge that shows on everything. Its fingertip is at (96, 24)."""
    p = Place(256, 256, rim=0)
    edge = ('<feMorphology in="SourceAlpha" operator="dilate" radius="7"/><feGaussianBlur stdDeviation="1.2"/><feComponentTransfer><feFuncA type="linear" slope="3"/></feComponentTransfer>'
            '<feComposite in2="SourceAlpha" operator="over" result="wide"/><feFlood flood-color="#6b3212"/><feComposite in2="wide" operator="in" result="rim"/>'
            '<feOffset in="rim" dy="7"/><feGaussianBlur stdDeviation="5"/><feComponentTransfer result="fall"><feFuncA type="linear" slope=".45"/></feComponentTransfer>'
            '<feMerge><feMergeNode in="fall"/><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge>')
    with p.group(filter=p.filter(("hand",), edge, "20%", ' color-interpolation-filters="sRGB"')):
        with p.group(filter=p.tone((0.42, 0.42, 0.36), (0.58, 0.56, 0.62))):
            p.icon("backhand-index-pointing-up", 28, 22, 204, turn=-18)
    return p


PICTURES = {f"story/book_{name}": lambda tones=tones: book(*tones) for name, tones in COVERS.items()} | {"icon/hand": hand}
