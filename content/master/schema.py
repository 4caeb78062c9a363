"""What the game's own sources say about its tables: columns, their kinds, and the names of numbers."""
import re
from functools import cache

from jobs import CONTENT

DATA = CONTENT.parent / "src/data"
EMPTY = {"int32_t": 0, "std::string": ""}


@cache
def tables():
    """Table name -> column name -> "int32_t", "std::string" or a "List<…>" of them."""
    names = dict(re.findall(r'X\((\w+), "(\w+)",', (DATA / "tables.h").read_text()))
    text = "\n".join(file.read_text() for file in sorted(DATA.glob("tables/*.h")))
    records = {row: dict((name, kind) for kind, name in re.findall(r"\(([\w:<>]+), (\w+)\)", body) if kind != "Gap")
               for row, body in re.findall(r"RECORD\((\w+),(.*?\))\)", text, re.S)}
    return {name: records[row] for row, name in names.items()}


@cache
def enums():
    """Name of the enumeration -> name -> number."""
    found = re.findall(r"enum class (\w+) : int32_t \{(.*?)\}", (DATA / "enums.h").read_text(), re.S)
    return {name: {word: int(number) for word, number in re.findall(r"(\w+) = (\d+)", body)} for name, body in found}
