"""The road of the long goals, at four times of the day."""


def morning(p):
    p.sky("#7fc4f0", "#d3dcf8", "#ffeadb")
    p.sun(320, 110, 620)
    p.cloud(700, 180, 0.8)
    p.cloud(1250, 110, 0.7)
    p.cloud(1640, 250, 0.9)
    p.road("#a8d98a", "#ffeadb", "#f3dba8", ("pink", "#8fcf74"), "hut", -760)
    p.finish(b=0.3)


def noon(p):
    p.sky("#3fa4e8", "#a5e0f5", "#fff6d8")
    p.sun(320, 110, 620)
    p.cloud(700, 180, 0.8)
    p.cloud(1250, 110, 0.7)
    p.cloud(1640, 250, 0.9)
    p.road("#8fd06c", "#fff6d8", "#f6e0ac", ("#7fc26c", "#6fb85f"), "castle")
    p.finish(b=0.3)


def evening(p):
    p.sky("#8a6ab8", "#f5a09a", "#ffdc9a")
    p.sun(320, 330, 620)
    clouds = dict(colour="#ffd3c4", under="#e89a9c")
    p.cloud(700, 180, 0.8, **clouds)
    p.cloud(1250, 110, 0.7, **clouds)
    p.cloud(1640, 250, 0.9, **clouds)
    p.road("#d9b46a", "#ffdc9a", "#f6d8a8", ("#e8884c", "#d9a03c"), "ferris-wheel", 640)
    p.dusk("#ecc4cc", "#fbe0cc", "#dcb4bc")
    p.finish(b=0.3)


def night(p):
    p.sky("#1f2460", "#4a4a9c", "#9a7ac4")
    p.stars(120)
    clouds = dict(colour="#8a8ad0", under="#5a58a8")
    p.cloud(700, 180, 0.8, **clouds)
    p.cloud(1250, 110, 0.7, **clouds)
    p.cloud(1640, 250, 0.9, **clouds)
    p.road("#7fa0b8", "#9a7ac4", "#cfd0ea", ("#6f98b0", "#7f8fc0"), "japanese-castle", -900)
    p.dusk("#8a90d4", "#a0a8e4", "#8084cc")
    p.moon(360, 170, 64)
    p.finish(b=0.3)


ROADS = dict(morning=morning, noon=noon, evening=evening, night=night)
