"""Eyes, mouth and cheeks: all that changes with the mood, in the units of the head.

Moods of stories: normal, smile, blush, delicious, surprise, worry. Small figures also blink, sleep and are cross."""
from ..paint import mix
from .doll import INK, SIDES, dark, pair

MOODS = "normal", "smile", "blush", "delicious", "surprise", "worry"
GLOW = dict(smile=1, blush=2, delicious=1.2, cross=1.3)  # of the cheeks


def sparkle(p, x, y, r, colour="#ffd23c"):
    ray = "M0 -1Q.18 -.18 1 0Q.18 .18 0 1Q-.18 .18 -1 0Q-.18 -.18 0 -1Z"
    edge = colour if colour == "#ffffff" else "#fff6c9"
    p.path(ray, colour, transform=f"translate({x:.2f} {y:.2f}) scale({r:.2f})", stroke=edge, stroke_width=0.12)


def eye(p, m, size, mood, side):
    """Its middle is (0, 0)."""
    w, h, half, ink = 1.62 * size, 2.05 * size, 1.6 * size, m.get("rim", INK)

    def ball(rx, ry):
        if "rim" in m:
            p.ellipse(0, 0, rx + 0.38, ry + 0.38, m["rim"])
        p.ellipse(0, 0, rx, ry, p.linear("#2a1226", (mix(m["eye"], "#2a1226", 0.7)), m["eye"]))

    def shine():
        if m.get("lash"):
            start, bend, end = side * w * 0.5, side * w * 0.95, side * w * 1.5
            p.line(f"M{start:.2f} {-h * .84:.2f}Q{bend:.2f} {-h * .5:.2f} {end:.2f} {-h * .72:.2f}", ink, 0.5)
        p.ellipse(-0.36 * size, -0.62 * size, 0.5 * size, 0.56 * size, "#ffffff")
        p.ellipse(0.44 * size, 0.62 * size, 0.24 * size, 0.24 * size, "#ffffff", opacity=0.8)

    if mood in ("sleep", "blink"):
        p.line(f"M{-half} -.2Q0 {1.9 * size} {half} -.2", ink, 0.72)
    elif mood == "smile":
        p.line(f"M{-half} .55Q0 {-1.75 * size} {half} .55", ink, 0.72)
    elif mood == "delicious":
        ball(w * 1.16, h * 1.1)
        sparkle(p, -0.3 * size, -0.5 * size, 1.35 * size, "#ffffff")
        p.ellipse(0.6 * size, size, 0.32 * size, 0.32 * size, "#ffffff")
    else:
        if mood == "surprise":
            p.ellipse(0, 0, w * 1.34, h * 1.3, "#ffffff")
        wide, high = dict(blush=(0.95, 0.84), surprise=(0.86, 0.84), worry=(0.95, 0.88), cross=(0.95, 0.86)).get(
            mood, (1, 1)
        )
        ball(w * wide, h * high)
        shine()


def mouth(p, m, mood):
    """The middle of the upper lip is (0, 0)."""
    human, tongue = m.get("human"), "#ff7d92"
    inside = p.linear("#6b1730", "#a82a45")
    lip = "M-1.6 .2Q0 1.9 1.6 .2" if human else "M-1.7 .1C-1.5 1.35 -.2 1.35 0 .1C.2 1.35 1.5 1.35 1.7 .1"
    if mood in ("normal", "blink"):
        p.line(lip, INK, 0.5)
    elif mood == "smile":
        wide = "M-1.9 .1Q0 .7 1.9 .1C1.9 3.6 -1.9 3.6 -1.9 .1Z"
        p.path(wide if human else "M-1.5 .5C-1.6 3.8 1.6 3.8 1.5 .5Q.75 1.5 0 .3Q-.75 1.5 -1.5 .5Z", inside)
        p.ellipse(0, 2.25, 0.85, 0.55, tongue)
        if not human:
            p.line(lip, INK, 0.5)
    elif mood == "blush":
        p.line("M-1.3 .5Q-.95 1.3 -.45 .75T.45 .75T1.3 .5", INK, 0.52)
    elif mood == "delicious":
        p.path("M.1 .8C0 3.7 2.7 3.8 2.4 .5Z", "#ff6f88")
        p.line("M1.2 1.2L1.3 2.2", "#d9405f", 0.3)
        p.line(lip, INK, 0.5)
    elif mood == "surprise":
        p.ellipse(0, 1.5, 1.15, 1.5, inside)
        p.ellipse(0, 2.3, 0.75, 0.55, tongue)
    elif mood == "worry":
        p.line("M-1.7 1.9Q-1.1 .5 -.3 1.1T1.7 1.5", INK, 0.56)
    elif mood == "cross":
        p.line("M-1.5 1.7Q0 -.1 1.5 1.7", INK, 0.56)
    elif mood == "sleep":
        p.ellipse(0, 1, 0.6, 0.5, inside)


BROWS = {  # from inside to outside: x, y, x, y and the bend between, around the eye
    "blush": (-1.1, -3.1, 1, -2.6, -3.3),
    "surprise": (-1, -3.6, 1.1, -3.5, -4.4),
    "worry": (-1.3, -3.5, 1.2, -2.5, -3.4),
    "cross": (-1.4, -2.3, 1.2, -3.5, -2.9),
}


def brows(p, m, mood):
    dx, y, size = m["eyes"]
    x0, y0, x1, y1, bend = BROWS[mood]
    start, end, middle = (16 + dx + x * size for x in (x0, x1, (x0 + x1) / 2))
    line = f"M{start:.2f} {y + y0 * size:.2f}Q{middle:.2f} {y + bend * size:.2f} {end:.2f} {y + y1 * size:.2f}"
    p.line(pair(line, 16), dark(m["brow"]) if "brow" in m else dark(m["fur"], 0.55), 0.62 * size)


def face(p, m, mood):
    dx, y, size = m["eyes"]
    mouth_y, mouth_size = m["mouth"]
    cheek_x, cheek_y = m.get("cheek", (dx + 2.7 * size, y + 3.1 * size))
    glow = GLOW.get(mood, 0.7)
    spread = glow**0.5 * size
    blush = p.radial((0, "#ff5f7e", 0.75), (0.55, "#ff6f88", 0.4), (1, "#ff7f90", 0))
    for side in SIDES:
        p.ellipse(16 + side * cheek_x, cheek_y, 2.1 * spread, 1.35 * spread, blush, opacity=min(1, glow))
    for side in SIDES:
        with p.group(f"translate({16 + side * dx:.2f} {y})"):
            eye(p, m, size, mood, side)
    with p.group(f"translate(16 {mouth_y}) scale({mouth_size * 1.14:.3f})"):
        mouth(p, m, mood)
    if mood in BROWS:
        brows(p, m, mood)
    for side in SIDES if mood == "blush" else ():
        for i in (-0.7, 0.3, 1.3):
            p.line(f"M{16 + side * cheek_x + i:.2f} {cheek_y - 0.6:.2f}l-.55 1.2", "#ee3a62", 0.4)
    for side in SIDES if mood == "delicious" else ():
        sparkle(p, 16 + side * (dx + 4.6), y - 3.4 + side * 0.5, 1.6 - side * 0.3)
    if mood == "worry":  # a drop of sweat
        p.path(f"M{20.2 + dx:.2f} {y - 4.9:.2f}c1.8 2.4 1.6 4 0 4s-1.8 -1.6 0 -4z", "#6cc8ff")
        p.ellipse(19.7 + dx, y - 2, 0.3, 0.5, "#ffffff")
