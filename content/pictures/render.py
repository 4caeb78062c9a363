"""Turns pictures into PNG files. One process draws many: starting it would cost more than a small picture.

The program is resvg: a scene with hundreds of soft edges takes it a second or two, librsvg a minute. Its one weakness:
it breaks off when the size of a filter is rounded badly. Then the picture is drawn a little larger, by pixels."""
import json
from pathlib import Path

from jobs import Fault, tool

PROGRAM = Path(__file__).with_name("rasterize.js")
STRETCH = 1, 1.001, 1.002, 1.003, 1.005, 1.008


def task(picture, file, stretch=1):
    svg = picture.svg()
    about = dict(zoom=picture.zoom * stretch, crop=picture.crop(), corner=picture.corner, text="<text" in svg)
    return dict(svg=svg, file=file and str(file), **about)


def run(tasks):
    return json.loads(tool("node", PROGRAM, input=json.dumps(tasks).encode()))


def render(pictures):
    """`pictures` are pairs of a picture and its file."""
    pictures = list(pictures)
    try:
        return run([task(*one) for one in pictures])
    except Fault:
        return [box for one in pictures for box in alone(*one)]


def alone(picture, file):
    for stretch in STRETCH:
        try:
            return run([task(picture, file, stretch)])
        except Fault as fault:
            last = fault
    raise last


def measure(pictures):
    """Where something is drawn in each picture: x, y, width, height, in pixels."""
    return render((picture, None) for picture in pictures)
