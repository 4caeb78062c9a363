"""Sky, light and weather."""
from math import cos, sin, tau
from random import Random

from ..paint import light, mix, points
from .scene import H, W


class Sky:
    def sky(self, *cols, y=700):
        self.rect(0, 0, W, H, 0, self.linear(*[(i / (len(cols) - 1) * y / H, c) for i, c in enumerate(cols)]))

    def stars(self, count=100, low=420, seed=2):
        r = Random(seed)
        for _ in range(count):
            q = 1 + r.random() * 2
            self.ellipse(r.randint(0, W), r.randint(0, low), q, q, "#fff3d0", fill_opacity=0.35 + r.random() * 0.6)

    def moon(self, x, y, size):
        self.glow(x, y, size * 4.5, "#fff0c8", 0.6)
        self.ellipse(x, y, size, size, self.radial("#fffbe8", "#ffe6a8", cx=0.4, cy=0.35, r=0.7))
        for a, b, c in ((-0.32, 0.13, 0.2), (0.27, -0.35, 0.14), (0.38, 0.32, 0.16)):
            self.ellipse(x + a * size, y + b * size, c * size, c * size * 0.9, "#efcf90", fill_opacity=0.4)

    def crescent(self, x, y):
        self.glow(x, y + 110, 420, "#fff0c8", 0.7)
        self.path(
            f"M{x + 30} {y}A120 120 0 1 0 {x + 110} {y + 182}A104 104 0 1 1 {x + 30} {y}z",
            self.linear("#fffbe0", "#ffd98a"),
            filter=self.soft(9),
        )

    def sun(self, x, y, r, colour="#fff0b0", rays=8):
        with self.group(style="mix-blend-mode:screen"):
            self.glow(x, y, r, colour, 0.9)
            far = lambda angle: (x + 2300 * cos(angle), y + 2300 * sin(angle))
            with self.group(filter=self.blur(6, None)):
                for i in range(rays):
                    a = 0.25 + i * 1.3 / rays + i % 3 * 0.05
                    b = a + 0.05 + i % 2 * 0.04
                    self.path(points([(x, y), far(a), far(b)]), self.linear((0, colour, 0.16), (1, colour, 0)))

    def cloud(self, x, y, k, colour="#ffffff", under="#c9dcf2", opacity=0.95):
        r = Random(int(x))
        with self.group(opacity=opacity):
            g = self.span(x - 30 * k, y - 60 * k, x + 30 * k, y + 50 * k, colour, under)
            for i in range(7):
                t = i / 3 - 1
                q = (1 - t * t * 0.75) * (52 + r.random() * 34) * k
                self.ellipse(x + t * 190 * k, y - q * 0.55, q * 1.15, q, g)
            self.ellipse(x, y - 4 * k, 235 * k, 30 * k, g)
            for i in (2, 3, 4):
                self.ellipse(
                    x + (i - 3.3) * 60 * k,
                    y - (52 + i % 2 * 22) * k,
                    34 * k,
                    22 * k,
                    colour,
                    filter=self.blur(round(9 * k) + 1),
                    fill_opacity=0.9,
                )

    def rainbow(self):
        for q, c in ((560, "#ffd3e0"), (520, "#ffe9b8"), (480, "#c8f0d0"), (440, "#bcdcff")):
            self.ellipse(
                960, 660, q * 1.5, q, "none", stroke=c, stroke_width=44, stroke_opacity=0.3, filter=self.blur(5)
            )

    def mist(self, y, colour):
        self.rect(0, y, W, H - y, 0, self.linear((0, colour, 0), (0.5, colour, 0.85), (1, colour, 1)))

    def dusk(self, top, mid, low, lamps=(), glow=0.34):
        """Night: everything is multiplied with the dark, except around the lamps."""
        with self.group(style="mix-blend-mode:multiply"):
            self.rect(0, 0, W, H, 0, self.linear((0, top), (0.55, mid), (1, low)))
            for x, y, r in lamps:
                self.ellipse(
                    x, y, r, r * 0.72, self.radial((0, "#fff3dc", 1), (0.35, "#ffe3bc", 0.8), (1, "#ffc48a", 0))
                )
        for x, y, r in lamps:
            self.ellipse(
                x,
                y,
                r * 0.8,
                r * 0.55,
                self.radial((0, "#ffb45a", glow), (1, "#ff8a4a", 0)),
                style="mix-blend-mode:screen",
            )

    def shine(self, pts, colour="#fff3c0", opacity=0.3, k=14):
        self.path(
            points(pts),
            self.linear((0, colour, opacity), (1, colour, opacity * 0.35)),
            filter=self.blur(k),
            style="mix-blend-mode:screen",
        )

    def beams(self, *xs, colour="#fff6c4", o=0.3):
        for x, w in xs:
            self.shine([(x, -20), (x + w, -20), (x + w + 460, 900), (x + 300, 900)], colour, o, 16)

    def petals(self, count, cols, size=9, opacity=0.8, seed=2):
        r = Random(seed)
        for i in range(count):
            x, y, q = r.randint(0, W), r.randint(0, H), size * (0.5 + r.random())
            far = dict(filter=self.blur(3)) if i % 5 == 0 else {}
            self.ellipse(
                x,
                y,
                q,
                q * 0.6,
                r.choice(cols),
                fill_opacity=opacity * (0.5 + r.random() * 0.5),
                transform=f"rotate({r.randint(0, 180)} {x} {y})",
                **far,
            )

    def bokeh(self, count, *cols):
        r = Random(8)
        for q in [r.randint(10, 46) for _ in range(count)]:
            self.ellipse(
                r.randint(0, W), r.randint(100, H), q, q, r.choice(cols), fill_opacity=0.1 + r.random() * 0.16
            )

    def sparks(self, count, colour):
        r = Random(5)
        for x, y, q in [(r.randint(200, 1720), r.randint(120, 900), r.randint(2, 7)) for _ in range(count)]:
            self.glow(x, y, q * 4, colour, 0.7)
            self.ellipse(x, y, q * 0.6, q * 0.6, "#ffffff")

    def firework(self, x, y, size, colour):
        self.glow(x, y, size * 1.5, colour, 0.4)
        for a in [i / 26 * tau for i in range(26)]:
            for t in (0.35, 0.55, 0.75, 0.95):
                self.ellipse(
                    x + size * t * cos(a),
                    y + size * t * sin(a) + t * t * 14,
                    6.5 * t,
                    6.5 * t,
                    light(colour, 0.6 * (1 - t)),
                    fill_opacity=1.1 - t * 0.3,
                )

    def finish(self, light="#fff2c8", edge="#5a2350", a=0.2, b=0.34):
        """Last veil: light from the upper left, soft corners."""
        self.rect(
            0, 0, W, H, 0, self.radial((0, light, a), (0.5, light, 0.03), (1, light, 0), cx=0.28, cy=0.1, r=0.9)
        )
        self.rect(
            0,
            0,
            W,
            H,
            0,
            self.radial((0, "#ffffff"), (0.55, "#ffffff"), (1, mix("#ffffff", edge, b)), cx=0.5, cy=0.4, r=0.8),
            style="mix-blend-mode:multiply",
        )
