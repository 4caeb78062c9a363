"""From the sheets in tables/ to the rows that the game knows, and the texts that belong to them."""
import re

from jobs import CONTENT, Fault

from . import sheets, texts
from .schema import EMPTY, enums, tables

# Whose words may stand in a column in place of numbers. `Enum.Word` may stand everywhere.
WORDS = {
    "foods.category": "FoodCategory", "foods.type": "FoodType", "food_attributes.type": "FoodAttributeType",
    "food_attributes.condition_type": "FoodAttributeConditionsType", "food_recipes.text_type": "RecipeTextType",
    "items.type": "ItemType", "promoted_staff_rewards.reward_item_type": "ItemType",
    "equipments.enhance_type": "EnhanceType", "decorations.decoration_type": "DecorationType",
    "skills.skill_type": "SkillType", "skill_conditions.condition_type": "SkillConditionsType",
    "staffs.job_type": "StaffJobType", "franchise_reward_pools.job_type": "StaffJobType",
    "likeability_serifs.type": "LikeabilitySerifType", "customer_pools.customer_type": "CustomerType",
    "currency_shops.shop_type": "ShopType", "challenges.challenge_group": "ChallengeGroupType",
    "challenges.challenge_type": "ChallengeType", "challenges.challenge_reward_types": "ChallengeRewardType",
    "roadmaps.roadmap_type": "RoadmapType", "roadmaps.roadmap_reward_types": "ChallengeRewardType",
    "calendar_events.event_category": "CalendarEventCategory", "calendar_events.event_type": "CalendarEventType",
    "unlocked_conditions.condition_type": "UnlockedConditionType", "scenarios.usage": "ScenarioUsageType",
    "scenario_triggers.trigger_type": "ScenarioTriggerType", "sort_settings.type": "SortType",
    "filter_settings.type": "FilterType",
}
# Which texts the columns NAME.ja and NAME.en of a table make.
TEXTS = {
    "items": {"name": ["item_name_{id}"], "desc": ["item_desc_{id}"]},
    "foods": {"name": ["item_name_{item_id}"], "desc": ["item_desc_{item_id}"]},
    "equipments": {"name": ["item_name_{item_id}"], "desc": ["item_desc_{item_id}"]},
    "decorations": {"name": ["item_name_{item_id}", "decoration_name_{id}"], "desc": ["item_desc_{item_id}"]},
    "food_attributes": {"name": ["food_attribute_{id}"]},
    "skills": {"name": ["staff_skill_name_{id}"], "desc": ["staff_skill_desc_{id}"]},
    "staffs": {"name": ["staff_name_{id}", "staff_name_singleline_{id}", "character_name_{character_id}"],
               "desc": ["staff_desc_{id}", "staff_persona{id}"], "join": ["staff_join_serif_{id}"]},
    "staff_costumes": {"name": ["staff_costume_{id}", "item_name_{item_id}"]},
    "likeability_serifs": {"text": ["staff_serif_{id}"]},
    "currencies": {"name": ["{product_id}"], "desc": ["{product_id}_desc"]},
    "currency_shops": {"name": ["shop_{id}"], "desc": ["shop_desc_{id}"]},
    "gacha_events": {"name": ["gacha_event_{id}"]},
    "news_popups": {"name": ["news_popup_{id}"], "desc": ["news_popup_desc_{id}"]},
    "explorable_points": {"name": ["explorable_title_{id}"]},
    "areas": {"name": ["small_area_{id}"]},
    "franchises": {"name": ["franchise_{id}"]},
    "challenges": {"hint": ["challenge_hint_{id}"]},
    "challenge_events": {"name": ["event_title_{id}"]},
    "roadmaps": {"name": ["roadmap_title_{id}"], "text": ["roadmap_text_{id}"]},
    "calendar_events": {"name": ["calendar_event_{id}"], "desc": ["calendar_event_desc_{id}"]},
    "scenarios": {"name": ["scenario_title_{id}"]},
    "scenario_main_chapters": {"name": ["main_chapter_title_{chapter_number}"]},
}
# Columns that name rows of another table by id; 0 names none.
NAMES = {
    "items": ["initial_items.item_id", "foods.item_id", "food_recipes.produced_item_id", "food_recipes.item_id1",
              "food_recipes.item_id2", "food_recipes.item_id3", "food_crafts.base_item_id", "food_crafts.crafted_item_id",
              "equipment_glue_rates.item_id", "likeability_items.item_id", "farm_levels.candidate_item_id",
              "areas.unlocked_item_id", "areas.reward_item_id", "explorable_points.reward_item_ids",
              "exploration_treasure_pools.item_id", "franchise_reward_pools.item_id", "currency_pools.reward_item_id",
              "login_bonus_pools.item_id", "calendar_event_pools.item_id", "unlocked_conditions.required_item_id",
              "decorations.material_id1", "decorations.material_id2", "decorations.material_id3",
              "promoted_staff_rewards.reward_item_id", "general.movie_home_reward_id",
              "general.default_exterior_item_id", "general.initial_exterior_item_ids", "likeabilities.reward_item_ids"],
    "food_attributes": ["foods.first_attribute", "foods.second_attribute"],
    "skills": ["staffs.skill_id", "equipment_skill_pools.skill_id", "decoration_bonuses.skill_id",
               "promoted_staff_rewards.skill_id"],
    "skill_conditions": ["skills.skill_condition_id"],
    "staffs": ["gacha_pools.staff_id", "gacha_events.pickup_staff_id", "staff_costumes.staff_id", "staff_pictures.staff_id",
               "staff_positions.staff_id", "promoted_staff_rewards.staff_id", "likeability_serifs.staff_id", "scenarios.staffs"],
    "equipments": ["promoted_staff_rewards.equipment_id"],
    "challenges": ["explorable_points.unlocked_challenge_id", "calendar_event_pools.unlocked_challenge_id"],
    "challenge_events": ["challenges.challenge_event_id", "scenarios.event_id"],
    "calendar_events": ["calendar_event_pools.calendar_event_id"],
    "areas": ["franchises.area_id"],
    "login_bonuses": ["login_bonus_pools.login_bonus_id"],
    "likeabilities": ["scenarios.likeability_id"],
    "scenario_main_chapters": ["scenarios.main_chapter_id"],
    "scenarios": ["staffs.join_scenario_id", "challenge_events.opening_scenario_id"],
    "scenario_triggers": ["scenarios.scenario_trigger_ids"],
}
PERCENT = ["gacha_events.s1_rate", "gacha_events.s2_rate", "gacha_events.s3_rate", "gacha_events.s1_last_rate",
           "gacha_events.s2_last_rate", "gacha_events.s3_last_rate", "gacha_events.pickup_percentage",
           "explorable_points.treasure_rate", "exploration_reward_rate_pools.dropped_percentage",
           "equipment_glue_rates.percentage", "trend_percentages.percentage", "weather_tables.shine_percentage",
           "weather_tables.rain_percentage", "general.success_percentage_with_orb", "general.equipment_skill_percentage",
           "areas.position_x", "areas.position_y", "franchises.position_x", "franchises.position_y"]


def number(line, column, cell, words):
    if re.fullmatch(r"-?\d+", cell):
        value = int(cell)
        if abs(value) < 2**31:
            return value
    enum, dot, word = cell.rpartition(".")
    value = enums().get(enum if dot else words, {}).get(word)
    if value is None:
        raise line.fault(f'{column}: "{cell}" is no number' + (f" and no {enum or words}" if enum or words else ""))
    return value


def value(line, table, column, kind):
    cell, words = line.get(column, "").strip(), WORDS.get(f"{table}.{column}")
    inner = kind[5:-1] if kind.startswith("List<") else None
    if inner:
        cells = [part.strip() for part in cell.split(",") if part.strip()]
        return [part if inner == "std::string" else number(line, column, part, words) for part in cells]
    return cell if kind == "std::string" or not cell and EMPTY[kind] == "" else number(line, column, cell or "0", words)


class Table(list):
    """Rows as the game reads them, beside the lines of the sheet they come from."""

    def __init__(self, name):
        super().__init__()
        self.name, self.lines = name, []

    def add(self, line, **columns):
        row = {name: [] if kind.startswith("List<") else EMPTY[kind] for name, kind in tables()[self.name].items()}
        self.append({**row, **columns})
        self.lines.append(line)


def sheet(name):
    """A table as its sheet has it."""
    columns, table = tables()[name], Table(name)
    for line in sheets.read(f"tables/{name}.tsv"):
        known = [*columns, *BESIDE.get(name, ()), *(f"{part}.{language}" for part in TEXTS.get(name, ()) for language in ("ja", "en"))]
        unknown = [head for head in line if head not in known]
        if unknown:
            raise line.fault(f'there is no column "{unknown[0]}" in this table')
        table.add(line, **{column: value(line, name, column, kind) for column, kind in columns.items() if column in line})
    return table


# Columns of sheets that other rows are made from.
BESIDE = {name: ["picture"] for name in ("foods", "items", "equipments", "skills", "calendar_events", "currencies", "currency_shops")}
BESIDE["staffs"] = ["health", "ability1", "ability2", "ability3"]
BESIDE["likeability_serifs"] = ["voice", "face"]


def load():
    """All tables by name, with their lines, the texts of the game by key, and the stories by asset."""
    from . import checks, derived, stories
    made = {name: sheet(name) for name in tables() if (CONTENT / f"tables/{name}.tsv").exists()}
    derived.complete(made)
    missing = [name for name in tables() if name not in made]
    if missing:
        raise Fault(f"content/tables/{missing[0]}.tsv: this table is missing")
    for table in made.values():
        check_ids(table)
    check_names(made)
    checks.check(made)
    common = texts.read()
    words = words_of(made, common)
    for key in sorted(words.keys() & common.keys()):
        raise Fault(f"content/texts: {key} stands in a table, too")
    told, lines = stories.read(made, common)
    return made, {**words, **common, **lines}, told


def check_ids(table):
    seen = set()
    for row, line in zip(table, table.lines):
        if row["id"] in seen:
            raise line.fault(f"{table.name} has the id {row['id']} twice")
        seen.add(row["id"])


def cells(made, column):
    table, column = column.split(".")
    for row, line in zip(made[table], made[table].lines):
        for cell in row[column] if isinstance(row[column], list) else [row[column]]:
            yield line, column, cell


def check_names(made):
    for target, columns in NAMES.items():
        ids = {row["id"] for row in made[target]}
        for name in columns:
            for line, column, cell in cells(made, name):
                if cell and cell not in ids:
                    raise line.fault(f"{column} {cell} names no row of {target}")
    for name in PERCENT:
        for line, column, cell in cells(made, name):
            if not 0 <= cell <= 100:
                raise line.fault(f"{column} {cell} is no percentage")


def words_of(made, common):
    """The texts of all rows. `common`: those that no single row owns."""
    words = {}
    for table, parts in TEXTS.items():
        for row, line in zip(made[table], made[table].lines):
            for part, keys in parts.items():
                if f"{part}.ja" not in line and f"{part}.en" not in line:
                    continue
                pair = texts.check(line, f"{table} {row['id']}, {part},", line.get(f"{part}.ja"), line.get(f"{part}.en"))
                if table == "skills":
                    pair = [filled(text, row, made) for text in pair]
                for key in keys:  # a character has the name of the first of its staff
                    if words.setdefault(key.format(**row), tuple(pair)) != tuple(pair) and "{character_id}" not in key:
                        raise line.fault(f"another row has the text {key.format(**row)}")
    for row in made["staffs"]:
        name, item = words[f"staff_name_{row['id']}"], row["spirit_item_id"]
        words[f"item_name_{item}"] = tuple(text.replace("${name}", one) for text, one in zip(common["spirit_name"], name))
        words[f"item_desc_{item}"] = common["spirit_desc"]
        words.setdefault(f"scenario_name_{row['asset_id'][:4]}000", name)
    for row in made["staff_costumes"]:
        words[f"item_desc_{row['item_id']}"] = common["outfit_desc"]
    for row in made["decoration_bonuses"]:
        words[f"decoration_bonus_skill_description_{row['id']}"] = words[f"staff_skill_desc_{row['skill_id']}"]
    for row, line in zip(made["likeability_serifs"], made["likeability_serifs"].lines):
        label = common.get(f"voice_{line['voice']}")
        if not label:
            raise line.fault(f'content/texts has no "voice_{line["voice"]}", the title of this voice')
        words[f"voice_label_{row['voice_asset']}"] = label
    return words


def filled(text, skill, made):
    """The lines of skills are shown as they stand: the numbers are written in here."""
    points = 2 <= skill["skill_type"] <= 20
    condition = next((row["values"] for row in made["skill_conditions"] if row["id"] == skill["skill_condition_id"]), [])
    count = condition[0] if condition else 0
    return text.replace("${value}", f"{skill['effect_value'] / (1 if points else 100):g}").replace("${count}", str(count))
