"""All pictures of the game, drawn as SVG and turned into PNG files.

    builtin/pictures/skin/<plate>[@2x].png    plates, buttons and frames of the interface
    builtin/pictures/icon/<name>.png          signs on buttons and things of the picture set
    builtin/pictures/bg/<name>.png            backgrounds of the interface
    builtin/pictures/restaurant/              the hall in six seasons (season_1), the pieces at its edges
                                              (season_1_left, season_1_right), what lies over it on wet days (rain)
    builtin/pictures/logo.png"""
from itertools import groupby

from jobs import CONTENT, Job

from . import icons, logo, plates, scenery, signs

OWN = {f"mark-{name}" for name in signs.SIGNS} | set(signs.OWN)

BACKGROUNDS = "interior_day interior_evening title street_day street_evening kitchen hall map pantry".split()
SEASONS = range(1, 7)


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
    result += [job(f"bg/{name}", [builtin / f"bg/{name}.png"], scenery.draw, name) for name in BACKGROUNDS]
    hall = builtin / "restaurant"
    result += [job(f"restaurant/{i}", [hall / f"season_{i}.png"], scenery.draw, f"season_{i}") for i in SEASONS]
    pieces = [hall / f"season_{i}_{side}.png" for i in SEASONS for side in ("left", "right")]
    result.append(job("restaurant/pieces", [*pieces, hall / "rain.png"], scenery.draw_pieces))
    return result
