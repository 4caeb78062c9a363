"""Furniture that stands in rooms."""

from ..paint import BROWN, SHADOW, dark, light, points


class Furniture:
    def block(self, x, z, w, h, colour, doors=0, top=None):
        """A counter or a chest that faces us."""
        f = self.front(x - w / 2, x + w / 2, z)
        q = w / max(1, doors)
        self.path(
            points(
                [
                    self.cam(x - w / 2, 0, z),
                    self.cam(x + w / 2 + 260, 0, z),
                    self.cam(x + w / 2 + 200, 0, z - 0.12),
                    self.cam(x - w / 2 + 40, 0, z - 0.12),
                ]
            ),
            SHADOW,
            fill_opacity=0.35,
            filter=self.blur(10),
        )
        f.box(0, 0, w, h, 26, self.shaded(colour, 0.14, 0.16), filter=self.soft(7))
        for i in range(doors):
            f.box(i * q + 34, 60, q - 68, h - 170, 28, self.linear(dark(colour, 0.2), light(colour, 0.12)), 4)
            f.box(i * q + 46, 60, q - 84, h - 184, 24, self.linear(light(colour, 0.2), colour), 4)
            self.ellipse(*f(i * q + q / 2, h - 160, 14), 7, 5, "#ffe0a0")
        if top:
            f.shape([(-60, h, 0), (w + 60, h, 0), (w + 60, h, 90), (-60, h, 90)], light(top, 0.4))
            f.box(-60, h - 72, w + 120, 76, 30, self.shaded(top, 0.4, 0.14), 90, filter=self.soft(4))
        return f

    def locker(self, x, z, colour):
        f = self.block(x, z, 410, 1420, colour)
        f.box(36, 70, 338, 1280, 26, self.linear(light(colour, 0.25), colour), 4)
        for j in range(3):
            f.box(90, 1130 + j * 50, 230, 22, 10, dark(colour, 0.35), 6, fill_opacity=0.5)
        self.ellipse(*f(330, 680, 10), 8, 10, "#fff3dc")

    def table(self, x, y, k=1, things=("teacup-without-handle",), cloth="#fff3e0"):
        self.ellipse(x, y + 190 * k, 150 * k, 26 * k, BROWN, fill_opacity=0.3, filter=self.blur(8))
        self.box(x - 16 * k, y + 30 * k, 32 * k, 150 * k, 10 * k, "#a9683c")
        self.ellipse(x, y + 182 * k, 66 * k, 16 * k, "#8a4e29")
        self.path(
            (
                f"M{x - 170 * k} {y}Q{x - 176 * k} {y + 66 * k} {x - 150 * k} {y + 78 * k}"
                f"Q{x - 110 * k} {y + 62 * k} {x - 74 * k} {y + 88 * k}"
                f"Q{x - 30 * k} {y + 70 * k} {x + 6 * k} {y + 92 * k}"
                f"Q{x + 50 * k} {y + 70 * k} {x + 84 * k} {y + 86 * k}"
                f"Q{x + 120 * k} {y + 62 * k} {x + 152 * k} {y + 76 * k}"
                f"Q{x + 176 * k} {y + 60 * k} {x + 170 * k} {y}z"
            ),
            self.linear(cloth, dark(cloth, 0.22)),
        )
        self.ellipse(x, y, 170 * k, 40 * k, self.linear("#ffffff", cloth), stroke="#fff", stroke_width=3)
        st = 90 * k
        n = len(things)
        for i, t in enumerate(things):
            self.icon(t, x - n * st / 2 + i * st + st * 0.05, y - st * 0.8, st * 0.9, shadow=True)

    def dining(self, x, z, things, cloth):
        for m in (-1, 1):
            self.prop(x + m * 470, z + 0.12, "chair", 640, m > 0)
        self.table(*self.cam(x, 430, z), 2.25 / z, things, cloth)

    def low_table(self, x, z, things, size=0.7):
        px, py = self.cam(x, 0, z)
        k = size / z
        self.fall(px + 20, py, 470 * k, 62 * k)
        for m in (-1, 1):
            self.rect(px + m * 330 * k - 26 * k, py - 230 * k, 52 * k, 230 * k, 12, "#a8603c")
        self.ellipse(px, py - 236 * k, 460 * k, 106 * k, "#b5703f")
        self.ellipse(px, py - 256 * k, 460 * k, 106 * k, self.linear("#f0b880", "#d98f5c"), filter=self.soft(5))
        for n, a, b, q in things:
            self.icon(n, px + a * k - q * k / 2, py - b * k - q * k * 0.8, q * k, shadow=True)

    def cushion(self, x, y, w, h, colour, turn=0):
        self.rect(
            x - w / 2,
            y - h / 2,
            w,
            h,
            min(w, h) * 0.36,
            self.linear(light(colour, 0.3), colour),
            filter=self.soft(max(3, round(h * 0.1)), 0.4, 0.5),
            transform=f"rotate({turn} {x:.0f} {y:.0f})",
        )

    def seat(self, x, z, colour):
        a, b = self.cam(x, 0, z)
        self.fall(a + 10, b + 4, 190, 34)
        self.rect(
            a - 170, b - 62, 340, 84, 42, self.linear(light(colour, 0.35), colour), filter=self.soft(10, 0.4, 0.5)
        )
        self.ellipse(a, b - 44, 120, 14, dark(colour, 0.1), fill_opacity=0.35)

    def sofa(self, x, z, w, colour, pillows=("#ffd257", "#fff3dc")):
        px, py = self.cam(x, 0, z)
        k = 1 / z
        w *= k
        n = max(1, round(w / k / 620))
        self.fall(px + 20, py, w * 0.56, 52 * k, 0.35)
        self.cushion(px, py - 400 * k, w * 0.92, 560 * k, dark(colour, 0.08))
        at = [px + (i - (n - 1) / 2) * w * 0.78 / n for i in range(n)]
        for a in at:
            self.cushion(a, py - 440 * k, w * 0.78 / n, 400 * k, light(colour, 0.08))
        self.rect(
            px - w * 0.45,
            py - 250 * k,
            w * 0.9,
            200 * k,
            26 * k,
            self.linear(colour, dark(colour, 0.25)),
            filter=self.soft(5),
        )
        for a in at:
            self.cushion(a, py - 265 * k, w * 0.79 / n, 150 * k, light(colour, 0.2))
        for m in (-1, 1):
            self.cushion(px + m * w * 0.46, py - 240 * k, 170 * k, 400 * k, colour)
            self.rect(px + m * w * 0.42 - 14 * k, py - 50 * k, 34 * k, 52 * k, 6, "#8a5240")
        for i, q in enumerate(pillows):
            self.cushion(px + (-1, 1)[i % 2] * w * 0.3, py - 380 * k, 240 * k, 220 * k, q, (-14, 12)[i % 2])

    def bed(self, x, z, w, colour):
        px, py = self.cam(x, 0, z)
        k = 1 / z
        L = w * k / 2
        self.fall(px + 20, py, L * 1.12, 50 * k, 0.35)
        self.cushion(px - L, py - 400 * k, 110 * k, 800 * k, "#b5703f")
        self.cushion(px + L, py - 260 * k, 100 * k, 520 * k, "#b5703f")
        self.rect(
            px - L, py - 250 * k, 2 * L, 180 * k, 16 * k, self.linear("#d9955c", "#a8603c"), filter=self.soft(5)
        )
        self.rect(
            px - L * 0.96,
            py - 370 * k,
            L * 1.92,
            170 * k,
            60 * k,
            self.linear("#ffffff", "#e8d3dc"),
            filter=self.soft(5),
        )
        self.cushion(px - L * 0.68, py - 420 * k, L * 0.5, 150 * k, "#fff8ee", -4)
        self.path(
            (
                f"M{px - L * 0.36} {py - 400 * k}Q{px + L * 0.3} {py - 470 * k} {px + L * 0.95} {py - 385 * k}"
                f"Q{px + L} {py - 250 * k} {px + L * 0.93} {py - 130 * k}"
                f"Q{px + L * 0.6} {py - 100 * k} {px + L * 0.3} {py - 128 * k}"
                f"Q{px - L * 0.1} {py - 96 * k} {px - L * 0.4} {py - 130 * k}"
                f"Q{px - L * 0.48} {py - 280 * k} {px - L * 0.36} {py - 400 * k}z"
            ),
            self.linear(light(colour, 0.3), colour),
            filter=self.soft(round(22 * k) + 2, 0.4, 0.5),
        )
        self.line(
            f"M{px - L * 0.37} {py - 400 * k}Q{px - L * 0.47} {py - 260 * k} {px - L * 0.4} {py - 130 * k}",
            "#ffffff",
            60 * k,
            stroke_opacity=0.9,
        )
        for i in range(8):
            self.ellipse(
                px - L * 0.1 + i % 4 * L * 0.28,
                py - (330 - i // 4 * 110) * k,
                18 * k,
                16 * k,
                "#ffffff",
                fill_opacity=0.7,
            )
