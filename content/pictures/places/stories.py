"""Where stories are told and the staff rests."""


def restaurant(p, glass=("#9fd9f2", "#fff0c8"), view=("#a5d977", "#7cc463"), lamps=0.35):
    p.room("#fbd6a8", "#dfa268", "#a4c2a0")
    windows = dict(frame="#e8b27c", arch=True, glass=glass, view=view)
    p.window(p.back, 330, 800, 600, 820, **windows)
    p.window(p.back, 3570, 800, 600, 820, **windows)
    p.window(p.left, 2050, 760, 560, 880, **windows)
    p.door(p.right, 1500, 470, 1150, "#4f9c84", "#f0d2a4")
    p.shelves(
        p.back,
        1330,
        760,
        1840,
        (
            ("jar", "teapot", "honey-pot", "potted-plant", "wine-glass", "amphora"),
            ("books", "bread", "basket", "teacup-without-handle", "bottle-with-popping-cork", "cupcake"),
        ),
        400,
        back="#a8653c",
    )
    p.prop(-1900, 2.75, "potted-plant", 800)
    p.prop(1900, 2.75, "potted-plant", 800, True)
    block = p.block(0, 2.7, 2200, 500, "#d9814f", 6, "#f6dcb4")
    p.on(block, 1850, 500, "bellhop-bell", 220)
    p.on(block, 200, 500, "bouquet", 330)
    p.on(block, 1500, 500, "shortcake", 230)
    p.dining(-1500, 1.95, ("pancakes", "hot-beverage"), "#fff3e0")
    p.dining(1520, 1.98, ("spaghetti", "wine-glass"), "#ffe3dc")
    p.hang(-900, 2.3, on=lamps)
    p.hang(900, 2.3, on=lamps)


def houses_and_shop(p, lit=0, **glass):
    """`lit`: the lamps in the evening."""
    p.hill([(300, 610), (1100, 628), (1500, 600)], "#a5d67e", t=0.4)
    p.land(646, "#f6dfba", "#e9c79c")
    p.paving("#efd0a6", 4200, size=360)
    houses = dict(door="#58a58c", flowers="#f77f9c", **glass)
    p.later(p.house, 2500, 2.3, 1500, "#ffe0b8", "#7fa8c9", eave=1300, gable=True, timber="#b97a52", **houses)
    p.later(p.house, 2550, 3.3, 1300, "#ffd0c4", "#d9925c", eave=1700, **houses)
    p.later(p.house, 2450, 4.4, 1300, "#d9ecd8", "#e88468", eave=1500, gable=True, **houses)
    p.later(p.house, 2400, 5.8, 1400, "#fff0d2", "#c98ab0", eave=1700, **houses)
    p.later(p.house, 600, 7.5, 1200, "#ffe0b8", "#e88468", eave=1300, gable=True, **houses)
    p.later(p.house, -700, 7, 1300, "#ffd0c4", "#6f9cc4", eave=1500, **houses)
    p.later(p.tree, 1250, 5, 1600)
    p.later(p.tree, 1330, 3.9, 1350, "pink")
    p.later(p.post, 1180, 2.75, lit=lit)
    p.build()
    p.shop_front(560, 782, evening=bool(lit))
    p.prop(1350, 2.05, "bicycle", 620)


def restaurant_day(p):
    restaurant(p)
    p.mood("day", ((320, 520, 130),))
    p.finish(b=0.25)


def restaurant_evening(p):
    restaurant(p, ("#6a5a9c", "#ffb27c"), ("#a86a8c", "#7d5080"), 0)
    p.mood("evening", ((320, 520, 130),), ((569, 225, 470), (1351, 225, 470)))
    p.finish(b=0.25)


def restaurant_night(p):
    restaurant(p, ("#26265c", "#6a68ac"), ("#4a4a8c", "#34346c"), 0)
    p.mood("night", ((320, 520, 130),), ((1351, 225, 330),))
    p.finish(b=0.25)


def kitchen(p):
    p.room("#fdebcf", "#e8c49a", None, "#fff6e4", "#c98a5c")
    p.window(p.back, 330, 880, 560, 620, "#e8b27c", view=("#a5d977", "#7cc463"))
    p.shelves(p.back, 3480, 900, 780, (("jar", "honey-pot", "salt"), ("teapot", "canned-food", "amphora")), 360)
    p.hood(p.back)
    block = p.block(0, 2.72, 3900, 520, "#d98a5c", 9, "#fff0d6")
    p.oven(block, 1450)
    p.oven(block, 2020)
    p.on(block, 1660, 520, "pot-of-food", 330)
    p.on(block, 2240, 520, "fondue", 300)
    p.on(block, 250, 520, "basket", 330)
    p.on(block, 560, 520, "tomato", 190)
    p.on(block, 740, 520, "broccoli", 200)
    p.on(block, 920, 520, "carrot", 190)
    p.on(block, 1180, 520, "bread", 260)
    p.on(block, 2780, 520, "cheese-wedge", 220)
    p.on(block, 3010, 520, "egg", 170)
    p.on(block, 3300, 520, "cupcake", 210)
    p.on(block, 3600, 520, "potted-plant", 330)
    block = p.block(-1750, 1.9, 1250, 480, "#e8a06c", 3, "#fff0d6")
    p.on(block, 620, 480, "leafy-green", 230)
    p.on(block, 990, 480, "fish", 210)
    block = p.block(1780, 1.9, 1250, 480, "#e8a06c", 3, "#fff0d6")
    p.on(block, 250, 480, "bowl-with-spoon", 240)
    p.on(block, 620, 480, "butter", 190)
    p.mood("day", ((320, 500, 150),))
    p.finish(b=0.25)


def staff_room(p):
    p.room("#f7dcb8", "#d69a68", "#8fb6b8")
    p.window(p.back, 1850, 820, 800, 760, "#e8b27c", view=("#a5d977", "#7cc463"))
    p.locker(-1790, 2.85, "#f08a78")
    p.locker(-1360, 2.85, "#f7c15c")
    p.locker(-930, 2.85, "#7fc0a0")
    p.notices(p.back, 2950, 860)
    p.rug(150, 2.0, 1250, 0.42, "#ec8f78")
    p.sofa(1350, 2.45, 1500, "#6fa8a8")
    p.prop(2060, 2.4, "potted-plant", 700)
    block = p.block(-1650, 1.95, 1150, 430, "#d9955c", 2, "#fff0d6")
    p.on(block, 250, 430, "teapot", 300)
    p.on(block, 560, 430, "teacup-without-handle", 220)
    p.on(block, 850, 430, "cookie", 190)
    p.hang(0, 2.2, 1560)
    p.mood("day", ((840, 1080, 160),))
    p.finish(b=0.25)


def street(p):
    p.sky("#4fb0ea", "#a5def5", "#fff3d4")
    p.sun(90, 30, 460, rays=0)
    p.cloud(1300, 170, 0.8)
    p.cloud(1640, 90, 0.6)
    houses_and_shop(p)
    p.finish()


def street_evening(p):
    p.sky("#3f3a7a", "#a4638f", "#ffb27c")
    clouds = dict(colour="#e8a8b8", under="#9a6aa0", opacity=0.8)
    p.cloud(1300, 170, 0.8, **clouds)
    p.cloud(1640, 90, 0.6, **clouds)
    houses_and_shop(p, 0.6, glass=("#ffe9a0", "#ffb765"))
    p.dusk(
        "#9a78b8", "#d8a0a4", "#94689c", ((560, 620, 520), (1390, 420, 200), (1640, 620, 300), (1180, 640, 200)), 0.25
    )
    p.finish()


def square(p):
    p.sky("#4fb0ea", "#a5def5", "#fff3d4")
    p.sun(300, 50, 560)
    p.cloud(640, 160, 0.7)
    p.cloud(1340, 120, 0.9)
    p.cloud(1090, 270, 0.4)
    p.hill([(300, 600), (800, 628), (1300, 596), (1750, 620)], "#a5d67e", t=0.4)
    p.land(646, "#fae6c6", "#eccba0")
    p.paving("#f0d3ac", 4200)
    houses = dict(door="#58a58c", flowers="#f77f9c", haze="#e4f0f0", t=0.1)
    p.later(p.house, -3700, 5.2, 1300, "#ffd9c0", "#d96a5c", eave=1500, gable=True, **houses)
    p.later(p.house, -2300, 5.5, 1200, "#fff0d2", "#6f9cc4", eave=1900, **houses)
    p.later(p.house, -1050, 5.8, 1000, "#d9ecd8", "#e88468", **houses | dict(eave=1500, gable=True, door="#d9705c"))
    p.later(p.house, 1150, 5.7, 1100, "#ffe2b0", "#c98ab0", eave=1600, **houses)
    p.later(p.house, 2350, 5.5, 1200, "#ffd0c4", "#6f9cc4", eave=1900, gable=True, **houses)
    p.later(p.house, 3700, 5.2, 1300, "#fff0d2", "#e88468", eave=1500, **houses)
    p.later(p.tower, 60, 6.6)
    p.later(p.fountain, 60, 4.4, 0.95)
    p.later(
        p.house,
        -2050,
        2.2,
        1500,
        "#ffe9c9",
        "#e88468",
        door="#4f93a8",
        awn="#f27a62",
        bay=2,
        eave=1250,
        flowers="#f77f9c",
    )
    p.later(
        p.house,
        2150,
        2.3,
        1500,
        "#fff0d8",
        "#7fa8c9",
        gable=True,
        timber="#b97a52",
        door="#c95c5c",
        flowers="#ffd257",
    )
    p.later(p.tree, -1230, 3.9, 1500)
    p.later(p.tree, 1330, 4.0, 1500)
    p.later(p.post, -1130, 2.5)
    p.later(p.post, 1180, 2.6)
    p.build()
    p.string((496, 170), (1645, 252), 40, 19, "pennant", ("#f27a62", "#ffd257", "#5fb8e0", "#ffffff", "#7fcf9a"))
    p.leaves(-20, 250, "#5fae58", "#ff8fb0", "#ffd24c")
    p.leaves(1945, 260, "#5fae58", "#ff8fb0", "#ffffff")
    p.finish()


def dream(p):
    p.sky("#6f6ad0", "#c79af0", "#ffc4d8", y=760)
    p.rainbow()
    p.stars(120, 560)
    p.crescent(1500, 80)
    p.afloat("cupcake", 330, 330, 170, -12)
    p.afloat("teapot", 1560, 480, 150, 10)
    p.afloat("balloon", 560, 190, 120, 0)
    p.afloat("shortcake", 1230, 250, 110, 14)
    p.afloat("star", 770, 130, 70, -10)
    p.afloat("star", 1130, 110, 50, 12)
    p.afloat("star", 200, 170, 56, 8)
    p.afloat("doughnut", 150, 560, 130, -14)
    p.afloat("soft-ice-cream", 1380, 90, 80, -10)
    clouds = dict(colour="#fff6fb", under="#d9b8ee")
    p.cloud(200, 700, 1.2, **clouds)
    p.cloud(600, 690, 0.9, **clouds)
    p.cloud(960, 700, 0.8, **clouds)
    p.cloud(1330, 690, 0.9, **clouds)
    p.cloud(1720, 705, 1.2, **clouds)
    p.cloud(780, 740, 1, **clouds)
    p.cloud(1160, 745, 1, **clouds)
    p.cloud(330, 800, 1.6, **clouds)
    p.cloud(1600, 800, 1.6, **clouds)
    clouds = dict(colour="#fff6fb", under="#e6c8f2")
    p.cloud(960, 830, 1.5, **clouds)
    p.cloud(100, 960, 2.2, **clouds)
    p.cloud(1830, 960, 2.2, **clouds)
    p.cloud(640, 950, 2, **clouds)
    p.cloud(1290, 950, 2, **clouds)
    p.cloud(960, 1080, 2.6, **clouds)
    p.mist(800, "#f6e4f8")
    p.bokeh(26, "#ffffff", "#ffe3a8", "#ffc8e6")
    p.finish("#fff0f8", "#6a4ab8", 0.2, 0.3)


def break_room(p):
    """The staff rests on the bed (330, 640), in the armchair (721, 715), on the sofa (1288, 715) and on the cushions
    (595, 835) and (1372, 835): there are their feet."""
    p.room("#f3d3bc", "#cf9468", "#b7a3c9", None, "#a8653c")
    windows = dict(frame="#e8b27c", arch=True, view=("#a5d977", "#7cc463"))
    p.window(p.back, 700, 820, 620, 800, **windows)
    p.window(p.back, 3200, 820, 620, 800, **windows)
    p.shelves(
        p.back,
        1680,
        900,
        1140,
        (("books", "potted-plant", "teddy-bear"), ("radio", "jar", "yarn")),
        380,
        back="#8f5a48",
    )
    p.string((214, 126), (1706, 126), 64, 19, "lamp", ("#ffd98a",), 18)
    p.rug(0, 1.95, 1500, 0.5, "#7fb0b0")
    p.bed(-1490, 2.35, 1240, "#6fa0d0")
    p.sofa(820, 2.5, 1150, "#ec8f78")
    p.sofa(-620, 2.6, 640, "#f2b95c", ("#fff3dc",))
    block = p.block(1850, 2.35, 980, 640, "#b5703f", 3, "#fff0d6")
    p.on(block, 190, 640, "teapot", 270)
    p.on(block, 430, 640, "bubble-tea", 250)
    p.on(block, 640, 640, "tropical-drink", 260)
    p.on(block, 850, 640, "beverage-box", 230)
    p.low_table(
        20,
        1.6,
        (
            ("cookie", -250, 268, 170),
            ("doughnut", -90, 300, 180),
            ("rice-ball", 90, 260, 180),
            ("strawberry", 240, 290, 150),
        ),
    )
    p.seat(-620, 1.7, "#f2a0b4")
    p.seat(700, 1.7, "#8fc0a0")
    p.mood("day", ((430, 600, 150),))
    p.finish(b=0.28)


def collection_room(p):
    """The large frame in the middle stays empty for what is shown."""
    p.room("#a8c4bc", "#b5764f", "#7d5a4c", None, "#8f5a3c", 260)
    p.frame(p.back, 330, 900, 560, 700, "bouquet")
    p.frame(p.back, 3610, 900, 560, 700, "sailboat")
    p.frame(p.back, 1120, 760, 2260, 980)
    p.frame(p.left, 1900, 850, 800, 760)
    p.frame(p.right, 700, 850, 800, 760)
    p.carpet(420)
    block = p.block(-1580, 2.25, 560, 560, "#9c6248", 1, "#fff0d6")
    p.on(block, 280, 560, "trophy", 400)
    block = p.block(1580, 2.25, 560, 560, "#9c6248", 1, "#fff0d6")
    p.on(block, 280, 560, "crown", 400)
    p.rope(-1050)
    p.rope(1050)
    p.spot(-1500)
    p.spot(0)
    p.spot(1500)
    p.finish(b=0.4)
