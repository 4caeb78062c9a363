"""Clothes: each piece is one function; members.json lists them from the inside out."""
from .doll import GOLD, MIDDLE, SMALL, TORSO, dark, light, pair, tube

APRON = (
    "M-137 -208C-60 -190 60 -190 137 -208C152 -150 150 -110 136 -84C70 -66 -70 -66 -136 -84C-150 -110 -152 -150 -137"
    " -208Z"
)
BAND = "M-139 -212C-60 -194 60 -194 139 -212L142 -190C60 -172 -60 -172 -142 -190Z"
BIB = (
    "M-70 -318Q0 -302 70 -318C76 -270 100 -240 142 -214C152 -150 150 -110 136 -86C70 -68 -70 -68 -136 -86"
    "C-150 -110 -152 -150 -142 -214C-100 -240 -76 -270 -70 -318Z"
)
DUNGAREES = "M-76 -312Q0 -298 76 -312L82 -240Q120 -226 160 -232L160 -90L-160 -90L-160 -232Q-120 -226 -82 -240Z"
PACK = "M-156 -330C-164 -428 164 -428 156 -330L164 -196C162 -150 -162 -150 -164 -196Z"


def belt(p, y, colour, h=34):
    p.form(f"M-150 {y}Q0 {y + 18} 150 {y}L150 {y + h}Q0 {y + h + 18} -150 {y + h}Z", colour, SMALL)


def straps(start, bend, end, w):
    mirror = lambda point: (-point[0], point[1])
    return tube(start, bend, end, w, w) + tube(mirror(start), mirror(bend), mirror(end), w, w)


def pocket(p, y, colour):
    edge = f"M-44 {y}Q0 {y + 9} 44 {y}L42 {y + 45}Q38 {y + 62} 0 {y + 62}Q-38 {y + 62} -42 {y + 45}Z"
    p.form(edge, colour, SMALL)


def backpack(p, m):
    p.form(straps((84, -396), (108, -330), (106, -250), 24), dark(m["accent"]), SMALL)


def shirt(p, m):
    p.form(TORSO, m["cloth"])
    with p.on_torso():
        p.line("M0 -350L0 -100", dark(m["cloth"]), 4, opacity=0.45)
    p.dots([(12, y) for y in (-310, -262, -214)], 7, "#fff6e4")
    p.form(pair("M0 -366L60 -402L72 -366L30 -336Z"), light(m["cloth"], 0.5), SMALL)


def jacket(p, m):
    p.form(TORSO, m["cloth"])
    with p.on_torso():
        p.line("M-30 -400C-34 -330 -36 -260 -38 -200", dark(m["cloth"], 0.22), 5, opacity=0.55)
    p.dots([(x, y) for x in (-8, 48) for y in (-318, -278, -238)], 9, m["accent"])


def vest(p, m):
    p.form(TORSO, m["cloth"])
    with p.on_torso():
        p.form(pair("M150 -410L60 -410C50 -350 24 -305 0 -275L0 -90L160 -90Z"), m["accent"], MIDDLE)
        p.line("M0 -272L0 -180", dark(m["accent"], 0.35), 4, opacity=0.5)
    p.dots([(15, -245), (15, -212)], 8, GOLD)


def coat(p, m):
    p.form(TORSO, m["cloth"])
    with p.on_torso():
        p.line("M0 -400L0 -100", dark(m["cloth"], 0.4), 5, opacity=0.5)
        belt(p, -232, dark(m["cloth"], 0.45))
        p.form(pair("M44 -172L104 -180L106 -152Q74 -138 46 -146Z"), light(m["cloth"], 0.1), SMALL)
    p.rect(-20, -229, 40, 36, 9, "#ffcf56", **p.lit(SMALL))
    p.dots([(18, -325), (18, -275)], 9, "#ffe0a0")


def tunic(p, m):
    p.form(TORSO, m["cloth"])
    with p.on_torso():
        p.line("M8 -392C50 -372 72 -340 70 -300L70 -110", m["accent"], 8)
        belt(p, -140, m["accent"], 60)
    rows = -300, -250, -200
    p.line("".join(f"M46 {y}L94 {y}" for y in rows), m["accent"], 9)
    p.dots([(70, y) for y in rows], 10, light(m["accent"]))
    collar = "M-66 -402C-30 -376 30 -376 66 -402L62 -366Q0 -340 -62 -366Z"
    p.form(collar, dark(m["cloth"], 0.2), SMALL)


def happi(p, m):
    p.form(TORSO, m["cloth"])
    with p.on_torso():
        p.line("".join(f"M{-150 + i * 44} -128q22 -26 44 0" for i in range(7)), m["accent"], 8)
        p.path("M-60 -420L60 -420L6 -296Z", dark(m["cloth"], 0.6))
        p.form(tube((-62, -420), (-34, -350), (-4, -296), 34, 34), m["accent"], SMALL)
        p.form(tube((62, -420), (24, -310), (-60, -190), 34, 34), m["accent"], SMALL)
        belt(p, -214, "#e0344c", 42)


def bib(p, m):
    p.form(TORSO, m["cloth"])
    p.form(straps((78, -392), (62, -340), (56, -300), 20), m["accent"], SMALL)
    p.form(BIB, m["accent"])
    pocket(p, -208, light(m["accent"]))


def overalls(p, m):
    p.form(TORSO, m["cloth"])
    with p.on_torso():
        rows = "".join(f"M-150 {y}Q0 {y + 18} 150 {y}" for y in (-380, -350, -320, -290, -260))
        p.line(rows, "#f08a8a", 9, opacity=0.7)
        p.form(straps((84, -396), (70, -340), (56, -300), 30), m["accent"], SMALL)
        p.form(DUNGAREES, m["accent"], MIDDLE)
    pocket(p, -278, light(m["accent"], 0.2))
    p.dots([(-58, -298), (58, -298)], 11, GOLD)


def gown(p, m):
    p.form(TORSO, m["cloth"])
    skirt = "M-118 -236Q0 -214 118 -236L178 -104Q150 -74 118 -94Q88 -64 58 -88Q28 -60 0 -86"
    p.form(skirt + "Q-28 -60 -58 -88Q-88 -64 -118 -94Q-150 -74 -178 -104Z", m["accent"], MIDDLE)
    belt_line = "M-121 -246C-60 -226 60 -226 121 -246L122 -222C60 -202 -60 -202 -122 -222Z"
    p.form(belt_line, light(m["accent"], 0.5), SMALL)
    p.dots([(x, -118 + abs(x) * 0.06) for x in (-120, -72, -24, 24, 72, 120)], 8, light(m["accent"], 0.6))


def apron(p, m):
    colour = m.get("apron", m["accent"])
    p.form(APRON, colour)
    p.form(BAND, dark(colour, 0.2), SMALL)


def scarf(p, m):
    neck = "M-92 -398C-50 -360 50 -360 92 -398C96 -372 60 -338 0 -338C-60 -338 -96 -372 -92 -398Z"
    p.form(neck, m["accent"], MIDDLE)
    p.form("M-8 -350C-36 -332 -44 -298 -32 -280C-12 -288 6 -316 8 -346Z", m["accent"], SMALL)
    p.form("M6 -350C32 -334 42 -304 34 -284C12 -290 -4 -318 -4 -346Z", m["accent"], SMALL)
    p.ellipse(0, -348, 17, 15, light(m["accent"], 0.1), **p.lit(SMALL))


def muffler(p, m):
    p.form("M40 -372C62 -330 64 -290 54 -250L96 -246C106 -300 100 -350 84 -384Z", dark(m["accent"], 0.08), MIDDLE)
    p.line("M60 -246l-2 16M74 -246l-2 16M88 -246l-2 16", m["accent"], 7)
    neck = "M-118 -396C-60 -372 60 -372 118 -396C128 -352 70 -326 0 -326C-70 -326 -128 -352 -118 -396Z"
    p.form(neck, m["accent"], MIDDLE)


def tie(p, m):
    p.form("M-14 -352L14 -352L22 -262L0 -236L-22 -262Z", "#e0344c", SMALL)
    p.rect(-18, -368, 36, 28, 10, "#f0566a", **p.lit(SMALL))


def bow(p, m):
    colour = m.get("bow", m["trousers"])
    p.form(pair("M0 -348C20 -382 58 -384 62 -364C66 -342 62 -322 54 -318C38 -316 16 -328 0 -348Z"), colour, SMALL)
    p.ellipse(0, -348, 13, 14, light(colour, 0.12), **p.lit(SMALL))


# ---- these look the same from both sides
def jumper(p, m):
    p.form(TORSO, m["cloth"])
    with p.on_torso():
        p.line("M-150 -122Q0 -104 150 -122", light(m["cloth"], 0.35), 20)


def stripes(p, m):
    with p.on_torso():
        rows = "".join(f"M-150 {y}Q0 {y + 18} 150 {y}" for y in range(-370, -100, 44))
        p.line(rows, m["print"], 17, opacity=0.9)


def checks(p, m):
    with p.on_torso():
        rows = "".join(f"M-150 {y}Q0 {y + 18} 150 {y}" for y in range(-360, -100, 62))
        p.line(rows + "".join(f"M{x} -410L{x * 1.25} -100" for x in (-93, -31, 31, 93)), m["print"], 22, opacity=0.55)


def spots(p, m):
    with p.on_torso():
        rows = enumerate((-331, -276, -221, -166))
        p.dots([(x + i % 2 * 28, y) for i, y in rows for x in (-126, -70, -14, 42, 98)], 11, m["print"])


def one(p, m):
    """Twins wear their number, as on dice."""
    p.dots([(0, -236)], 32, m["print"])


def two(p, m):
    p.dots([(-44, -268), (44, -204)], 32, m["print"])


def skirt(p, m):
    hem = "M-122 -236Q0 -214 122 -236C150 -170 166 -110 172 -62Q0 -34 -172 -62C-166 -110 -150 -170 -122 -236Z"
    p.form(hem, m["skirt"])
    p.line("M-158 -92Q0 -64 158 -92", light(m["skirt"], 0.55), 11)


# ---- these are seen from behind
def shawl(p, m):
    edge = "M-126 -392C-40 -420 40 -420 126 -392C140 -350 142 -320 138 -296L0 -142L-138 -296"
    p.form(edge + "C-142 -320 -140 -350 -126 -392Z", m["wrap"])
    p.line("M-120 -306L0 -172L120 -306", light(m["wrap"], 0.6), 11)
    p.dots([(0, -250), (-52, -306), (52, -306)], 15, light(m["wrap"], 0.6))


def cape(p, m):
    edge = "M-110 -396C-40 -410 40 -410 110 -396C150 -300 172 -170 180 -70Q90 -40 0 -62Q-90 -40 -180 -70"
    p.form(edge + "C-172 -170 -150 -300 -110 -396Z", m["wrap"])
    p.line("M-60 -330Q-84 -190 -92 -80M60 -330Q84 -190 92 -80", dark(m["wrap"], 0.3), 7, opacity=0.5)


def satchel(p, m):
    p.form(tube((-104, -390), (0, -300), (110, -190), 22, 22), "#8a5530", SMALL)
    p.rect(-14, -236, 150, 112, 20, "#b9743f", **p.lit(MIDDLE))
    p.rect(16, -214, 90, 62, 8, "#fffaf0", **p.lit(SMALL))
    p.line("M18 -210L61 -178L104 -210", "#d98a6a", 7)
    p.dots([(61, -176)], 11, "#e0344c")


def creel(p, m):
    """A basket, and dinner."""
    p.form(straps((84, -396), (104, -330), (90, -250), 20), "#8a5530", SMALL)
    p.form("M-98 -232Q0 -216 98 -232L82 -118Q0 -98 -82 -118Z", "#d99a4e", MIDDLE)
    weave = "M-92 -188Q0 -170 92 -188M-86 -152Q0 -134 86 -152M-48 -218L-40 -112M0 -218L0 -106M48 -218L40 -112"
    p.line(weave, "#9a5f2c", 7)
    with p.group("translate(0 -250) rotate(-6) scale(6) translate(-16 -16)"):
        p.symbol("fish")


def carried(p, m):
    """A picture of the set on the back: a guitar, a toy."""
    icon, size, turn = m["carries"]
    p.form(tube((-100, -392), (0, -310), (112, -180), 20, 20), dark(m["cloth"], 0.5), SMALL)
    with p.group(f"translate(0 -236) rotate({turn}) scale({size / 32:.2f}) translate(-16 -16)"):
        p.symbol(icon)


def braces(p, m):
    with p.on_torso():
        low = tube((0, -270), (0, -200), (0, -100), 26, 26)
        p.form(straps((74, -402), (40, -320), (0, -262), 24) + low, m["accent"], SMALL)


# ---- their front
def shawl_front(p, m):
    edge = "M0 -286C30 -320 84 -360 104 -400L128 -380C144 -340 142 -310 134 -286C90 -268 40 -262 0 -286Z"
    p.form(pair(edge), m["wrap"])
    p.ellipse(0, -288, 20, 20, GOLD, **p.lit(SMALL))


def cape_front(p, m):
    p.form(pair("M60 -402L116 -392C134 -340 142 -300 146 -262C120 -300 84 -350 60 -402Z"), m["wrap"], MIDDLE)
    p.ellipse(0, -352, 18, 18, GOLD, **p.lit(SMALL))


def strap_front(p, m):
    p.form(tube((96, -392), (10, -300), (-112, -190), 20, 20), "#8a5530", SMALL)


def braces_front(p, m):
    with p.on_torso():
        p.form(straps((74, -402), (66, -300), (62, -90), 24), m["accent"], SMALL)


BOTH = {piece.__name__: piece for piece in (jumper, stripes, checks, spots, one, two, skirt)}
BEHIND = {piece.__name__: piece for piece in (braces, shawl, cape, satchel, creel, carried)}
FRONTS = dict(braces=braces_front, shawl=shawl_front, cape=cape_front, satchel=strap_front, carried=strap_front)
FRONTS["creel"] = backpack
PIECES = backpack, shirt, jacket, vest, coat, tunic, happi, bib, overalls, gown, apron, scarf, muffler, tie, bow
WEAR = {piece.__name__: piece for piece in PIECES} | BOTH | FRONTS


def wears(m, *names):
    return any(name in m["wear"] for name in names)


def pack(p, m):
    p.form(PACK, dark(m["accent"], 0.28))
    p.form(tube((-128, -408), (0, -430), (128, -408), 64, 64), "#d98a5c", MIDDLE)
    p.line("M-70 -446L-70 -388M70 -446L70 -388", "#8a4a36", 10)


def neck_shade(p, opacity):
    with p.on_torso():
        p.ellipse(0, -392, 150, 40, "#4a1c66", opacity=opacity, filter=p.blur(12))


def dress(p, m):
    for name in m["wear"]:
        WEAR[name](p, m)


def front(p, m):
    if wears(m, "backpack"):
        pack(p, m)
    dress(p, m)
    neck_shade(p, 0.42)


def back(p, m):
    """The body from behind: main colour, apron strings, belt, backpack, tail."""
    accent = m["accent"]
    strings = m.get("apron", accent) if wears(m, "apron") else accent
    p.form(TORSO, accent if wears(m, "vest") else m["cloth"])
    for name in m["wear"]:
        if name in BOTH:
            BOTH[name](p, m)
    with p.on_torso():
        if wears(m, "overalls"):
            p.form("M-160 -232Q0 -210 160 -232L160 -90L-160 -90Z", accent, MIDDLE)
            p.form(straps((84, -400), (20, -320), (-60, -220), 28), accent, SMALL)
        if wears(m, "bib"):
            p.form(straps((78, -400), (20, -320), (-80, -215), 20), strings, SMALL)
        if wears(m, "coat"):
            belt(p, -232, dark(m["cloth"], 0.45))
        if wears(m, "happi"):
            belt(p, -214, "#e0344c", 42)
        if wears(m, "apron", "bib"):
            belt(p, -212, strings, 20)
    if wears(m, "happi"):
        p.dots([(0, -300)], 46, accent)
        p.dots([(0, -300)], 26, "#e0344c")
    if wears(m, "apron", "bib"):
        p.form(straps((0, -194), (14, -150), (26, -118), 17), strings, SMALL)
        p.form(pair("M0 -196C24 -232 60 -226 58 -200C56 -180 20 -180 0 -196Z"), strings, SMALL)
    if "tail" in m:
        TAILS[m["tail"]](p, m)
    for name in m["wear"]:
        if name in BEHIND:
            BEHIND[name](p, m)
    if wears(m, "muffler") and "human" in m:
        end = "M-70 -376C-84 -320 -84 -260 -76 -214L-28 -210C-26 -270 -26 -330 -18 -372Z"
        p.form(end, dark(accent, 0.08), MIDDLE)
        p.line("M-70 -212l-2 18M-52 -210l-1 18M-34 -210l0 18", accent, 8)
        neck = "M-122 -400C-60 -376 60 -376 122 -400C130 -350 70 -330 0 -330C-70 -330 -130 -350 -122 -400Z"
        p.form(neck, accent, MIDDLE)
    if wears(m, "backpack"):
        pack(p, m)
        flap = "M-110 -300Q0 -284 110 -300L116 -200Q112 -176 0 -176Q-112 -176 -116 -200Z"
        p.form(flap, dark(accent, 0.12), MIDDLE)
    neck_shade(p, 0.35)


def puff(p, m):
    p.ellipse(0, -128, 34, 32, light(m["fur"], 0.25), **p.lit(MIDDLE))


def bushy(p, m):
    p.form(tube((20, -120), (150, -90), (176, -210), 44, 92), m["fur"], MIDDLE)
    p.ellipse(178, -226, 44, 46, "#fff0dc", **p.lit(MIDDLE))


def long_tail(p, m):
    p.form(tube((20, -118), (170, -80), (170, -220), 34, 38), m["fur"], MIDDLE)
    p.ellipse(170, -226, 20, 22, m.get("marks", dark(m["fur"], 0.2)), **p.lit(SMALL))


def curl(p, m):
    p.line("M0 -128c30 -10 34 22 10 22c-20 0 -18 -30 12 -34", dark(m["fur"], 0.1), 13)


TAILS = dict(puff=puff, bushy=bushy, long=long_tail, curl=curl)
