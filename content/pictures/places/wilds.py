"""Where explorers go."""


def woods(p):
    p.sky("#a8dc9c", "#dff3b8", "#f6fbd8")
    p.grove(p.tree, 22, 9, 1900, "#a9d795")
    p.grove(p.tree, 16, 6, 1900, "#8fcb7c")
    p.build()
    p.land(640, "#b5dd84", "#6aa852")
    p.lane("#e8cf9c", 300, 260, 1.3, edge="#7fae58")
    p.tufts(420, "#7fbb5c", ("#ffffff", "#ffd24c"))
    p.later(p.tree, -1500, 2.6, 2300, "#5fa658")
    p.later(p.tree, 1500, 2.5, 2300, "#5fa658")
    p.later(p.tree, -1150, 3.8, 2100, "#68b060")
    p.later(p.tree, 1200, 3.7, 2100, "#68b060")
    p.later(p.tree, -1900, 1.9, 2000, "#5fa658")
    p.later(p.tree, 1950, 1.85, 2000, "#5fa658")
    p.later(p.prop, -700, 1.9, "mushroom", 330)
    p.later(p.prop, -930, 1.75, "brown-mushroom", 260)
    p.later(p.prop, 900, 2.1, "mushroom", 280)
    p.later(p.prop, 1080, 1.7, "brown-mushroom", 360)
    p.later(p.prop, -420, 1.6, "blueberries", 210)
    p.later(p.prop, 620, 1.6, "basket", 330)
    p.later(p.prop, 560, 2.5, "hedgehog", 230)
    p.build()
    p.beams((80, 120), (420, 90), (760, 150), (1180, 90))
    p.petals(40, ("#fffbd0",), 5)
    p.finish("#fffbd0", "#1f5a3c", 0.2, 0.45)


def waterfall(p):
    p.sky("#5ab4ea", "#b5e6f5", "#fdf6dc")
    p.sun(280, 40, 560)
    p.cloud(1250, 150, 0.9)
    p.cloud(700, 230, 0.5)
    p.ridge(650, 400, "#8aa8d0", 7, 5, "#f6fbff", "#e0f0ee")
    p.hill([(300, 610), (900, 630), (1500, 600)], "#9fd483", t=0.4)
    p.grove(p.fir, 24, 9, 1100, "#5fa680", snow=None)
    p.build()
    p.water(650, "#4fb8d4", "#c4ecf2", 120)
    p.waterfall(1330, 370)
    p.shore([(240, 800), (700, 915), (1100, 925), (1560, 850)], "#8fcc6c", "#a5d977")
    p.tufts(260, "#8fcc6c", ("#ffffff", "#ff9dbb"), 1.4)
    p.swims("lotus", 755, 890, 110)
    p.swims("lotus", 905, 935, 90)
    p.swims("duck", 1065, 860, 110)
    p.swims("duck", 1165, 872, 80)
    p.tree(-1250, 1.6, 1500)
    p.tree(1250, 1.6, 1400, "#8fcb74")
    p.prop(560, 1.25, "fishing-pole", 330)
    p.prop(800, 1.2, "bucket", 220)
    p.finish()


def cave(p):
    p.cave()
    p.gems(250, 900, 1.4, "#6fe0e8")
    p.gems(1680, 910, 1.5, "#f09ae0")
    p.gems(470, 830, 0.8, "#b79af8")
    p.gems(1450, 826, 0.8, "#6fe0e8")
    p.gems(680, 812, 0.45, "#f09ae0")
    p.gems(1240, 812, 0.45, "#b79af8")
    p.prop(-620, 1.5, "pick", 330)
    p.prop(740, 1.5, "rock", 260)
    p.prop(560, 1.35, "gem-stone", 150)
    p.prop(-820, 1.4, "wood", 240)
    p.sparks(46, "#d3fbff")
    p.finish("#d3fbff", "#1c1450", 0.1, 0.5)


def beach(p):
    p.sky("#38a8e8", "#9fe0f5", "#fff3d0")
    p.sun(300, 60, 600)
    p.cloud(1350, 190, 0.9)
    p.cloud(820, 130, 0.6)
    p.hill([(1150, 640), (1480, 580), (1800, 610)], "#8fcf8a", "#cfeaf0", 0.4)
    p.water(606, "#3fbcd0", "#b8ecf2", 120)
    p.boat(300, 7, "sailboat", 1300)
    p.shore([(300, 770), (900, 832), (1500, 770)], "#f0cf9a", "#ffeec9", "#ffffff")
    p.palm(-1180, 1.9, 1900, 0.2)
    p.palm(-1480, 1.7, 1600, 0.1)
    p.palm(1250, 2.0, 1850, -0.2)
    p.prop(700, 1.55, "umbrella-on-ground", 700)
    p.prop(-420, 1.35, "spiral-shell", 190)
    p.prop(180, 1.5, "crab", 210)
    p.prop(-640, 1.4, "coconut", 200)
    p.prop(950, 1.2, "spiral-shell", 150)
    p.prop(400, 1.4, "bucket", 220)
    p.finish()


def fields(p):
    p.sky("#ffb36a", "#ffd9a0", "#fff3d4")
    p.sun(330, 200, 620, "#fff0a8")
    clouds = dict(colour="#fff6ea", under="#f6c4a8")
    p.cloud(1180, 160, 0.8, **clouds)
    p.cloud(760, 260, 0.5, **clouds)
    p.hill([(300, 590), (900, 625), (1500, 580)], "#d9c46a", "#ffe9c0", 0.4)
    p.hill([(200, 640), (1000, 630), (1700, 645)], "#c4c860", "#fff0c0", 0.2)
    p.field("leafy-green", "sheaf-of-rice", "tomato", "ear-of-corn")
    p.later(p.house, 2600, 5.2, 1900, "#e0685a", "#8f5a5a", eave=1300, rise=900, gable=True, door="#fff0d6")
    p.later(p.tree, -2700, 5.5, 1900, "#e8a04c")
    p.later(p.tree, -3300, 4.9, 1700, "#d9843c")
    p.build()
    p.prop(520, 1.4, "basket", 340)
    p.prop(760, 1.3, "carrot", 200)
    p.petals(30, ("#ffe08a", "#f2a04c"))
    p.finish("#ffe9b0", "#8a3a2c", 0.2, 0.38)


def festival(p):
    p.sky("#2a2a6c", "#7a4a9c", "#f59a8a")
    p.stars(110)
    p.firework(480, 190, 150, "#ff9ab0")
    p.firework(1420, 170, 170, "#ffd76a")
    p.firework(960, 120, 130, "#8fd8ff")
    p.hill([(300, 560), (900, 620), (1500, 560)], "#6a5aa8", "#c48ab0", 0.4, 8, 0.1)
    p.hill([(200, 640), (1000, 650), (1700, 640)], "#5a5a9c", "#a87ab0", 0.15, 8, 0.1)
    p.lane("#d9a8a0", 360, -200, 1.2, edge="#6a5a98")
    p.tufts(200, "#7a74b4")
    p.later(p.post, -800, 4.6, h=800, lit=0.3)
    p.later(p.post, 720, 4.6, h=800, lit=0.3)
    p.later(p.post, -960, 3.1, h=800, lit=0.3)
    p.later(p.post, 700, 3.1, h=800, lit=0.3)
    p.later(p.post, -1000, 2.1, h=800, lit=0.3)
    p.later(p.post, 720, 2.1, h=800, lit=0.3)
    p.later(p.tree, -1830, 4.2, 1700, "pink")
    p.later(p.tree, 1830, 4.2, 1700, "pink")
    p.later(p.tree, -1800, 2.5, 1700, "pink")
    p.later(p.tree, 1800, 2.5, 1700, "pink")
    p.build()
    p.dusk(
        "#8a78c4",
        "#c49ac0",
        "#8a6cb0",
        (
            (960, 660, 420),
            (786, 560, 100),
            (1116, 560, 100),
            (650, 540, 140),
            (1186, 540, 140),
            (484, 510, 190),
            (1303, 510, 190),
        ),
        0.3,
    )
    p.string((-40, 40), (1960, 40), 150, 13, "lantern", ("#f2554a", "#f2a93c", "#f28ab0"), 38, "#3f2f5c")
    p.finish("#ffd9a0", "#2c1a5c", 0.05, 0.4)


WILDS = [woods, waterfall, cave, beach, fields, festival]
