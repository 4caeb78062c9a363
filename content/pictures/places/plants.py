"""Trees and leaves."""
from math import cos, radians, sin, tau
from random import Random

from ..paint import dark, light, mix, shade_of


class Plants:
    def blobs(self, x, y, r, colour, seed=0, count=None, dots=None, squash=0.86, detail=1):
        """A round crown: one soft mass, then leaves that catch the light."""
        d = Random(seed * 7 + int(x))
        count = count or min(24, 12 + int(r / 16))
        m = min(r, 110)
        base = self.linear((0, light(colour, 0.2)), (0.6, colour), (1, dark(colour, 0.2)))
        with self.group(filter=self.soft(max(4, round(min(r, 130) * 0.2)), 0.42, 0.32, shade_of(colour))):
            self.ellipse(x, y, r * 0.84, r * 0.82 * squash, base)
            for i in range(count):
                a = i / count * tau + d.random() * 0.3
                q = r * (0.3 + d.random() * 0.16) * (13 / count) ** 0.5
                self.ellipse(x + cos(a) * r * 0.72, y + sin(a) * r * 0.68 * squash, q, q * 0.92, base)
        for _ in range(int(count * 2.2 * detail * max(1, r / 110))):
            a = d.random() * tau
            e = d.random() ** 0.6 * r * 0.84
            px, py = x + cos(a) * e - r * 0.05, y + sin(a) * e * squash - r * 0.04
            up = (py - y) / r + (px - x) / r * 0.6 < 0.05
            q = m * (0.08 + d.random() * 0.07)
            self.ellipse(
                px,
                py,
                q * 1.3,
                q * 0.7,
                light(colour, 0.5) if up else dark(colour, 0.4),
                fill_opacity=0.3 if up else 0.2,
                transform=f"rotate({d.randint(-40, 40)} {px:.0f} {py:.0f})",
            )
        for _ in range(int(count * 3 * detail) if dots else 0):
            a = d.random() * tau
            e = d.random() ** 0.55 * r * 0.95
            q = m * (0.035 + d.random() * 0.03)
            self.ellipse(x + cos(a) * e, y + sin(a) * e * squash, q, q, dots, fill_opacity=0.55 + d.random() * 0.4)

    def tree(self, x, z, h, colour="#7fc26c", dots=None, y=0, trunk="#8a5a44", shadow=True):
        colour, dots = {"pink": ("#f5a9c6", "#ffe3ee"), "buds": ("#a3cf86", "#f283ae")}.get(colour, (colour, dots))
        px, py = self.cam(x, y, z)
        h /= z
        r = h * 0.36
        t = h * 0.055
        seed = int(z * 10)
        if shadow:
            self.fall(px + r * 0.4, py, r * 0.95, r * 0.13)
        self.path(
            (
                f"M{px - t * 1.7} {py}Q{px - t * 0.7} {py - h * 0.1} {px - t * 0.7} {py - h * 0.5}"
                f"L{px + t * 0.7} {py - h * 0.5}Q{px + t * 0.7} {py - h * 0.1} {px + t * 1.8} {py}"
                f"Q{px} {py + t * 0.7} {px - t * 1.7} {py}z"
            ),
            self.linear(dark(trunk, 0.35), light(trunk, 0.1)),
            filter=self.soft(max(2, round(t * 0.5)), 0.4, 0.4),
        )
        self.line(
            (
                f"M{px} {py - h * 0.34}L{px - r * 0.5} {py - h * 0.56}M{px} {py - h * 0.3}"
                f"L{px + r * 0.5} {py - h * 0.55}"
            ),
            dark(trunk, 0.2),
            t * 0.8,
        )
        for i, (dx, dy, q) in enumerate(
            ((0.52, 0.5, 0.62), (-0.55, 0.52, 0.64), (0.05, 0.66, 0.86), (-0.2, 0.8, 0.55))
        ):
            self.blobs(
                px + dx * r, py - h * dy, r * q, mix(colour, dark(colour, 0.2), 0.35 * (i < 2)), seed + i, dots=dots
            )

    def fir(self, x, z, h, colour="#4f9184", snow="#e3edfb", y=0, shadow=True):
        px, py = self.cam(x, y, z)
        h /= z
        w = h * 0.27
        if shadow:
            self.fall(px + w * 0.35, py, w * 0.95, w * 0.16, 0.28)
        self.rect(px - w * 0.12, py - h * 0.12, w * 0.24, h * 0.12, 3, "#7a4d40")
        for i in range(4):
            a = py - h * (0.07 + i * 0.2)
            q = w * (1 - i * 0.2)
            t = a - h * (0.36 - i * 0.015)
            self.path(
                (
                    f"M{px} {t}Q{px - q * 0.3} {a - h * 0.12} {px - q} {a - h * 0.015}"
                    f"Q{px - q * 0.98} {a + h * 0.02} {px - q * 0.72} {a + h * 0.012}"
                    f"Q{px - q * 0.45} {a + h * 0.045} {px - q * 0.2} {a + h * 0.02}"
                    f"Q{px + q * 0.1} {a + h * 0.055} {px + q * 0.4} {a + h * 0.02}"
                    f"Q{px + q * 0.98} {a + h * 0.03} {px + q} {a - h * 0.015}"
                    f"Q{px + q * 0.3} {a - h * 0.12} {px} {t}z"
                ),
                self.shaded(colour, 0.2, 0.12, x2=1),
                filter=self.soft(max(2, round(q * 0.14)), 0.42, 0.35),
            )
            if snow:
                self.path(
                    (
                        f"M{px} {t - h * 0.006}Q{px - q * 0.32} {a - h * 0.14} {px - q * 0.98} {a - h * 0.022}"
                        f"Q{px - q * 0.8} {a - h * 0.045} {px - q * 0.6} {a - h * 0.03}"
                        f"Q{px - q * 0.42} {a - h * 0.085} {px - q * 0.18} {a - h * 0.05}"
                        f"Q{px + q * 0.05} {a - h * 0.11} {px + q * 0.28} {a - h * 0.06}"
                        f"Q{px + q * 0.6} {a - h * 0.05} {px + q * 0.92} {a - h * 0.024}"
                        f"Q{px + q * 0.32} {a - h * 0.14} {px} {t - h * 0.006}z"
                    ),
                    self.linear("#ffffff", snow, x2=1),
                )

    def palm(self, x, z, h, lean=0.12, colour="#6fae4f", y=0, shadow=True):
        px, py = self.cam(x, y, z)
        h /= z
        r = Random(int(z * 9))
        tx, ty = px + h * lean, py - h * 0.8
        t = h * 0.036
        if shadow:
            self.fall(px + h * 0.2, py, h * 0.26, h * 0.035)
        self.path(
            (
                f"M{px - t * 1.5} {py}Q{px - t * 0.8} {py - h * 0.4} {tx - t * 0.6} {ty}H{tx + t * 0.6}"
                f"Q{px + t * 1.3} {py - h * 0.4} {px + t * 1.8} {py}z"
            ),
            self.linear("#e0a878", "#a86a50", x2=1, y2=0.1),
            filter=self.soft(max(2, round(t * 0.5)), 0.45, 0.4),
        )
        for i in range(1, 12):
            v = i / 12
            cx = px + (tx - px) * v * v + t * 0.2
            q = t * (1.35 - v * 0.7)
            self.line(
                (
                    f"M{cx - q} {py + (ty - py) * v}"
                    f"Q{cx} {py + (ty - py) * v + t * 0.7} {cx + q} {py + (ty - py) * v - 1}"
                ),
                "#8a5240",
                max(1.5, t * 0.16),
                stroke_opacity=0.35,
            )
        for a, deep in zip(
            (196, 344, 172, 8, 216, 324, 240, 300, 152, 28, 268),
            (0.75, 0.75, 0.6, 0.6, 0.35, 0.35, 0.1, 0.1, 0.8, 0.8, 0),
        ):
            L = h * (0.36 + r.random() * 0.08)
            k = mix(colour, dark(colour, 0.35), deep)
            m = 1 if 90 < a < 270 else -1
            self.path(
                (
                    f"M0 0C{L * 0.3:.0f} {-L * 0.17:.0f} {L * 0.72:.0f} {-L * 0.17:.0f} {L:.0f} {L * 0.187 * m:.0f}"
                    f"C{L * 0.74:.0f} {L * 0.02:.0f} {L * 0.3:.0f} {L * 0.09:.0f} 0 0z"
                ),
                self.linear(light(k, 0.25), k),
                transform=f"translate({tx:.1f},{ty:.1f}) rotate({a}) scale(1,{-m})",
                filter=self.soft(max(2, round(L * 0.03)), 0.3, 0.4),
            )
        for dx in (-0.6, 0.5):
            self.ellipse(
                tx + dx * t * 1.6,
                ty + t * 0.9,
                t * 1.1,
                t * 1.05,
                self.linear("#c98a5c", "#7d4a3c"),
                filter=self.soft(3),
            )

    def plant(self, x, z, kind, h, count, y=0):
        if kind == "fir":
            self.fir(x, z, h, y=y)
        elif kind == "palm":
            self.palm(x, z, h * 1.1, (-0.1, 0.12)[count % 2], y=y)
        else:
            self.tree(x, z, h, "pink" if kind == "pink" and count % 4 else ("#7fc26c", "#8fcb74")[count % 2], y=y)

    def grove(self, plant, count, z, h, *cols, **k):
        """A far line of trees."""
        for i in range(count):
            q = z - i % 3 * 0.08 * z
            self.later(plant, (i * 613 % 2300 - 1150) * q, q, h, *(cols[i % len(cols) :][:1] if cols else ()), **k)

    def bush(self, x, z, dots, r=170, y=270):
        self.blobs(*self.cam(x, y, z), r / z, "#8fcf8a", int(abs(x)), dots=dots)

    def leaves(self, x, r, colour, *dots, y=1110):
        """Out-of-focus leaves in a lower corner: the nearest layer."""
        k = 1 if x < 960 else -1
        d = Random(int(x))
        with self.group(filter=self.blur(5)):
            for i in range(11):
                L = r * (0.6 + d.random() * 0.5)
                w = L * 0.17
                self.path(
                    f"M0 0Q{L * 0.4:.0f} {-w:.0f} {L:.0f} 0Q{L * 0.4:.0f} {w:.0f} 0 0z",
                    mix(colour, dark(colour, 0.45), d.random() * 0.8),
                    transform=f"translate({x},{y}) rotate({-90 + (i * 13 - 40) * k + d.randint(-8, 8)})",
                )
            for i in range(11 if dots else 0):
                a = radians(-90 + (i * 12 - 35) * k)
                e = r * (0.5 + d.random() * 0.45)
                self.ellipse(x + e * cos(a), y + e * sin(a), r * 0.07, r * 0.07, dots[i % len(dots)])
