"""The six countries, in the order of the months."""


def snow_mountain(p):
    p.sky("#6fa6e0", "#b9d6f5", "#ffe9dc")
    p.sun(330, 90, 560, "#ffe6c0", 6)
    p.cloud(1300, 130, 0.8, under="#d3d6f0")
    p.cloud(760, 230, 0.5, under="#d3d6f0")
    p.ridge(650, 520, "#7f9ccc", 12, 4, "#ffffff", "#e6e9f8")
    p.ridge(660, 260, "#90a9d3", 5, 7, "#fbfdff", "#eef0fb")
    p.hill([(300, 620), (800, 640), (1300, 612), (1750, 640)], "#dbe6f7", "#f6f3fb", 0.5)
    p.grove(p.fir, 26, 9, 900, "#5f9a92")
    p.build()
    p.hill([(300, 650), (960, 642), (1700, 652)], "#e3ecfa", "#ffffff", 0.4)
    p.lane("#c9d6ee", 430, -420, 0.7, edge="#b3c4e6")
    p.drifts(
        (-1500, 1.3),
        (-900, 1.9),
        (1350, 1.4),
        (900, 2.2),
        (-1300, 2.6),
        (1900, 2.0),
        (-2300, 1.8),
        (1250, 1.05),
        (-1350, 1.0),
    )
    house = dict(snow="#dde8fb", glass=("#ffe9a0", "#ffbb66"), frame="#f3dcc0", base="#a98a86", timber="#8a5240")
    p.later(p.house, -2000, 2.3, 1500, "#d99a6c", "#a8605a", gable=True, door="#4f8a80", sign="hot-beverage", **house)
    p.later(p.house, -2150, 3.7, 1400, "#e3b184", "#7d6a9c", chimney=0.6, **house)
    p.later(p.house, 2250, 2.6, 1700, "#e0a878", "#6f78a8", door="#c9584f", bay=0, chimney=0.3, **house)
    p.later(p.house, 2250, 4.3, 1400, "#d99a6c", "#a8605a", gable=True, **house)
    p.later(p.house, -1500, 6.5, 1300, "#e3b184", "#a8605a", gable=True, **house)
    p.later(p.fir, -1180, 2.7, 1500)
    p.later(p.fir, 1130, 3.4, 1500)
    p.later(p.fir, 1420, 3.0, 1150)
    p.later(p.fir, -1750, 5.2, 1800)
    p.later(p.fir, 1900, 5.6, 1900)
    p.later(p.fir, -1560, 1.7, 760)
    posts = dict(lit=0.35, snow=True)
    p.later(p.post, -1010, 2.7, 1150, **posts)
    p.later(p.post, 1010, 3.4, 1200, **posts)
    p.later(p.prop, 1160, 2.1, "snowman", 520)
    p.later(p.prop, -1270, 2.0, "sled", 380)
    p.build()
    p.petals(130, ("#ffffff",), 7, 0.9)
    p.mounds((-20, 330, 110), (260, 200, 60), (1950, 360, 120), (1640, 220, 64))
    p.finish("#ffe9cf", "#5c6cae", 0.2, 0.3)


def desert_town(p):
    p.sky("#3fb0d6", "#a5e0e0", "#ffe7b0")
    p.sun(330, 90, 620, "#ffeaa0")
    clouds = dict(colour="#fffaf0", under="#f2dcc8")
    p.cloud(1350, 150, 0.6, **clouds)
    p.cloud(800, 240, 0.4, **clouds)
    p.ridge(640, 190, "#d98f6a", 3, 5, None, "#ffe3b8", 1.4)
    p.hill([(300, 590), (800, 628), (1250, 575), (1750, 620)], "#f0bf7c", "#ffeccb", 0.4)
    p.hill([(200, 640), (700, 606), (1100, 646), (1700, 615)], "#f2c583", "#ffe9c0", 0.2)
    house = dict(frame="#fff0d2", base="#cf9462", arch=True, flat=True, glass=("#5f9cb8", "#ffe0a0"))
    houses = dict(haze="#ffe3b8", t=0.3, **house)
    p.later(p.house, -1700, 12, 1500, "#f6d2a0", "#d98a5c", eave=900, **houses)
    p.later(p.house, -300, 12, 1900, "#f6d2a0", "#d98a5c", eave=1300, **houses)
    p.later(p.house, 1000, 12, 1200, "#f6d2a0", "#d98a5c", eave=800, **houses)
    p.later(p.house, 2100, 12, 1400, "#f6d2a0", "#d98a5c", eave=1100, **houses)
    p.later(p.dome, -1700, 11.9, 950, 520, "#8fc4ba")
    p.later(p.dome, -300, 11.9, 1350, 700, "#8fc4ba")
    p.later(p.dome, 2100, 11.9, 1150, 460, "#8fc4ba")
    p.later(p.prop, 900, 9, "two-hump-camel", 900, haze="#ffe3b8", t=0.2)
    p.build()
    p.land(646, "#fbe0ab", "#eebd7e")
    p.paving("#f0c68c", 1100, 6, 420, jitter=0.6)
    p.later(p.house, -1950, 2.2, 1500, "#f6d2a0", "#d98a5c", eave=1180, door="#3f9c9c", awn="#3fa3a0", bay=2, **house)
    p.later(p.house, -2250, 3.4, 1300, "#ffe3b8", "#d98a5c", eave=1600, shut="#d9705c", **house)
    p.later(
        p.house, 2250, 2.5, 1600, "#ffdcb0", "#d98a5c", eave=1250, door="#c95c5c", flowers="#f77f9c", bay=1, **house
    )
    p.later(p.house, 2300, 3.9, 1500, "#f6cf9c", "#d98a5c", eave=1700, shut="#4f9ca8", **house)
    p.later(p.house, -2350, 5.5, 1500, "#ffe3b8", "#d98a5c", eave=1700, **house)
    p.later(p.house, 2500, 6.5, 1500, "#ffe3b8", "#d98a5c", eave=1800, **house)
    p.later(p.dome, -2050, 2.45, 1200, 430, "#4fb3b0")
    p.later(p.dome, -2350, 3.5, 1650, 420, "#f2b45c")
    p.later(p.dome, 2300, 3.95, 1760, 460, "#4fb3b0")
    p.later(p.dome, 2500, 6.4, 1850, 500, "#f2b45c")
    p.later(
        p.stall, 1820, 1.95, 1250, "#e8674f", ("amphora", "grapes", "lemon", "honey-pot"), h=1100, second="#ffe9b8"
    )
    p.later(p.palm, -1180, 3.0, 1900, 0.12)
    p.later(p.palm, 1150, 3.3, 1900, -0.12)
    p.later(p.palm, -1300, 4.8, 1800, 0.1)
    p.later(p.palm, 1500, 5.2, 1900, -0.06)
    p.later(p.prop, -1060, 1.95, "amphora", 360)
    p.later(p.prop, -1230, 1.85, "amphora", 430)
    p.later(p.prop, 1000, 2.3, "potted-plant", 420)
    p.later(p.prop, 1120, 2.9, "cactus", 420)
    p.build()
    p.string((622, 270), (1250, 300), 60, 13, "pennant", ("#e8674f", "#ffd257", "#3fa3a0", "#fff0d2"), 30)
    p.petals(40, ("#fff0c0",), 5, 0.6)
    p.leaves(-30, 280, "#5f9c6a")
    p.finish("#fff0c0", "#8a3a2c", 0.2, 0.3)


def harbour(p):
    p.sky("#3fa9e6", "#9fdcf5", "#fff1cf")
    p.sun(300, 60, 560)
    p.cloud(1500, 190, 1)
    p.cloud(880, 120, 0.7)
    p.cloud(1180, 330, 0.5)
    p.hill([(1150, 640), (1420, 590), (1800, 560)], "#9fcf9a", "#cfeaf0", 0.5)
    p.lighthouse(1440, 596)
    p.water(606, "#3fb0d0", "#bfeaf2")
    p.later(p.boat, 500, 11, "sailboat", 1500)
    p.later(p.boat, -900, 8.5, "sailboat", 1300, True)
    p.later(p.boat, 1300, 4.6, "sailboat", 1700)
    p.later(p.boat, -520, 3.8, "canoe", 640, True)
    p.build()
    quay = p.quay(2.9)
    p.paving("#efd2a8", 3400, 2.85, 420)
    p.kerb(quay)
    house = dict(frame="#ffffff", glass=("#8fd3ee", "#e9f6e0"))
    p.later(
        p.house,
        -1980,
        2.15,
        1500,
        "#fff6ea",
        "#4f93c9",
        door="#3f86b8",
        awn="#4fa3d9",
        bay=2,
        eave=1350,
        flowers="#f77f9c",
        **house
    )
    p.later(p.house, -2500, 3.3, 1200, "#ffd9a8", "#e8775c", eave=1700, gable=True, shut="#4fa39a", **house)
    p.later(p.house, -2700, 4.4, 1200, "#ffc4b4", "#d96a5c", eave=1500, gable=True, shut="#5c8fc4", **house)
    p.later(p.house, -2900, 5.6, 1300, "#fff0c8", "#5c9cc4", eave=1500, **house)
    p.later(p.stall, 1950, 2.0, 1300, "#f27a62", ("fish", "shrimp", "lobster", "lemon"))
    p.later(p.post, -1090, 2.75)
    p.later(p.bollard, -700, 2.8)
    p.later(p.bollard, -100, 2.8)
    p.later(p.bollard, 500, 2.8)
    p.later(p.bollard, 1100, 2.8)
    p.later(p.prop, 1060, 1.95, "anchor", 420)
    p.later(p.prop, -1130, 1.9, "basket", 300)
    p.later(p.prop, -1000, 2.0, "ring-buoy", 260)
    p.build()
    p.string((497, 20), (1545, 95), 70, 17, "pennant", ("#f27a62", "#ffd257", "#5fb8e0", "#ffffff", "#7fcf9a"), 34)
    p.gull(1020, 300, 26)
    p.gull(1110, 265, 18)
    p.gull(700, 330, 16)
    p.gull(1330, 320, 14)
    p.leaves(1950, 260, "#4fa08a", "#ff8fb0", "#ffffff")
    p.finish()


def spring_valley(p, cherry="pink"):
    p.sky("#58b6ea", "#a9e2f5", "#fdf3d4")
    p.sun(260, 40, 560)
    p.cloud(620, 170, 0.8)
    p.cloud(1120, 110, 0.62)
    p.cloud(1400, 250, 0.9)
    p.cloud(880, 300, 0.5)
    p.ridge(640, 330, "#8fb4d6", 4, 5, "#f4fbff", "#e4f3ee")
    p.ridge(660, 150, "#86bfae", 9, 9, None, "#dff0d2", 0.6)
    p.hill([(300, 600), (760, 628), (1200, 590), (1700, 610)], "#a5d67e", t=0.4)
    p.grove(p.tree, 14, 10, 1000, "#8fcf74", cherry, "#7fc26c")
    p.build()
    p.hill([(300, 652), (960, 644), (1700, 655)], "#8fcc6c", t=0.15)
    p.lane("#f0d3a0", 430, 620, edge="#7fb65e")
    p.tufts(520, "#8fcc6c", ("#ffffff", "#ff9dbb", "#ffd24c", "#c9a0f0"))
    p.later(p.house, -2050, 2.3, 1500, "#fff0d2", "#e88468", door="#58a58c", bay=2, sign="bread", flowers="#f77f9c")
    p.later(p.house, -2300, 3.6, 1300, "#ffe2c4", "#d9925c", gable=True, timber="#b97a52", flowers="#f7b34c")
    p.later(
        p.house,
        2150,
        2.5,
        1500,
        "#ffe9c9",
        "#6f9cc4",
        gable=True,
        door="#d9705c",
        timber="#b97a52",
        flowers="#f77f9c",
    )
    p.later(p.house, 2300, 4.2, 1400, "#fff3dc", "#e88468", door="#7fa8c9", chimney=0.7)
    p.later(p.house, -1500, 6, 1300, "#fff3dc", "#c98ab0", gable=True)
    p.later(p.tree, -1220, 2.9, 1500, cherry)
    p.later(p.tree, 1250, 3.2, 1500, cherry)
    p.later(p.tree, -1700, 1.75, 700)
    p.later(p.tree, 3100, 5, 1700)
    p.later(p.prop, -1150, 1.9, "tulip", 170)
    p.later(p.prop, -980, 2.1, "blossom", 170)
    p.later(p.prop, -1320, 2.05, "tulip", 170)
    p.later(p.prop, 1180, 2.0, "blossom", 170)
    p.later(p.prop, 1330, 1.85, "tulip", 170)
    p.later(p.prop, 1010, 2.2, "blossom", 170)
    p.build()
    if cherry == "pink":
        p.petals(46, ("#ffd0e0", "#ffb3cd", "#ffffff"))
    p.leaves(-20, 260, "#5fae58", "#ff8fb0", "#ffd24c")
    p.leaves(1945, 280, "#5fae58", "#ff8fb0", "#ffffff")
    p.finish()


def night_market(p, clear=True):
    p.sky("#2c2a66", "#6b4a9c", "#f08a8a")
    clouds = dict(colour="#b58ac8", under="#7a5aa8", opacity=0.75)
    if clear:
        p.stars(90)
        p.moon(1330, 190, 74)
    else:
        p.cloud(1330, 210, 1.3, **clouds)
    p.cloud(1420, 260, 0.8, **clouds)
    p.cloud(700, 210, 0.6, **clouds)
    p.cloud(1010, 330, 0.4, **clouds)
    p.ridge(650, 210, "#5c4a94", 6, 7, None, "#c47a9c", 0.6)
    p.land(640, "#8a5a7c", "#7a5470")
    p.paving("#b08a8c", 2600, 8, 360)
    p.later(p.pagoda, 200, 8, 1900, 4, "#c9584f", "#4a5a9c")
    p.later(p.pagoda, -2100, 6, 1700, 2, "#c96a54", "#5a4a8c")
    p.later(p.pagoda, 2500, 6.4, 1800, 3, "#c9584f", "#4a5a9c")
    p.later(p.pagoda, -2450, 3.6, 1700, 2, "#d9705c", "#4f5c9c")
    p.later(p.pagoda, 2650, 4.0, 1700, 2, "#c9605c", "#5a4a8c")
    p.later(p.stall, -1750, 2.0, 1350, "#ee5f55", ("dumpling", "dango", "steaming-bowl", "moon-cake"), lit=0.9)
    p.later(p.stall, -1900, 3.2, 1200, "#f2a93c", ("candy", "lollipop", "fortune-cookie"), lit=0.9)
    p.later(p.stall, -1750, 4.7, 1200, "#5fb8a8", ("teapot", "sushi", "rice-ball"), lit=0.9)
    p.later(p.stall, 1800, 2.1, 1350, "#f2a93c", ("oden", "fried-shrimp", "tropical-fish", "tangerine"), lit=0.9)
    p.later(p.stall, 1950, 3.3, 1200, "#5c9cd9", ("shaved-ice", "bubble-tea", "cherries"), lit=0.9)
    p.later(p.stall, 1750, 4.9, 1200, "#ee5f55", ("balloon", "kite", "wind-chime"), lit=0.9)
    p.build()
    p.dusk(
        "#7d72cc",
        "#a884c4",
        "#7a64b4",
        (
            (200, 540, 420),
            (1740, 540, 420),
            (560, 590, 250),
            (1370, 590, 250),
            (700, 610, 170),
            (1250, 610, 170),
            (985, 560, 260),
            (960, 720, 520),
            (1330, 190, 190),
        ),
    )
    string = dict(kind="lantern", cols=("#f2554a", "#f29a3c", "#f2554a"), rope="#3f2f5c")
    p.string((690, 300), (1230, 300), 36, 9, size=17, **string)
    p.string((545, 255), (1395, 255), 60, 9, size=26, **string)
    p.string((-60, -60), (1980, -60), 130, 11, size=44, **string)
    p.petals(46, ("#ffd98a", "#ffb36a"), 4)
    p.finish("#ffd9a0", "#2c1a5c", 0.06, 0.42)


def floating_garden(p):
    p.sky("#7f9fe8", "#d3b8f0", "#ffd9cc", y=820)
    p.sun(300, 100, 640, "#fff0d0")
    clouds = dict(colour="#fffaff", under="#e3c8ea")
    p.cloud(1300, 140, 0.7, **clouds)
    p.cloud(760, 120, 0.5, **clouds)
    p.island(1130, 300, 240, "shinto-shrine", 0.1)
    p.island(790, 400, 170, "hut", -0.15)
    p.island(985, 500, 100, "hut")
    clouds = dict(colour="#fffafc", under="#d9c3ee")
    p.cloud(150, 640, 1.3, **clouds)
    p.cloud(560, 660, 1.1, **clouds)
    p.cloud(930, 640, 1.0, **clouds)
    p.cloud(1330, 665, 1.2, **clouds)
    p.cloud(1780, 640, 1.4, **clouds)
    p.cloud(760, 700, 1.1, **clouds)
    p.cloud(1130, 705, 1.1, **clouds)
    p.land(745, "#fbeef2", "#e9cfdc")
    p.paving("#f0dce4", 3400, 3.05, 400, jitter=0.45)
    p.rail(3.05)
    p.later(p.pergola, -1500, 2.7)
    p.later(p.pergola, 1500, 2.7)
    p.later(p.pergola, -1500, 1.95)
    p.later(p.pergola, 1500, 1.95)
    p.later(p.bush, -1050, 1.75, "#ff9dc4")
    p.later(p.bush, -1310, 1.71, "#ffffff")
    p.later(p.bush, -1570, 1.67, "#ffd76a")
    p.later(p.bush, 1050, 1.75, "#ffd76a")
    p.later(p.bush, 1310, 1.71, "#ff9dc4")
    p.later(p.bush, 1570, 1.67, "#ffffff")
    p.later(p.trough, -1620, 1.55)
    p.later(p.trough, 1620, 1.55)
    p.build()
    p.petals(60, ("#ffd0e6", "#e6c8ff", "#ffffff"))
    p.leaves(-20, 260, "#7fb890", "#e6a8f0", "#ffffff")
    p.leaves(1945, 280, "#7fb890", "#ff9dc4", "#ffffff")
    p.finish("#fff0e0", "#6a3a8c", 0.2, 0.28)


COUNTRIES = [snow_mountain, desert_town, harbour, spring_valley, night_market, floating_garden]
