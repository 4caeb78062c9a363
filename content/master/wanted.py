"""Pictures that the tables name: their bundle and name, what they show, and a picture of the set that fits."""
from dataclasses import dataclass

from . import rows, stories

ITEM_ICONS = (
    "GachaTicket SpecialGachaTicket EquipmentOrb StaffRecovery EquipmentGlue PassengerTicket StaffLikeability"
    " CookingSpeedBooster DecorationMaterial AdBlock Chip"
).split()


@dataclass(frozen=True)
class Wanted:
    bundle: str
    name: str
    icon: str
    shows: str


def wanted():
    made, _, told = rows.load()

    def each(table):
        return zip(made[table], made[table].lines)

    def english(line):
        return line.get("name.en", "")

    def picture(line):
        return stories.thing(line, line["picture"])

    for row, line in each("foods"):
        yield Wanted("food_icon", f"icon_food_{row['id']}", picture(line), english(line))
    for row, line in each("equipments"):
        yield Wanted("equipment_icon", f"icon_equipment_{row['asset']}", picture(line), english(line))
    types = {number: name for name, number in rows.enums()["ItemType"].items()}
    for row, line in each("items"):
        if types[row["type"]] in ITEM_ICONS:
            yield Wanted("item_icon", f"item_{row['id']}", picture(line), english(line))
        elif types[row["type"]] == "Exterior":
            yield Wanted("exterior", f"item_{row['id']}", picture(line), english(line))
        elif types[row["type"]] == "Spirit":
            yield Wanted("item_icon", f"item_{row['id']}", "sparkles", f"spirit of {line['asset_id']}")
        elif types[row["type"]] == "StaffCostume":
            yield Wanted("item_icon", f"item_{row['id']}", "dress", english(line))
    for row, line in each("decorations"):
        yield Wanted("decoration_icon", f"deco_{row['asset_id']}_icon", "", english(line))
        yield Wanted(f"decoration_{row['asset_id']}", f"deco_{row['asset_id']}_1", "", english(line))
    for row, line in each("calendar_events"):
        yield Wanted("calendar_icon", row["asset_id"], picture(line), english(line))
    for row, line in each("explorable_points"):
        yield Wanted("explorable_point", f"explorable_points_bg_{row['id']}", "", english(line))
    for row, line in each("roadmaps"):
        yield Wanted("roadmap", f"roadmap_bg_{row['bg_name']}", "", f"the road of goals, {row['bg_name']}")
    for row, line in each("areas"):
        yield Wanted(f"area_large_{row['large_area_id']}", f"large_{row['large_area_id']}", "", "map of an island")
        yield Wanted(f"area_small_{row['id']}", f"small_{row['id']}", "", f"map of {english(line)}")
    for row, line in each("gacha_events"):
        yield Wanted("gacha_banner", f"gacha_banner_{row['banner']}", "", english(line))
        yield Wanted(f"bg_{row['background']}", row["background"], "", "a place")
        if row["display_face"]:
            yield Wanted(f"gc_{row['display_face']}", row["display_face"], "", f"who waits at {english(line)}")
    for table in "currencies", "currency_shops":
        for row, line in each(table):
            yield Wanted("shop", row["asset_id"], picture(line), english(line))
    for row, line in each("challenge_events"):
        yield Wanted(f"chev_{row['asset']}", row["asset"], "", english(line))
        yield Wanted("chev_banner", row["banner"], "", f"banner of {english(line)}")
    for row, line in each("scenario_main_chapters"):
        yield Wanted("story_main_thumbnail", row["thumbnail"], "", english(line))
        yield Wanted(f"bg_{row['background']}", row["background"], "", "a place")
    for command, one in sorted({(action["Command"], action.get("StringValue") or action.get("BaseAsset"))
                                for story in told.values() for page in story["StoryRecords"] for action in page["Actions"]
                                if action["Command"] in (stories.BACKGROUND, stories.PICTURE, stories.PHOTO)}):  # fmt: skip
        if command == stories.BACKGROUND:
            yield Wanted(f"bg_{one}", one, "", "a place of the stories")
        else:
            yield Wanted("scenario_display", one, one if command == stories.PICTURE else "", "stands in the middle of a story")
    for row, line in each("login_bonuses"):
        yield Wanted(f"bg_login_bonus_{row['bg_name']}", f"login_bonus_{row['bg_name']}", "", "calendar of treats")
    for row, line in each("news_popups"):
        yield Wanted(f"news_{row['asset_id']}", row["asset_id"], "", "a piece of news")
    for row, line in each("staff_costumes"):
        for kind in "icon", "face_icon":
            yield Wanted("character_icon", f"sc_{row['asset_id']}_{kind}", "", english(line))
        yield Wanted(f"character_{row['asset_id']}", f"sc_{row['asset_id']}_base_normal", "", english(line))
    for row, line in each("customer_pools"):
        for look in row["sd_pattern_1"], row["sd_pattern_2"]:
            yield Wanted(f"sd_{look.lower()}", look, "", "a guest")
