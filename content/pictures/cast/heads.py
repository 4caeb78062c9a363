"""Heads without their mood, and hair, in the units of the picture set."""
from ..paint import mix, rgb
from .doll import FINE, HEAD, SIDES, dark, light, pair
from .hats import HATS

SKULL = (
    "M2.8 20.6C2.8 13 8.4 8.8 16 8.8C23.6 8.8 29.2 13 29.2 20.6C29.2 27.2 23.4 29.8 16 29.8C8.6 29.8 2.8 27.2 2.8"
    " 20.6Z"
)
CHEEKS = (  # the head of a hamster, and how far its light face goes
    "M16 7.6C22.4 7.6 26.8 10.8 27.6 15.6C28 18 29.8 20 29.8 23.6C29.8 28 25.4 30 20.8 29.9C18.4 29.8 17.4 29.3 16 29.3"
    "C14.6 29.3 13.6 29.8 11.2 29.9C6.6 30 2.2 28 2.2 23.6C2.2 20 4 18 4.4 15.6C5.2 10.8 9.6 7.6 16 7.6Z"
)
BLAZE = (
    "M16 10.2C17.4 13 16.7 18.2 18.6 20.7C20.4 22.9 23.8 21.3 26.6 21.5C30 21.7 32 23 32 26L32 32L0 32L0 26"
    "C0 23 2 21.7 5.4 21.5C8.2 21.3 11.6 22.9 13.4 20.7C15.3 18.2 14.6 13 16 10.2Z"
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
LOCKS = (5, 9), (12, 5), (20, 7), (9, 14), (17, 13), (25, 13), (5, 19), (13, 20), (21, 19)
CURLS = (5.4, 13), (8.4, 8.8), (13, 6.6), (19, 6.6), (23.6, 8.8), (26.6, 13)
BOB = (
    "M2.6 16C2.4 7 9 4 16 4C23 4 29.6 7 29.4 16C30.2 20 30.4 24 29.4 27C27.6 30 24.4 30 22 28.6L10 28.6"
    "C7.6 30 4.4 30 2.6 27C1.6 24 1.8 20 2.6 16Z"
)
LONG = (
    "M2.6 16C2.4 7 9 4 16 4C23 4 29.6 7 29.4 16C30.6 22 31.4 28 29.8 33C27.6 36 24.6 34.6 23.6 32.4"
    "C21 35 11 35 8.4 32.4C7.4 34.6 4.4 36 2.2 33C.6 28 1.4 22 2.6 16Z"
)
CLOUD = (
    "M3 20C-1.6 18 -2 12.6 1.2 10.6C.2 5.6 4.4 2 8 2.8C10 -1 16 -1.8 18.4 .8C22.6 -1.2 27 1.2 27.4 4.8"
    "C31.6 5.8 33.4 10 31.4 13C33.6 16.4 31.6 20.6 28.6 21C27 25 22 26.4 16 26.4C10 26.4 4.6 25 3 20Z"
)
CUT = (  # short hair from behind
    "M3.8 17C3.4 8.6 9 4.8 16 4.8C23 4.8 28.6 8.6 28.2 17C28 20.8 27 23 25.6 24L23.2 23L21 25.2L18.6 23.8L16 25.8L13.4"
    " 23.8L11 25.2L8.8 23L6.4 24C5 23 4 20.8 3.8 17Z"
)
FRINGE = "M3.4 16C5.6 18.4 10 19.6 16 19.6C22 19.6 26.4 18.4 28.6 16C29.6 22 27 26.4 16 26.4C5 26.4 2.4 22 3.4 16Z"
BEARD = (
    "M4.8 18.4C6.4 21.6 11 22 16 22C21 22 25.6 21.6 27.2 18.4C28.6 25 25.4 30 21.4 31.4L16 34L10.6 31.4"
    "C6.6 30 3.4 25 4.8 18.4Z"
)
BRAID = (
    "M0 -2C-4 -2 -3.8 2 -2.6 4Q-3.6 6 -2.2 8Q-3 10 -1.4 12.4L-2 16Q.4 17.4 2.4 16L2 12.4Q3.8 10 2.6 8Q4.2 6 3 4"
    "C4 2 4 -2 0 -2Z"
)
FRONT_HAIR = dict(short=SHORT, tuft=TUFT, part=PART, bob=PART, long=PART, tails=SHORT, bun=PART, buns=PART, pony=SHORT)
FRONT_HAIR |= dict(braids=PART, cloud=SHORT)
BACK_HAIR = dict(bob=BOB, long=LONG, cloud=CLOUD)
CROPPED = "short", "tuft", "part", "curls"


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


def hamster(p, m, back):
    with p.group(**p.lit(FINE)):
        for side in SIDES:
            p.ellipse(16 + side * 9.8, 9.2, 5.1, 5.1, m["fur"])
    if not back:
        with p.group(**p.lit(FINE)):
            for side in SIDES:
                p.ellipse(16 + side * 9.9, 9.4, 3.4, 3.4, "#ffa09a")
    with p.group(**p.lit(HEAD)):
        p.path(CHEEKS, fur(p, m["fur"], 0.45))
        if not back:
            p.path(BLAZE, p.linear("#fffaf0", "#ffe6cc"), clip_path=p.clip(CHEEKS))


def front_hair(p, style, colour):
    if style == "curls":
        for x, y in CURLS:
            p.ellipse(x, y, 3.2, 3.2, colour)
    elif style != "bald":
        p.path(FRONT_HAIR[style], colour)


def back_hair(p, style, colour):
    if style in BACK_HAIR:
        p.path(BACK_HAIR[style], colour, **p.lit(HEAD))
    if style == "tails":
        with p.group(**p.lit(HEAD)):
            for side in SIDES:
                x = 16 + side * 14.6
                p.ellipse(x, 20.5, 3.6, 5.4, colour, transform=f"rotate({side * -16} {x} 20.5)")


def shine(hair):
    """Single hairs: darker, on dark hair lighter."""
    return dark(hair, 0.28) if sum(rgb(hair)) > 280 else mix(hair, "#c9a8d8", 0.4)


def knots(p, m, back):
    """What hangs or stands out: buns, braids, a pony tail. Behind the face, and over the hair from behind."""
    style, hair, tie = m["style"], m["hair"], m["accent"]
    if style == "bun":
        p.ellipse(16, 7.6 if back else 3.4, 5.6, 4.8, hair, **p.lit(HEAD))
        if back:
            p.line("M12.4 8Q16 4.4 19.6 8M13.6 10Q16 8 18.4 10", shine(hair), 0.5, opacity=0.5)
    elif style == "buns":
        for side in SIDES:
            p.ellipse(16 + side * 10.4, 5.6, 4.6, 4.6, hair, **p.lit(HEAD))
            p.ellipse(16 + side * 8.4, 8.2, 2.2, 1.4, tie, transform=f"rotate({side * 40} {16 + side * 8.4} 8.2)")
    elif style == "pony":
        x = 16 if back else 27
        with p.group(f"translate({x} 10)"):
            p.path("M-2 0C-8 5 -6 18 1 23C6 18 7 5 2 0Z", light(hair, 0.07), **p.lit(HEAD))
            p.line("M-1.6 4Q-3 10 -.6 17M1.6 4Q3.6 10 2 17", shine(hair), 0.5, opacity=0.6)
            p.ellipse(0, 1, 3.4, 2.1, tie, **p.lit(FINE))
    elif style == "braids":
        for side in SIDES:
            with p.group(f"translate({16 + side * 11.8} 23) scale({side} 1)"):
                p.path(BRAID, hair, **p.lit(HEAD))
                p.line("M-2.4 3.6L.4 5.4L3 3.2M-2 7.6L.5 9.4L2.8 7.2", shine(hair), 0.6, opacity=0.6)
                p.ellipse(0.3, 12.6, 2.3, 1.3, tie, **p.lit(FINE))


def person(p, m, back):
    """A guest: human, elf (long ears) or ogre (horns, fangs)."""
    hair, style, ogre = m["hair"], m["style"], m["kind"] == "ogre"
    horns = pair("M20 7C20.6 3 23.4 .4 25.6 .2C26.6 3 26 6.4 24.6 8.6Z", 16)
    if not back:
        back_hair(p, style, dark(hair, 0.08))
        knots(p, m, back)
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
        if style in (*CROPPED, "bald"):
            p.path(CROWN, fur(p, m["fur"], 0.3), **p.lit(HEAD))
            p.path(FRINGE if style == "bald" else CUT, hair, **p.lit(HEAD))
        elif style not in BACK_HAIR:
            p.path(CROWN, hair, **p.lit(HEAD))
        if style == "cloud":
            curls = "".join(f"M{x} {y}q1.6 -2.4 3.4 -.4" for x, y in LOCKS)
            p.line(curls, shine(hair), 0.7, opacity=0.6)
        elif style != "bald":
            strands = "".join(f"M{16 + x * 0.7:g} 8Q{16 + x} 15 {16 + x * 0.9:g} 21" for x in (-9, -3, 3, 9))
            p.line(strands, shine(hair), 0.45, opacity=0.5)
        knots(p, m, back)
        return
    skin = "M4.6 18C4.6 10 9.6 7 16 7C22.4 7 27.4 10 27.4 18C27.4 25.8 22.4 29.8 16 29.8C9.6 29.8 4.6 25.8 4.6 18Z"
    p.path(skin, fur(p, m["fur"], 0.3), **p.lit(HEAD))
    p.ellipse(16, 22.2, 0.8, 0.45, mix(m["fur"], "#d0506a", 0.45))
    with p.group(**p.lit(HEAD)):
        front_hair(p, style, hair)
    if ogre:
        p.path(horns, "#ffd98a", **p.lit(FINE))
        p.path(pair("M18.1 25.4L17.55 23.5L17 25.4Z", 16), "#fffaf0")
    if "beard" in m:
        p.path(BEARD, m["beard"], **p.lit(HEAD))
    if style == "bald":
        for side in SIDES:
            p.ellipse(16 + side * 11.6, 16.4, 2, 3.4, hair, **p.lit(FINE))
    if m.get("glasses"):
        for side in SIDES:
            frame = dict(fill_opacity=0.35, stroke=m["glasses"], stroke_width=0.7)
            p.ellipse(16 + side * 4.9, 19, 3.7, 3.7, "#ffffff", **frame)
        p.line("M14.9 18.4Q16 17.6 17.1 18.4", m["glasses"], 0.7)
    if style == "tails":
        with p.group(**p.lit(FINE)):
            for side in SIDES:
                p.ellipse(16 + side * 12.2, 16.4, 1.5, 1.5, m["accent"])


DRAWN = dict(feline=feline, hamster=hamster, person=person)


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
            HATS[m["hat"]](p, m.get("felt", m["accent"]), back)
