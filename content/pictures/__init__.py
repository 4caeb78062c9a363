"""All pictures of the game, drawn as SVG and turned into PNG files.

    builtin/pictures/skin/<plate>[@2x].png    plates, buttons and frames of the interface
    builtin/pictures/icon/<name>.png          signs on buttons and things of the picture set
    builtin/pictures/logo.png"""
from itertools import groupby

from jobs import CONTENT, Job

from . import icons, logo, plates, signs

OWN = {f"mark-{name}" for name in signs.SIGNS} | set(signs.OWN)


def jobs(out):
    icons.install()
    builtin = out / "builtin/pictures"

    def job(name, files, draw, *args):
        return Job(f"pictures/{name}", [CONTENT / "package-lock.json"], files, draw, args)

    result = [job("logo", [builtin / "logo.png"], logo.draw)]
    skins = [builtin / "skin" / name for name in plates.plates()]
    for zoom, mark in ((1, ""), (2, "@2x")):
        files = [file.with_name(f"{file.name}{mark}.png") for file in skins]
        result.append(job(f"skin{mark}", files, plates.draw, zoom))
    wanted = sorted(OWN | icons.named_in(CONTENT.parent / "src"))
    for letter, some in groupby(wanted, key=lambda name: name[0]):
        result.append(job(f"icon/{letter}", [builtin / f"icon/{name}.png" for name in some], signs.draw))
    return result
