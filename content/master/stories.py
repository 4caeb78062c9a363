"""From the scripts in stories/ to the pages that the game plays, and their texts.

A page is a list of actions that begin together. Who speaks comes on the stage by themselves; those who stay silent
step back into the shade, and the one silent for longest gives up their place for a fourth. The text window comes with
the first words."""
import re
from importlib import import_module
from inspect import signature
from itertools import takewhile

from jobs import CONTENT, Fault

from . import texts
from .sheets import Line

(LINE, ENTER, LEAVE, NAME, FACE, DISH, AWAY, FLIP, BLACK, MUSIC, SOUND, BACKGROUND, PICTURE, SWAP, HOP, AMBIENT) = range(1, 17)
(QUIET, OPACITY, WINDOW, CAMERA, OUTSIDE, SHADE, OFFSET, VOICE, SHAKE, SEPIA, DARK, WHITE, PHOTO) = range(18, 31)
LEFT, RIGHT, CENTER = 1, 2, 3
FACES = "normal", "smile", "blush", "delicious", "surprise", "worry"
SIZES = {"": 0, "soft": 1, "loud": 3}
IN, OUT = 2, 4  # fades of music and weather
COVERS = {"": (1, 2), "curtain": (4, 5), "later": (6, 7)}  # what goes over the stage and off it while a scene changes
FACE_OF = {LEFT: 2, CENTER: 3, RIGHT: 4}  # for the camera
# All that may stand in brackets; each is a method of Story.
WORDS = ("scene sound leaves looks turns hops fades moves near far shakes"
         " dish picture photo away pause dark white light flash bubbles").split()  # fmt: skip


def action(command, place=CENTER, **members):
    return {"Command": command, "PositionType": place, **members}


def known(maker, name):
    """What the makers of pictures and sounds have. Not imported above, or a picture drawn another way would mean new tables."""
    return getattr(import_module(maker), name)


def thing(line, name):
    """A picture of the set, or of our own signs."""
    if name not in known("pictures.icons", "names")() and name not in known("pictures.signs", "OWN"):
        raise line.fault(f'the picture set has no "{name}"')
    return name


class Story:
    def __init__(self, number, made, words):
        self.id, self.words, self.texts, self.pages = number, words, {}, []
        self.cast, self.dishes = {}, {line["name.en"].lower(): row["id"] for row, line in zip(made["foods"], made["foods"].lines)}
        for row, line in zip(made["staffs"], made["staffs"].lines):
            self.cast.setdefault(line["name.en"].lower(), row)
        self.line = None  # where in the script we are
        self.places, self.spoke, self.next = {}, [], []  # asset -> place; the last to speak at the end
        self.music = self.weather = self.background = self.lit = self.cover = None
        self.faint, self.turned, self.moved = set(), set(), set()  # assets; places that are not where they were
        self.window = self.zoomed = self.shown = self.sepia = self.in_bubbles = False
        self.alone = False  # only one comes in this scene: they stand in the middle

    # ---- directions

    def scene(self, background, *others):
        """[scene street_evening, rain, music calm]: the first is there at once, others come out of the dark."""
        if background not in known("pictures.scenery", "PLACES"):
            raise self.line.fault(f'there is no place "{background}"')
        cover, weather, music, sepia = "", None, self.music, False
        for word in others:
            if word in COVERS and self.background:
                cover = word
            elif word in ("rain", "rain_room"):
                weather = word
            elif word == "memory":
                sepia = True
            elif word.startswith("music ") and (CONTENT / f"sound/tunes/story_{word[6:]}.tune").exists():
                music = word[6:]
            else:
                raise self.line.fault(f'a scene has no "{word}"' + (" at the beginning" if word in COVERS else ""))
        if self.background:  # all go while it grows dark, so that the dark is short
            leave = [action(LEAVE, place, IntValue=1, IntValue2=side(place)) for place in self.places.values()]
            far = [action(CAMERA, IntValue=1)] if self.zoomed else []
            self.page(action(BLACK, IntValue=COVERS[cover][0]), *self.show_window(False), *self.clear(), *leave, *far)
            self.places, self.spoke, self.lit, self.zoomed = {}, [], None, False
            self.faint, self.turned = set(), set()
            self.next.append(action(BLACK, IntValue=COVERS[cover][1]))
        self.next.append(action(BACKGROUND, StringValue=background))
        if sepia != self.sepia:
            self.next.append(action(SEPIA, IntValue=1 if sepia else 2))
        if weather != self.weather:
            self.next.append(action(AMBIENT, IntValue=IN, BaseAsset=weather) if weather else action(QUIET, IntValue=OUT))
        if music != self.music:
            self.next.append(action(MUSIC, IntValue=IN, BaseAsset=music))
        self.background, self.weather, self.music, self.sepia = background, weather, music, sepia

    def sound(self, name):
        if name not in known("sound", "STORY_EFFECTS"):
            raise self.line.fault(f'there is no sound "{name}"')
        self.next.append(action(SOUND, BaseAsset=name))

    def leaves(self, who):
        place = self.place(who)
        self.page(action(LEAVE, place, IntValue=1, IntValue2=side(place)))
        self.forget(self.cast[who]["asset_id"])

    def looks(self, who, face):
        self.page(*self.come(who), *self.light_on(self.cast[who]["asset_id"]), self.face(who, face))

    def fades(self, who, percent):
        begin = self.come(who)
        asset = self.cast[who]["asset_id"]
        if begin:
            begin += [action(SHADE, self.places[asset]), self.face(who, "normal")]
        (self.faint.discard if percent == "100" else self.faint.add)(asset)
        self.page(*begin, action(OPACITY, self.places[asset], IntValue=self.number(percent)))

    def turns(self, who):
        place, asset = self.place(who), self.cast[who]["asset_id"]
        self.turned ^= {asset}
        self.next = [one for one in self.next if (one["Command"], one["PositionType"]) != (FLIP, place)]  # of who comes in
        self.next.append(action(FLIP, place, IntValue=int(asset in self.turned)))

    def hops(self, who):
        self.next.append(action(HOP, self.place(who)))

    def moves(self, who, right, up="0"):
        self.next += [one for one in self.come(who) if one["Command"] != OFFSET]
        place = self.place(who)
        self.moved.add(place)
        self.next.append(action(OFFSET, place, FloatValue=self.number(right), FloatValue2=self.number(up)))

    def near(self, who):
        self.next.append(action(CAMERA, IntValue=FACE_OF[self.place(who)], FloatValue=1.4))
        self.zoomed = True

    def far(self):
        self.next.append(action(CAMERA, IntValue=1))
        self.zoomed = False

    def shakes(self):
        self.next.append(action(SHAKE, IntValue=1, IntValue2=30, FloatValue=20))

    def dish(self, name):
        if name not in self.dishes:
            raise self.line.fault(f'there is no dish "{name}"')
        self.show(action(DISH, BaseAsset=str(self.dishes[name])))

    def picture(self, name):
        self.show(action(PICTURE, BaseAsset=thing(self.line, name)))

    def photo(self, name):
        if name not in known("pictures.scenery", "PLACES"):
            raise self.line.fault(f'there is no place "{name}"')
        self.show(action(PHOTO, BaseAsset=f"photo_{name}", FloatValue=36, FloatValue2=36))

    def away(self):
        if not self.shown:
            raise self.line.fault("there is nothing in the middle")
        self.next += self.clear()

    def pause(self):
        self.page(*self.show_window(False))

    def dark(self):
        self.hide(DARK)

    def white(self):
        self.hide(WHITE)

    def light(self):
        if not self.cover:
            raise self.line.fault("it is light already")
        self.page(action(self.cover, IntValue=2))
        self.cover = None

    def flash(self):
        self.page(action(WHITE, IntValue=2))  # fades out, and so is white at once

    def bubbles(self):
        if self.pages or self.next:
            raise self.line.fault("bubbles are for a whole story: this must stand first")
        self.in_bubbles = True

    # ---- lines

    def says(self, who, face, pair):
        face, _, size = face.partition(", ")
        if size not in SIZES:
            raise self.line.fault(f'nobody speaks "{size}"')
        if self.cover:
            raise self.line.fault("nobody can read this: there must be [light] first")
        key = f"{len(self.texts) + 1:03}"
        if face == "outside":
            begin, place = [self.name(OUTSIDE, who), *self.light_on(None)], CENTER
            voice = self.voice(who, "normal") if who in self.cast else []
        else:
            begin = self.come(who)
            place = self.place(who)
            begin += [*self.light_on(self.cast[who]["asset_id"]), self.face(who, face)]
            voice = self.voice(who, face)
        line = action(LINE, place, TextKey=key, **({"IntValue": SIZES[size]} if size else {}))
        self.page(*self.show_window(True), *begin, *voice, line, wait=True)
        self.texts[f"sc_{self.id}_{key}"] = pair

    def name(self, command, who, place=CENTER):
        if who == "???":
            return action(command, place, IntValue=2)
        key = f"character_name_{self.cast[who]['character_id']}" if who in self.cast else f"guest_{who.replace(' ', '_')}"
        if who not in self.cast and key not in self.words:
            raise self.line.fault(f'nobody is called "{who}"; guests have their names in texts/stories.tsv')
        return action(command, place, IntValue=1, TextKey=key)

    def voice(self, who, face):
        return [action(VOICE, IntValue=1, StringValue=f"{self.cast[who]['asset_id']}_{FACES.index(face) + 1}")]

    def face(self, who, face):
        if face not in FACES:
            raise self.line.fault(f'there is no face "{face}"')
        asset = self.cast[who]["asset_id"]
        place = self.places[asset]
        between = place == CENTER and not self.alone  # no hand, and nothing in it, lies before a neighbour's face
        pose = "calm" if between else "cheer" if face == "delicious" else "normal"
        return action(FACE, place, BaseAsset=asset, StandingAsset=pose, FaceAsset=face)

    # ---- the stage

    def page(self, *actions, wait=False):
        """What was written before begins with it. Without words it goes on by itself."""
        actions, self.next = self.next + list(actions), []
        begun = [(one["Command"], one["PositionType"]) for one in actions]
        if len(set(begun)) < len(begun):
            raise self.line.fault("two of these directions cannot begin together: put a line or [pause] between them")
        self.pages.append({"Actions": actions} if wait else {"AutoPlay": True, "Actions": actions})

    def place(self, who):
        place = self.places.get(self.cast.get(who, {}).get("asset_id"))
        if not place:
            raise self.line.fault(f"{who} is not there")
        return place

    def come(self, who):
        """Comes in, unless they are there."""
        if who not in self.cast:
            raise self.line.fault(f'nobody is called "{who}"')
        asset = self.cast[who]["asset_id"]
        if asset in self.places:
            return []
        taken = [*self.places.values(), CENTER if self.shown else None]
        free = [place for place in ((CENTER,) if self.alone else (LEFT, RIGHT, CENTER)) if place not in taken]
        place = free[0] if free else self.places[self.spoke[0]]
        if self.in_bubbles and len(self.places) == 2:
            raise self.line.fault("bubbles are for two: they would hide a third, and nobody could tell who speaks")
        if not free:
            self.forget(self.spoke[0])
        self.places[asset] = place
        self.spoke.append(asset)
        begin = [action(OFFSET, place)] if place in self.moved else []
        self.moved.discard(place)
        if place != CENTER and not self.in_bubbles and known("pictures.cast", "BY_ASSET")[asset].get("side") != "left":
            self.turned.add(asset)  # else what they hold covers the face beside them
            begin.append(action(FLIP, place, IntValue=1))
        return [*begin, action(SWAP if not free else ENTER, place, IntValue=1, IntValue2=side(place)), self.name(NAME, who, place)]

    def forget(self, asset):
        del self.places[asset]
        self.spoke.remove(asset)
        self.faint.discard(asset)
        self.turned.discard(asset)
        self.lit = None if self.lit == asset else self.lit

    def light_on(self, asset):
        """Who speaks stands in the light, and whoever spoke before steps back. Shade would make the faint solid."""
        if asset == self.lit:
            return []
        change = [(one, shade) for one, shade in ((asset, 0), (self.lit, 2)) if one in self.places and one not in self.faint]
        self.lit = asset
        if asset:
            self.spoke.remove(asset)
            self.spoke.append(asset)
        return [action(SHADE, self.places[one], IntValue=shade) for one, shade in change]

    def show_window(self, show):
        if show == self.window or self.in_bubbles:
            return []
        self.window = show
        return [action(WINDOW, IntValue=1 if show else 2)]

    def show(self, what):
        if self.shown or CENTER in self.places.values():
            raise self.line.fault("the middle is taken: that comes before the third person, or after [away]")
        self.next.append(what)
        self.shown = True

    def clear(self):
        shown, self.shown = self.shown, False
        return [action(AWAY)] if shown else []

    def hide(self, cover):
        if self.cover:
            raise self.line.fault("there must be [light] first")
        self.page(action(cover, IntValue=1), *self.show_window(False))
        self.cover = cover

    def number(self, text):
        if not re.fullmatch(r"-?\d+", text):
            raise self.line.fault(f'"{text}" is no number')
        return int(text)

    def end(self):
        if self.cover:
            raise self.line.fault("the story ends in the dark: there must be [light]")
        if self.next:
            self.page()
        return {"ScenarioId": self.id, "IsBubbleChat": self.in_bubbles, "StoryRecords": self.pages}


def side(place):
    return 2 if place == RIGHT else 1


def numbered(file):
    return list(enumerate((CONTENT / "stories" / file).read_text().splitlines(), 1))


def first_days():
    """The stories of the tutorial: name -> number and script."""
    found = {}
    for number, text in numbered("tutorial.txt"):
        if name := re.fullmatch(r"\[story (tutorial_\w+)\]", text):
            if name[1] in found:
                raise Fault(f"content/stories/tutorial.txt:{number}: {name[1]} stands twice")
            script = []
            found[name[1]] = 90001 + len(found), script
        elif text and not text.startswith("#"):
            script.append((number, text))
    return found


def read(made, common):
    """The pages of every story by the name of its asset, and all their texts. `common`: texts that no row owns."""
    told, words = {}, {}

    def play(name, id, script, file):
        story = Story(id, made, common)
        for at, (number, text) in enumerate(script):
            if at == 0 or text.startswith("[scene"):
                following = takewhile(lambda other: not other[1].startswith("[scene"), script[at + text.startswith("[scene"):])
                story.alone = len(set(filter(None, (comes(other) for _, other in following)))) == 1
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


def comes(text):
    """Who, or what, comes on the stage with this line."""
    found = re.match(r"(\w+) \| (?!outside)|\[(?:looks|fades|dish|picture|photo) (\w+)", text)
    return found and (found[1] or found[2])


def tell(story, text, line):
    story.line = line
    if direction := re.fullmatch(r"\[(\w+)(?: (.+))?\]", text):
        word, rest = direction.groups()
        if word not in WORDS:
            raise line.fault(f'nobody knows how to "{word}"')
        method, parts = getattr(story, word), rest.split(", ") if rest else []
        try:
            signature(method).bind(*parts)
        except TypeError as error:
            raise line.fault(f"[{word}]: {error}") from None
        method(*parts)
        return
    parts = text.split(" | ")
    if len(parts) != 4:
        raise line.fault("a line has a speaker, a face, Japanese and English")
    story.says(parts[0], parts[1], texts.check(line, "the line", *parts[2:]))
