"""Pictures that the game chooses by a value: kinds of dishes, jobs, weather, months, frames, rewards."""
from .paint import Picture
from .places import countries, place
from .plates import KINDS, RARITIES, button, paper, rarity, well
from .render import render
from .signs import SIGNS, sign, thing

THINGS = {
    "coin": "gold-coin",
    "pearl": "pearl",
    "bluePearl": "blue-pearl",
    "stamina": "red-heart",
    "sunny": "sun",
    "rainy": "cloud-with-rain",
    "mainDish": "curry-rice",
    "sideDish": "green-salad",
    "drink": "tropical-drink",
    "snack": "french-fries",
    "dessert": "shortcake",
    "parameterReward": "flexed-biceps",
    "voiceIcon": "studio-microphone",
    "storyIcon": "open-book",
    "country01Icon": "snowflake",
    "country02Icon": "camel",
    "country03Icon": "sailboat",
    "country04Icon": "cherry-blossom",
    "country05Icon": "red-paper-lantern",
    "country06Icon": "lotus",
}
# Things on a round plate of a colour
BADGES = {
    "staffCook": ("danger", "cooking"),
    "staffSeller": ("info", "bellhop-bell"),
    "staffExplorer": ("good", "compass"),
    "rewardExplore": ("good", "hiking-boot"),
    "rewardExploreTeam": ("good", "backpack"),
    "rewardBazaar": ("love", "circus-tent"),
    "rewardLargeArea": ("info", "world-map"),
    "rewardFranchise": ("main", "house-with-garden"),
}
JOBS = {  # middle, edge and rim of the frames
    "Cook": ("#fff1e8", "#ffbfa6", "#f0705c"),
    "Seller": ("#eefaff", "#a6d9f2", "#4fa9dc"),
    "Explorer": ("#f4ffe8", "#b4df9c", "#63b457"),
}


def badge(kind, name):
    p = Picture(128, 128, zoom=1.5)
    plate = button(104, 104, 52, KINDS[kind])
    p.insert(plate, 12, 10)
    p.icon(name, 31, 26, 66)
    return p


def question():
    """For what is not known yet."""
    p = Picture(128, 128, zoom=1.5)
    p.insert(button(104, 104, 52, KINDS["wood"]), 12, 10)
    return p.insert(sign(SIGNS["help"]), 22, 16, 0.84)


def burst():
    """Lies behind the mark of event dishes."""
    p = Picture(128, 128, zoom=1.5)
    top, face, deep, foot = KINDS["love"]
    with p.group("translate(64,64)"):
        for size, fill in ((60, foot), (56, "#ffffff"), (51, p.linear(top, face, deep))):
            for turn in range(0, 90, 18):
                side = size * 0.74
                p.rect(-side, -side, 2 * side, 2 * side, size * 0.2, fill, transform=f"rotate({turn})")
    return p


def country(number):
    """Behind the heads of people who come from there."""
    return place(countries.COUNTRIES[number - 1], view=(480, 40, 960, 960), corner=30, zoom=0.27)


def sprites():
    """All of them: name and how it is drawn. Frames are pictures of nine parts, as all plates."""
    drawn = {name: lambda what=what: thing(what) for name, what in THINGS.items()}
    drawn |= {name: lambda about=about: badge(*about) for name, about in BADGES.items()}
    drawn |= {f"country0{i}Base": lambda i=i: country(i) for i in range(1, 7)}
    for i, colours in enumerate(RARITIES, 1):
        drawn[f"staffFrameRarity{i}"] = lambda colours=colours: rarity(*colours)
    for job, colours in JOBS.items():
        drawn[f"job{job}FaceFrame"] = lambda colours=colours: rarity(*colours)
        drawn[f"job{job}Frame"] = lambda colours=colours: paper(140, 140, 26, *colours, edge=6)
    for colour, kind in dict(Gold="main", Red="danger", Green="good").items():
        drawn[f"loginBonusHeader{colour}"] = lambda kind=kind: button(110, 72, 30, KINDS[kind], lip=6)
    drawn |= dict(unknownIcon=question, rewardUnknown=question, enhanceBaseEvent=burst)
    drawn["staffFrameEmpty"] = lambda: well(132, 132, 28, "#ebd2ab", "#f6e6ca", "#94602f")
    return drawn


def draw(inputs, outputs):
    drawn = sprites()
    render((drawn[file.stem](), file) for file in outputs)
