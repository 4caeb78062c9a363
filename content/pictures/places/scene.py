"""The world behind the pictures: one camera for all, so that sizes fit by themselves.

World units: a figure is 900 high; at distance 1 its feet stand at (960, 1050) of the picture. x = 0 is the middle."""
import math

from ..paint import Picture, points

W, H = 1920, 1080
DEPTH = 1400  # world units of one step in distance


class Side:
    """A flat side that stands in the world, from `a` to `b` on the ground, both (x, distance).

    Points on it are (along, up) or (along, up, out of it)."""

    def __init__(self, scene, a, b, out):
        self.scene, self.a, self.b, self.out = scene, a, b, out
        self.width = math.hypot(b[0] - a[0], (b[1] - a[1]) * DEPTH)

    def __call__(self, along, up, out=0):
        t = along / self.width
        x = self.a[0] + (self.b[0] - self.a[0]) * t + self.out[0] * out
        z = self.a[1] + (self.b[1] - self.a[1]) * t + self.out[1] * out / DEPTH
        return self.scene.cam(x, up, max(0.25, z))

    def scale(self, along, up, out=0):
        return (self(along, up, out)[1] - self(along, up + 900, out)[1]) / 900

    def shape(self, corners, fill, out=0, **more):
        self.scene.path(points([self(*p, out) if len(p) == 2 else self(*p) for p in corners]), fill, **more)

    def box(self, x, y, w, h, r, fill, out=0, top=None, **more):
        """With round corners; `top` is the radius of the upper two: half the width makes an arch."""
        top, corners = r if top is None else top, []
        for cx, cy, start, q in (
            (x + r, y + r, 180, r),
            (x + w - r, y + r, 270, r),
            (x + w - top, y + h - top, 0, top),
            (x + top, y + h - top, 90, top),
        ):
            turns = [math.radians(start + i * 15) for i in range(7)] if q else [0]
            corners += [(cx + q * math.cos(a), cy + q * math.sin(a)) for a in turns]
        self.shape(corners, fill, out, **more)


class Scene(Picture):
    """What stands on the ground is put off with `later` and drawn by `build`, far things first."""

    def __init__(self, width=W, height=H, **more):
        super().__init__(width, height, **more)
        self.eye, self.horizon = 450, 600  # height of the eye in the world, of the horizon in the picture
        self._later = []
        self._lane = None  # middle line and half width of the path that grass keeps off

    def cam(self, x, y, z):
        return W / 2 + x / z, self.horizon + (self.eye - y) / z

    def front(self, x0, x1, z):
        return Side(self, (x0, z), (x1, z), (0, -1))

    def side(self, looks_right, x, z0, z1):
        if looks_right > 0:
            return Side(self, (x, z0), (x, z1), (1, 0))
        return Side(self, (x, z1), (x, z0), (-1, 0))

    def later(self, draw, x, z, *args, before=0, **options):
        """`before` draws a thing as if it stood nearer, such as a dome behind the front of its house."""
        self._later.append((before - z, len(self._later), draw, (x, z, *args), options))

    def build(self):
        for _, _, draw, args, options in sorted(self._later, key=lambda one: one[:2]):
            draw(*args, **options)
        self._later = []

    def haze(self, colour, t):
        """Options of a group that takes the colour of the air; none without a colour."""
        return dict(filter=self.air(colour, t)) if colour else {}
