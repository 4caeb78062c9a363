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
        svg = picture.svg()
        tasks.append(dict(svg=svg, file=str(file), zoom=picture.zoom, rim=picture.rim, text="<text" in svg))
    tool("node", PROGRAM, input=json.dumps(tasks).encode())
