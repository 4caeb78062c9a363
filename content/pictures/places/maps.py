"""Maps: a large area with its towns, and each town from above.

The game puts markers on the pale plates of an area, and our branches on the free squares of a town."""
from math import hypot
from random import Random

from ..paint import SHADOW, dark, light, mix, points, smooth
from .scene import H, W


def inside(pts, x, y):
    odd = False
    for (a, b), (e, f) in zip(pts, pts[1:] + pts[:1]):
        odd ^= (b > y) != (f > y) and x < (e - a) * (y - b) / (f - b) + a
    return odd


def curve(a, m, b):
    return [
        tuple((1 - t) ** 2 * a[i] + 2 * t * (1 - t) * m[i] + t * t * b[i] for i in (0, 1))
        for t in [j / 16 for j in range(17)]
    ]


def flow(p):
    return (
        f"M{p[0][0]} {p[0][1]}"
        + "".join(f"Q{a[0]} {a[1]} {(a[0] + b[0]) / 2} {(a[1] + b[1]) / 2}" for a, b in zip(p[1:], p[2:]))
        + f"L{p[-1][0]} {p[-1][1]}"
    )


def clear(x, y, w, up, pts, m):
    """Does a thing that stands at (x, y), w wide to each side and up high, leave the points free?"""
    return all(abs(a - x) > w + m or b < y - up - m * 0.45 or b > y + m * 0.5 for a, b in pts)


class Maps:
    def plate(self, x, y, size, colour="#f3d8ae"):
        self.fall(x, y + size * 0.1, size * 1.05, size * 0.46, 0.28)
        self.ellipse(x, y + size * 0.05, size, size * 0.42, dark(colour, 0.25))
        self.ellipse(x, y, size, size * 0.42, self.linear("#fffaf0", colour), stroke="#ffffff", stroke_width=5)

    def veil(self, *spots, **k):
        """Clouds with their shadow on the land."""
        for x, y, q in spots:
            self.ellipse(x + 50, y + 160 * q, 150 * q, 34 * q, SHADOW, fill_opacity=0.12, filter=self.blur(8))
            self.cloud(x, y, q, opacity=0.92, **k)

    def large(self, m):
        r = Random(3)
        coast, towns, sea, river = m["coast"], m["towns"], m["sea"], m["river"]
        d = smooth(coast)
        roads = [
            curve(
                towns[a],
                ((towns[a][0] + towns[b][0]) / 2 + 60 * (a - b), (towns[a][1] + towns[b][1]) / 2 + 70),
                towns[b],
            )
            for a, b in ((0, 1), (0, 2), (1, 2))
        ]
        self.rect(0, 0, W, H, 0, self.radial(light(sea[0], 0.3), sea[1], r=0.75))
        for k, o in ((150, 0.1), (96, 0.16), (52, 0.3)):
            self.line(d, "#ffffff", k, stroke_opacity=o)
        self.waves(70, 0, H)
        self.path(d, dark(sea[1], 0.3), fill_opacity=0.45, transform="translate(14,44)", filter=self.blur(14))
        self.path(
            d, "#d0a27c", transform="translate(0,28)", stroke="#c99a74", stroke_width=22, stroke_linejoin="round"
        )
        self.path(d, "#fff0cc", stroke="#fff3d6", stroke_width=30, stroke_linejoin="round")
        self.path(d, m["ground"], filter=self.soft(16, 0.2, 0.5))
        with self.group(clip_path=self.clip(d)):
            for x, y, q, c, _ in m["zones"]:
                self.ellipse(x, y, q, q * 0.72, self.radial((0, c), (0.6, c, 0.9), (1, c, 0)))
            for i in range(150):
                q = r.randint(10, 44)
                self.ellipse(
                    r.randint(150, 1800),
                    r.randint(120, 950),
                    q * 1.6,
                    q * 0.6,
                    ("#ffffff", "#3f7d5a")[i % 2],
                    fill_opacity=(0.16, 0.07)[i % 2],
                )
            for w, c, o in ((40, "#fff6e0", 0.8), (28, "#5fbbe0", 1), (9, "#c8eefa", 0.7)):
                self.line(flow(river), c, w, stroke_opacity=o)
        for p in roads:
            self.line(points(p, False), "#9c6a4a", 24, stroke_opacity=0.35)
            self.line(points(p, False), "#fff3d6", 14, stroke_dasharray="1 25")
        for p in towns:
            self.plate(*p, 96)
        things = [(y, x, k, q) for k, x, y, q in m["things"]]
        way = [p for q in roads for p in q] + river
        taken = [
            (x + a, y - b)
            for y, x, k, q in things
            for a, b in (((-90 * q, 0), (0, 0), (90 * q, 0), (0, 90 * q)) if k == "peak" else ((0, 0), (0, q * 0.5)))
        ]
        for _ in range(900):
            x, y = r.randint(150, 1780), r.randint(170, 930)
            if (
                all(inside(coast, x + a, y + b) for a, b in ((-70, 0), (70, 0), (0, 46), (0, -60)))
                and clear(x, y, 50, 84, towns, 80)
                and clear(x, y, 50, 70, way, 22)
                and clear(x, y, 70, 46, taken, 44)
            ):
                kind = (["tree"] + [p for a, b, q, _, p in m["zones"] if hypot(x - a, (y - b) * 1.4) < q * 0.8])[-1]
                taken.append((x - 26, y))
                things += [
                    (y + j * 9, x + j * 34, "+" + kind, 84 + r.randint(-8, 14)) for j in range(r.choice((1, 2, 2)))
                ]
        for y, x, k, q in sorted(things):
            if k == "peak":
                self.peak(x, y, q, "#a99ac4")
            elif k == "island":
                self.island(x, y, q)
            elif k[0] == "+":
                self.plant(x - 960, 1, k[1:], q, int(x), 1050 - y)
            elif k == "pyramid":
                self.path(f"M{x - q} {y}L{x - q * 0.1} {y - q}L{x + q * 0.25} {y + 12}z", "#ffe3a8")
                self.path(f"M{x - q * 0.1} {y - q}L{x + q * 0.8} {y - 8}L{x + q * 0.25} {y + 12}z", "#d9a060")
            else:
                self.prop(x - 960, 1, k, q, y=1050 - y, shadow=0.25)
        self.veil((200, 110, 0.6), (1760, 90, 0.5), (1770, 760, 0.6), (80, 640, 0.5))
        self.finish(b=0.22)
        return self

    def sight(self, kind, x, z, m):
        """What a road leads to where no branch will ever stand."""
        if kind == "market":
            for i, dx in enumerate((-480, 480)):
                self.later(self.stall, x + dx, z, 760, m["roofs"][i], m["goods"][i * 2 : i * 2 + 2], h=950)
        elif kind == "bench":
            self.later(self.plant, x, z, m["plant"], 1200, 2)
            self.later(self.bench, x + 240, z - 0.08)
            self.later(self.post, x - 420, z - 0.05, 900, snow="snow" in m["house"])
        elif kind == "fountain":
            self.later(self.fountain, x, z, 0.8)
        else:
            self.later(self.prop, x, z, kind, 950)

    def town(self, m):
        """The houses of the countries; only the eye is higher."""
        self.eye, self.horizon = 9800, -900
        far = lambda y: 9800 / (y + 900)
        r = Random(m["edge"])
        g, path = m["ground"], m["path"]
        plots = m["plots"] + [(x, y) for _, x, y in m["sights"]]
        hub = plots[0]
        n = 0
        self.rect(0, 0, W, H, 0, self.linear((0, mix(g, "#ffffff", 0.35)), (0.6, g), (1, dark(g, 0.06))))
        for q in [r.randint(20, 90) for _ in range(90)]:
            self.ellipse(
                r.randint(0, W),
                r.randint(0, H),
                q * 1.5,
                q * 0.5,
                ("#ffffff", dark(g, 0.4))[q % 2],
                fill_opacity=(0.13, 0.05)[q % 2],
                filter=self.blur(8),
            )
        roads = [
            curve(hub, ((hub[0] + x) / 2 + (y - hub[1]) * 0.2, (hub[1] + y) / 2 + abs(x - hub[0]) * 0.12), (x, y))
            for x, y in plots[1:] + m["exits"]
        ]
        way = [p for q in roads for p in q]
        for w, q in ((112, dark(path, 0.28)), (92, path)):
            for p in roads:
                self.line(points(p, False), q, w)
            for x, y in plots:
                size = (y + 900) / 1600
                self.ellipse(x, y, 130 * size + w / 2, 40 * size + w / 4, q)
        if m.get("sea"):
            self.path(
                "M-20 -20H1940V120Q1700 190 1480 130Q1200 70 960 120Q700 175 420 110T-20 190z",
                self.linear("#4fb4dc", "#a8e6ee"),
                stroke="#fff3d6",
                stroke_width=22,
            )
            self.waves(26, 10, 90)
            for x, y in ((560, 4), (1280, -10), (1600, 20)):
                self.icon("sailboat", x, y, 100)
        for kind, x, y in m["sights"]:
            self.sight(kind, (x - 960) * far(y), far(y), m)
        for j in range(13):
            y = 60 + 78 * j + j * j * 1.6
            z = far(y)
            k = 1000 / z
            for i in range(-9, 10):
                x = 960 + (i + j % 2 * 0.5) * k * 1.36 + r.randint(-12, 12)
                if m.get("sea") and y < 330:
                    continue
                if (
                    j % 2 == 0
                    and y < 960
                    and clear(x, y, k * 0.62, k * 1.35, plots, k)
                    and clear(x, y, k * 0.6, k, way, 44)
                ):
                    n += 1
                    chimney = None if m["house"].get("flat") or n % 3 else 0.7
                    self.later(
                        self.house,
                        (x - 960) * z,
                        z,
                        1000,
                        m["walls"][n % len(m["walls"])],
                        m["roofs"][n % len(m["roofs"])],
                        eave=620,
                        rise=420,
                        depth=620,
                        chimney=chimney,
                        **m["house"],
                    )
                    if m["house"].get("flat") and n % 2:
                        self.later(self.dome, (x - 960) * z, z + 0.2, 640, 290, m["roofs"][n % 4 // 2], before=0.21)
                elif r.random() < (0.62 if j % 2 or y > 960 else 0.25):
                    for e in range(2):
                        a, b = x + (e - 0.5) * k * 0.5 + r.randint(-9, 9), y + r.randint(-16, 16)
                        q = far(b)
                        if clear(a, b, k * 0.3, k * 0.8, plots, k * 0.72) and clear(a, b, k * 0.3, k * 0.5, way, 40):
                            self.later(self.plant, (a - 960) * q, q, m["plant"], 780, n * 3 + e)
        self.build()
        self.eye, self.horizon = 450, 600
        if m.get("night"):
            self.dusk("#9a88d0", "#c0a0d0", "#9a84c8", [(x, y - 20, 300) for x, y in plots], 0.3)
            lamps = dict(bench=[(-72, -128, 90)], market=[(-70, -75, 70), (50, -75, 70)])  # from the middle
            lamps = [(x + dx, y + dy, size) for kind, x, y in m["sights"] for dx, dy, size in lamps.get(kind, ())]
            for x, y, size in lamps + [(r.randint(0, W), r.randint(0, H), 30) for _ in range(40)]:
                self.glow(x, y, size, "#ffcf7a", 0.8)
        self.veil(
            (120, 60, 0.6), (1800, 70, 0.5), **dict(colour="#b9a0dc", under="#8a74b8") if m.get("night") else {}
        )
        self.finish(edge=m["edge"], b=0.4)
        return self
