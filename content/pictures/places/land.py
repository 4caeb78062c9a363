"""Ground, water, rock and ways."""
from math import cos, pi, sin, tau
from random import Random

from ..paint import BROWN, dark, light, mix, points, smooth
from .scene import DEPTH, H, W


class Land:
    def ridge(self, y, h, colour, seed, count=7, snow=None, haze="#dbeaf5", rough=1):
        """A chain of peaks: lit on the left, shaded on the right."""
        r = Random(seed)
        w = 2120 / count
        steps = [i / 8 for i in range(1, 9)]
        foot = mix(colour, haze, 0.8)
        lit = self.linear(light(colour, 0.34), light(colour, 0.12), foot)
        shade = self.linear(dark(colour, 0.2), colour, foot)
        for px, ph in sorted(
            [
                (w * (i + 0.5) - 100 + (r.random() - 0.5) * w * 0.5, h * (0.55 + r.random() * 0.45))
                for i in range(count)
            ],
            key=lambda p: p[1],
        ):
            top = (px, y - ph)
            wild = lambda q, t: (r.random() - 0.5) * q * rough * (t < 1)
            L, R = [
                [(px + k * ph * 1.05 * t + wild(26, t), y - ph * (1 - t) ** 1.12 + wild(18, t)) for t in steps]
                for k in (-1, 1)
            ]
            mid = [(px + (r.random() - 0.35) * 46 * rough * t + 40 * t, y - ph * (1 - t)) for t in steps]
            self.path(points([top] + R + mid[::-1]), shade)
            self.path(points([top] + L + mid[::-1]), lit)
            for j in (2, 4, 6):
                u = 0.25 + r.random() * 0.4
                a, b = L[j][0] + (mid[j][0] - L[j][0]) * u, L[j][1] + (mid[j][1] - L[j][1]) * u
                self.path(
                    points(
                        [
                            (a, b),
                            (a + ph * 0.05, b + ph * 0.1),
                            (a + ph * 0.02, b + ph * 0.26),
                            (a - ph * 0.05, b + ph * 0.13),
                        ]
                    ),
                    dark(colour, 0.1),
                    fill_opacity=0.16,
                )
            if snow:
                for side, fill, up in ((L, snow, 0.04), (R, mix(snow, "#8fa6d8", 0.42), 0.06)):
                    zig = [
                        (
                            side[4][0] * (1 - i / 5) + mid[4][0] * i / 5,
                            side[4][1] * (1 - i / 5) + mid[4][1] * i / 5 + (i % 2 * 0.12 - up) * ph,
                        )
                        for i in range(6)
                    ]
                    self.path(points([top] + side[:5] + zig + mid[:5][::-1]), fill)

    def peak(self, x, y, k, colour="#b98a72"):
        self.ellipse(x, y, 120 * k, 18 * k, BROWN, fill_opacity=0.25, filter=self.blur(6))
        for dx, h, q in ((62, 120, 0.8), (-10, 190, 1)):
            a = x + dx * k
            w = 105 * k * q
            hh = h * k
            self.path(
                (
                    f"M{a - w} {y}Q{a - w * 0.45} {y - hh * 0.55} {a - 14 * k} {y - hh}"
                    f"Q{a} {y - hh - 10 * k} {a + 14 * k} {y - hh}Q{a + w * 0.45} {y - hh * 0.55} {a + w} {y}"
                    f"Q{a} {y + 16 * k} {a - w} {y}z"
                ),
                self.linear((0, light(colour, 0.4)), (0.6, colour), (1, dark(colour, 0.25)), x1=0, x2=0.6),
            )
            self.path(
                (
                    f"M{a - w * 0.36} {y - hh * 0.62}Q{a - w * 0.2} {y - hh * 0.82} {a - 14 * k} {y - hh}"
                    f"Q{a} {y - hh - 10 * k} {a + 14 * k} {y - hh}"
                    f"Q{a + w * 0.2} {y - hh * 0.82} {a + w * 0.36} {y - hh * 0.62}"
                    f"Q{a + w * 0.2} {y - hh * 0.5} {a + w * 0.1} {y - hh * 0.64}"
                    f"Q{a - w * 0.04} {y - hh * 0.48} {a - w * 0.14} {y - hh * 0.64}"
                    f"Q{a - w * 0.26} {y - hh * 0.52} {a - w * 0.36} {y - hh * 0.62}z"
                ),
                self.linear("#fff", "#dcecf8"),
            )

    def hill(self, pts, colour, far="#dff0dc", t=0.3, k=16, rim=0.4):
        """A rolling edge through the points, down to the foot of the picture."""
        q = [(-60, pts[0][1])] + pts + [(W + 60, pts[-1][1])]
        y = min(p[1] for p in pts)
        d = (
            f"M-60 {H + 60}L-60 {pts[0][1]}"
            + "".join(f"C{(a + e) / 2:.0f} {b} {(a + e) / 2:.0f} {f} {e} {f}" for (a, b), (e, f) in zip(q, q[1:]))
            + f"L{W + 60} {H + 60}z"
        )
        self.path(
            d,
            self.span(
                0, y, 120, y + 420, mix(light(colour, 0.25), far, t), mix(colour, far, t * 0.6), dark(colour, 0.1)
            ),
            filter=self.soft(k, 0.12, rim),
        )

    def land(self, y, far, near):
        self.rect(0, y, W, H - y, 0, self.linear(far, near))

    def water(self, y, near, far, waves=90, seed=3):
        self.rect(0, y, W, H - y, 0, self.linear((0, far), (0.25, mix(near, far, 0.4)), (0.7, near)))
        r = Random(seed)
        for _ in range(waves):
            t = r.random() ** 1.8
            L = (30 + r.random() * 60) * (0.3 + t * 1.6)
            self.line(
                (
                    f"M{r.randint(-50, W)} {y + 4 + t * 300:.0f}q{L * 0.25:.0f} {-3 - t * 5:.1f} {L * 0.5:.0f} 0"
                    f"t{L * 0.5:.0f} 0"
                ),
                "#ffffff",
                1.5 + t * 4,
                stroke_opacity=0.25 + r.random() * 0.4,
            )

    def waves(self, count, y0, y1):
        """Each is 52 wide: none reaches the right edge, with whose last column the sea goes on beside a map."""
        r = Random(3)
        for _ in range(count):
            self.line(f"M{r.randint(0, W) - 56} {r.randint(y0, y1)}q13 -11 26 0t26 0", "#ffffff", 4, stroke_opacity=0.5)

    def shore(self, pts, colour, far, rim=None):
        if rim:
            self.hill([[x, y - 22] for x, y in pts], rim, far=rim, k=2)
        self.hill(pts, colour, far, 0.3, 12)

    def waterfall(self, x, y):
        self.path(
            (
                f"M{x - 200} {y + 285}Q{x - 180} {y + 50} {x - 100} {y - 10}H{x + 130}"
                f"Q{x + 230} {y + 60} {x + 260} {y + 285}z"
            ),
            self.linear("#b5a6c4", "#8f84ae"),
            filter=self.soft(14),
        )
        self.path(
            f"M{x - 50} {y + 2}Q{x - 68} {y + 150} {x - 74} {y + 298}H{x + 96}Q{x + 94} {y + 150} {x + 70} {y + 2}z",
            self.linear("#d3f2fb", "#ffffff"),
        )
        for i in range(6):
            self.line(
                f"M{x - 34 + i * 22} {y + 10}Q{x - 46 + i * 24} {y + 150} {x - 54 + i * 27} {y + 290}",
                "#7fc8e6",
                5,
                stroke_opacity=0.6,
            )
        for i in range(9):
            self.ellipse(
                x - 90 + i * 26, y + 294 + i % 3 * 6, 34, 15, "#ffffff", fill_opacity=0.85, filter=self.blur(4)
            )
        self.blobs(x - 130, y + 2, 62, "#7fc26c", 2)
        self.blobs(x + 160, y + 10, 70, "#7fc26c", 5)

    def paving(self, colour, x1, z1=7, size=380, seed=4, jitter=0.55):
        """Stones laid in rows towards the horizon."""
        r = Random(seed)
        z = 0.8
        j = 0
        while z < z1:
            zb = z + size * 0.8 / DEPTH
            x = -x1 - j % 2 * size * 0.5
            fade = 0.75 * max(0, 1 - (z - 0.8) / (z1 - 0.8)) ** 0.6
            while x < x1:
                w = size * (0.8 + r.random() * 0.45)
                a, b = max(x, -x1) + size * 0.03, min(x + w, x1) - size * 0.03
                q = min(34, (b - a) * 0.3)
                x += w
                if b - a < size * 0.2:
                    continue
                col = mix(light(colour, 0.28), dark(colour, 0.1), r.random() * jitter)
                near, far = (
                    [
                        self.cam(a, 0, z + q / DEPTH),
                        self.cam(a + q, 0, z),
                        self.cam(b - q, 0, z),
                        self.cam(b, 0, z + q / DEPTH),
                    ],
                    [
                        self.cam(b, 0, zb - q / DEPTH - 0.01),
                        self.cam(b - q, 0, zb - 0.012),
                        self.cam(a + q, 0, zb - 0.012),
                        self.cam(a, 0, zb - q / DEPTH - 0.01),
                    ],
                )
                self.path(
                    points(near + far), self.linear(col, light(col, 0.18), x1=1, x2=0), fill_opacity=f"{fade:.2f}"
                )
            z = zb
            j += 1

    def lane(self, colour, half, swing, turn=0.8, start=1, edge=None):
        """A winding path to the horizon; grass and flowers keep off it."""
        bend = lambda z: swing * sin((z - start) * turn) * min(1, (z - 0.7) * 0.5)
        self._lane = (bend, half)
        zs = [0.75 * 18.6 ** (i / 26) for i in range(27)]
        for q, col, o in (
            (1.16, edge or dark(colour, 0.25), 0.6),
            (1, self.linear(mix(colour, "#fff6e0", 0.5), colour), 1),
        ):
            self.path(
                points(
                    [self.cam(bend(z) - half * q, 0, z) for z in zs]
                    + [self.cam(bend(z) + half * q, 0, z) for z in zs[::-1]]
                ),
                col,
                fill_opacity=o,
            )

    def drifts(self, *spots):
        for x, z in spots:
            self.ellipse(*self.cam(x, 0, z), 330 / z, 42 / z, self.linear((0, "#ffffff", 0.9), (1, "#c9d6f0", 0.2)))

    def mounds(self, *spots):
        for x, a, b in spots:
            self.ellipse(x, 1100, a, b, self.linear("#ffffff", "#cfdcf5"), filter=self.blur(6))

    def field(self, *crops):
        self.land(660, "#d6b06c", "#a8704c")
        for i in range(-12, 13):
            self.path(
                points(
                    [
                        self.cam(i * 420 - 120, 0, 0.8),
                        self.cam(i * 420 + 120, 0, 0.8),
                        self.cam(i * 420 + 120, 0, 7),
                        self.cam(i * 420 - 120, 0, 7),
                    ]
                ),
                self.linear("#c99a5c", "#8f5a40"),
                fill_opacity=0.75,
            )
            for z in [5.6 - j * 0.36 for j in range(12)]:
                if i and (abs(i) > 1 or z > 3.4):
                    self.later(self.prop, i * 420, z, crops[abs(i) % len(crops)], 330, shadow=0.2)

    def road(self, grass, far, path, trees, goal, swing=900):
        """Wide hills and a path that winds to its goal; the middle stays calm for stands and signs."""
        side = 1 if swing > 0 else -1
        row = lambda *spots: [(960 + side * (x - 960), y) for x, y in spots][::side]
        self.hill(row((300, 520), (900, 570), (1400, 505), (1800, 540)), grass, far, 0.5)
        self.hill(row((200, 590), (760, 600), (1140, 566), (1750, 590)), grass, far, 0.28)
        self.afloat(goal, 960 + side * 180, 498, 180, 0, far, 0.12)
        self.hill(row((300, 660), (1000, 640), (1700, 670)), grass, far, 0.1)
        self.lane(path, 330, swing, 0.95, 0, dark(grass, 0.2))
        self.tufts(360, grass, ["#ffffff", "#ffd24c", "#ff9dbb"])
        for i in range(16):
            z = 8 - i * 0.36
            x = (-1, 1)[i % 2] * (620 + 260 * z + i * (53 + abs(swing) % 17) % 300) + self._lane[0](z) * 0.3
            self.later(self.tree, x, z, 1300, trees[i // 2 % 2])
        self.build()

    def cave(self):
        r = Random(5)
        self.rect(
            0,
            0,
            W,
            H,
            0,
            self.radial((0, "#8fe0e8"), (0.3, "#5a8cc8"), (0.7, "#4a4a94"), (1, "#2c2460"), cx=0.5, cy=0.48, r=0.7),
        )
        for q, c in ((1.0, "#6a68b4"), (1.24, "#544c98"), (1.6, "#3d3478")):
            self.path(
                f"M-90 -90H{W + 90}V{H + 90}H-90z"
                + smooth(
                    [
                        (
                            960 + (430 * q + r.randint(-30, 40)) * cos(a / 22 * tau),
                            540 + (330 * q + r.randint(-24, 30)) * sin(a / 22 * tau),
                        )
                        for a in range(22)
                    ]
                ),
                self.shaded(c, 0.08, 0.12),
                fill_rule="evenodd",
                stroke=light(c, 0.12),
                stroke_width=16,
                stroke_linejoin="round",
                filter=self.soft(16, 0.4, 0.22),
            )
        self.hill([[400, 812], [960, 806], [1500, 812]], "#7a70b8", "#8f86c8", 0.3, 12)
        self.ellipse(960, 900, 620, 80, "#bff2f6", fill_opacity=0.22, filter=self.blur(20))

    def gems(self, x, y, size, colour):
        self.glow(x, y - 100 * size, 290 * size, colour, 0.55)
        for dx, h, a in ((-70, 150, -24), (64, 170, 20), (-24, 230, -7), (26, 190, 8)):
            h *= size
            w = h * 0.2
            with self.group(transform=f"translate({x + dx * size},{y}) rotate({a})"):
                self.path(
                    f"M{-w} 0L{-w * 0.95} {-h * 0.74}L0 {-h}L0 0z",
                    self.linear(light(colour, 0.75), light(colour, 0.2)),
                )
                self.path(f"M{w} 0L{w * 0.95} {-h * 0.74}L0 {-h}L0 0z", self.linear(colour, dark(colour, 0.3)))

    def island(self, x, y, w, thing=None, fall=None):
        """A piece of land in the air, with a tree."""
        r = Random(int(x + y))
        rock = "#b79ac0"
        n = 9
        pts = [
            (
                x - w / 2 + w * i / n,
                y + (w * 0.62 * sin(pi * i / n) ** 0.8 * (0.55 + r.random() * 0.5) if 0 < i < n else 0),
            )
            for i in range(n + 1)
        ]
        self.path(
            points(pts),
            self.linear(light(rock, 0.2), "#ddc0dc"),
            filter=self.soft(round(w * 0.05), 0.4, 0.4),
            stroke=rock,
            stroke_width=w * 0.02,
            stroke_linejoin="round",
        )
        for i in range(2, n - 1, 2):
            self.path(
                (
                    f"M{pts[i][0] - w * 0.04} {y + w * 0.04}L{pts[i][0]} {pts[i][1] - w * 0.06}"
                    f"L{pts[i][0] + w * 0.05} {y + w * 0.04}z"
                ),
                "#ffffff",
                fill_opacity=0.14,
            )
        if fall:
            fx = x + w * fall
            self.path(
                f"M{fx - w * 0.045} {y + w * 0.02}H{fx + w * 0.045}L{fx + w * 0.07} {y + w * 1.05}H{fx - w * 0.07}z",
                self.linear((0, "#ffffff", 0.95), (0.6, "#cdeafc", 0.75), (1, "#ffffff", 0)),
                filter=self.blur(2),
            )
        self.ellipse(
            x,
            y,
            w * 0.53,
            w * 0.085,
            self.linear("#c4e8b0", "#8fcb84"),
            filter=self.soft(round(w * 0.02) + 1, 0.3, 0.5),
        )
        self.tree(x - w * 0.15 - 960, 1, w * 0.9, "pink", y=1050 - y)
        if thing:
            self.icon(thing, x + w * 0.02, y - w * 0.36, w * 0.36)

    def tufts(self, count, colour, dots=(), z1=5, seed=5):
        """Grass and small flowers, all over the ground."""
        r = Random(seed)
        for i in range(count):
            z = 0.85 + (z1 - 0.85) * r.random() ** 1.6
            x = r.random() * 6000 - 3000
            px, py = self.cam(x, 0, z)
            q = (34 + r.random() * 26) / z
            if self._lane and abs(x - self._lane[0](z)) < self._lane[1] * 1.12:
                continue
            col = r.choice((light(colour, 0.35), dark(colour, 0.16), light(colour, 0.15)))
            for j in (-1, -0.35, 0.3, 1):
                self.path(
                    (
                        f"M{px + j * q * 0.2 - q * 0.09:.1f} {py:.1f}"
                        f"Q{px + j * q * 0.3:.1f} {py - q * 0.6:.1f} {px + j * q * 0.75:.1f} {py - q * (1.1 - abs(j) * 0.35):.1f}"
                        f"Q{px + j * q * 0.45:.1f} {py - q * 0.4:.1f} {px + j * q * 0.2 + q * 0.1:.1f} {py:.1f}z"
                    ),
                    col,
                    fill_opacity=0.7,
                )
            if dots and i % 2:
                self.blossom(px, py - q * (0.9 + r.random() * 0.5), q * 0.26, r.choice(dots))

    def blossom(self, x, y, e, colour):
        for a in range(5):
            self.ellipse(
                x + e * cos(a * 1.257),
                y + e * 0.85 * sin(a * 1.257),
                e * 0.74,
                e * 0.64,
                colour,
                stroke=dark(colour, 0.12),
                stroke_width=e * 0.06,
            )
        self.ellipse(x, y, e * 0.5, e * 0.44, "#ffcf4d" if colour != "#ffd24c" else "#e8863c")
