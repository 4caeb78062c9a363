"""Music, jingles, effects and voices. What the interface and the scenes need is built in; stories' sounds and all
voices come in bundles. README.md says how the sources are written."""
import re
from dataclasses import asdict

from jobs import Job

from . import mix, voice
from .band import HERE

BAND = HERE / "instruments.txt"
# Effects that stories may ask for by name.
STORY_EFFECTS = ("knock surprise idea steps sparkle tumble stomach summon guest bell cross coin done cook chest "
                 "chest_open gift boost_heart whoosh").split()
# Where each mood of a voice is heard; {a} is the member's asset id.
VOICES = {
    "title": ["voice_title_call_{a}/title_call_{a}"],
    "login": ["login_bonus_{a}/login_bonus_{a}_1"],
    "login_2": ["login_bonus_{a}/login_bonus_{a}_2"],
    "join": ["voice_join_{a}/join_{a}"],
    "bazaar": ["voice_bazaar_{a}/bazaar_{a}"],
    "deck": ["deck_voice/deck_voice_{a}"],
    "promote": ["promote_voice/promote_voice_{a}"],
    "begin": ["sales_voice/sales_voice_{a}_begin"],
    "report": ["sales_voice/sales_voice_{a}_report"],
    "tired": ["sales_voice/sales_voice_{a}_tired", "serif_{a}/{a}_tired"],
    "greeting": ["serif_{a}/{a}_greeting"],
    "joy": ["serif_{a}/{a}_joy", "part_voice_{a}/{a}_9"],
    # A line of a story: 1 to 6 go with the faces normal, smile, blush, delicious, surprise, worry.
    "talk_1": ["serif_{a}/{a}_talk_1", "part_voice_{a}/{a}_1"],
    "smile": ["part_voice_{a}/{a}_2"],
    "blush": ["part_voice_{a}/{a}_3"],
    "delicious": ["part_voice_{a}/{a}_4"],
    "surprise": ["serif_{a}/{a}_surprise", "part_voice_{a}/{a}_5"],
    "worry": ["part_voice_{a}/{a}_6"],
    "talk_2": ["serif_{a}/{a}_talk_2", "part_voice_{a}/{a}_7"],
    "talk_3": ["serif_{a}/{a}_talk_3", "part_voice_{a}/{a}_8"],
}
TITLE_CALLER = "mocha"  # who calls the title when nobody else may


def music(built_in, assets):
    for tune in sorted((HERE / "tunes").glob("*.tune")):
        kind, _, name = tune.stem.partition("_")
        to = assets / f"scenario_bgm_{name}/{name}.ogg" if kind == "story" else built_in / f"music_{tune.stem}.ogg"
        yield Job(f"sound/music_{tune.stem}", [tune, BAND], [to], mix.make_music)


def effects(built_in, assets):
    text = "\n".join(line for line in (HERE / "effects.txt").read_text().splitlines() if line and line[0] != "#")
    for block in re.split(r"\n(?=\w)", text):
        head, *lines = block.splitlines()
        name, tempo, level, moment = head.split(None, 3)
        outputs = [built_in / f"{name}.ogg"]
        if name in STORY_EFFECTS:
            outputs.append(assets / f"scenario_se/{name}.ogg")
        yield Job(f"sound/{name}", [BAND], outputs, mix.make_effect,
                  [float(tempo), float(level), name.startswith("jingle"), "(loop)" in moment,
                   [line.split(None, 1) for line in lines]])


def voices(built_in, assets):
    for member in voice.MEMBERS.values():
        for name, places in VOICES.items():
            outputs = [assets / (place.format(a=member.asset) + ".ogg") for place in places]
            if name == "title" and member.id == TITLE_CALLER:
                outputs.append(built_in / "voice_title.ogg")
            yield Job(f"sound/voice_{member.id}_{name}", [], outputs, mix.make_voice,
                      [asdict(member), asdict(voice.MOODS[name])])


def jobs(out):
    where = out / "builtin/sound", out / "assets"
    return [*music(*where), *effects(*where), *voices(*where)]
