"""What stands and hangs in streets and gardens."""
from random import Random

from ..paint import SHADOW, dark, light, mix, points
from .scene import DEPTH


class Street:
    def prop(self, x, z, name, size, flip=False, y=0, haze=None, t=0, shadow=0.34):
        """A picture of the set, with its shadow to the right."""
        px, py = self.cam(x, y, z)
        q = size / z
        if shadow:
            self.fall(px + q * 0.12, py - q * 0.01, q * 0.46, q * 0.07, shadow)
        with self.group(**self.haze(haze, t)):
            self.icon(name, px - q / 2, py - q * 0.965, q, flip=flip)

    def boat(self, x, z, name, size, flip=False):
        self.prop(x, z, name, size, flip, shadow=0)
        px, py = self.cam(x, 0, z)
        q = size / z
        self.ellipse(px, py - q * 0.125, q * 0.44, q * 0.05, "#5fbfd8", filter=self.blur(2))
        self.ellipse(px, py - q * 0.09, q * 0.5, q * 0.07, "#5fbfd8", filter=self.blur(3))
        for i in (-1, 0, 1):
            self.line(
                (
                    f"M{px + i * q * 0.3 - q * 0.16} {py - q * 0.115 + abs(i) * q * 0.03}"
                    f"q{q * 0.08} {-q * 0.03} {q * 0.16} 0t{q * 0.16} 0"
                ),
                "#ffffff",
                max(2, q * 0.014),
                stroke_opacity=0.75,
            )

    def swims(self, name, x, y, size):
        self.ellipse(x, y, size * 0.6, size * 0.1, "#ffffff", fill_opacity=0.5)
        self.icon(name, x - size / 2, y - size * 0.93, size)

    def gull(self, x, y, size):
        self.path(
            (
                f"M{x - size * 1.6} {y - size * 0.5}Q{x - size * 0.7} {y - size * 0.9} {x} {y}"
                f"Q{x + size * 0.7} {y - size * 0.9} {x + size * 1.6} {y - size * 0.5}"
                f"Q{x + size * 0.7} {y - size * 0.35} {x} {y + size * 0.35}"
                f"Q{x - size * 0.7} {y - size * 0.35} {x - size * 1.6} {y - size * 0.5}z"
            ),
            "#ffffff",
            stroke="#9fb8d0",
            stroke_width=1,
        )

    def post(self, x, z, h=1250, colour="#5d4a66", lit=0, snow=False):
        px, py = self.cam(x, 0, z)
        h /= z
        q = h / 12
        self.fall(px + q * 0.8, py, q * 1.5, q * 0.22)
        self.path(
            (
                f"M{px - q * 0.2} {py - h * 0.8}L{px - q * 0.3} {py - q * 0.6}L{px - q * 0.7} {py}H{px + q * 0.7}"
                f"L{px + q * 0.3} {py - q * 0.6}L{px + q * 0.2} {py - h * 0.8}z"
            ),
            self.shaded(colour, 0.3, 0.2, x2=1, y2=0),
        )
        if lit:
            self.glow(px, py - h * 0.88, q * 7, "#ffe9a8", lit)
        self.path(
            (
                f"M{px - q * 0.55} {py - h * 0.8}L{px - q * 0.85} {py - h * 0.94}H{px + q * 0.85}"
                f"L{px + q * 0.55} {py - h * 0.8}z"
            ),
            self.linear("#fffbe6", "#ffe9a8"),
            stroke=colour,
            stroke_width=q * 0.14,
            stroke_linejoin="round",
        )
        self.path(
            f"M{px - q * 1.1} {py - h * 0.935}Q{px} {py - h * 1.06} {px + q * 1.1} {py - h * 0.935}z",
            colour,
            stroke=colour,
            stroke_width=q * 0.2,
            stroke_linejoin="round",
            filter=self.soft(2, 0.3, 0.5),
        )
        if snow:
            self.path(
                (
                    f"M{px - q * 1.15} {py - h * 0.955}Q{px - q * 0.9} {py - h * 1.07} {px} {py - h * 1.06}"
                    f"Q{px + q * 0.9} {py - h * 1.07} {px + q * 1.15} {py - h * 0.955}"
                    f"Q{px} {py - h * 0.985} {px - q * 1.15} {py - h * 0.955}z"
                ),
                "#ffffff",
                filter=self.soft(2, 0.3, 0.5, "#5a6fb8"),
            )

    def string(self, a, b, sag, count, kind, cols, size=30, rope="#6b4a55", w=3):
        """A rope with pennants, lanterns, lamps, beads, flowers or fir on it."""
        m = ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + 2 * sag)
        self.line(f"M{a[0]} {a[1]}Q{m[0]} {m[1]} {b[0]} {b[1]}", rope, w)
        for i in range(count):
            t = (i + 0.5) / count
            getattr(self, kind)(
                *[(1 - t) ** 2 * a[j] + 2 * t * (1 - t) * m[j] + t * t * b[j] for j in (0, 1)],
                size,
                cols[i % len(cols)],
                i,
            )

    def pennant(self, x, y, size, colour, i):
        self.path(
            (
                f"M{x - size * 0.55} {y - 2}H{x + size * 0.55}L{x + size * 0.06} {y + size * 1.2}"
                f"Q{x} {y + size * 1.3} {x - size * 0.06} {y + size * 1.2}z"
            ),
            self.shaded(colour, 0.2, 0.12),
            stroke="#ffffff",
            stroke_opacity=0.35,
            stroke_width=1.5,
        )

    def lamp(self, x, y, size, colour, i):
        self.glow(x, y + size * 0.6, size * 1.9, colour, 0.8)
        self.ellipse(
            x,
            y + size * 0.6,
            size * 0.42,
            size * 0.52,
            self.radial((0, "#ffffff"), (0.6, colour), (1, dark(colour, 0.1)), cx=0.4, cy=0.35, r=0.7),
        )

    def bead(self, x, y, size, colour, i):
        self.ellipse(x, y, size * 0.62, size * 0.62, self.shaded(colour, 0.3, 0.2), filter=self.soft(2))

    def twig(self, x, y, size, colour, i):
        for m in (-1, 1):
            self.ellipse(
                x + m * size * 0.7,
                y + size * 0.1,
                size * 0.75,
                size * 0.34,
                mix(colour, dark(colour, 0.4), i % 3 * 0.25),
                transform=f"rotate({m * 24} {x:.0f} {y:.0f})",
            )

    def flower(self, x, y, size, colour, i):
        self.twig(x, y, size, "#7cc463", i)
        self.blossom(x, y, size * 0.5, colour)

    def needles(self, x, y, size, colour, i):
        self.twig(x, y, size, "#4f9a6a", i)
        self.twig(x + size * 0.5, y - size * 0.1, size, "#5fae74", i + 1)
        if i % 2:
            self.lamp(x, y + size * 0.1, size, colour, i)

    def lantern(self, x, y, size, colour, i):
        self.glow(x, y + size * 1.1, size * 3.4, "#ffb25c", 0.5)
        self.line(f"M{x} {y}V{y + size * 0.3}M{x} {y + size * 1.9}V{y + size * 2.5}", "#ffcf6a", max(2, size * 0.1))
        self.ellipse(
            x,
            y + size * 1.1,
            size * 0.86,
            size * 0.84,
            self.radial((0, "#fff0b8"), (0.45, mix(colour, "#ffc85a", 0.45)), (1, colour), cx=0.45, cy=0.5, r=0.62),
            filter=self.soft(max(2, round(size * 0.1)), 0.3, 0.3),
        )
        for d in (-0.45, 0, 0.45):
            self.line(
                (
                    f"M{x + size * d * 0.5} {y + size * 0.3}Q{x + size * d * 1.5} {y + size * 1.1} {x + size * d * 0.5} {y + size * 1.9}"
                ),
                dark(colour, 0.2),
                max(1.2, size * 0.05),
                stroke_opacity=0.28,
            )
        for v in (0.22, 1.82):
            self.rect(x - size * 0.36, y + size * v, size * 0.72, size * 0.17, 3, "#f2b84c")

    def stall(self, x, z, w, colour, goods, wood="#b5703f", h=1150, lit=0, second="#fff6e6"):
        """A market stand: counter, shelf and side wall under a striped roof."""
        x0, x1, q, zb, k = x - w / 2, x + w / 2, 1 / z, z + 620 / DEPTH, 1 if x < 0 else -1
        f, b = self.front(x0, x1, z), self.front(x0, x1, zb)
        cell = (w - 120) / len(goods)
        n = max(3, round(w / 230))
        self.path(
            points(
                [
                    f(0, 0),
                    f(w, 0),
                    self.cam(x1 + 380, 0, z - 90 / DEPTH),
                    self.cam(x1 + 380, 0, z + 0.5),
                    self.cam(x0, 0, z + 0.5),
                ]
            ),
            SHADOW,
            fill_opacity=0.32,
            filter=self.blur(round(14 * q) + 1),
        )
        b.box(0, 0, w, h, 0, self.linear(dark(wood, 0.3), dark(wood, 0.45)))
        if lit:
            self.ellipse(
                *b(w / 2, h * 0.75),
                w * q * 0.55,
                h * q * 0.4,
                self.radial((0, "#ffe0a0", lit), (0.5, "#ffb25c", lit * 0.6), (1, "#ff9a4a", 0)),
            )
        for i, g in enumerate(goods[::-1]):
            p = b(60 + cell * (i + 0.5), h * 0.7)
            e = min(cell * 0.8, 230) * q * 0.62
            self.icon(g, p[0] - e / 2, p[1] - e * 0.96, e)
        g = self.side(k, x1 if k > 0 else x0, z, zb)
        wall = dark(wood, 0.28) if k > 0 else light(wood, 0.12)
        U = lambda u: u if k > 0 else g.width - u
        b.box(40, h * 0.66, w - 80, 40, 8, light(wood, 0.1))
        g.box(0, 0, g.width, h, 0, self.linear(wall, dark(wall, 0.15)))
        for j in (1, 2, 3):
            g.box(g.width * j / 4 - 5, 0, 10, h, 0, dark(wall, 0.4), 2, fill_opacity=0.5)
        for u in (0, w - 60):
            f.box(u, 0, 60, h, 12, self.shaded(wood, 0.25, 0.15, x2=1, y2=0))
        f.box(-20, 0, w + 40, 400, 18, self.shaded(wood, 0.18, 0.12), 60, filter=self.soft(round(12 * q) + 1))
        for i in range(n):
            f.box(20 + i * (w - 10) / n, 50, (w - 60) / n, 270, 16, dark(wood, 0.25), 64, fill_opacity=0.35)
        f.shape([(-50, 400, 190), (w + 50, 400, 190), (w - 50, 400, -40), (50, 400, -40)], light(wood, 0.55))
        f.box(-50, 352, w + 100, 52, 14, self.linear(light(wood, 0.5), wood), 190)
        for i, name in enumerate(goods):
            self.on(f, 60 + cell * (i + 0.5), 405, name, min(cell * 0.88, 250), 90)
        g.shape(
            [(U(-330), h - 40), (U(180), h + 420), (U(690), h - 40)],
            self.linear(dark(colour, 0.18), dark(colour, 0.4)),
            70,
        )
        self.awning(f, -70, h + 420, w + 140, colour, second, 330, 460, max(5, round(w / 180) // 2 * 2 + 1), -180)

    def fountain(self, x, z, k=1):
        px, py = self.cam(x, 0, z)
        q = k / z
        L = self.linear("#fff6ee", "#c9a4a8", x2=1, y2=0.4)
        pool = self.linear("#5cb8de", "#a8e6f2")
        self.fall(px + 60 * q, py, 980 * q, 130 * q)
        self.path(
            (
                f"M{px - 860 * q} {py - 230 * q}V{py - 60 * q}A{860 * q} {115 * q} 0 0 0 {px + 860 * q} {py - 60 * q}"
                f"V{py - 230 * q}z"
            ),
            L,
            filter=self.soft(7),
        )
        self.ellipse(px, py - 240 * q, 900 * q, 150 * q, "#fff3ea")
        self.ellipse(px, py - 232 * q, 810 * q, 122 * q, pool)
        self.rect(px - 80 * q, py - 760 * q, 160 * q, 560 * q, 30 * q, L)
        self.path(
            (
                f"M{px - 430 * q} {py - 800 * q}Q{px - 300 * q} {py - 600 * q} {px} {py - 590 * q}"
                f"Q{px + 300 * q} {py - 600 * q} {px + 430 * q} {py - 800 * q}z"
            ),
            L,
            filter=self.soft(5),
        )
        self.ellipse(px, py - 800 * q, 440 * q, 70 * q, "#fff3ea")
        self.ellipse(px, py - 796 * q, 390 * q, 54 * q, pool)
        for m in (-1, 1):
            for a, ya, b, c, yc, w in (
                (387, 800, 537, 623, 240, 34),
                (297, 800, 412, 478, 240, 24),
                (0, 1000, 102, 272, 810, 28),
                (0, 1000, 54, 144, 810, 24),
            ):
                self.line(
                    (
                        f"M{px + m * a * q} {py - ya * q}"
                        f"Q{px + m * b * q} {py - max(ya, 900) * 1.2 * q} {px + m * c * q} {py - yc * q}"
                    ),
                    "#ffffff",
                    w * q,
                    stroke_opacity=0.75,
                )

    def bench(self, x, z, w=640, wood="#c98549"):
        f = self.front(x - w / 2, x + w / 2, z)
        slat = self.shaded(wood, 0.3, 0.1)
        self.fall(*self.cam(x + 60, 0, z - 0.05), w * 0.56 / z, 50 / z)
        for out, h in ((0, 420), (120, 170)):
            for u in (50, w - 100):
                f.box(u, 0, 50, h, 10, dark(wood, 0.45), out)
        for v in (250, 350):
            f.box(0, v, w, 80, 20, slat)
        f.shape([(0, 180), (w, 180), (w, 180, 120), (0, 180, 120)], light(wood, 0.2))
        f.box(0, 130, w, 50, 16, slat, 120)

    def bollard(self, x, z):
        px, py = self.cam(x, 0, z)
        q = 66 / z
        self.fall(px + q * 0.6, py, q * 1.3, q * 0.25)
        self.rect(
            px - q * 0.7, py - q * 2.3, q * 1.4, q * 2.3, q * 0.3, self.linear("#7d90b8", "#4a4f7c", x2=1, y2=0)
        )
        self.rect(px - q, py - q * 2.7, q * 2, q * 0.8, q * 0.4, "#93a6cc", filter=self.soft(3))

    def quay(self, z):
        f = self.front(-4000, 4000, z)
        f.box(0, -240, 8000, 250, 0, self.linear("#d9b28c", "#9c7a7c"))
        self.land(self.cam(0, 0, z)[1], "#f7e3c2", "#e9c79c")
        return f

    def kerb(self, wall):
        wall.box(0, 0, 8000, 46, 10, self.linear("#fff3dc", "#dcb48c"))

    def rail(self, z, colour="#fbf0ee", h=420):
        """A balustrade across the picture."""
        f = self.front(-3000, 3000, z)
        for i in range(41):
            u = i * 150
            if i % 6 == 0:
                f.box(u - 55, 0, 110, h + 70, 14, self.shaded(colour, 0.5, 0.24, x2=1, y2=0), 16)
                f.box(u - 72, h + 40, 144, 46, 16, light(colour, 0.5), 20)
                continue
            p, q = f(u, 40), f(u, h - 50)
            e = 36 / z
            self.path(
                (
                    f"M{q[0] - e * 0.5} {q[1]}Q{p[0] - e * 0.3} {(p[1] + q[1]) / 2 - e} {p[0] - e} {p[1] - e * 1.6}"
                    f"Q{p[0] - e} {p[1] - e * 0.4} {p[0] - e * 0.5} {p[1]}H{p[0] + e * 0.5}"
                    f"Q{p[0] + e} {p[1] - e * 0.4} {p[0] + e} {p[1] - e * 1.6}"
                    f"Q{p[0] + e * 0.3} {(p[1] + q[1]) / 2 - e} {q[0] + e * 0.5} {q[1]}z"
                ),
                self.shaded(colour, 0.4, 0.3, x2=1, y2=0),
            )
        for v, e in ((0, 56), (h - 60, 62)):
            f.box(-20, v, 6040, e, 12, self.shaded(colour, 0.6, 0.14), 14)

    def pergola(self, x, z):
        g = self.front(x - 620, x + 620, z)
        r = Random(int(z * 10 + x / 1500))
        for u in (0, 1130):
            g.box(u, 0, 110, 1500, 10, self.linear("#ffffff", "#d9bcd0", x2=1, y2=0), filter=self.soft(4))
            g.box(u - 30, 0, 170, 110, 16, "#fff4f4", 10)
            g.box(u - 24, 1420, 158, 80, 16, "#fff4f4", 10)
        g.box(-160, 1500, 1560, 100, 30, self.linear("#ffffff", "#e0c4d6"), 20, filter=self.soft(5))
        for i in range(17):
            self.blobs(*g(-150 + i * 96, 1530 + r.random() * 90, 40), 120 / z, "#8fcf8a", i, 7, detail=0.5)
        (x0, y0), (x1, _) = g(-140, 1500, 60), g(1400, 1500, 60)
        self.wisteria(x0, y0, x1 - x0, 22, 1 / z, r)

    def wisteria(self, x, y, width, count, size=0.24, r=None):
        """Hanging flowers along a line."""
        r = r or Random(6)
        for i in range(count):
            left, length = x + width * i / max(1, count - 1), (190 + r.random() * 260) * size
            colour = r.choice(("#b79af0", "#cfa8f5", "#f0a8d8"))
            for j in range(9):
                t, dx = j / 9, (r.random() - 0.5) * 26 * size
                wide, high = 46 * size * (1 - t * 0.75), 34 * size * (1 - t * 0.6)
                self.ellipse(left + dx, y + length * t, wide, high, light(colour, 0.5 * r.random()))

    def trough(self, x, z, w=1500):
        self.front(x - w / 2, x + w / 2, z).box(
            0, 0, w, 190, 26, self.linear("#ffffff", "#d9bfd3"), filter=self.soft(8)
        )

    def afloat(self, name, x, y, size, turn, haze="#e6b8f0", t=0.26):
        with self.group(filter=self.air(haze, t)):
            self.icon(name, x - size / 2, y - size / 2, size, turn=turn)
