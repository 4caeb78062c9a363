"""Rooms seen straight on, as the home and the hall show them."""
from random import Random

from ..paint import BROWN, dark, light, mix
from .scene import W


class Flat:
    def planks(self, y, colour, vx=960, vy=None, rows=2, plank=130):
        """Planks that run to a point behind the wall; `rows` is how often each one is cut."""
        left, top, wide, high = self.view
        end = top + high
        vy = y - 420 if vy is None else vy
        fill = self.linear((0, dark(colour, 0.2)), (0.35, colour), (1, light(colour, 0.12)))
        self.rect(left, y, wide, end - y, 0, fill)
        k = (end - vy) / (y - vy)
        for j, bx in enumerate(range(-2400, 4400, plank)):
            x0 = vx + (bx - vx) / k
            x1 = vx + (bx + plank - vx) / k
            t = (0.05, 0.0, 0.09, 0.03)[j % 4]
            self.path(f"M{x0:.0f} {y}L{x1:.0f} {y}L{bx + plank} {end}L{bx} {end}z", dark(colour, 0.5), fill_opacity=t)
            self.line(f"M{x0:.0f} {y}L{bx} {end}", dark(colour, 0.6), 2.5, stroke_opacity=0.28)
            self.line(f"M{x0 + 1.5:.0f} {y}L{bx + 4} {end}", "#fff", 2, stroke_opacity=0.2)
            for r in range(rows):
                q = (j * 7 + r * 11 // rows) % 11 / 11
                yy = y + (end - y) * q**1.6
                f = (yy - vy) / (end - vy)
                a = vx + (bx - vx) * f
                b = vx + (bx + plank - vx) * f
                self.line(f"M{a:.0f} {yy:.0f}L{b:.0f} {yy:.0f}", dark(colour, 0.6), 2.5, stroke_opacity=0.22)

    def striped_wall(self, y, colour, stripe=True):
        self.rect(0, 0, W, y, 0, self.linear((0, dark(colour, 0.16)), (0.35, colour), (1, light(colour, 0.25))))
        if stripe:
            for x in range(0, W, 96):
                self.rect(x, 0, 48, y, 0, self.linear((0, "#ffffff", 0.03), (1, "#ffffff", 0.26)))

    def wainscot(self, y, h, colour):
        self.rect(0, y, W, h, 0, self.linear(colour, dark(colour, 0.2)))
        for x in range(-40, W, 200):
            self.rect(x + 18, y + 30, 164, h - 66, 14, self.linear(dark(colour, 0.22), colour))
            self.rect(
                x + 24, y + 37, 152, h - 78, 10, self.linear(light(colour, 0.16), mix(colour, dark(colour, 0.2), 0.4))
            )
        self.box(-20, y - 14, W + 40, 28, 10, light(colour, 0.2), shadow=8)
        self.box(-20, y + h - 24, W + 40, 28, 6, colour, line=False)

    def wall_window(self, x, y, w, h, outside, arch=True, colour="#c98549"):
        """`outside(x, y, w, h)` draws what is seen through the glass."""
        r = w / 2 if arch else 26

        def shape(inset):
            return (
                f"M{x + inset} {y + h - inset}V{y + r}Q{x + inset} {y + inset} {x + r} {y + inset}"
                f"H{x + w - r}Q{x + w - inset} {y + inset} {x + w - inset} {y + r}V{y + h - inset}z"
            )

        self.path(shape(-4), BROWN, fill_opacity=0.35, filter=self.blur(9), transform="translate(0,10)")
        self.path(shape(0), self.shaded(colour, 0.45, 0.15))
        self.path(shape(8), dark(colour, 0.35))
        with self.group(clip_path=self.clip(shape(16))):
            outside(x, y, w, h)
            shine = f"M{x + w * 0.1} {y + h}L{x + w * 0.55} {y}H{x + w * 0.75}L{x + w * 0.3} {y + h}z"
            self.path(shine, "#ffffff", fill_opacity=0.16)
        bar = self.linear(light(colour, 0.4), colour, x2=1, y2=0)
        self.rect(x + w / 2 - 7, y + 10, 14, h - 22, 3, bar)
        self.rect(x + 12, y + h * 0.46, w - 24, 13, 3, light(colour, 0.25))
        self.box(x - 22, y + h - 12, w + 44, 30, 10, light(colour, 0.2), shadow=8)

    def morning(self, x, y, w, h):
        """Seen through a window: clouds over hills with a tree and a house."""
        self.rect(x, y, w, h, 0, self.linear((0, "#8fd8f4"), (0.6, "#d6f2f4"), (1, "#fff4d2")))
        for a, b, q in ((0.25, 0.26, 0.17), (0.72, 0.38, 0.13)):
            for dx, size in ((-1, 0.7), (0, 1), (1, 0.75)):
                rx, ry = w * q * 0.62 * size, w * q * 0.5 * size
                self.ellipse(x + w * a + dx * w * q * 0.6, y + h * b, rx, ry, "#ffffff", fill_opacity=0.9)
        self.ellipse(x + w * 0.2, y + h * 1.02, w * 0.6, h * 0.3, "#a5d977")
        self.ellipse(x + w * 0.85, y + h * 1.04, w * 0.6, h * 0.24, "#7cc463")
        self.icon("deciduous-tree", x + w * 0.12, y + h * 0.52, w * 0.3)
        self.icon("house-with-garden", x + w * 0.5, y + h * 0.6, w * 0.3)

    def nightfall(self, x, y, w, h):
        self.rect(x, y, w, h, 0, self.linear((0, "#39356f"), (0.55, "#8a5a94"), (1, "#f2a07c")))
        r = Random(int(x))
        for _ in range(16):
            self.ellipse(x + r.random() * w, y + r.random() * h * 0.5, 2.5, 2.5, "#fff3c8", fill_opacity=0.8)
        self.icon("crescent-moon", x + w * 0.6, y + h * 0.14, w * 0.2)
        self.ellipse(x + w * 0.2, y + h * 1.02, w * 0.6, h * 0.3, "#5d4a86")
        self.ellipse(x + w * 0.85, y + h * 1.04, w * 0.6, h * 0.24, "#4a3a72")
        self.icon("house-with-garden", x + w * 0.46, y + h * 0.6, w * 0.3, opacity=0.75)
        self.glow(x + w * 0.6, y + h * 0.74, w * 0.2)

    def hanging_lamp(self, x, y, k=1, colour="#ee6a55", on=0.55):
        self.rect(x - 2.5 * k, -10, 5 * k, y + 14, 2, "#7c4a2a")
        self.glow(x, y + 70 * k, 300 * k, "#ffe7a0", on)
        self.ellipse(x, y + 86 * k, 44 * k, 20 * k, "#fffbe0")
        self.path(
            (
                f"M{x - 78 * k} {y + 88 * k}Q{x - 72 * k} {y + 8 * k} {x} {y + 6 * k}"
                f"Q{x + 72 * k} {y + 8 * k} {x + 78 * k} {y + 88 * k}Q{x} {y + 70 * k} {x - 78 * k} {y + 88 * k}z"
            ),
            self.linear(light(colour, 0.35), colour, dark(colour, 0.3)),
        )
        self.line(
            f"M{x - 52 * k} {y + 52 * k}Q{x - 40 * k} {y + 22 * k} {x - 14 * k} {y + 17 * k}",
            "#fff",
            6 * k,
            stroke_opacity=0.6,
        )
        self.box(x - 13 * k, y - 8 * k, 26 * k, 20 * k, 7 * k, "#d9a257", line=False)

    def wall_shelf(self, x, y, w, things, size=84, colour="#c98549"):
        for i in range(2):
            self.path(f"M{x + 40 + i * (w - 90)} {y + 18}v34q0 8 8 8h2v-42z", dark(colour, 0.3))
        self.box(x, y, w, 24, 8, colour, shadow=10)
        step = (w - 30) / len(things)
        for i, t in enumerate(things):
            if t:
                self.icon(t, x + 15 + i * step + (step - size) / 2, y - size * 0.965, size)
