"""Houses, from simple boxes."""
from math import pi, sin
from random import Random
from zlib import crc32

from ..paint import BROWN, SHADOW, dark, light, mix, points
from .scene import DEPTH


class Houses:
    def window(
        self,
        wall,
        u,
        v,
        w,
        h,
        frame="#fff3dc",
        glass=("#9fd9f2", "#fff0c8"),
        arch=False,
        flowers=None,
        shut=None,
        view=(),
    ):
        top = w * 0.5 if arch else 14
        a = top + 12 if arch else 16
        for q in (-w * 0.46, w) if shut else ():
            wall.box(u + q, v, w * 0.46, h, 10, self.shaded(shut, 0.2, 0.2), 8)
            for t in (0.15, 0.3, 0.45, 0.6, 0.75):
                wall.box(u + q + w * 0.07, v + h * t, w * 0.32, h * 0.05, 4, dark(shut, 0.3), 9, fill_opacity=0.4)
        wall.box(u - 6, v - 24, w + 28, h + 28, 16, SHADOW, top=a, fill_opacity=0.22, filter=self.blur(4))
        wall.box(u - 14, v - 14, w + 28, h + 28, 16, self.shaded(frame, 0.4, 0.14), 10, top=a)
        wall.box(u, v, w, h, 10, dark(frame, 0.5), 4, top=top)
        wall.box(u + 6, v, w - 8, h - 10, 8, self.linear(glass[0], glass[1]), 2, top=max(4, top - 6))
        for i, c in enumerate(view):
            hill = [
                (
                    u + w - 8 - (w - 16) * j / 12,
                    v + 4 + h * (0.3 - i * 0.11 + 0.07 * sin((1 - j / 12) * 4.2 + i * 2.4)),
                )
                for j in range(13)
            ]
            wall.shape([(u + 8, v + 4), (u + w - 8, v + 4)] + hill, self.linear(light(c, 0.35), c), 2)
            if i == 0:
                p = wall(u + w * 0.3, v + h * 0.42, 2)
                q = abs(wall(u + w, v)[0] - wall(u, v)[0]) * 0.13
                self.rect(p[0] - q * 0.15, p[1], q * 0.3, q * 1.6, 2, dark(c, 0.5))
                self.blobs(*p, q, dark(c, 0.16), 3, detail=0.5)
        wall.shape(
            [
                (u + w * 0.12, v + 4),
                (u + w * 0.36, v + 4),
                (u + w * 0.78, v + h * 0.84),
                (u + w * 0.54, v + h * 0.84),
            ],
            "#ffffff",
            2,
            fill_opacity=0.26,
        )
        bars = (0.5,) if arch or w < 200 else ((0.5,), (0.33, 0.67), ())[crc32(frame.encode()) % 3]
        for x in bars:
            wall.box(u + w * x - 6, v, 12, h - 4, 2, frame, 8)
        for y in (0.55,) if bars else (0.36, 0.68):
            wall.box(u, v + h * y, w, 12, 2, frame, 8)
        wall.shape(
            [(u - 26, v - 32, 34), (u + w + 26, v - 32, 34), (u + w + 26, v - 10, 34), (u - 26, v - 10, 34)],
            self.shaded(frame, 0.3, 0.22),
        )
        if flowers:
            a, b = wall(u - 10, v - 14, 50), wall(u + w + 10, v - 14, 50)
            r = Random(int(a[0] + v))
            q = (abs(b[0] - a[0]) + abs(a[1] - b[1])) / 9
            for i in range(24):
                j = r.random()
                e = i % 3 == 0
                self.ellipse(
                    a[0] + (b[0] - a[0]) * j,
                    a[1] + (b[1] - a[1]) * j - q * (r.random() * (1.1 if e else 0.7) - 0.1),
                    q * 0.46,
                    q * 0.38,
                    r.choice((flowers, light(flowers, 0.45)) if e else ("#7cc463", "#5ea653")),
                )
            wall.shape(
                [(u - 16, v - 66, 60), (u + w + 16, v - 66, 60), (u + w + 22, v - 18, 60), (u - 22, v - 18, 60)],
                self.linear("#d98a5c", "#a85f45"),
            )

    def door(self, wall, u, w, h, colour, frame="#fff3dc", glass=("#ffe9a8", "#ffc878")):
        top = w * 0.5
        wall.box(u - 24, 0, w + 48, h + 26, 0, self.shaded(frame, 0.3, 0.2), 8, top=top + 22)
        wall.box(u, 0, w, h, 0, dark(colour, 0.5), 4, top=top)
        wall.box(u + 9, 0, w - 12, h - 12, 0, self.shaded(colour, 0.22, 0.2), 2, top=top - 8)
        pane, low = self.linear(*glass), dict(fill_opacity=0.45)
        kind = crc32(colour.encode()) % 3  # an arched pane, planks with a round one, or two halves
        if kind == 0:
            wall.box(u + w * 0.2, h * 0.5, w * 0.6, h * 0.36, 10, pane, 2, top=w * 0.29)
            wall.box(u + w * 0.2, h * 0.1, w * 0.6, h * 0.3, 12, dark(colour, 0.3), 2, **low)
        if kind == 1:
            for x in (0.24, 0.5, 0.76):
                wall.box(u + w * x - 5, 0, 10, h * (0.97 - abs(x - 0.5) * 0.3), 2, dark(colour, 0.35), 2, **low)
            wall.box(u + w * 0.26, h * 0.56, w * 0.48, w * 0.48, w * 0.24, light(colour, 0.5), 4)
            wall.box(u + w * 0.31, h * 0.56 + w * 0.05, w * 0.38, w * 0.38, w * 0.19, pane, 6)
        if kind == 2:
            for x in (0.1, 0.54):
                wall.box(u + w * x, h * 0.34, w * 0.36, h * 0.42, 10, pane, 2)
                wall.box(u + w * x, h * 0.08, w * 0.36, h * 0.2, 10, dark(colour, 0.3), 2, **low)
        self.ellipse(*wall(u + w * 0.86, h * 0.45, 12), 5, 5, "#ffd76a")
        wall.shape([(u - 40, 0, 70), (u + w + 40, 0, 70), (u + w + 40, 0, 0), (u - 40, 0, 0)], light(frame, 0.2))
        wall.shape(
            [(u - 40, -18, 70), (u + w + 40, -18, 70), (u + w + 40, 0, 70), (u - 40, 0, 70)], dark(frame, 0.22)
        )

    def awning(self, wall, x, y, w, colour, second="#fff6e6", out=170, drop=110, count=7, back=6):
        if back > 0:
            wall.shape(
                [(x, y - drop - 90, 4), (x + w + 30, y - drop - 120, 4), (x + w + 20, y, 4), (x, y, 4)],
                SHADOW,
                fill_opacity=0.25,
                filter=self.blur(7),
            )
        for i in range(count):
            a, b, q = x + w * i / count, x + w * (i + 1) / count, (colour, second)[i % 2]
            wall.shape([(a, y, back), (b, y, back), (b, y - drop, out), (a, y - drop, out)], self.shaded(q, 0.3, 0.1))
            wall.shape(
                [(a, y - drop, out), (b, y - drop, out)]
                + [(b - (b - a) * t, y - drop - 46 * sin(pi * t) ** 0.6, out) for t in (0.1, 0.3, 0.5, 0.7, 0.9)],
                dark(q, 0.16),
            )

    def roof(self, wall, h, rise, depth, colour, over=90, rows=7, snow=None):
        """A slope above one side, with tiles or snow."""
        a, b, low = -50, wall.width + 50, h - over * 0.45
        at = lambda u, t: wall(u, low + (h + rise - low) * t, over - (over + depth) * t)
        m = int((b - a) / 110)
        wall.shape(
            [(a, low - 120, 2), (b, low - 120, 2), (b, h, 2), (a, h, 2)],
            SHADOW,
            fill_opacity=0.3,
            filter=self.blur(6),
        )
        self.path(points([at(a, 0), at(b, 0), at(b, 1), at(a, 1)]), self.shaded(colour, 0.26, 0.14))
        for i in range(1, rows if not snow else 0):
            t = i / rows
            self.line(points([at(a, t), at(b, t)], False), dark(colour, 0.45), 3, stroke_opacity=0.34)
            self.line(points([at(a, t + 0.01), at(b, t + 0.01)], False), "#fff", 2, stroke_opacity=0.22)
            for j in range(m):
                u = a + (j + i % 2 * 0.5) * (b - a) / m
                self.line(
                    points([at(u, t), at(u, t - 1 / rows)], False), dark(colour, 0.45), 2.5, stroke_opacity=0.22
                )
        wall.box(a - 10, h + rise - 30, b - a + 20, 62, 28, self.shaded(colour, 0.4, 0.1), -depth)
        wall.shape(
            [(a, low - 26, over), (b, low - 26, over), (b, low + 6, over), (a, low + 6, over)],
            self.linear(light(colour, 0.45), colour),
        )
        if snow:
            r = Random(int(wall.width))
            edge = [(a + (b - a) * i / 14, low - 10 - r.random() * 56 * (i % 2), over + 8) for i in range(15)]
            wall.shape(
                [
                    (a - 10, h + rise + 40, -depth),
                    (a - 10, low, over + 8),
                    *edge,
                    (b + 10, low, over + 8),
                    (b + 10, h + rise + 40, -depth),
                ],
                self.linear("#ffffff", snow),
                filter=self.soft(7, 0.3, 0.5, "#5a6fb8"),
            )

    def house(
        self,
        x,
        z,
        w,
        wall,
        roof,
        eave=1150,
        rise=640,
        depth=1000,
        gable=False,
        flat=False,
        snow=None,
        glass=("#9fd9f2", "#fff0c8"),
        frame="#fff3dc",
        door=None,
        bay=None,
        awn=None,
        timber=None,
        sign=None,
        shut=None,
        flowers=None,
        chimney=None,
        base="#c99a78",
        arch=False,
        haze=None,
        t=0,
    ):
        """A house that faces us; its side towards the middle is seen, too."""
        x0, x1, zb, q = x - w / 2, x + w / 2, z + depth / DEPTH, 1 / z
        f = self.front(x0, x1, z)
        k = 1 if x1 < 0 else -1 if x0 > 0 else 0
        win = dict(frame=frame, glass=glass, arch=arch, flowers=flowers)
        r = round(10 * q)
        with self.group(**self.haze(haze, t)):
            self.path(
                points(
                    [
                        self.cam(x0, 0, z),
                        self.cam(x1, 0, z),
                        self.cam(x1 + 420, 0, z - 110 / DEPTH),
                        self.cam(x1 + 520, 0, zb),
                        self.cam(x0, 0, zb),
                    ]
                ),
                SHADOW,
                fill_opacity=0.26,
                filter=self.blur(round(16 * q) + 1),
            )
            if chimney:
                c = self.front(x0 + w * chimney, x0 + w * chimney + 170, z + depth * 0.3 / DEPTH)
                c.box(
                    0,
                    eave,
                    170,
                    rise + 190,
                    8,
                    self.linear(light(wall, 0.1), dark("#c98a6a", 0.2)),
                    filter=self.soft(4),
                )
                c.box(-26, eave + rise + 170, 222, 60, 12, light("#d99a78", 0.2))
                if snow:
                    c.box(-26, eave + rise + 215, 222, 60, 26, "#ffffff")
            if k:
                g = self.side(k, x1 if k > 0 else x0, z, zb)
                c = dark(wall, 0.3) if k > 0 else light(wall, 0.1)
                g.shape(
                    [(0, 0), (depth, 0), (depth, eave)]
                    + ([] if gable or flat else [(depth / 2, eave + rise)])
                    + [(0, eave)],
                    self.linear(c, dark(c, 0.14)),
                    filter=self.soft(round(14 * q) + 2, 0.25, 0.2),
                )
                for far in () if gable or flat else (True, False):
                    m, sh, th = (
                        depth + 90 if far == (k > 0) else -90,
                        0.5 if far else (0.12, 0.3)[k > 0],
                        250 if far else 120,
                    )
                    g.shape(
                        [
                            (m, eave - 46),
                            (depth / 2, eave + rise + 10),
                            (depth / 2, eave + rise - th),
                            (m + (120 if m < 0 else -120) * far, eave - (60 if far else 140)),
                        ],
                        dark(roof, sh),
                        4 if far else 50,
                        stroke=dark(roof, sh),
                        stroke_width=r / 2,
                        stroke_linejoin="round",
                    )
                self.window(g, depth * 0.5 - 110, eave * 0.38, 220, 300, **win)
                if gable and abs(x1 if k > 0 else x0) * rise / (w / 2) > eave - self.eye:
                    self.roof(g, eave, rise, w / 2, dark(roof, 0.18) if k > 0 else light(roof, 0.1), snow=snow)
            f.shape(
                [(0, 0), (w, 0), (w, eave)] + ([(w / 2, eave + rise)] if gable else []) + [(0, eave)],
                self.linear(light(wall, 0.3), wall, dark(wall, 0.12), x2=0.6),
                filter=self.soft(round(20 * q) + 2, 0.32, 0.4),
                stroke=wall,
                stroke_width=r,
                stroke_linejoin="round",
            )
            f.box(-8, 0, w + 16, min(130, eave * 0.13), 16, self.shaded(base, 0.2, 0.2), 14)
            if timber:
                for u, v, a, b in [
                    (0, eave - 50, w, 50),
                    (0, 130, 46, eave - 130),
                    (w - 46, 130, 46, eave - 130),
                    (0, eave * 0.8, w, 34),
                ] + ([(w / 2 - 22, eave, 44, rise - 60)] if gable else []):
                    f.box(u, v, a, b, 8, self.linear(light(timber, 0.25), timber), 12)
            n = max(2, round(w / 480))
            cell = w / n
            ww = min(270, cell * 0.58)
            bay = n // 2 if bay is None else bay
            if gable:
                self.window(f, w / 2 - 90, eave + 70, 180, 230, frame, glass, True)
            for i in range(n):
                u = cell * (i + 0.5)
                if door and i == bay:
                    self.door(f, u - 190, 380, 820, door, frame)
                else:
                    self.window(f, u - ww / 2, eave * 0.37, ww, eave * 0.32, shut=shut, **win)
            if flat:
                if self.eye > eave:
                    f.shape(
                        [(-20, eave, 20), (w + 20, eave, 20), (w + 20, eave, -depth), (-20, eave, -depth)],
                        self.linear(light(wall, 0.5), light(wall, 0.2)),
                    )
                f.box(-40, eave - 40, w + 80, 110, 24, self.shaded(wall, 0.5, 0.1), 40, filter=self.soft(4))
            elif gable:
                for m in (1, -1):
                    e, r0 = w / 2 + m * (w / 2 + 100), rise / w * 200
                    c = self.linear(light(roof, 0.35), roof) if m < 0 else self.linear(roof, dark(roof, 0.2))
                    f.shape(
                        [
                            (w / 2, eave + rise + 90),
                            (e, eave - r0 + 50),
                            (e - m * 10, eave - r0 - 60),
                            (w / 2, eave + rise - 30),
                        ],
                        c,
                        70,
                        filter=self.soft(round(8 * q) + 1),
                        stroke=roof,
                        stroke_width=r,
                        stroke_linejoin="round",
                    )
                    if snow:
                        f.shape(
                            [
                                (w / 2, eave + rise + 170),
                                (e + m * 20, eave - r0 + 110),
                                (e + m * 12, eave - r0 + 10),
                                (w / 2, eave + rise + 40),
                            ],
                            self.linear("#ffffff", snow),
                            80,
                            filter=self.soft(round(8 * q) + 2, 0.3, 0.4, "#5a6fb8"),
                            stroke="#ffffff",
                            stroke_width=r * 1.6,
                            stroke_linejoin="round",
                        )
            else:
                self.roof(f, eave, rise, depth / 2, roof, snow=snow)
            if awn:
                self.awning(f, 30, eave * 0.8, w - 60, awn)
            if sign:
                p = f(w * 0.5, eave * (0.86 if gable else 0.93), 60)
                r = 150 * q
                self.ellipse(
                    *p,
                    r,
                    r,
                    self.linear("#fff9ea", "#f0cf9c"),
                    stroke="#b5703f",
                    stroke_width=r * 0.11,
                    filter=self.soft(round(r * 0.08) + 1, 0.35, 0.4),
                )
                self.icon(sign, p[0] - r * 0.66, p[1] - r * 0.66, r * 1.32)

    def dome(self, x, z, y, r, colour, haze=None):
        px, py = self.cam(x, y, z)
        r /= z
        colour = mix(colour, haze, 0.3) if haze else colour
        self.path(
            (
                f"M{px - r} {py}"
                f"C{px - r * 1.12} {py - r * 0.8} {px - r * 0.4} {py - r * 1.05} {px} {py - r * 1.42}"
                f"C{px + r * 0.4} {py - r * 1.05} {px + r * 1.12} {py - r * 0.8} {px + r} {py}z"
            ),
            self.shaded(colour, 0.35, 0.12, x2=0.7),
            filter=self.soft(round(r * 0.14) + 1, 0.4, 0.5),
        )
        self.rect(px - r * 1.08, py - r * 0.06, r * 2.16, r * 0.14, r * 0.06, light(colour, 0.55))
        self.line(f"M{px} {py - r * 1.36}v{-r * 0.34}", "#f2b84c", max(3, r * 0.06))
        self.ellipse(px, py - r * 1.72, r * 0.08, r * 0.08, "#ffd76a")

    def pagoda(self, x, z, w, count, wall, roof):
        """Storeys with turned-up eaves and lit windows."""
        k, h = 1 / z, 560
        e = 46 * k
        for i in range(count):
            q, y0 = w * (1 - i * 0.17), i * 750
            f = self.front(x - q / 2, x + q / 2, z)
            cell = q / 5
            f.box(
                0,
                y0,
                q,
                h + 60,
                0,
                self.linear(dark(wall, 0.35), wall, dark(wall, 0.1)),
                filter=self.soft(round(12 * k) + 1),
            )
            for j in range(5):
                f.box(cell * j + 26, y0 + 120, cell - 52, h - 210, 12, self.linear("#ffe9a0", "#ff9c5c"), 6)
                f.box(cell * (j + 0.5) - 6, y0 + 120, 12, h - 210, 0, dark(wall, 0.3), 8)
                f.box(cell * j + 26, y0 + h * 0.5, cell - 52, 12, 0, dark(wall, 0.3), 8)
            a, b, c, d = (
                f(-q * 0.16, y0 + h + 70, 80),
                f(q * 1.16, y0 + h + 70, 80),
                f(q * 0.12, y0 + h + 330),
                f(q * 0.88, y0 + h + 330),
            )
            m = (a[0] + b[0]) / 2
            self.path(
                (
                    f"M{a[0]} {a[1] - e * 1.5}Q{a[0] + e * 3} {a[1] - e * 0.2} {c[0]} {c[1]}H{d[0]}"
                    f"Q{b[0] - e * 3} {b[1] - e * 0.2} {b[0]} {b[1] - e * 1.5}"
                    f"Q{b[0] + e * 0.2} {b[1] - e * 0.4} {b[0] - e * 1.4} {b[1] + e * 0.5}"
                    f"Q{m} {a[1] + e * 0.2} {a[0] + e * 1.4} {a[1] + e * 0.5}"
                    f"Q{a[0] - e * 0.2} {a[1] - e * 0.4} {a[0]} {a[1] - e * 1.5}z"
                ),
                self.shaded(roof, 0.2, 0.15),
                filter=self.soft(round(12 * k) + 1, 0.4, 0.5),
            )
            for j in range(1, 14):
                t = j / 14
                self.line(
                    (
                        f"M{c[0] + (d[0] - c[0]) * t} {c[1] + 2}"
                        f"Q{a[0] + (b[0] - a[0]) * t} {a[1] - e * 1.2} {a[0] + e + (b[0] - a[0] - 2 * e) * t} {a[1] + e * 0.2}"
                    ),
                    dark(roof, 0.5),
                    2.5,
                    stroke_opacity=0.3,
                )
            self.lantern(a[0] + e * 1.5, a[1] + e * 0.3, 60 * k, "#f2554a", 0)
            self.lantern(b[0] - e * 1.5, b[1] + e * 0.3, 60 * k, "#f2554a", 0)

    def tower(self, x, z):
        f = self.front(x - 380, x + 380, z)
        f.box(0, 0, 760, 2700, 0, self.linear("#fff3dc", "#e8c09c", x2=1, y2=0), filter=self.soft(4))
        f.shape(
            [(-90, 2680), (850, 2680), (380, 3500)],
            self.linear("#f58a6c", "#cf5555", x2=1, y2=0),
            filter=self.soft(4),
        )
        f.box(-60, 2610, 880, 110, 30, "#fff6e6")
        p = f(380, 2200)
        self.ellipse(*p, 37, 37, "#fffdf4", stroke="#c98549", stroke_width=6)
        self.line(f"M{p[0]} {p[1]}v-22M{p[0]} {p[1]}h15", "#6d4a50", 4.5)
        self.window(f, 260, 1250, 240, 420, arch=True)

    def lighthouse(self, x, y):
        self.path(
            f"M{x - 30} {y}L{x - 20} {y - 150}H{x + 20}L{x + 30} {y}z",
            self.linear("#ffffff", "#e3d3e0", x2=1, y2=0),
            filter=self.soft(5),
        )
        for i in range(3):
            self.path(
                (
                    f"M{x - 27 + i * 3} {y - 30 - i * 48}L{x - 25 + i * 3} {y - 54 - i * 48}H{x + 25 - i * 3}"
                    f"L{x + 27 - i * 3} {y - 30 - i * 48}z"
                ),
                "#ee6f62",
            )
        self.rect(x - 27, y - 160, 54, 11, 4, "#5d6f9c")
        self.rect(x - 15, y - 190, 30, 30, 3, "#fff0a8")
        self.path(f"M{x - 22} {y - 188}Q{x} {y - 222} {x + 22} {y - 188}z", "#ee6f62")

    def shop_front(self, x, y, k=1, evening=False, roof=("#f58a6c", "#cf4d55"), awning="#f26a5a"):
        """The shop front: 900 x 640 units, (x, y) is its lower middle."""
        with self.group(transform=f"translate({x},{y}) scale({k})"):
            self.ellipse(0, 6, 500, 34, "#4a1d08", fill_opacity=0.35, filter=self.blur(12))
            self.path("M-470 -470L-390 -640H390L470 -470z", self.linear(*roof))
            with self.group(clip_path=self.clip("M-470 -470L-390 -640H390L470 -470z")):
                for r in range(5):
                    for i in range(-13, 14):
                        w = 40 + r * 1.6
                        cx = i * w + r % 2 * w / 2
                        yy = -650 + r * 40
                        self.path(
                            f"M{cx - w / 2:.0f} {yy}h{w}v26q0 22 -{w / 2} 22q-{w / 2} 0 -{w / 2} -22z",
                            self.linear(mix(*roof, 0.6), roof[0], light(roof[0], 0.2)),
                            stroke=dark(roof[1], 0.3),
                            stroke_opacity=0.4,
                            stroke_width=2,
                        )
            self.line("M-398 -646H398", light(roof[0], 0.4), 16)
            self.box(-482, -476, 964, 30, 12, "#f4d2a0", shadow=8)
            self.box(200, -760, 84, 150, 10, "#d98a5c")
            self.box(188, -772, 108, 30, 10, "#f0c08a")
            for i, (dx, r) in enumerate(((0, 24), (22, 32), (56, 40))):
                self.ellipse(244 + dx, -806 - i * 52, r * 1.2, r, "#ffffff", fill_opacity=0.75 - i * 0.15)
            self.rect(-430, -450, 860, 450, 12, self.linear((0, "#fff0d2"), (0.3, "#fde3b6"), (1, "#f2c48c")))
            for i in range(26):
                bx = (-410, 330)[i % 2] + i * 37 % 60
                by = -420 + i * 67 % 380
                self.rect(bx, by, 34, 15, 5, "#e9a874", fill_opacity=0.5)
            self.box(-440, -60, 880, 62, 8, "#c4885a")
            glass = (
                ((0, "#ffe9a0"), (1, "#ffb765")) if evening else ((0, "#bfeaf5"), (0.6, "#fff0c4"), (1, "#ffd48c"))
            )
            for wx in (-380, 160):
                self.box(wx, -330, 220, 230, 22, "#b5703f", shadow=6)
                self.rect(wx + 14, -316, 192, 202, 14, self.linear(*glass))
                self.icon("shortcake" if wx < 0 else "spaghetti", wx + 22, -222, 84)
                self.icon("bread" if wx < 0 else "teapot", wx + 112, -222, 84)
                self.path(f"M{wx + 30} -130L{wx + 110} -312H{wx + 150}L{wx + 70} -130z", "#fff", fill_opacity=0.28)
                self.rect(wx + 104, -322, 12, 214, 3, "#c98549")
                self.box(wx - 16, -112, 252, 46, 14, "#a85f3a", shadow=6)
                for i, f in enumerate(("tulip", "blossom", "sunflower", "tulip", "cherry-blossom")):
                    self.icon(f, wx - 10 + i * 48, -158, 56)
            self.path("M-92 0V-236Q-92 -330 0 -330Q92 -330 92 -236V0z", self.linear("#d9995c", "#a3603a"))
            self.path("M-74 0V-232Q-74 -312 0 -312Q74 -312 74 -232V0z", self.linear("#6fb98a", "#3f8f74"))
            self.path("M-50 -130V-226Q-50 -286 0 -286Q50 -286 50 -226V-130z", self.linear(*glass))
            self.rect(-4, -286, 8, 156, 2, "#3f8f74")
            self.ellipse(54, -96, 9, 9, "#ffd15c")
            self.box(-130, -12, 260, 26, 8, "#e7c79a")
            n = 12
            w = 900 / n
            self.rect(-440, -340, 880, 40, 0, BROWN, fill_opacity=0.28, filter=self.blur(10))
            for i in range(n):
                a = -450 + i * w
                c = (awning, "#fff6e6")[i % 2]
                self.path(
                    (
                        f"M{a + 10 * (1 - i / 6):.0f} -450H{a + w + 10 * (1 - (i + 1) / 6):.0f}L{a + w:.0f} -352"
                        f"Q{a + w / 2:.0f} -308 {a:.0f} -352z"
                    ),
                    self.linear((0, light(c, 0.3)), (0.6, c), (1, dark(c, 0.2))),
                )
            self.rect(-446, -452, 892, 12, 5, "#fff", fill_opacity=0.5)
