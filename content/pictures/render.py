"""Turns pictures into PNG files. One process draws many: starting it would cost more than a small picture.

The program is resvg: a scene with hundreds of soft edges takes it a second or two, librsvg a minute."""
import json
from pathlib import Path

from jobs import tool

PROGRAM = Path(__file__).with_name("rasterize.js")


def render(pictures):
    """`pictures` are pairs of a picture and its file."""
    tasks = []
    for picture, file in pictures:
        svg, about = picture.svg(), {name: getattr(picture, name) for name in ("width", "height", "zoom", "rim")}
        tasks.append(dict(svg=svg, file=str(file), text="<text" in svg, **about))
    tool("node", PROGRAM, input=json.dumps(tasks).encode())
