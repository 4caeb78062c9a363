"""All pictures of the game, drawn as SVG and turned into PNG files.

    builtin/pictures/skin/<plate>[@2x].png    plates, buttons and frames of the interface
    builtin/pictures/icon/<name>.png          signs on buttons and things of the picture set: every name that stands in
                                              quotes in the sources of the game
    builtin/pictures/sprite/<name>.png        what the game chooses by a value (sprites.py)
    builtin/pictures/bg/<name>.png            backgrounds of the interface; the home room and the hall of the sales
                                              day in six seasons (restaurant_1, hall_1), what stands at the edges of
                                              the hall (season_1_left, season_1_right), what lies over it (rain,
                                              panes_evening), a closed counter (fence), steam (puff). The hall and its
                                              light (light_morning, light_evening) are 2560 x 1480, from (-320, -180)
    builtin/pictures/cast/<id>[-face].png     the cast, for screens that need no bundle
    builtin/pictures/draw/<name>.png          the show of a draw (draws.py)
    builtin/pictures/<screens>/<name>.png     what only some screens need (screens)
    builtin/pictures/logo.png
    icons/<size>/apps/tarvik.png              for the menu of a desktop

    assets/character_<asset>/                 sc_<asset>_base_<standing>, sc_<asset>_<mood>: same canvas, feet at the pivot
    assets/character_icon/                    sc_<asset>_icon (bust), sc_<asset>_face_icon
    assets/sd_<asset>/<asset>.png, .json      a small figure: all its parts, and how they move (cast/figures.py)
    assets/bg_<place>/<place>.png             where stories and draws take place
    assets/…                                  whatever the tables name: a new row needs no change here"""
from itertools import groupby
from zlib import crc32

from jobs import CONTENT, Fault, Job
from master.wanted import wanted

from . import banners, decorations, draws, goods, icons, logo, plates, scenery, screens, signs, sprites
from .cast import BY_ASSET, GUESTS, MEMBERS, STAFF, figures, portraits

OWN = {f"mark-{name}" for name in signs.SIGNS} | set(signs.OWN)
BACKGROUNDS = "interior_day interior_evening title street_day street_evening kitchen hall map pantry farm".split()
BACKGROUNDS += [f"restaurant_{season}" for season in range(1, 7)]
STORIES = "restaurant_day restaurant_evening restaurant_night kitchen staff_room street_day street_evening".split()
STORIES += ["square", "dream", "break_room", "collection_room", *(f"country_{i}" for i in range(1, 7))]
PEOPLE = [CONTENT / "pictures/cast/members.json"]  # for pictures that show some of the cast
GOODS = "food_icon", "equipment_icon", "item_icon", "exterior", "calendar_icon", "shop", "scenario_display"


def job(name, files, draw, *args, needs=()):
    return Job(f"pictures/{name}", [*needs, CONTENT / "package-lock.json"], files, draw, args)


def interface(folder):
    """What the game has from the start."""
    yield job("logo", [folder / "logo.png"], logo.draw)
    sizes = [f"{size}x{size}" for size in (512, 256, 128, 64, 48)]
    yield job("app_icon", [folder.parents[1] / f"icons/{size}/apps/tarvik.png" for size in sizes], logo.draw_icon, needs=PEOPLE)
    skins = [folder / "skin" / name for name in plates.plates()]
    for zoom, mark in ((1, ""), (2, "@2x")):
        yield job(f"skin{mark}", [file.with_name(f"{file.name}{mark}.png") for file in skins], plates.draw, zoom)
    wanted_icons = sorted((OWN | icons.named_in(CONTENT.parent / "src")) - screens.OWN)
    for letter, some in groupby(wanted_icons, key=lambda name: name[0]):
        yield job(f"icon/{letter}", [folder / f"icon/{name}.png" for name in some], signs.draw)
    countries = {name for name in sprites.sprites() if name.startswith("country0") and name.endswith("Base")}
    for name, some in (("countries", countries), ("all", set(sprites.sprites()) - countries)):
        yield job(f"sprite/{name}", [folder / f"sprite/{one}.png" for one in sorted(some)], sprites.draw)
    for name in BACKGROUNDS:
        yield job(f"bg/{name}", [folder / f"bg/{name}.png"], scenery.draw, name)
    for name in scenery.HALL:
        yield job(f"bg/{name}", [folder / f"bg/{name}.png"], scenery.draw_hall, name)
    pieces = [f"season_{i}_{side}" for i in range(1, 7) for side in ("left", "right")]
    pieces += "rain", "rain_home", "panes_evening", "fence", "puff"
    yield job("bg/pieces", [folder / f"bg/{name}.png" for name in pieces], scenery.draw_pieces)
    for m in MEMBERS:
        files = [folder / f"cast/{m['id']}{kind}.png" for kind in ("", "-face")]
        yield job(f"cast/{m['id']}/interface", files, portraits.draw_interface, m)
    for room, pictures in screens.ROOMS.items():
        yield job(f"screens/{room}", [folder / f"{name}.png" for name in pictures], screens.draw, room)
    for name, (file, width) in screens.BY_HAND.items():
        yield job(f"screens/{name}", [folder / f"{name}.png"], screens.rasterize, width, needs=[screens.HERE / f"{file}.svg"])
    chest = [folder / f"sales/chest_{part}.png" for part in ("lid", "body")]
    yield Job("pictures/treasure", chest, [folder / "sprite/treasure.png"], screens.closed_chest)
    yield job("star_large", [folder / "sales/star_large.png"], screens.rasterize, 1000, needs=[icons.SET / "star.svg"])
    for name in draws.DRAWN:
        yield job(f"draw/{name}", [folder / f"draw/{name}.png"], draws.draw)


def cast(assets):
    for m in STAFF:
        asset, name = m["asset"], m["id"]
        folder, icon = assets / f"character_{asset}", assets / f"character_icon/sc_{asset}"
        yield job(
            f"cast/{name}", [folder / file for file in [*portraits.files(m), "pictures.json"]], portraits.draw, m
        )
        yield job(f"cast/{name}/icons", [f"{icon}_icon.png", f"{icon}_face_icon.png"], portraits.draw_icons, m)
    for m in STAFF + GUESTS:
        files = [assets / f"sd_{m['asset'].lower()}/{m['asset']}.{kind}" for kind in ("png", "json")]
        yield job(f"figure/{m['id']}", files, figures.draw, m, needs=[figures.FILE])


def place(file, name, *args):
    if name not in scenery.PLACES:
        raise Fault(f"{file.name}: no place is drawn as {name}; scenery.py lists them")
    return job(f"place/{file.stem}", [file], scenery.draw, name, *args)


def tables(out, assets):
    """What the tables name, and what stories may use."""
    for name in STORIES:
        yield place(assets / f"bg_{name}/{name}.png", name)
    yield place(assets / "bg_scenario/scenario.png", "street_evening")
    for name in ("gacha_banner_tutorial", "gacha_tutorial"):
        folder = "gc_gacha_tutorial" if name in banners.WAITING else "gacha_banner"
        yield job(f"banner/{name}", [assets / f"{folder}/{name}.png"], banners.draw, name, needs=PEOPLE)
    things = {}
    for one in dict.fromkeys(wanted()):
        kind, file = one.bundle, assets / one.bundle / f"{one.name}.png"
        if kind == "scenario_display" and not one.icon:
            yield place(file, one.name.removeprefix("photo_"), 0.3, 24)
        elif kind in GOODS:
            things.setdefault((kind, crc32(one.name.encode()) % 6), {})[one.name] = (one.name, one.icon, one.shows)
        elif kind == "explorable_point":
            yield place(file, f"wild_{one.name.rsplit('_', 1)[1]}", 0.5, 34)
        elif kind == "roadmap":
            yield place(file, one.name.replace("roadmap_bg", "road"))
        elif kind.startswith("area_"):
            yield place(file, one.name)
        elif kind.startswith("decoration_") and kind != "decoration_icon":
            asset = kind.removeprefix("decoration_")
            pieces = [file.with_name(f"deco_{asset}_{i + 1}.png") for i in range(decorations.count(asset))]
            icon = assets / f"decoration_icon/deco_{asset}_icon.png"
            yield job(f"decoration/{asset}", [*pieces, icon], decorations.draw, asset)
        elif kind.startswith(("character_", "sd_")):
            asset = one.name.split("_")[1] if kind.startswith("character_") else one.name
            if asset not in BY_ASSET:
                raise Fault(f"{file.name}: cast/members.json knows nobody with the asset id {asset}")
        elif kind.startswith("bg_") and not kind.startswith("bg_login_bonus_"):
            if one.name not in STORIES:
                yield place(file, one.name)
        elif kind != "decoration_icon":
            size = "NEWS" if kind.startswith("news_") else "CALENDAR" if kind.startswith("bg_") else ""
            size = size or ("" if "banner" in kind else "ART")
            yield job(f"banner/{one.name}", [file], banners.draw, one.name, size, needs=PEOPLE)
    for (bundle, part), some in things.items():
        files = [assets / f"{bundle}/{name}.png" for name in some]
        yield job(f"goods/{bundle}/{part}", files, goods.draw, bundle, list(some.values()), needs=PEOPLE if bundle == "item_icon" else ())
        if bundle == "food_icon":
            shadows = [out / f"builtin/pictures/pantry/shadow/{name.removeprefix('icon_food_')}.png" for name in some]
            yield Job(f"pictures/shadow/{part}", files, shadows, screens.shadow)


def jobs(out):
    found = [*interface(out / "builtin/pictures"), *cast(out / "assets"), *tables(out, out / "assets")]
    return list({one.name: one for one in found}.values())  # some rows name the same picture
