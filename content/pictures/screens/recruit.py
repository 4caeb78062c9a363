"""The show of a draw: the restaurant's own door on a snowy evening, seen from inside.

Layers, from behind: a country (bg_country_N, or `outside` at night), `traveller_N`, `room` (door and windows are open
holes), `leaf` (the door, its glass half clear)."""
from ..paint import dark, light
from ..places import Place, countries, place
from ..places.restaurant import warm
from ..places.scene import H, W

DOOR, WINDOWS = (730, 176, 460, 660), ((210, 250, 300, 330), (1410, 250, 300, 330))  # x, y, width, height


def arch(x, y, w, h, more=0):
    """Drawn against the clock: cuts a hole into what is drawn with it."""
    x, y, w, h = x - more, y - more, w + 2 * more, h + more
    return f"M{x} {y + h}H{x + w}V{y + w / 2}A{w / 2} {w / 2} 0 0 0 {x} {y + w / 2}z"


def room(p, lit=True):
    holes = f"M-110 -110H{W + 110}V{H + 110}H-110z" + "".join(arch(*one) for one in (DOOR, *WINDOWS))
    x, y, w, h = DOOR
    with p.group(clip_path=p.clip(holes)):
        p.striped_wall(640, "#f0b088")
        p.wainscot(600, 220, "#8fa592")
        p.planks(820, "#cf8d5c")
        for one in WINDOWS:
            p.path(arch(*one, 26), p.shaded("#c98549", 0.45, 0.15), filter=p.soft(6))
            p.path(arch(*one, 8), dark("#c98549", 0.35))
        p.path(arch(*DOOR, 44), p.shaded("#b5703f", 0.4, 0.2), filter=p.soft(8))
        p.path(arch(*DOOR, 10), dark("#b5703f", 0.4))
        p.box(560, 24, 800, 104, 48, "#a8653c", shadow=12)  # three lamps count the knocks
        for i in range(3):
            p.ellipse(960 + (i - 1) * 250, 76, 40, 40, p.linear("#5d3218", "#8a5230"))
        for name, a, b, size in (("potted-plant", 30, 610, 250), ("potted-plant", 1650, 620, 240)):
            p.icon(name, a, b, size, shadow=True)
        p.icon("closed-umbrella", 1246, 640, 170, turn=-16)
        p.ellipse(960, 946, 420, 74, p.linear("#8f3b48", "#c9585c"))  # the mat
        p.ellipse(960, 942, 384, 58, "none", stroke="#ffe0b4", stroke_width=6, stroke_dasharray="4 20", stroke_linecap="round")
        warm(p)
    whole, cut = (-110, -110, W + 220, H + 220, 0), dict(clip_path=p.clip(holes))
    p.rect(*whole, p.linear("#8d6aa8", "#d39a9a", "#93689c"), style="mix-blend-mode:multiply", **cut)
    lamp = p.radial((0, "#ffb85a", 0.6), (0.5, "#ff9a4a", 0.24), (1, "#ff8a4a", 0))
    for x, y, r in ((600, 420, 460), (1320, 420, 460), (960, 900, 700)) if lit else ():
        p.ellipse(x, y, r, r * 0.7, lamp, style="mix-blend-mode:screen", **cut)
    if not lit:
        p.rect(*whole, "#2c1a4c", fill_opacity=0.42, **cut)
    bar = light("#c98549", 0.25) if lit else "#6d4a5c"
    for a, b, c, d in WINDOWS:
        p.rect(a + c / 2 - 7, b, 14, d, 3, bar)
        p.rect(a, b + d * 0.52, c, 13, 3, bar)
        p.box(a - 40, b + d - 6, c + 80, 30, 10, bar, shadow=8)
    for x in (600, 1320):  # lanterns beside the door
        p.line(f"M{x} 300q0 -44 {34 if x < 960 else -34} -44", "#5d3a2a", 9)
        if lit:
            p.glow(x, 372, 260, "#ffd98a", 0.75)
        p.box(x - 40, 322, 80, 104, 20, "#ffe9a8" if lit else "#7a6480", line=False)
        if lit:
            p.ellipse(x, 378, 20, 30, "#ffffff")
        p.path(f"M{x - 52} 326Q{x} 270 {x + 52} 326z", p.linear("#8a5a3c", "#5d3a2a"))
        p.rect(x - 46, 418, 92, 18, 8, "#5d3a2a")


def outside(p):
    countries.snow_mountain(p)
    p.dusk("#5b5aa8", "#8d7cc0", "#7a76b8", [(700, 560, 260), (1260, 560, 260)], 0.3)


def leaf(lit=True):
    x, y, w, h = 0, 0, DOOR[2], DOOR[3]
    p = Place(w, h, rim=40)
    pane = 84, 84, 292, 300
    with p.group(clip_path=p.clip(f"M-40 -40H{w + 40}V{h + 40}H-40z" + arch(*pane))):
        p.path(arch(x, y, w, h), p.shaded("#4f9a88", 0.2, 0.25), filter=p.soft(12))
        for a in (92, 184, 276, 368):
            p.line(f"M{a} {70 + abs(a - 230) * 0.3}V{h}", dark("#4f9a88", 0.4), 4, stroke_opacity=0.35)
        p.path(arch(*pane, 18), p.shaded("#f6d7a0", 0.4, 0.25), filter=p.soft(5))
        p.rect(70, 450, 320, 170, 22, dark("#4f9a88", 0.25))
        p.rect(78, 458, 304, 156, 18, p.linear(light("#4f9a88", 0.16), "#4f9a88"))
    p.path(arch(*pane), p.linear((0, "#fff3d8", 0.06), (1, "#ffe9c4", 0.3)))
    p.path("M120 384L240 100H300L180 384z", "#ffffff", fill_opacity=0.14)
    p.ellipse(418, 424, 19, 19, p.linear("#fff0b0", "#d99a3c"), filter=p.soft(4))
    p.icon("fork-and-knife-with-plate", 180, 468, 100)
    if not lit:
        p.path(arch(x, y, w, h), "#2c1a4c", fill_opacity=0.55)
    return p


def traveller(ears):
    """Somebody in a hood, against the light."""
    p = Place(300, 640, rim=20)
    coat = p.linear("#5d3f7c", "#33204e")
    for side in (-1, 1):
        x = 150 + side * 52
        if ears == "round":
            p.ellipse(x + side * 12, 84, 32, 32, coat)
        if ears == "long":
            p.ellipse(x - side * 18, 62, 20, 60, coat, transform=f"rotate({side * 9} {x} 100)")
        if ears == "sharp":
            p.path(f"M{x - side * 34} 92L{x + side * 26} 28L{x + side * 40} 120z", coat, stroke="#5d3f7c", stroke_width=14, stroke_linejoin="round")
    p.path("M150 66C226 66 250 126 244 186C268 232 284 418 288 640H12C16 418 32 232 56 186C50 126 74 66 150 66z", coat)
    p.path("M62 206Q150 262 238 206L246 238Q150 296 54 238z", {"round": "#c9585c", "long": "#e0a04c", "sharp": "#4f93c0"}[ears])
    for x in (118, 182):
        p.ellipse(x, 160, 13, 17, "#fff0b8")
        p.ellipse(x + 3, 163, 6, 9, "#33204e")
    return p


PICTURES = {
    "recruit/room": lambda: place(room),
    "recruit/room_dark": lambda: place(lambda p: room(p, False)),
    "recruit/outside": lambda: place(outside),
    "recruit/leaf": leaf,
    "recruit/leaf_dark": lambda: leaf(False),
}
PICTURES |= {
    f"recruit/traveller_{i}": lambda ears=ears: traveller(ears) for i, ears in enumerate(("round", "long", "sharp"), 1)
}
