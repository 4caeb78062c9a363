"""The picture set: heads, foods and things that most other pictures are put together from.

It comes with npm. Here each picture becomes a file of its own: quick to read, and easy to look through."""
import fcntl
import functools
import json
import re
import shutil
from pathlib import Path

from jobs import CONTENT, Fault, tool

PACKAGES = CONTENT / "node_modules"
SET = PACKAGES / "icons"
SEA = {"sailboat": "M30 24", "canoe": "M29.949 23"}  # boats come with a piece of sea: this shape is left out
REFUSED = {"white-flower"}  # has writing on it


def install():
    """Fetches the packages when they are missing or not those of the lock file."""
    wanted, mark = (CONTENT / "package-lock.json").read_text(), PACKAGES / "installed"
    if mark.exists() and mark.read_text() == wanted:
        return
    PACKAGES.mkdir(exist_ok=True)
    with open(CONTENT / "package-lock.json") as lock:
        fcntl.flock(lock, fcntl.LOCK_EX)  # another build may be at it
        if mark.exists() and mark.read_text() == wanted:
            return
        print("content: fetching the picture set, 18 MB, once", flush=True)
        try:
            tool("npm", "ci", "--no-audit", "--no-fund", "--fetch-retries=1", "--logs-max=0", cwd=CONTENT)
        except Fault as fault:
            raise Fault(f"the picture set comes by network and could not be fetched: {fault}") from None
        split(PACKAGES / "@iconify-json/fluent-emoji/icons.json")
        mark.write_text(wanted)


def split(file):
    shutil.rmtree(SET, ignore_errors=True)
    SET.mkdir()
    names = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"'
    for name, icon in json.loads(file.read_bytes())["icons"].items():
        (SET / f"{name}.svg").write_text(f'<svg {names} viewBox="0 0 32 32">{icon["body"]}</svg>')


@functools.cache
def names():
    install()
    return {file.stem for file in SET.iterdir()} - REFUSED


def named_in(folder, kinds=("*.qml", "*.cpp", "*.h")):
    """All pictures of the set whose names stand in quotes in some source files."""
    texts = (file.read_text() for kind in kinds for file in Path(folder).rglob(kind))
    return {name for text in texts for name in re.findall(r'"([a-z][a-z0-9-]{2,40})"', text)} & names()


def numbers(text):
    """ "3-5,9" -> {3, 4, 5, 9}"""
    parts = [part.split("-") for part in text.split(",") if part]
    return {n for part in parts for n in range(int(part[0]), int(part[-1]) + 1)}


@functools.cache
def shapes(name, without=""):
    """Definitions and shapes of one picture, 32 x 32 units. `without` leaves out shapes, counted from 0."""
    if name not in names():
        raise Fault(f"the picture set has no {name}")
    text = re.sub(r"^<svg[^>]*>|</svg>$", "", (SET / f"{name}.svg").read_text())
    text = re.sub(r'(id="|href="#|url\(#)', rf"\g<1>{name}-", text)
    defs = "".join(re.findall(r"<defs>(.*?)</defs>", text, re.S))
    text, left_out, count = re.sub(r"<defs>.*?</defs>", "", text, flags=re.S), numbers(without), iter(range(10**6))

    def keep(shape):
        sea = name in SEA and f' d="{SEA[name]}' in shape[0]
        return "" if next(count) in left_out or sea else shape[0]

    return defs, re.sub(r"<(?:path|ellipse|circle|rect)\b[^>]*?/>", keep, text)
