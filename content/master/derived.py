"""Rows that follow from others: nobody has to write them twice."""
from datetime import datetime, timedelta, timezone

from . import sheets
from .rows import Table
from .schema import enums

RANKS = range(1, 7)
POSES = "normal", "cheer"
FACES = "normal", "smile", "blush", "delicious", "surprise", "worry"
ABILITIES = {1: ("japanese_food", "western_food", "oriental_food"), 2: ("hospitality", "popularity", "catering"),
             3: ("mind", "technique", "power")}
LAST = 2**31 - 1  # the game knows no later time


def complete(made):
    item = enums()["ItemType"]
    for name, kind, first in (("foods", "Food", 30000), ("equipments", "Equipment", 31000), ("decorations", "Decoration", 33000)):
        for row, line in zip(made[name], made[name].lines):
            row["item_id"] = first + row["id"]
            made["items"].add(line, id=row["item_id"], rarity=row.get("rarity", 1), type=item[kind])
    for row, line in zip(made["staff_costumes"], made["staff_costumes"].lines):
        made["items"].add(line, id=row["item_id"], rarity=1, type=item["StaffCostume"])
    for name in ("initial_items", "login_bonus_pools", "exploration_treasure_pools"):
        kinds = {row["id"]: row["type"] for row in made["items"]}
        for row in made[name]:
            row["item_type"] = kinds.get(row["item_id"], 0)
    staff(made, item["Spirit"])
    pictures(made)
    voices(made)
    bonds(made)
    festivals(made)


def festivals(made):
    """They come round every year, each time with tasks of their own."""
    dates = "started_at", "finished_at", "received_finished_at"
    events = {row["id"]: row for row in made["challenge_events"]}
    for task in made["challenges"]:
        if task["challenge_event_id"]:
            task.update({date: events[task["challenge_event_id"]][date] for date in dates})
    for name in "challenge_events", "challenges", "news_popups":
        table = made[name]
        for row, line in [(row, line) for row, line in zip(table, table.lines) if row["finished_at"]]:
            for years in range(1, 20):
                again = {date: later(row[date], years) for date in dates if date in row}
                if max(again.values()) > LAST:
                    break
                ids = {key: row[key] + 1000 * years for key in ("id", "challenge_event_id") if key in row}
                table.add(line, **{**row, **again, **ids})


def later(seconds, years):
    day = datetime.fromtimestamp(seconds, timezone(timedelta(hours=9)))
    return int(day.replace(year=day.year + years).timestamp())


def staff(made, spirit):
    parameters = made["staff_parameters"] = Table("staff_parameters")
    for row, line in zip(made["staffs"], made["staffs"].lines):
        row["spirit_item_id"], row["staff_costume_item_id"] = 41000 + row["id"], 35000 + 10 * row["id"]
        made["items"].add(line, id=row["spirit_item_id"], rarity=1, type=spirit)
        columns = ("health", "ability1", "ability2", "ability3")
        if not all(line.get(column, "").isdigit() for column in columns):
            raise line.fault("health and the three abilities must be numbers")
        health, *abilities = (int(line[column]) for column in columns)
        for rank in RANKS:
            grown = 1 + max(0, rank - row["initial_rarity"]) / 4
            values = {name: round(value * grown) for name, value in zip(ABILITIES[row["job_type"]], abilities)}
            parameters.add(line, id=row["id"] * 10 + rank, staff_id=row["id"], rarity=rank, max_hp=round(health * grown), **values)


def pictures(made):
    """Everybody has the same poses and faces."""
    table = made["staff_pictures"] = Table("staff_pictures")
    for row, line in zip(made["staffs"], made["staffs"].lines):
        for pose in POSES:
            for priority, face in enumerate(FACES, 1):
                table.add(line, id=len(table) + 1, staff_id=row["id"], costume_id=row["asset_id"], face_id=face,
                          priority=priority, standing_id=pose)


def voices(made):
    """What somebody says, with a clip of their voice. The first line of each clip stands in the collection."""
    assets, known = {row["id"]: row["asset_id"] for row in made["staffs"]}, set()
    for row, line in zip(made["likeability_serifs"], made["likeability_serifs"].lines):
        if line["face"] not in FACES:
            raise line.fault(f'there is no face "{line["face"]}"')
        row["voice_asset"] = f"{assets.get(row['staff_id'])}_{line['voice']}"
        row["voice_collection"] = int(row["voice_asset"] not in known)
        known.add(row["voice_asset"])
        row["face_ids"], row["face_times"], row["standing_id"] = [line["face"]], [0], POSES[0]


def bonds(made):
    """Every character goes the same road of bonds."""
    levels, parameters = Table("likeabilities"), Table("likeability_parameters")
    steps = sheets.read("tables/bond_levels.tsv")
    numbers = lambda cell: [int(part) for part in cell.split(",") if part]
    stories = {row["likeability_id"] for row in made["scenarios"]}  # a thing would hide them
    lines = {(row["staff_id"], row["likeability_level"]) for row in made["likeability_serifs"]}
    for character in sorted({row["character_id"] for row in made["staffs"]}):
        staffs = [row["id"] for row in made["staffs"] if row["character_id"] == character]
        for line in steps:
            level = int(line["likeability_level"])
            number = character * 100 + level
            things, counts = ("", "") if number in stories else (line["reward_item_ids"], line["reward_item_counts"])
            if level > 1 and not (things or line["health"] or number in stories or all((staff, level) in lines for staff in staffs)):
                raise line.fault(f"this level brings nothing with the staff {staffs}")
            levels.add(line, id=number, character_id=character, likeability_level=level, version=1,
                       required_value=int(line["required_value"]), reward_item_ids=numbers(things), reward_item_counts=numbers(counts))
    parameters.add(steps[0], id=1, likeability_level=0)  # what each level adds is shown as the difference to the row before
    for line in steps:
        if line["health"]:
            parameters.add(line, id=len(parameters) + 1, likeability_level=int(line["likeability_level"]), max_hp=int(line["health"]))
    made["likeabilities"], made["likeability_parameters"] = levels, parameters
