"""All pictures of the game, drawn as SVG and turned into PNG files.

    builtin/pictures/skin/<plate>[@2x].png    plates, buttons and frames of the interface
    builtin/pictures/icon/<name>.png          signs on buttons and things of the picture set
    builtin/pictures/sprite/<name>.png        what the game chooses by a value (sprites.py)
    builtin/pictures/bg/<name>.png            backgrounds of the interface; the home room and the hall of the sales
                                              day in six seasons (restaurant_1, hall_1), what stands at the edges of
                                              the hall (season_1_left, season_1_right), what lies over it (rain)
    builtin/pictures/cast/<id>[-face].png     the cast, for screens that need no bundle
    builtin/pictures/logo.png

    assets/character_<asset>/                 sc_<asset>_base_<standing>, sc_<asset>_<mood>: same canvas, feet at the pivot
    assets/character_icon/                    sc_<asset>_icon (bust), sc_<asset>_face_icon
    assets/sd_<asset>/<asset>.png, .json      a small figure: all its parts, and how they move (cast/figures.py)"""
from itertools import groupby

from jobs import CONTENT, Job

from . import icons, logo, plates, scenery, signs, sprites
from .cast import GUESTS, MEMBERS, figures, portraits

OWN = {f"mark-{name}" for name in signs.SIGNS} | set(signs.OWN)

BACKGROUNDS = "interior_day interior_evening title street_day street_evening kitchen hall map pantry".split()
BACKGROUNDS += [f"{room}_{season}" for room in ("restaurant", "hall") for season in range(1, 7)]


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
    countries = {name for name in sprites.sprites() if name.startswith("country0") and name.endswith("Base")}
    for name, some in (("countries", countries), ("all", set(sprites.sprites()) - countries)):
        result.append(job(f"sprite/{name}", [builtin / f"sprite/{one}.png" for one in sorted(some)], sprites.draw))
    result += [job(f"bg/{name}", [builtin / f"bg/{name}.png"], scenery.draw, name) for name in BACKGROUNDS]
    pieces = [builtin / f"bg/season_{i}_{side}.png" for i in range(1, 7) for side in ("left", "right")]
    result.append(job("bg/pieces", [*pieces, builtin / "bg/rain.png"], scenery.draw_pieces))
    assets = out / "assets"
    for m in MEMBERS:
        asset, name = m["asset"], m["id"]
        folder = assets / f"character_{asset}"
        standing = [folder / file for file in [*portraits.files(m), "pictures.json"]]
        icons_ = [assets / f"character_icon/sc_{asset}_{kind}.png" for kind in ("icon", "face_icon")]
        own = [builtin / f"cast/{name}{kind}.png" for kind in ("", "-face")]
        result.append(job(f"cast/{name}", standing, portraits.draw, m))
        result.append(job(f"cast/{name}/icons", icons_, portraits.draw_icons, m))
        result.append(job(f"cast/{name}/interface", own, portraits.draw_interface, m))
    for m in MEMBERS + GUESTS:
        asset = m["asset"]
        files = [assets / f"sd_{asset.lower()}/{asset}.{kind}" for kind in ("png", "json")]
        result.append(job(f"figure/{m['id']}", files, figures.draw, m))
    return result
