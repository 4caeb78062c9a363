"""The places of the game. `Place` is a scene that knows all words; every place is a function that uses them."""
from .flat import Flat
from .furniture import Furniture
from .houses import Houses
from .land import Land
from .maps import Maps
from .plants import Plants
from .rooms import Rooms
from .scene import Scene
from .sky import Sky
from .street import Street


class Place(Sky, Land, Plants, Houses, Street, Rooms, Furniture, Flat, Maps, Scene):
    pass


def place(draw, rim=110, **options):
    """The picture that a function such as `countries.harbour` draws. It has a rim: filters need one."""
    picture = Place(rim=rim, **options)
    draw(picture)
    return picture
