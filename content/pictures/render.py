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
        tasks.append(dict(svg=svg, file=file and str(file), text="<text" in svg, **about))
    return json.loads(tool("node", PROGRAM, input=json.dumps(tasks).encode()))


def measure(pictures):
    """Where something is drawn in each picture: x, y, width, height, in pixels."""
    return render((picture, None) for picture in pictures)
