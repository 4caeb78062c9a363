"""Small broken sheets: the builder must refuse each, with file and line."""
import re
import sys
import unittest
from pathlib import Path
from unittest import mock

ROOT = Path(__file__).parents[2]
sys.path.insert(0, str(ROOT / "content"))
import build  # noqa: E402
from jobs import Fault  # noqa: E402
from master import rows, sheets, stories  # noqa: E402
from master.wanted import wanted  # noqa: E402

# A sheet, a column of its last line, what is written there, and what the complaint must say.
MISTAKES = [
    ("tables/areas.tsv", "unlocked_item_count", "2", "areas.tsv:{line}: no ticket 16002 is left for this country"),
    ("tables/food_crafts.tsv", "base_item_id", "39999", "food_crafts.tsv:{line}: base_item_id 39999 names no row of items"),
    ("tables/equipment_skill_pools.tsv", "skill_id", "19", "nobody and nothing has this skill"),
    ("tables/exploration_treasure_pools.tsv", "item_id", "31026", "equipments 27: there is no way to get the item 31027"),
    ("tables/explorable_points.tsv", "treasure_rate", "250", "explorable_points.tsv:{line}: treasure_rate 250 is no percentage"),
    ("tables/foods.tsv", "category", "Japnese", 'foods.tsv:{line}: category: "Japnese" is no number and no FoodCategory'),
    ("tables/foods.tsv", "name.en", "", "foods.tsv:{line}: items 30083, name, has no text in English"),
    ("tables/foods.tsv", "id", "1", "foods.tsv:{line}: foods has the id 1 twice"),
    ("tables/filter_settings.tsv", "type", "FridayFood", "filter_settings.tsv:{line}: no dish passes this filter"),
    ("tables/gacha_events.tsv", "s1_rate", "99", "gacha_events.tsv:{line}: the ordinary rates of a draw come to"),
    ("tables/likeability_serifs.tsv", "likeability_level", "3", "bond_levels.tsv:7: this level brings nothing with the staff [22, 26]"),
    ("tables/promoted_staff_rewards.tsv", "equipment_id", "28", "promoted_staff_rewards.tsv:{line}: skill"),
    ("tables/scenario_main_chapters.tsv", "chapter_number", "1", "chapters.tsv:{line}: another row has the text main_chapter_title_1"),
    ("tables/scenarios.tsv", "asset_id", "no_story", "scenarios.tsv:{line}: there is no story"),
    ("texts/shop.tsv", "en", "Tenth draw, ${count}", "shop.tsv:{line}: ui_shop_no_money has other places"),
]

# Directions and lines of a story in which Mocha stands in the kitchen, and what the complaint must say.
STORY_MISTAKES = [
    ("[sings mocha]", 'nobody knows how to "sings"'),
    ("[scene kitchn]", 'there is no place "kitchn"'),
    ("[scene kitchen, ran]", 'a scene has no "ran"'),
    ("[sound bel]", 'there is no sound "bel"'),
    ("[dish stone soup]", 'there is no dish "stone soup"'),
    ("[picture cookies]", 'the picture set has no "cookies"'),
    ("[fades mocha]", "missing a required argument: 'percent'"),
    ("[moves mocha, left]", '"left" is no number'),
    ("[hops yuzu]", "yuzu is not there"),
    ("[away]", "there is nothing in the middle"),
    ("[light]", "it is light already"),
    ("mocha | hungry | はい。 | Yes.", 'there is no face "hungry"'),
    ("the moon | outside | はい。 | Yes.", 'nobody is called "the moon"'),
    ("mocha | smile | はい。", "a line has a speaker, a face, Japanese and English"),
]


def broken(sheet, column, cell):
    """The lines of a sheet as they are, but with one cell of the last line changed."""
    read = sheets.read

    def instead(path):
        lines = read(path)
        if str(path) == sheet:
            lines[-1][column] = cell
        return lines

    return mock.patch.object(sheets, "read", instead)


class Mistakes(unittest.TestCase):
    def test_content_is_whole(self):
        made, words, _ = rows.load()
        self.assertEqual([30001, 41001], [made["foods"][0]["item_id"], made["staffs"][0]["spirit_item_id"]])
        self.assertEqual(("お客さんが20%ゆっくり待ってくれる", "Guests lose patience 20% slower"), words["staff_skill_desc_6"])
        named = {(key, file.name) for file in (ROOT / "src").rglob("*.*") for key in re.findall(r'"((?:ui|def)_[a-z0-9_]+)"', file.read_text())}
        self.assertEqual([], sorted(one for one in named if not any(word.startswith(one[0]) for word in words)))

    def test_all_that_is_named_is_made(self):
        out = Path("/out")
        there = {str(file.relative_to(out)) for job in build.all_jobs(out) for file in job.outputs}
        made, _, told = rows.load()
        named = {f"{one.bundle}/{one.name}.png" for one in wanted()}
        named |= {f"serif_{row['voice_asset'].split('_')[0]}/{row['voice_asset']}.ogg" for row in made["likeability_serifs"]}
        named |= {f"login_bonus_{voice.split('_')[0]}/login_bonus_{voice}.ogg" for row in made["login_bonuses"] for voice in row["voices"]}
        for one in (action for story in told.values() for page in story["StoryRecords"] for action in page["Actions"]):
            named |= {{stories.MUSIC: "scenario_bgm_{BaseAsset}/{BaseAsset}.ogg", stories.SOUND: "scenario_se/{BaseAsset}.ogg"}
                      .get(one["Command"], "scenario_se/bell.ogg").format(**one)}
        self.assertEqual([], sorted(name for name in named if f"assets/{name}" not in there))

    def test_each_is_found(self):
        for sheet, column, cell, complaint in MISTAKES:
            with self.subTest(sheet=sheet, column=column):
                number = sheets.read(sheet)[-1].place.rsplit(":")[-1]
                with broken(sheet, column, cell), self.assertRaises(Fault) as found:
                    rows.load()
                self.assertIn(complaint.format(line=number), str(found.exception))

    def test_each_mistake_of_a_story_is_found(self):
        made, words, _ = rows.load()
        line = sheets.Line()
        line.place = "content/stories/soup.txt:7"
        for text, complaint in STORY_MISTAKES:
            story = stories.Story(10999, made, words)
            stories.tell(story, "[scene kitchen]", line)
            stories.tell(story, "mocha | smile | はい。 | Yes.", line)
            with self.subTest(text=text), self.assertRaises(Fault) as found:
                stories.tell(story, text, line)
            self.assertIn(f"{line.place}: ", str(found.exception))
            self.assertIn(complaint, str(found.exception))

    def test_stories_use_all_that_the_stage_can_do(self):
        _, _, told = rows.load()
        used = {action["Command"] for story in told.values() for page in story["StoryRecords"] for action in page["Actions"]}
        self.assertEqual({*range(1, 31)} - {17}, used)


if __name__ == "__main__":
    unittest.main()
