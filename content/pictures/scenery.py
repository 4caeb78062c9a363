"""Which place is drawn under which name."""
from functools import partial

from .draws import stage
from .places import Place, atlas, countries, place, restaurant, roads, stories, wilds
from .render import render

AREAS = 1, 3, 2, 4, 5, 6  # which country the small areas of the world map belong to


def area(p, data):
    p.large(data)


def town(p, data):
    p.town(data)


PLACES = {
    "interior_day": restaurant.home,
    "interior_evening": partial(restaurant.home, evening=True),
    "title": restaurant.title,
    "hall": restaurant.hall,
    "pantry": restaurant.pantry,
    "farm": wilds.fields,
    "restaurant_day": stories.restaurant_day,
    "restaurant_evening": stories.restaurant_evening,
    "restaurant_night": stories.restaurant_night,
    "street_day": stories.street,
    "street_evening": stories.street_evening,
    "kitchen": stories.kitchen,
    "staff_room": stories.staff_room,
    "square": stories.square,
    "dream": stories.dream,
    "break_room": stories.break_room,
    "collection_room": stories.collection_room,
    "stage": stage,
    "map": partial(area, data=atlas.LARGE[0]),
    **{f"restaurant_{i}": partial(restaurant.home, season=i) for i in range(1, 7)},
    **{f"country_{i}": draw for i, draw in enumerate(countries.COUNTRIES, 1)},
    "country_4_buds": partial(countries.spring_valley, cherry="buds"),
    "country_5_clouds": partial(countries.night_market, clear=False),
    **{f"wild_{i}": draw for i, draw in enumerate(wilds.WILDS, 1)},
    **{f"road_{name}": draw for name, draw in roads.ROADS.items()},
    **{f"large_{i}": partial(area, data=data) for i, data in enumerate(atlas.LARGE, 1)},
    **{f"small_{i}": partial(town, data=atlas.TOWNS[country - 1]) for i, country in enumerate(AREAS, 1)},
}
HALL = {
    **{f"hall_{i}": partial(restaurant.hall, season=i) for i in range(1, 7)},
    "light_morning": restaurant.morning_light,
    "light_evening": restaurant.evening_light,
}


def draw(inputs, outputs, name, zoom=1, corner=0):
    render([(place(PLACES[name], zoom=zoom, corner=corner), outputs[0])])


def draw_hall(inputs, outputs, name):
    render([(place(HALL[name], **restaurant.ROOMY), outputs[0])])


def draw_pieces(inputs, outputs):
    """What the hall shows at times: the pieces at its edges, left and right for each season, then the others."""
    pictures = []
    for season in range(1, 7):
        for mirror in ("", "translate(300,0) scale(-1,1)"):
            p = Place(300, 420)
            with p.group(mirror):
                restaurant.season_piece(p, season)
            pictures.append(p)
    pictures += [place(restaurant.rain), place(restaurant.rain_home), place(restaurant.evening_panes)]
    pictures += [place(restaurant.fence, width=380, height=250), place(restaurant.puff, width=96, height=96)]
    render(zip(pictures, outputs))
