"""From the scripts in stories/ to the pages that the game plays, and their texts.

A page is a list of actions that begin together. Who speaks comes on the stage by themselves; those who stay silent
step back into the shade, and the one silent for longest gives up their place for a fourth."""
import re
from itertools import takewhile

from jobs import CONTENT

from . import texts
from .sheets import Line

LINE, ENTER, LEAVE, NAME, FACE, BLACK, MUSIC, SOUND, BACKGROUND, SWAP, AMBIENT, QUIET, SHADE, VOICE = (
    1, 2, 3, 4, 5, 9, 10, 11, 12, 14, 16, 18, 23, 25)
LEFT, RIGHT, CENTER = 1, 2, 3
FACES = "normal", "smile", "blush", "delicious", "surprise", "worry"
IN, OUT = 2, 4  # fades of music and weather


def action(command, place=CENTER, **members):
    return {"Command": command, "PositionType": place, **members}


class Story:
    def __init__(self, number, cast):
        self.id, self.cast, self.texts, self.pages = number, cast, {}, []
        self.places, self.spoke, self.next = {}, [], []  # asset -> place; the last to speak at the end
        self.music = self.weather = self.background = None
        self.alone = False  # only one speaks in this scene: they stand in the middle

    def scene(self, background, *others):
        """[scene street_evening, rain, music calm]: the first is there at once, others come out of the dark."""
        change = self.background is not None
        if change:
            self.pages.append({"AutoPlay": True, "Actions": [action(BLACK, IntValue=1)]})
            gone = [action(LEAVE, place, IntValue=2, IntValue2=side(place)) for place in self.places.values()]
            self.pages.append({"AutoPlay": True, "Actions": [*gone, action(BACKGROUND, StringValue=background)]})
            self.places, self.spoke = {}, []
            self.next.append(action(BLACK, IntValue=2))
        else:
            self.next.append(action(BACKGROUND, StringValue=background))
        self.background = background
        weather = next((word for word in others if word in ("rain", "rain_room")), None)
        if weather != self.weather:
            self.next.append(action(AMBIENT, IntValue=IN, BaseAsset=weather) if weather else action(QUIET, IntValue=OUT))
            self.weather = weather
        for word in others:
            if word.startswith("music ") and word[6:] != self.music:
                self.music = word[6:]
                self.next.append(action(MUSIC, IntValue=IN, BaseAsset=self.music))

    def sound(self, name):
        self.next.append(action(SOUND, BaseAsset=name))

    def leaves(self, who):
        asset = self.cast[who]["asset_id"]
        place = self.places.pop(asset)
        self.spoke.remove(asset)
        self.pages.append({"AutoPlay": True, "Actions": self.next + [action(LEAVE, place, IntValue=1, IntValue2=side(place))]})
        self.next = []

    def says(self, who, face, pair):
        person, key = self.cast[who], f"{len(self.texts) + 1:03}"
        asset = person["asset_id"]
        actions, self.next = self.next, []
        if asset not in self.places:
            actions += self.enter(person)
        place = self.places[asset]
        if self.spoke[-1:] != [asset]:
            actions.append(action(SHADE, place, IntValue=0))
        if self.spoke and self.spoke[-1] != asset and self.spoke[-1] in self.places:
            actions.append(action(SHADE, self.places[self.spoke[-1]], IntValue=2))
        self.spoke = [other for other in self.spoke if other != asset] + [asset]
        actions += [action(FACE, place, BaseAsset=asset, StandingAsset="cheer" if face == "delicious" else "normal", FaceAsset=face),
                    action(VOICE, IntValue=1, StringValue=f"{asset}_{FACES.index(face) + 1}"),
                    action(LINE, place, TextKey=key)]
        self.pages.append({"Actions": actions})
        self.texts[f"sc_{self.id}_{key}"] = pair

    def enter(self, person):
        taken = list(self.places.values())
        free = [place for place in ((CENTER,) if self.alone else (LEFT, RIGHT, CENTER)) if place not in taken]
        command = ENTER if free else SWAP
        if free:
            place = free[0]
        else:
            place = self.places.pop(self.spoke.pop(0))
        self.places[person["asset_id"]] = place
        return [action(command, place, IntValue=1, IntValue2=side(place)),
                action(NAME, place, IntValue=1, TextKey=f"character_name_{person['character_id']}")]

    def end(self):
        if self.next:
            self.pages.append({"AutoPlay": True, "Actions": self.next})
        return {"ScenarioId": self.id, "IsBubbleChat": False, "StoryRecords": self.pages}


def side(place):
    return 2 if place == RIGHT else 1


def numbered(file):
    return list(enumerate((CONTENT / "stories" / file).read_text().splitlines(), 1))


def first_days():
    """The stories of the tutorial: name -> number and script."""
    found = {}
    for number, text in numbered("tutorial.txt"):
        if name := re.fullmatch(r"\[story (tutorial_([a-z]+)(\d+))\]", text):
            script = []
            found[name[1]] = 90000 + 100 * (name[2] == "scene") + int(name[3]), script
        elif text and not text.startswith("#"):
            script.append((number, text))
    return found


def read(made):
    """The pages of every story by the name of its asset, and all their texts."""
    cast = {}
    for row, line in zip(made["staffs"], made["staffs"].lines):
        cast.setdefault(line["name.en"].lower(), row)
    told, words = {}, {}

    def play(name, id, script, file):
        story = Story(id, cast)
        for at, (number, text) in enumerate(script):
            if at == 0 or text.startswith("[scene"):
                following = takewhile(lambda other: not other[1].startswith("[scene"), script[at + text.startswith("[scene"):])
                story.alone = len({other.split(" | ")[0] for _, other in following if " | " in other}) == 1
            place = Line()
            place.place = f"content/stories/{file}:{number}"
            if text.strip() and not text.startswith("#"):
                tell(story, text, place)
        told[name] = story.end()
        words.update(story.texts)

    for row, line in zip(made["scenarios"], made["scenarios"].lines):
        file = f"{row['asset_id']}.txt"
        if not (CONTENT / "stories" / file).exists():
            raise line.fault(f"there is no story content/stories/{file}")
        play(row["asset_id"], 10000 + row["id"], numbered(file), file)
    for name, (id, script) in first_days().items():
        play(name, id, script, "tutorial.txt")
    return told, words


def tell(story, text, line):
    direction = re.fullmatch(r"\[(\w+) (.+)\]", text)
    if direction:
        word, rest = direction.groups()
        if word not in ("scene", "sound", "leaves"):
            raise line.fault(f'nobody knows how to "{word}"')
        if word == "leaves" and story.cast.get(rest, {}).get("asset_id") not in story.places:
            raise line.fault(f"{rest} is not there")
        getattr(story, word)(*rest.split(", "))
        return
    parts = text.split(" | ")
    if len(parts) != 4 or parts[0] not in story.cast or parts[1] not in FACES:
        raise line.fault("a line has a speaker, a face, Japanese and English")
    story.says(parts[0], parts[1], texts.check(line, "the line", *parts[2:]))
