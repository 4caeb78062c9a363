"""Rooms seen in depth, and what hangs on their walls."""
from random import Random

from ..paint import SHADOW, dark, light, points
from .scene import H, W


class Rooms:
    def room(self, wall, floor, foot=None, tiles=None, beam="#b5703f", plank=300, zb=3, X=2250, top=1950):
        L, R, M = self.side(1, -X, 0.55, zb), self.side(-1, X, 0.55, zb), self.front(-X, X, zb)
        self.back, self.left, self.right = M, L, R
        self.path(
            points([self.cam(*p) for p in [(-X, top, 0.55), (X, top, 0.55), (X, top, zb), (-X, top, zb)]]),
            self.linear(dark(beam, 0.3), light(beam, 0.35)),
        )
        for i in range(7):
            x = -X + (i + 0.5) * 2 * X / 7
            self.path(
                points([self.cam(x + a, top - 40, z) for a, z in ((-70, 0.55), (70, 0.55), (70, zb), (-70, zb))]),
                self.linear(dark(beam, 0.25), beam),
            )
        for f, sh, lit in ((M, 0.0, 0.3), (L, 0.16, 0.12), (R, 0, 0.36)):
            c = dark(wall, sh)
            n = round(f.width / 280)
            f.box(0, 0, f.width, top, 0, self.linear((0, dark(c, 0.1)), (0.4, c), (1, light(c, lit))))
            for i in range(0, n, 2):
                f.box(i * f.width / n, 0, f.width / n, top, 0, "#ffffff", 1, fill_opacity=0.14)
            if tiles:
                for j in range(9):
                    for i in range(int(f.width / 230) + 2):
                        a, b = max(8, i * 230 - j % 2 * 115), min(f.width - 8, i * 230 - j % 2 * 115 + 214)
                        if b - a > 60:
                            f.box(
                                a,
                                520 + j * 130,
                                b - a,
                                116,
                                22,
                                self.linear("#fffdf6", "#f8dfbd"),
                                3,
                                fill_opacity=0.8,
                            )
            if foot:
                c = dark(foot, sh)
                n = round(f.width / 460)
                f.box(0, 0, f.width, 560, 0, self.linear(c, dark(c, 0.18)), 3)
                for i in range(n):
                    u = i * f.width / n
                    f.box(u + 50, 90, f.width / n - 100, 370, 34, dark(c, 0.18), 4)
                    f.box(u + 62, 90, f.width / n - 116, 356, 30, self.linear(light(c, 0.22), c), 4)
                f.box(0, 545, f.width, 60, 10, self.linear(light(c, 0.5), c), 26)
                f.box(0, 0, f.width, 64, 0, dark(c, 0.12), 16)
            f.box(0, top - 90, f.width, 90, 0, self.shaded(beam, 0.25, 0.1), 20)
        self.land(self.cam(0, 0, zb)[1], dark(floor, 0.12), light(floor, 0.12))
        r = Random(3)
        quad = lambda x, w, za, zc, c, o: self.path(
            points(
                [
                    self.cam(x, 0, za),
                    self.cam(x + w, 0, za),
                    self.cam(x + w, 0, min(zc, zb)),
                    self.cam(x, 0, min(zc, zb)),
                ]
            ),
            c,
            fill_opacity=o,
        )
        for i in range(-12, 12):
            if tiles:
                for j in range(11):
                    if (i + j) % 2:
                        quad(i * 280, 280, 0.8 + j * 0.2, 1 + j * 0.2, tiles, 0.5)
                continue
            x = i * plank
            z = 0.8 + r.random() * 0.4
            quad(x, plank, 0.8, zb, (dark(floor, 0.3), light(floor, 0.3))[i % 2], 0.05 + r.random() * 0.16)
            edge = dict(stroke=dark(floor, 0.5), stroke_opacity=0.28, stroke_width=2.5)
            self.path(points([self.cam(x, 0, 0.8), self.cam(x, 0, zb)], False), **edge)
            while z < zb:
                self.path(points([self.cam(x, 0, z), self.cam(x + plank, 0, z)], False), **edge)
                z += 0.5 + r.random() * 0.6
        for f in (M, L, R):
            f.shape(
                [(0, 0, 0), (f.width, 0, 0), (f.width, 0, 260), (0, 0, 260)],
                self.linear((0, "#5a2a2c", 0.34), (1, "#5a2a2c", 0)),
                filter=self.blur(8),
            )

    def mood(self, mood, windows, lamps=()):
        """Day, evening or night. windows: (left, right, top) in the picture; lamps: (x, y, reach)."""
        pools = [(x, y + 60, r) for x, y, r in lamps]
        if mood == "evening":
            self.dusk("#b084b0", "#e8b0a0", "#b07c98", pools, 0.3)
        if mood == "night":
            self.dusk("#5058b0", "#7a82d4", "#5a60b8", pools, 0.2)
            self.rect(0, 0, W, H, 0, "#2c3aa0", fill_opacity=0.3, style="mix-blend-mode:screen")
        c, o = dict(day=("#fff3c0", 0.34), evening=("#ffb48a", 0.22), night=("#a8c4ff", 0.42))[mood]
        for a, b, t in windows:
            d = b - a
            end = [(b + d * 1.9, 1000), (a + d * 0.9, 1000)]
            self.shine([(a, t + 40), (b, t + 40)] + end, c, o * 0.45, 22)
            self.shine([(a + d * 0.55, 800), (b + d * 0.75, 800)] + end, c, o, 12)
        for x, y, r in lamps:
            self.glow(x, y, 150, "#fff0b8", 0.9)

    def on(self, wall, x, y, name, size, out=40, shadow=0.3):
        p = wall(x, y, out)
        q = size * wall.scale(x, y, out)
        self.fall(p[0] + q * 0.1, p[1], q * 0.46, q * 0.08, shadow)
        self.icon(name, p[0] - q / 2, p[1] - q * 0.96, q)

    def shelves(self, wall, u, v, w, rows, gap=330, colour="#c98549", back=None):
        if back:
            wall.box(
                u - 40,
                v - 50,
                w + 80,
                gap * len(rows) + 60,
                30,
                self.shaded(colour, 0.1, 0.25),
                6,
                filter=self.soft(5),
            )
            wall.box(u, v, w, gap * len(rows) - 30, 16, self.linear(dark(back, 0.25), back), 8)
        for j, row in enumerate(rows):
            y = v + (len(rows) - 1 - j) * gap
            for i, n in enumerate(row):
                self.on(wall, u + w * (i + 0.5) / len(row), y + 20, n, 230, 60)
            wall.box(u - 16, y - 26, w + 32, 46, 10, self.linear(light(colour, 0.4), colour), 90)

    def frame(self, wall, x, y, w, h, name=None, gold="#f2c565"):
        wall.box(x - 20, y - 60, w + 60, h + 40, 20, SHADOW, fill_opacity=0.35, filter=self.blur(8))
        wall.box(x, y, w, h, 22, self.shaded(gold, 0.5, 0.35), 20, filter=self.soft(6))
        wall.box(x + 44, y + 44, w - 88, h - 88, 10, dark(gold, 0.5), 22)
        wall.box(x + 56, y + 56, w - 112, h - 112, 8, self.linear("#fff6e4", "#f0d9bc"), 22)
        if name:
            p = wall(x + w / 2, y + h / 2, 24)
            q = min(w, h) * 0.56 * wall.scale(0, 0)
            self.icon(name, p[0] - q / 2, p[1] - q / 2, q)

    def notices(self, wall, x, y):
        """A board with notes; lines stand for words."""
        wall.box(x, y, 900, 620, 30, self.linear("#c98549", "#a8653c"), 10, filter=self.soft(5))
        wall.box(x + 45, y + 45, 810, 530, 16, self.linear("#d9b080", "#f0cf9c"), 12)
        for i, (u, v, w, h, c) in enumerate(
            (
                (100, 320, 210, 210, "#fff6d0"),
                (350, 340, 240, 180, "#d3ecf0"),
                (630, 290, 180, 240, "#ffd3d8"),
                (130, 90, 260, 180, "#ffffff"),
                (450, 80, 180, 200, "#d9f0c4"),
                (670, 80, 150, 160, "#fff6d0"),
            )
        ):
            u += x
            v += y
            wall.box(u, v, w, h, 6, c, 16)
            for j in range(3):
                wall.box(u + 24, v + h - 60 - j * 34, w * (0.72, 0.6, 0.5)[j], 9, 4, "#b08a78", 18, fill_opacity=0.4)
            self.ellipse(*wall(u + w / 2, v + h - 10, 20), 6, 6, ("#ee5f6a", "#4fa3d9")[i % 2])

    def hood(self, wall):
        wall.shape(
            [(1500, 1300), (3000, 1300), (2700, 1950), (1800, 1950)],
            self.linear("#c7694a", "#f0a074"),
            300,
            filter=self.soft(10),
        )
        wall.box(1420, 1210, 1660, 130, 40, self.linear("#ffe0b4", "#e0a070"), 330, filter=self.soft(5))
        wall.box(1500, 1120, 1500, 24, 8, "#a8603c", 330)
        for i, n in enumerate(("cooking", "spoon", "kitchen-knife", "shallow-pan-of-food", "fork-and-knife")):
            self.on(wall, 1640 + i * 300, 900, n, 230, 330, 0)

    def oven(self, wall, x):
        wall.box(x, 50, 440, 400, 30, self.linear("#8a7488", "#5d4a60"), 12, filter=self.soft(5))
        wall.box(x + 50, 90, 340, 230, 24, self.linear("#ffc05a", "#f2603f"), 14)
        wall.shape([(x + 90, 110), (x + 150, 110), (x + 270, 300), (x + 210, 300)], "#ffffff", 16, fill_opacity=0.3)
        for i in range(3):
            self.ellipse(*wall(x + 90 + i * 130, 385, 18), 8, 8, "#ffe0a0")

    def carpet(self, w, colour="#c9484f", gold="#f2c565"):
        strip = lambda a, b, q: self.path(
            points([self.cam(a, 0, 0.8), self.cam(b, 0, 0.8), self.cam(b, 0, 3), self.cam(a, 0, 3)]), q
        )
        strip(-w, w, self.linear(dark(colour, 0.2), light(colour, 0.1)))
        for x in (50 - w, w - 50):
            strip(x - 18, x + 18, gold)

    def rope(self, x, gold="#f2c565"):
        """Two posts with a cord."""
        ends = [(self.cam(x, 0, z), self.cam(x, 520, z), z) for z in (2.75, 1.95)]
        a, b = ends[0][1], ends[1][1]
        self.line(
            f"M{a[0]} {a[1] + 14}Q{(a[0] + b[0]) / 2} {(a[1] + b[1]) / 2 + 90} {b[0]} {b[1] + 18}", "#c9405a", 17
        )
        for (a, b), (_, d), z in ends:
            q = 30 / z
            self.ellipse(a, b, 130 / z, 24 / z, dark(gold, 0.4))
            self.rect(a - q, d, 2 * q, b - d, q, self.shaded(gold, 0.5, 0.3, x2=1, y2=0))
            self.ellipse(a, d, 58 / z, 56 / z, light(gold, 0.3), filter=self.soft(4))

    def spot(self, x):
        a, b = self.cam(x, 1900, 2.6)
        self.shine([(a - 26, b + 20), (a + 26, b + 20), (a + 260, 640), (a - 260, 640)], "#fff3c8", 0.42, 16)
        self.rect(a - 26, b - 20, 52, 50, 14, self.linear("#8a7488", "#4d3a48"))

    def hang(self, x, z, y=1500, on=0.35):
        p = self.cam(x, y, z)
        self.hanging_lamp(p[0], p[1] - 60, 0.8, "#f2a93c", on)

    def rug(self, x, z, rx, rz, colour, second="#fff3dc"):
        px, py = self.cam(x, 0, z)
        a, b = rx / z, (self.cam(0, 0, z - rz)[1] - self.cam(0, 0, z + rz)[1]) / 2
        self.fall(px, py + 5, a, b, 0.25)
        self.ellipse(px, py, a, b, self.linear(dark(colour, 0.05), light(colour, 0.25)))
        self.ellipse(
            px,
            py,
            a * 0.93,
            b * 0.9,
            "none",
            stroke=second,
            stroke_width=6,
            stroke_dasharray="3 20",
            stroke_linecap="round",
        )
        self.ellipse(px, py, a * 0.8, b * 0.74, "none", stroke=second, stroke_width=4, stroke_opacity=0.6)
