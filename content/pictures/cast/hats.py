"""Hats: (0, 0) is the top of the skull, in the units of the head. `back` is the look from behind."""
from .doll import FINE, HEAD, INK, SIDES, dark, light, pair, tube


# ---- of the staff: they sit on ears and fur
def toque(p, colour, back):
    cap = "M-4.2 -1.6C-8.6 -2.6 -8.2 -8.6 -4.1 -8C-3.2 -11.2 3.2 -11.2 4.1 -8C8.2 -8.6 8.6 -2.6 4.2 -1.6Z"
    p.path(cap, "#f8f4fd", **p.lit(FINE))
    p.path("M-4.5 -2.6Q0 -1.4 4.5 -2.6L4.3 .9Q0 2.2 -4.3 .9Z", "#ece5f6", **p.lit(FINE))
    p.line("M-1.9 -5.6L-1.7 -3M1.9 -5.6L1.7 -3", "#cfc3e2", 0.4)


def kerchief(p, colour, back):
    low, dots = -1.6, [(-7.6, 0.3), (-4.6, -1.4), (-2, -2.7), (0, -1), (2.6, -2.5), (5, -0.8), (7.9, 0.5)]
    if back:
        low, dots = 14, [*dots, (-5.2, 2.4), (-1.8, 2), (1.8, 4.6), (5, 2.9), (-1.4, 6.2)]
    p.path(f"M-10.9 3.2C-9.4 -2 -5 -3.9 0 -3.9C5 -3.9 9.4 -2 10.9 3.2Q0 {low} -10.9 3.2Z", colour, **p.lit(FINE))
    for x, y in dots:
        p.ellipse(x, y, 0.45, 0.45, "#ffffff", opacity=0.9)


def beret(p, colour, back):
    with p.group("rotate(-10)"):
        p.line("M.6 -3.6L.9 -5.2", dark(colour, 0.15), 0.9)
        p.path("M-7.6 .6C-9 -3.6 -3 -4.6 1 -4.4C6 -4.2 8.4 -1 6.6 .8C3 2.4 -4.6 2.6 -7.6 .6Z", colour, **p.lit(FINE))


def band(p, colour, back):
    p.path("M11 4.6L15.6 2.2L15 5.4L16.4 7.8L11.4 6.2Z", dark(colour, 0.08), **p.lit(FINE))
    p.path("M-11.4 4.4C-7 1 7 1 11.4 4.4L12.4 7C7.6 3.4 -7.6 3.4 -12.4 7Z", colour, **p.lit(FINE))
    p.ellipse(0, 3, 1.15, 0.95, "#e0344c")


def straw(p, colour, back):
    with p.group("translate(0 -1.6) scale(.62) translate(-16 -22)"):
        p.symbol("womans-hat")


def crown(p, colour, back):
    with p.group("translate(0 -2.4) scale(.34) translate(-16 -24)"):
        p.symbol("crown")


# ---- of the guests: they go round the whole head
def dome(p, colour, back, low=7.4, top=-3.4, wide=12.7):
    """The part that covers the hair; in front it leaves the forehead free."""
    edge = low + (2.6 if back else -3)
    side = f"C{wide + 0.8} -1 8 {top} 0 {top}C-8 {top} {-wide - 0.8} -1 {-wide} {low}"
    p.path(f"M{wide} {low}{side}Q0 {edge} {wide} {low}Z", colour, **p.lit(HEAD))


def rim(p, colour, back, low=7.4, high=3, wide=12.9):
    """A band at the lower edge."""
    x, y = wide - high / 2 + 0.4, low - high / 2
    with p.group(**p.lit(FINE)):
        p.line(f"M{-x} {y}Q0 {y + (2.6 if back else -3)} {x} {y}", colour, high)


def woolly(p, colour, back):
    dome(p, colour, back)
    for y in (-0.2, 2.6):
        p.line(f"M{-9.6 - y * 0.8} {y}" + "l1.6 -1.5l1.6 1.5" * 6, light(colour, 0.75), 0.7, opacity=0.8)
    rim(p, light(colour, 0.6), back, 8.4, 3.8)
    p.ellipse(0, -4.8, 4, 3.6, light(colour, 0.7), **p.lit(HEAD))


def cap(p, colour, back, trim="#ffd25a"):
    """A cap with a peak: postman and captains."""
    p.path(f"M-12 7C-17 -.6 -9 -5 0 -5C9 -5 17 -.6 12 7Q0 {9 if back else 4} -12 7Z", colour, **p.lit(HEAD))
    rim(p, trim, back, 8, 3)
    if back:
        p.ellipse(0, 8.1, 1.1, 1.1, dark(trim, 0.3))
        return
    p.path("M-10.4 7Q0 3.4 10.4 7Q8.6 10.8 0 9.8Q-8.6 10.8 -10.4 7Z", "#3a3552", **p.lit(FINE))
    p.ellipse(0, 0.6, 2.1, 2.1, "#ffd25a", **p.lit(FINE))


def captain(p, colour, back):
    cap(p, "#fdf8ff", back, "#33477e")


def oilskin(p, colour, back):
    """The fisherwoman's hat: its brim is long behind."""
    if back:
        p.path("M-12.6 5C-19 12 -17 17.4 -13 18.4Q0 22.4 13 18.4C17 17.4 19 12 12.6 5Z", colour, **p.lit(HEAD))
    dome(p, light(colour, 0.12), back, 6.4)
    if not back:
        brim = "M-16.6 9.4C-12 2.4 12 2.4 16.6 9.4C12 8.4 8 7.4 0 7.4C-8 7.4 -12 8.4 -16.6 9.4Z"
        p.path(brim, colour, **p.lit(FINE))
    p.line("M0 -3L0 5", dark(colour, 0.25), 0.4, opacity=0.6)


def sunhat(p, colour, back):
    pale = "#f3cf7c"
    with p.group(f"translate(0 {7.4 if back else 5.4})"):
        p.ellipse(0, 0, 18, 4.6, pale, **p.lit(HEAD))
        p.path("M-10.4 0C-11 -12 -6 -13 0 -13C6 -13 11 -12 10.4 0Q0 3 -10.4 0Z", light(pale, 0.2), **p.lit(HEAD))
        p.path("M-10.7 -3Q0 0 10.7 -3L10.5 .2Q0 3.2 -10.5 .2Z", colour, **p.lit(FINE))
        if back:
            p.path("M-.6 1L-4.6 8L-1.4 7L0 2L1.4 7L4.6 8L.6 1Z", colour, **p.lit(FINE))


def topper(p, colour, back):
    """A small one, for between the horns."""
    p.path("M-4.6 .8L-5.2 -7.4Q0 -9 5.2 -7.4L4.6 .8Z", colour, **p.lit(FINE))
    p.path("M-4.7 -1.4Q0 -.2 4.7 -1.4L4.6 1Q0 2.2 -4.6 1Z", "#ffd25a")
    p.path("M-8 .2Q0 2.6 8 .2Q8 2.6 0 3.2Q-8 2.6 -8 .2Z", colour, **p.lit(FINE))


def cloth(p, colour, back):
    """All around the face."""
    outside = "M-13.6 13C-14 1.6 -8 -1.8 0 -1.8C8 -1.8 14 1.6 13.6 13C13.6 21 9 25.4 0 25.4C-9 25.4 -13.6 21 -13.6 13Z"
    face = "M-10.8 14.6C-10.8 7.6 -6 5 0 5C6 5 10.8 7.6 10.8 14.6C10.8 21 6.4 24 0 24C-6.4 24 -10.8 21 -10.8 14.6Z"
    p.path(outside + ("" if back else face), colour, fill_rule="evenodd", **p.lit(HEAD))


def seam(p, colour, back):
    if back:
        p.line("M0 -1.4L0 24.6", dark(colour, 0.35), 0.6, stroke_dasharray="1.6 1.5", opacity=0.7)


def headscarf(p, colour, back):
    cloth(p, colour, back)
    spots = [(-8, 3), (0, 1), (8, 3)] + ([(-9, 10), (0, 8.6), (9, 10), (-5, 15.4), (5, 15.4)] if back else [])
    for x, y in spots:
        p.ellipse(x, y, 1.15, 1.15, "#fff6e4")
    if back:
        p.path("M-9 19L0 29.6L9 19Q0 22.4 -9 19Z", dark(colour, 0.1), **p.lit(FINE))
        p.ellipse(0, 20.6, 2.4, 1.8, light(colour, 0.2), **p.lit(FINE))


def sandcloth(p, colour, back):
    """Long cloth with a ring, against the sun of Sandjar."""
    inside = "Q0 30.6 -13.6 27" if back else "Q11.6 29 10.6 26C11.4 12 8 5 0 5C-8 5 -11.4 12 -10.6 26Q-11.6 29 -13.6 27"
    p.path(f"M-13.6 27C-16 14 -13 -1.8 0 -1.8C13 -1.8 16 14 13.6 27{inside}Z", colour, **p.lit(HEAD))
    rim(p, "#c9873c", back, 5.4, 2.2, 11.8)
    if back:
        p.line("M-6 9Q-7 18 -7 26M0 9L0 27M6 9Q7 18 7 26", dark(colour, 0.3), 0.5, opacity=0.4)


def hood(p, colour, back):
    """A bear: somebody admires the head cook."""
    for side in SIDES:
        p.ellipse(side * 9.6, 0.2, 4.2, 4.2, colour, **p.lit(FINE))
        if not back:
            p.ellipse(side * 9.6, 0.4, 2.2, 2.2, light(colour, 0.55))
    cloth(p, colour, back)
    seam(p, colour, back)


def frog(p, colour, back):
    for side in SIDES:
        p.ellipse(side * 7, -1.4, 4, 4, colour, **p.lit(FINE))
        if not back:
            p.ellipse(side * 7, -1.4, 2.4, 2.6, "#ffffff")
            p.ellipse(side * 6.7, -1.1, 1.3, 1.6, INK)
    cloth(p, colour, back)
    seam(p, colour, back)


def wreath(p, colour, back):
    for i, x in enumerate((-11.6, -8, -4, 0, 4, 8, 11.6)):
        y = 6.6 + (1 - (x / 12) ** 2) * (1.5 if back else -4)
        p.ellipse(x - 1.6, y + 1, 2, 1.1, "#5fa04e", transform=f"rotate({x * 4} {x - 1.6} {y + 1})")
        with p.group(f"translate({x} {y})", **p.lit(FINE)):
            for turn in range(0, 360, 72):
                p.ellipse(0, -1.4, 1.15, 1.4, colour if i % 2 else "#fff6f0", transform=f"rotate({turn})")
        p.ellipse(x, y, 0.9, 0.9, "#ffc93c")


def ribbon(p, colour, back):
    with p.group(f"translate(0 {9 if back else -1.2})"):
        p.path(pair("M0 0C4 -6 9.6 -6 10 -2C10.4 3 9 5 7.6 4.6C4 4 2 2 0 0Z"), colour, **p.lit(FINE))
        p.ellipse(0, 0, 2, 2.2, light(colour, 0.25), **p.lit(FINE))


def paper(p, colour, back):
    """A crown of paper, for kings who must be home by seven."""
    bend = 6.4 if back else 3.4
    edge = f"M-10.6 5.4L-12.4 -4.4L-6.4 .2L0 -6L6.4 .2L12.4 -4.4L10.6 5.4Q0 {bend} -10.6 5.4Z"
    p.path(edge, "#ffd25a", **p.lit(FINE))
    for x, y in ((-7, 2.6), (0, 1.2), (7, 2.6)):
        p.ellipse(x, y, 1.2, 1.2, colour)


def pot(p, colour, back):
    """A saucepan: one never knows what falls in a kitchen."""
    side, bend = (-1, 9) if back else (1, 3.6)
    p.path(tube((side * 10, 2), (side * 16, 1), (side * 21, 0), 2.6, 3.4), "#5a3a3a", **p.lit(FINE))
    p.path(f"M-11.9 6.4L-11.4 -5Q0 -7.4 11.4 -5L11.9 6.4Q0 {bend} -11.9 6.4Z", colour, **p.lit(HEAD))
    p.ellipse(0, -5.2, 11.3, 2.5, light(colour, 0.35), **p.lit(FINE))
    rim(p, light(colour, 0.6), back, 7.6, 1.7, 12.6)


def muffs(p, colour, back):
    p.line("M-13.4 12C-14 -5.4 14 -5.4 13.4 12", light(colour, 0.3), 1.8)
    for side in SIDES:
        p.ellipse(side * 13.4, 14.6, 3.6, 4.6, colour, **p.lit(HEAD))


STAFF_HATS = toque, kerchief, beret, band, straw, crown
GUEST_HATS = woolly, cap, captain, oilskin, sunhat, topper, headscarf, sandcloth, hood, frog, wreath, ribbon, paper, pot
HATS = {hat.__name__: hat for hat in (*STAFF_HATS, *GUEST_HATS, muffs)}
