"""The words of the interface, and what every text has to keep."""
import re

from jobs import CONTENT

from . import sheets


def check(line, key, japanese, english):
    if not japanese or not english:
        raise line.fault(f"{key} has no text in {'English' if japanese else 'Japanese'}")
    places = [sorted(set(re.findall(r"\$\{\w+\}", text))) for text in (japanese, english)]
    if places[0] != places[1]:
        raise line.fault(f"{key} has other places for values in English than in Japanese")
    return japanese, english


def read():
    words = {}
    for file in sorted(CONTENT.glob("texts/*.tsv")):
        for line in sheets.read(file.relative_to(CONTENT)):
            if line["key"] in words:
                raise line.fault(f"{line['key']} stands twice")
            words[line["key"]] = check(line, line["key"], line["ja"], line["en"])
    return words
