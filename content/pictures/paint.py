"""The hand that draws everything: colours, and a Picture that collects SVG.

Light comes from above left. Shade turns to wine, teal or indigo, never to grey."""
import itertools
import math
from contextlib import contextmanager

from .icons import shapes

CREAM = "#fff8e8"  # what light adds
SHADOW = "#6d2f58"  # what falls on the ground
BROWN = "#5a2408"  # what falls on wood and paper
_ids = itertools.count(1)  # unique in all pictures, so that one can be laid into another


def rgb(colour):
    return tuple(int(colour[i : i + 2], 16) for i in (1, 3, 5))


def mix(a, b, t):
    return "#" + "".join(f"{max(0, min(255, round(x + (y - x) * t))):02x}" for x, y in zip(rgb(a), rgb(b)))


def light(colour, t):
    return mix(colour, CREAM, t)


def shade_of(colour):
    r, g, b = rgb(colour)
    return "#1c6a5c" if g > r * 1.04 and g >= b * 0.98 else "#454a8c" if b > r * 1.08 else "#8a3a44"


def dark(colour, t):
    return mix(colour, shade_of(colour), t)


def points(pts, close=True):
    """The path through some points."""
    return "M" + "L".join(f"{x:.1f} {y:.1f}" for x, y in pts) + ("z" if close else "")


def smooth(pts):
    """A closed round line through the middles of the sides."""
    middle = [((a[0] + b[0]) / 2, (a[1] + b[1]) / 2) for a, b in zip(pts, pts[1:] + pts[:1])]
    curves = (f"Q{p[0]:.1f} {p[1]:.1f} {m[0]:.1f} {m[1]:.1f}" for p, m in zip(pts, middle))
    return f"M{middle[-1][0]:.1f} {middle[-1][1]:.1f}" + "".join(curves) + "z"


def rounded(x, y, w, h, r):
    arc = lambda to: f"A{r} {r} 0 0 1 {to[0]} {to[1]}"
    corners = (x + w, y + r), (x + w - r, y + h), (x, y + h - r), (x + r, y)
    sides = "", f"V{y + h - r}", f"H{x + r}", f"V{y + r}"
    return f"M{x + r} {y}H{x + w - r}" + "".join(side + arc(to) for side, to in zip(sides, corners)) + "z"


def star(x, y, radius, rays=5, inner=0.45):
    corner = lambda i: (math.sin(i * math.pi / rays), -math.cos(i * math.pi / rays))
    reach = lambda i: radius * (inner if i % 2 else 1)
    return points([(x + reach(i) * corner(i)[0], y + reach(i) * corner(i)[1]) for i in range(2 * rays)])


def spark(x, y, radius):
    """A star of four thin rays."""
    sides = ((1, -1, 1, 0), (1, 1, 0, 1), (-1, 1, -1, 0), (-1, -1, 0, -1))
    curve = (
        lambda a, b, c, d: (
            f"Q{x + a * radius * .14:.1f} {y + b * radius * .14:.1f} {x + c * radius:.1f} {y + d * radius:.1f}"
        )
    )
    return f"M{x:.1f} {y - radius:.1f}" + "".join(curve(*side) for side in sides) + "z"


def attributes(values):
    return "".join(f' {name.replace("_", "-")}="{value}"' for name, value in values.items())


class Picture:
    """Collects shapes from back to front. Colours are texts: "#rrggbb", or what `linear` and `radial` return.

    `rim` is drawn around the picture and cut off: filters would see the border otherwise. `pad` stays.
    `view` keeps only a part: x, y, width, height. `corner` makes a card with
    round corners and a light edge, in pixels of the file. `zoom` is the size of the file."""

    def __init__(self, width=1920, height=1080, rim=0, pad=0, view=None, corner=0, zoom=1):
        self.width, self.height, self.rim, self.pad = width, height, rim, pad
        self.view, self.corner, self.zoom = view or (-pad, -pad, width + 2 * pad, height + 2 * pad), corner, zoom
        self.defs, self.body, self._known = [], [], {}

    def add(self, text):
        self.body.append(text)

    def define(self, key, make):
        """Returns the reference to a definition; equal ones are written once. `make` gets the id."""
        if key not in self._known:
            name = f"i{next(_ids)}"
            self._known[key] = f"url(#{name})"
            self.defs.append(make(name))
        return self._known[key]

    # ---- colours
    @staticmethod
    def stops(stops):
        """Each stop is (place, colour) or (place, colour, opacity); colours alone are spread evenly."""
        if isinstance(stops[0], str):
            stops = [(i / max(1, len(stops) - 1), colour) for i, colour in enumerate(stops)]
        text = ""
        for at, colour, *opacity in stops:
            more = f' stop-opacity="{opacity[0]}"' if opacity else ""
            text += f'<stop offset="{at}" stop-color="{colour}"{more}/>'
        return text

    def linear(self, *stops, x1=0, y1=0, x2=0, y2=1):
        line = attributes(dict(x1=x1, y1=y1, x2=x2, y2=y2))
        return self.define(
            ("linear", stops, line),
            lambda name: f'<linearGradient id="{name}"{line}>{self.stops(stops)}</linearGradient>',
        )

    def shaded(self, colour, lift, shade, **line):
        """Lighter above, deeper below."""
        return self.linear(light(colour, lift), dark(colour, shade), **line)

    def span(self, x1, y1, x2, y2, *stops):
        """A gradient between two points of the picture, shared by many shapes."""
        line = attributes(dict(gradientUnits="userSpaceOnUse", x1=x1, y1=y1, x2=x2, y2=y2))
        return self.define(
            ("span", stops, line),
            lambda name: f'<linearGradient id="{name}"{line}>{self.stops(stops)}</linearGradient>',
        )

    def radial(self, *stops, cx=0.5, cy=0.5, r=0.5, **more):
        circle = attributes(dict(cx=cx, cy=cy, r=r, **more))
        return self.define(
            ("radial", stops, circle),
            lambda name: f'<radialGradient id="{name}"{circle}>{self.stops(stops)}</radialGradient>',
        )

    # ---- filters and masks
    def filter(self, key, text, margin="5%", more=""):
        """`margin` is drawn around the shape. Without one the filter works on the picture's own area."""
        if margin:
            wide = f"{100 + 2 * int(margin[:-1])}%"
            area = f'x="-{margin}" y="-{margin}" width="{wide}" height="{wide}"'
        else:
            w, h, rim = self.width, self.height, self.rim
            area = f'filterUnits="userSpaceOnUse" x="{-rim}" y="{-rim}" width="{w + 2 * rim}" height="{h + 2 * rim}"'
        return self.define(key, lambda name: f'<filter id="{name}" {area}{more}>{text}</filter>')

    def blur(self, size, margin="50%"):
        """Of shapes that reach far out of the picture, blur only what is seen: no margin."""
        return self.filter(("blur", size, margin), f'<feGaussianBlur stdDeviation="{size}"/>', margin)

    def soft(self, size, shade=0.38, glow=0.45, tint=SHADOW, margin="5%"):
        """The soft look: shade inside the lower right edge, a glow inside the upper left one."""

        def edge(dx, dy, blur, colour, opacity, result):
            return (
                f'<feOffset in="SourceAlpha" dx="{dx:.2f}" dy="{dy:.2f}"/><feGaussianBlur stdDeviation="{blur:.2f}"/>'
                '<feComposite in="SourceAlpha" operator="out" result="a"/>'
                f'<feFlood flood-color="{colour}" flood-opacity="{opacity}"/>'
                f'<feComposite in2="a" operator="in" result="{result}"/>'
            )

        text = (
            edge(-size * 0.8, -size, size, tint, shade, "s")
            + edge(size * 0.5, size * 0.6, size * 0.55, "#fffaf0", glow, "l")
            + '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="s"/><feMergeNode in="l"/></feMerge>'
        )
        more = ' color-interpolation-filters="sRGB"'
        return self.filter(("soft", size, shade, glow, tint), text, margin, more)

    def tone(self, factors, offsets, margin="0%"):
        """Changes all colours: red, green and blue times a factor, plus an offset."""
        text = "".join(
            f'<feFunc{name} type="linear" slope="{factor:.3f}" intercept="{offset:.3f}"/>'
            for name, factor, offset in zip("RGB", factors, offsets)
        )
        text = f"<feComponentTransfer>{text}</feComponentTransfer>"
        return self.filter(("tone", text), text, margin, ' color-interpolation-filters="sRGB"')

    def air(self, colour, t):
        """Far things take the colour of the air."""
        return self.tone([1 - t] * 3, [part / 255 * t for part in rgb(colour)])

    def clip(self, path):
        return self.define(("clip", path), lambda name: f'<clipPath id="{name}"><path d="{path}"/></clipPath>')

    # ---- shapes
    def rect(self, x, y, w, h, r=0, fill="#ffffff", **more):
        shape = f'<rect x="{x:.1f}" y="{y:.1f}" width="{max(0, w):.1f}" height="{max(0, h):.1f}" rx="{max(0, r):.1f}"'
        self.add(f'{shape} fill="{fill}"{attributes(more)}/>')

    def ellipse(self, x, y, rx, ry, fill, **more):
        shape = f'<ellipse cx="{x:.2f}" cy="{y:.2f}" rx="{abs(rx):.2f}" ry="{abs(ry):.2f}"'
        self.add(f'{shape} fill="{fill}"{attributes(more)}/>')

    def path(self, d, fill="none", **more):
        self.add(f'<path d="{d}" fill="{fill}"{attributes(more)}/>')

    def line(self, d, colour, width, **more):
        self.path(
            d, stroke=colour, stroke_width=round(width, 2), stroke_linecap="round", stroke_linejoin="round", **more
        )

    @contextmanager
    def group(self, transform="", **more):
        """Everything drawn inside is moved, filtered, clipped or faded together."""
        self.add(f"<g{attributes(dict(transform=transform, **more) if transform else more)}>")
        yield self
        self.add("</g>")

    def insert(self, other, x=0, y=0, scale=1, turn=""):
        """Lays another picture into this one."""
        self.defs += other.defs
        self.add(f'<g transform="translate({x},{y}) scale({scale}) {turn}">{"".join(other.body)}</g>')
        return self

    # ---- things that every scene needs
    def glow(self, x, y, r, colour="#ffe9a8", opacity=0.8):
        self.ellipse(x, y, r, r, self.radial((0, colour, opacity), (0.4, colour, opacity * 0.4), (1, colour, 0)))

    def fall(self, x, y, rx, ry, opacity=0.3):
        """A soft shadow on the ground."""
        fill = self.radial((0, SHADOW, opacity), (0.55, SHADOW, opacity * 0.85), (1, SHADOW, 0))
        self.ellipse(x, y, rx * 1.16, ry * 1.3, fill)

    def box(self, x, y, w, h, r, colour, shade=0.22, lift=0.35, shadow=0, line=True):
        """A soft solid: lighter above, deeper below, a light upper edge."""
        if shadow:
            blur = self.blur(round(shadow * 0.7, 1))
            self.rect(x + 4, y + shadow, w - 8, h, r, BROWN, fill_opacity=0.32, filter=blur)
        self.rect(x, y, w, h, r, self.linear((0, light(colour, lift)), (0.4, colour), (1, dark(colour, shade))))
        if line:
            edge = self.linear((0, "#ffffff", 0.6), (0.7, "#ffffff", 0))
            self.rect(x + 3, y + 3, w - 6, min(h - 6, 2 * r + 6), max(r - 3, 2), "none", stroke=edge, stroke_width=3)

    def icon(self, name, x, y, size, flip=False, turn=0, shadow=False, without="", **more):
        """A picture of the set; `without` names shapes to leave out, such as "3-5,9"."""
        if shadow:
            blur = self.blur(round(max(2, size * 0.03), 1))
            self.ellipse(
                x + size / 2, y + size * 0.96, size * 0.42, size * 0.06, BROWN, fill_opacity=0.35, filter=blur
            )
        move = f"translate({x:.1f},{y:.1f}) scale({size / 32:.4f})"
        move += " translate(32,0) scale(-1,1)" if flip else ""
        move += f" rotate({turn},16,16)" if turn else ""
        with self.group(move, **more):
            self.symbol(name, without)

    def symbol(self, name, without=""):
        """A picture of the set in its own units, 32 x 32."""
        defs, body = shapes(name, without)
        if defs and ("set", name) not in self._known:
            self._known["set", name] = True
            self.defs.append(defs)
        self.add(body)

    # ---- the end
    def crop(self):
        """The part of the drawn area that is kept, in pixels: left, top, right, bottom."""
        around, (x, y, w, h) = self.rim + self.pad, self.view
        left, top = round((x + around) * self.zoom), round((y + around) * self.zoom)
        return left, top, left + round(w * self.zoom), top + round(h * self.zoom)

    def svg(self):
        around = self.rim + self.pad
        w, h = self.width + 2 * around, self.height + 2 * around
        names = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"'
        defs = "".join(dict.fromkeys(self.defs))  # some stand twice when a picture was laid in more than once
        size = f'width="{w}" height="{h}" viewBox="{-around} {-around} {w} {h}"'
        return "".join([f"<svg {names} {size}><defs>{defs}</defs>", *self.body, "</svg>"])
