"""What must fit together between tables, so that no screen comes upon a hole."""
from collections import Counter

from jobs import CONTENT

from .schema import enums

REWARDS = {"Pearl": "items", "Item": "items", "Spirit": "items", "Equipment": "items", "Staff": "staffs", "UnlockStory": "scenarios"}
# A reward that opens something is shown by the row that names its challenge.
OPENED = {"UnlockExplore": "explorable_points", "UnlockBazaar": "calendar_event_pools"}
TARGETS = {"Shelf": "items", "FoodSellCountSum": "items", "UseItem": "items", "UseDecorationMaterials": "items", "Story": "scenarios",
           "Bazaar": "calendar_events", "SalesWithStaff": "staffs", "GoalLikeLevel": "staffs", "GetLikeValue": "staffs"}
PARALLEL = {
    "challenges": [("challenge_reward_types", "challenge_reward_values", "challenge_reward_counts")],
    "roadmaps": [("roadmap_reward_types", "roadmap_reward_values", "roadmap_reward_counts"), ("roadmap_targets", "roadmap_values")],
    "likeabilities": [("reward_item_ids", "reward_item_counts")],
}
SLOTS = {"Explore": 4, "Cook": 4, "Seller": 4, "BreakRoom": 5, "Shelf": 10}
GIVEN = [("initial_items", "item_id"), ("explorable_points", "reward_item_ids"), ("exploration_treasure_pools", "item_id"), ("calendar_event_pools", "item_id"),
         ("farm_levels", "candidate_item_id"), ("login_bonus_pools", "item_id"), ("currency_pools", "reward_item_id"), ("areas", "reward_item_id"),
         ("challenges", "challenge_reward_values"), ("roadmaps", "roadmap_reward_values"), ("likeabilities", "reward_item_ids")]
# Tickets are gone once a country is open, and come from here.
ONCE = [("initial_items", "item_id", "item_count"), ("challenges", "challenge_reward_values", "challenge_reward_counts"),
        ("roadmaps", "roadmap_reward_values", "roadmap_reward_counts")]
# What the guided days buy, and the most that one may cost: the coins are counted.
FIRST_DAYS = {6: 11, 2: 6, 1: 6, 4: 3}
NEEDED = {"general": [1], "general_client": [1], "shop_order_parameters": [1], "items": [1, 2, 3, 22], "staffs": [1], "calendars": [1]}


def lines(made, name):
    return zip(made[name], made[name].lines)


def check(made):
    for table, ids in NEEDED.items():
        for missing in set(ids) - {row["id"] for row in made[table]}:
            raise made[table].lines[-1].fault(f"{table} must have a row {missing}")
    for table, groups in PARALLEL.items():
        for row, line in lines(made, table):
            for columns in groups:
                if len({len(row[column]) for column in columns}) > 1:
                    raise line.fault(f"{', '.join(columns)} must have equally many entries")
    for row, line in lines(made, "foods"):
        if row["id"] in FIRST_DAYS and not 0 < row["cost"] <= FIRST_DAYS[row["id"]]:
            raise line.fault(f"the first days buy this: it must cost 1 to {FIRST_DAYS[row['id']]}")
    rewards(made)
    draws(made)
    equipment(made)
    slots(made)
    ways(made)
    countries(made)
    filters(made)
    for row, line in lines(made, "challenge_events"):
        for language in ("ja", "en") if row["notice_url"] else ():
            if not (CONTENT / f"pages/{language}/event/{row['notice_url']}.html").exists():
                raise line.fault(f"there is no page pages/{language}/event/{row['notice_url']}.html")


def rewards(made):
    kinds = {number: name for name, number in enums()["ChallengeRewardType"].items()}
    goals = {number: name for name, number in enums()["ChallengeType"].items()}
    ids = {table: {row["id"] for row in made[table]} for table in ("items", "staffs", "scenarios", "calendar_events")}
    for table, prefix in ("challenges", "challenge"), ("roadmaps", "roadmap"):
        for row, line in lines(made, table):
            for kind, value in zip(row[f"{prefix}_reward_types"], row[f"{prefix}_reward_values"]):
                target, opened = REWARDS.get(kinds.get(kind)), OPENED.get(kinds.get(kind))
                if target and value not in ids[target]:
                    raise line.fault(f"the reward {value} names no row of {target}")
                if opened and not any(other["unlocked_challenge_id"] == row["id"] for other in made[opened]):
                    raise line.fault(f"no row of {opened} is opened by {table} {row['id']}")
    for row, line in lines(made, "challenges"):
        target = TARGETS.get(goals.get(row["challenge_type"]))
        for value in row["challenge_targets"] if target else ():
            if value not in ids[target]:
                raise line.fault(f"the target {value} names no row of {target}")


def draws(made):
    for row, line in lines(made, "gacha_events"):
        for last in "", "_last":
            total = sum(row[f"s{star}{last}_rate"] for star in (1, 2, 3))
            if total != 100:
                raise line.fault(f"the {last[1:] or 'ordinary'} rates of a draw come to {total}, not 100")
        if not any(other["pool_id"] == row["pool_id"] for other in made["gacha_pools"]):
            raise line.fault(f"nobody is in the pool {row['pool_id']}")


def equipment(made):
    pools = {row["id"]: row["skill_pool_id"] for row in made["equipments"]}
    skills = {(row["skill_pool_id"], row["skill_id"]) for row in made["equipment_skill_pools"]}
    for row, line in lines(made, "promoted_staff_rewards"):
        if row["equipment_id"] and (pools[row["equipment_id"]], row["skill_id"]) not in skills:
            raise line.fault(f"skill {row['skill_id']} is not in the pool of equipment {row['equipment_id']}")
    rates = {(row["rarity"], row["material_rarity"]) for row in made["equipment_material_rates"]}
    for row, line in lines(made, "equipment_rarities"):
        for material in range(1, row["rarity"] + 1):
            if (row["rarity"], material) not in rates:
                raise line.fault(f"equipment_material_rates has no row for rarity {row['rarity']} and material {material}")


def slots(made):
    for kind, most in SLOTS.items():
        opened = [line for row, line in lines(made, "unlocked_conditions") if row["condition_type"] == enums()["UnlockedConditionType"][kind]]
        if len(opened) >= most:
            raise opened[-1].fault(f"there are {most} places of this kind, and one must be free from the start")


def ways(made):
    """Whatever the game asks for can be had, and whatever it gives can be used."""
    kinds = {row["id"]: row["type"] for row in made["items"]}
    got = {cell for table, column in GIVEN for row in made[table] for cell in (row[column] if isinstance(row[column], list) else [row[column]])}
    got |= {row["item_id"] for row in made["foods"] if row["from_beginning"]}
    promoted = {row["equipment_id"] for row in made["promoted_staff_rewards"]}
    got |= {row["item_id"] for row in made["equipments"] if row["id"] in promoted}
    while True:  # a recipe is found by selling its parts
        found = {row["produced_item_id"] for row in made["food_recipes"] if {row["item_id1"], row["item_id2"], row["item_id3"]} <= got | {0}} - got
        if not found:
            break
        got |= found
    for table, column in ("foods", "item_id"), ("equipments", "item_id"), ("areas", "unlocked_item_id"), *((("decorations", f"material_id{n}")) for n in (1, 2, 3)):
        for row, line in lines(made, table):
            if row[column] and row[column] not in got:
                raise line.fault(f"{table} {row['id']}: there is no way to get the item {row[column]}")
    skills = {row["skill_id"] for table in ("staffs", "equipment_skill_pools", "decoration_bonuses") for row in made[table]}
    for row, line in lines(made, "skills"):
        if row["id"] not in skills:
            raise line.fault("nobody and nothing has this skill")
    tickets = {enums()["ItemType"][name] for name in ("GachaTicket", "SpecialGachaTicket")}  # no screen takes them
    for table, column in GIVEN:
        for row, line in lines(made, table):
            for cell in row[column] if isinstance(row[column], list) else [row[column]]:
                if kinds.get(cell) in tickets:
                    raise line.fault(f"{table} {row['id']} gives the item {cell}, which nobody can use")


def countries(made):
    """There is a ticket for each."""
    left = Counter()
    for table, item, count in ONCE:
        for row in made[table]:
            for one, pieces in zip(*(row[column] if isinstance(row[column], list) else [row[column]] for column in (item, count))):
                left[one] += pieces
    for row, line in lines(made, "areas"):
        left[row["unlocked_item_id"]] -= row["unlocked_item_count"]
        if left[row["unlocked_item_id"]] < 0:
            raise line.fault(f"no ticket {row['unlocked_item_id']} is left for this country")


def filters(made):
    """Whoever looks for dishes for a day or a country finds some; only the second attribute counts there."""
    kinds, conditions = enums()["FilterType"], enums()["FoodAttributeConditionsType"]
    asked = {kinds["RainDay"]: (conditions["Weather"], enums()["WeatherType"]["Rainy"])}
    asked |= {kinds[f"{day}Food"]: (conditions["WeekDay"], number) for day, number in enums()["WeekDayType"].items()}
    asked |= {kinds[f"FoodCountry{number}"]: (conditions["Season"], number) for number in enums()["SeasonType"].values()}
    used = {row["second_attribute"] for row in made["foods"]}
    met = {(row["condition_type"], value) for row in made["food_attributes"] if row["id"] in used for value in row["condition_values"]}
    for row, line in lines(made, "filter_settings"):
        if row["type"] in asked and asked[row["type"]] not in met:
            raise line.fault("no dish passes this filter")
