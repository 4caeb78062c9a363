"""What single screens need beyond the picture set: builtin/pictures/<screens>/<name>.png.

Each module has its `PICTURES` by name; what is drawn by hand lies beside them as SVG."""
from pathlib import Path

from jobs import tool

from ..render import render
from . import bonds, goals, recruit, story, world

ROOMS = {module.__name__.rsplit(".", 1)[1]: module.PICTURES for module in (bonds, goals, recruit, story, world)}
HERE = Path(__file__).parent
BY_HAND = {  # file, width
    "sales/chest_body": ("chest_body", 1000),
    "sales/chest_lid": ("chest_lid", 1000),
    "sales/cloche": ("cloche", 1000),
    "sales/plate": ("plate", 1000),
    "icon/paw": ("paw", 300),
    "pantry/cloth": ("cloth", 0),
    "pantry/heap": ("heap", 0),
}
ALL = [*BY_HAND, *(name for room in ROOMS.values() for name in room)]
OWN = {name.removeprefix("icon/") for name in ALL if name.startswith("icon/")}  # signs that the set lacks, or has otherwise


def draw(inputs, outputs, room):
    render((ROOMS[room][f"{file.parent.name}/{file.stem}"](), file) for file in outputs)


def rasterize(inputs, outputs, width):
    tool("rsvg-convert", *(("-w", width) if width else ()), inputs[0], "-o", outputs[0])


def shadow(inputs, outputs):
    """A dish that is not in the cook book yet."""
    for dish, file in zip(inputs, outputs):
        tool("convert", dish, "-resize", "160x160", "-fill", "#b88a5e", "-colorize", "100", "-strip", file)


def closed_chest(inputs, outputs):
    """The treasure chest as a thing in a list. Its lid lies over the body as on the screen that opens it."""
    lid, body = inputs
    tool("convert", "-background", "none", "-page", "+0+217", body, "-page", "+0+0", lid, "-layers", "merge", "+repage",
         "-resize", "232x232", "-gravity", "center", "-extent", "256x256", "-strip", outputs[0])
