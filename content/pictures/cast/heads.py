"""Heads without their mood, hair and hats, in the units of the picture set."""
from ..paint import mix
from .doll import FINE, HEAD, SIDES, dark, light, pair

SKULL = (
    "M2.8 20.6C2.8 13 8.4 8.8 16 8.8C23.6 8.8 29.2 13 29.2 20.6C29.2 27.2 23.4 29.8 16 29.8C8.6 29.8 2.8 27.2 2.8"
    " 20.6Z"
)
CROWN = "M3.8 17C3.4 8.6 9 4.8 16 4.8C23 4.8 28.6 8.6 28.2 17C28 24.4 23 28.4 16 28.4C9 28.4 4 24.4 3.8 17Z"
PART = "M4.2 20C2.6 9.4 9 4.6 16 4.6C23.4 4.6 29.4 9.4 27.8 20C27 15.6 24 12.6 18.4 9.8C14 13.4 7 13.8 4.2 20Z"
SHORT = (
    "M4 19C2.4 9.4 8.6 4.4 15.4 4.6C17 3 20 2.6 21.4 3.6C20.6 4 20.4 4.6 20.8 5.2C26.4 6.8 29.6 11.4 28 19"
    "C27.2 16.4 26.4 15 25.2 13.8C22.8 14.4 19.4 13.8 17.4 11.6C16.4 13.4 12.4 14.8 8.6 13.4C6.4 14.6 4.8 16.4 4 19Z"
)
TUFT = (
    "M4.2 18.6C3 12 5.4 8.6 8 7.4L7.6 4.6L11 6L12.6 2.8L15.4 5.2L18.6 2.4L19.6 5.4L23.6 4.6L23.6 7.6C27 9.4 29 12.6"
    " 27.8 18.6C26.6 15.4 25.6 14 23.6 13L21 14.2L19 12.4L15.6 14.4L13 12.4L10 14.2L8.4 13C6 14.4 5 16 4.2 18.6Z"
)
CURLS = (5.4, 13), (8.4, 8.8), (13, 6.6), (19, 6.6), (23.6, 8.8), (26.6, 13)
BOB = (
    "M2.6 16C2.4 7 9 4 16 4C23 4 29.6 7 29.4 16C30.2 20 30.4 24 29.4 27C27.6 30 24.4 30 22 28.6L10 28.6"
    "C7.6 30 4.4 30 2.6 27C1.6 24 1.8 20 2.6 16Z"
)
LONG = (
    "M2.6 16C2.4 7 9 4 16 4C23 4 29.6 7 29.4 16C30.6 22 31.4 28 29.8 33C27.6 36 24.6 34.6 23.6 32.4"
    "C21 35 11 35 8.4 32.4C7.4 34.6 4.4 36 2.2 33C.6 28 1.4 22 2.6 16Z"
)
FRONT_HAIR = dict(short=SHORT, tuft=TUFT, part=PART, bob=PART, long=PART, tails=SHORT)
BACK_HAIR = dict(bob=BOB, long=LONG)


def fur(p, colour, glow):
    return p.linear((0, light(colour, 0.17)), (0.6, colour), (1, mix(colour, "#e8607a", glow)))


def feline(p, m, back):
    """A cat (pointed ears) or a tiger (round ears): stripes and a light muzzle. The set's own have no soft head."""
    tiger, inner, marks = m["ears"] == "round", "#ffb3a0", m["marks"]
    with p.group(**p.lit(FINE)):
        if tiger:
            for side in SIDES:
                p.ellipse(16 + side * 9, 10, 4.5, 4.5, m["fur"])
        else:
            p.path(pair("M19 11C21.4 7 24.6 3.4 26.2 3.8C27.9 4.4 28.4 11 27.6 17Z", 16), m["fur"])
    if not back:
        with p.group(**p.lit(FINE)):
            if tiger:
                for side in SIDES:
                    p.ellipse(16 + side * 9, 10, 2.6, 2.6, inner)
            else:
                p.path(pair("M22 10.4C23.4 8 25 6.4 25.7 6.7C26.5 7.2 26.7 10.4 26.4 13Z", 16), inner)
    p.path(SKULL, fur(p, m["fur"], 0.45), **p.lit(HEAD))
    with p.group(clip_path=p.clip(SKULL)):
        low = 11.8 if tiger else 13
        p.line(f"M16 9.6L16 {low}" + pair(f"M18.4 9.9L18 {low - 0.9:g}", 16), marks, 1.15)
        if tiger:
            stripes = pair("M30 17.6L25.6 19.4L30 20.6ZM30 22.2L25.8 23.2L29.4 25.2Z", 16)
            p.path(stripes, marks, stroke=marks, stroke_width=0.5, stroke_linejoin="round")
    if back:
        return
    for side in SIDES:
        p.ellipse(16 + side * 1.9, 23.3, 2.9, 2.3, "#fff6e6", opacity=0.95)
    nose = (
        "M14.6 20.3L17.4 20.3C18.4 20.3 18.4 21.2 17.8 21.8L16.6 22.8Q16 23.2 15.4 22.8L14.2 21.8"
        "C13.6 21.2 13.6 20.3 14.6 20.3Z"
    )
    p.path(nose, "#4a2a3c" if tiger else "#f0527a", **p.lit(FINE))
    if not tiger:
        p.line(pair("M27 22.4L30.6 21.7M26.8 24.4L30.2 25", 16), "#fff3d8", 0.38)


def front_hair(p, style, colour):
    if style == "curls":
        for x, y in CURLS:
            p.ellipse(x, y, 3.2, 3.2, colour)
    else:
        p.path(FRONT_HAIR[style], colour)


def back_hair(p, style, colour):
    if style in BACK_HAIR:
        p.path(BACK_HAIR[style], colour, **p.lit(HEAD))
    if style == "tails":
        with p.group(**p.lit(HEAD)):
            for side in SIDES:
                x = 16 + side * 14.6
                p.ellipse(x, 20.5, 3.6, 5.4, colour, transform=f"rotate({side * -16} {x} 20.5)")


def person(p, m, back):
    """A guest: human, elf (long ears) or ogre (horns, fangs)."""
    hair, style, ogre = m["hair"], m["style"], m["kind"] == "ogre"
    horns = pair("M20 7C20.6 3 23.4 .4 25.6 .2C26.6 3 26 6.4 24.6 8.6Z", 16)
    if not back:
        back_hair(p, style, dark(hair, 0.08))
    with p.group(**p.lit(FINE)):
        if m["kind"] == "elf":
            p.path(pair("M25 17C29 14 33 13 34.4 13.4C33.6 17.6 30 22.4 25 22.6Z", 16), m["fur"])
        else:
            for side in SIDES:
                p.ellipse(16 + side * 11.4, 19.6, 2.3, 2.8, m["fur"])
    if back:
        if ogre:
            p.path(horns, "#ffd98a", **p.lit(FINE))
        front_hair(p, style, hair)
        back_hair(p, style, hair)
        if style not in BACK_HAIR:
            p.path(CROWN, hair, **p.lit(HEAD))
        strands = "".join(f"M{16 + x * 0.7:g} 8Q{16 + x} 16 {16 + x * 0.9:g} 24" for x in (-9, -3, 3, 9))
        p.line(strands, dark(hair, 0.25), 0.45, opacity=0.45)
        return
    skin = "M4.6 18C4.6 10 9.6 7 16 7C22.4 7 27.4 10 27.4 18C27.4 25.8 22.4 29.8 16 29.8C9.6 29.8 4.6 25.8 4.6 18Z"
    p.path(skin, fur(p, m["fur"], 0.3), **p.lit(HEAD))
    p.ellipse(16, 22.2, 0.8, 0.45, mix(m["fur"], "#d0506a", 0.45))
    with p.group(**p.lit(HEAD)):
        front_hair(p, style, hair)
    if ogre:
        p.path(horns, "#ffd98a", **p.lit(FINE))
        p.path(pair("M18.1 25.4L17.55 23.5L17 25.4Z", 16), "#fffaf0")
    if style == "tails":
        with p.group(**p.lit(FINE)):
            for side in SIDES:
                p.ellipse(16 + side * 12.2, 16.4, 1.5, 1.5, m["accent"])


DRAWN = dict(feline=feline, person=person)


# ---- hats: (0, 0) is the top of the skull
def toque(p, colour):
    cap = "M-4.2 -1.6C-8.6 -2.6 -8.2 -8.6 -4.1 -8C-3.2 -11.2 3.2 -11.2 4.1 -8C8.2 -8.6 8.6 -2.6 4.2 -1.6Z"
    p.path(cap, "#f8f4fd", **p.lit(FINE))
    p.path("M-4.5 -2.6Q0 -1.4 4.5 -2.6L4.3 .9Q0 2.2 -4.3 .9Z", "#ece5f6", **p.lit(FINE))
    p.line("M-1.9 -5.6L-1.7 -3M1.9 -5.6L1.7 -3", "#cfc3e2", 0.4)


def kerchief(p, colour):
    p.path("M-7.6 3.4C-6.6 -2 -3.4 -3 0 -3C3.4 -3 6.6 -2 7.6 3.4Q0 -.2 -7.6 3.4Z", colour, **p.lit(FINE))
    for x, y in ((-4.4, 0.2), (-2, -1.5), (1.2, -1.6), (3.8, -0.3), (0, -0.1)):
        p.ellipse(x, y, 0.45, 0.45, "#ffffff", opacity=0.9)


def beret(p, colour):
    with p.group("rotate(-10)"):
        p.line("M.6 -3.6L.9 -5.2", dark(colour, 0.15), 0.9)
        p.path("M-7.6 .6C-9 -3.6 -3 -4.6 1 -4.4C6 -4.2 8.4 -1 6.6 .8C3 2.4 -4.6 2.6 -7.6 .6Z", colour, **p.lit(FINE))


def band(p, colour):
    p.path("M11 4.6L15.6 2.2L15 5.4L16.4 7.8L11.4 6.2Z", dark(colour, 0.08), **p.lit(FINE))
    p.path("M-11.4 4.4C-7 1 7 1 11.4 4.4L12.4 7C7.6 3.4 -7.6 3.4 -12.4 7Z", colour, **p.lit(FINE))
    p.ellipse(0, 3, 1.15, 0.95, "#e0344c")


def straw(p, colour):
    with p.group("translate(0 -1.6) scale(.62) translate(-16 -22)"):
        p.symbol("womans-hat")


def crown(p, colour):
    with p.group("translate(0 -2.4) scale(.34) translate(-16 -24)"):
        p.symbol("crown")


HATS = dict(crown=crown, toque=toque, kerchief=kerchief, beret=beret, band=band, straw=straw)


def nose(p, at, size, color, holes=None):
    (x, y), (a, b) = at, size
    p.ellipse(x, y, a, b, color, **p.lit(FINE))
    if holes:
        for side in SIDES:
            p.ellipse(x + side * a * 0.34, y, a * 0.15, b * 0.3, holes)
    else:
        p.ellipse(x - a * 0.3, y - b * 0.45, a * 0.3, b * 0.25, "#ffffff", opacity=0.3)


def head(p, m, back=False):
    tone = m.get("tone")
    with p.group(**(dict(filter=p.tone(tone[:3], [tone[3]] * 3, "10%")) if tone else {})):
        if m["icon"] in DRAWN:
            DRAWN[m["icon"]](p, m, back)
        else:
            p.symbol(m["icon"], ",".join([m["features"], m["back"] if back else ""]))
    if "nose" in m and not back:
        nose(p, **m["nose"])
    if m.get("hat", "none") != "none":
        with p.group(f"translate(16 {m.get('skull', 6)})"):
            HATS[m["hat"]](p, m["accent"])
