"""Reads tab-separated sheets; every complaint names file and line."""
from jobs import CONTENT, Fault


class Line(dict):
    """One row of a sheet: its cells by the heads of their columns."""

    def fault(self, words):
        return Fault(f"{self.place}: {words}")


def read(path):
    """The rows of a sheet below `content/`. Lines that begin with # are remarks."""
    file, head, lines = CONTENT / path, None, []
    for number, text in enumerate(file.read_text().splitlines(), 1):
        if not text.strip() or text.startswith("#"):
            continue
        cells = text.split("\t")
        if head is None:
            head = cells
            continue
        line = Line(zip(head, cells))
        line.place = f"content/{path}:{number}"
        if len(cells) > len(head):
            raise line.fault(f"{len(cells)} cells, but only {len(head)} columns")
        line.update({name: "" for name in head[len(cells):]})
        lines.append(line)
    if head is None:
        raise Fault(f"content/{path}: the first line must name the columns")
    return lines
