"""The band: reads a tune written as text (how: README.md) and knows who plays which note when.

Times are in eighths, keys are MIDI keys (60 = middle C), loudness is MIDI velocity."""
import re
from dataclasses import dataclass, field
from fractions import Fraction
from pathlib import Path

from jobs import Fault

HERE = Path(__file__).parent
STEP = dict(C=0, D=2, E=4, F=5, G=7, A=9, B=11)
CHORDS = {
    "": (0, 4, 7), "m": (0, 3, 7), "6": (0, 4, 7, 9), "m6": (0, 3, 7, 9), "7": (0, 4, 7, 10), "m7": (0, 3, 7, 10),
    "maj7": (0, 4, 7, 11), "dim": (0, 3, 6, 9), "m7b5": (0, 3, 6, 10), "sus": (0, 5, 7), "7sus": (0, 5, 7, 10),
    "aug": (0, 4, 8)}
NOTE = re.compile(r"([.~]*)([_^=]?)([A-Ga-gz])([,']*)(\d*)(/?\d*)(-?)")


@dataclass
class Instrument:
    bank: int
    program: int
    loud: float  # measured dB at volume 100
    pan: int
    room: int
    centre: int  # middle of the hand, or of the bass
    breath: int  # 0: struck or plucked; else the depth of its tremble
    strum: int  # ms between the notes of a chord


@dataclass
class Chord:
    name: str
    low: int  # the bass note
    tones: list


@dataclass
class Note:
    part: str
    start: float
    length: float
    key: int
    loud: float
    role: str  # lead, second, chord, bass, drums
    dry: bool = False  # cut short
    string: int = 0  # place in a strummed chord


@dataclass
class Section:
    start: int
    name: str
    tempo: float
    slow: float  # tempo at the end, as a share of the one at the start
    length: int


@dataclass
class Song:
    """All notes in playing order."""
    bar: int  # eighths
    scale: set
    sign: dict = field(default_factory=lambda: dict.fromkeys(STEP, 0))  # sharps and flats of the key
    swing: float = 0.5
    shift: int = 0
    mix: dict = field(default_factory=dict)  # dB by part
    pulse: int = 4
    room: float = 1
    length: int = 0
    notes: list = field(default_factory=list)
    chords: list = field(default_factory=list)  # (start, chord)
    sections: list = field(default_factory=list)

    def add(self, part, start, length, key, loud, role, dry=False, string=0):
        self.notes.append(Note(part, float(start), float(length), key, loud, role, dry, string))

    def harmony(self, time):
        return next(chord for start, chord in reversed(self.chords) if start <= time + .01)


def read_band():
    band, drums = {}, {}
    for line in (HERE / "instruments.txt").read_text().splitlines():
        if not line or line[0] == "#":
            continue
        name, *numbers = line.split()
        numbers = [float(n) if "." in n else int(n) for n in numbers]
        if len(numbers) == 2:
            drums[name] = numbers[0], 10 ** (numbers[1] / 40)
        else:
            band[name] = Instrument(*numbers)
    return band, drums


BAND, DRUMS = read_band()


def tone(text):
    return (STEP[text[0]] + text.count("#") - text[1:].count("b")) % 12


def read_chord(text):
    match = re.fullmatch(r"([A-G][#b]?)([^/]*)(?:/([A-G][#b]?))?", text)
    if not match or match[2] not in CHORDS:
        raise Fault(f"no such chord: {text}")
    return Chord(text, tone(match[3] or match[1]), [(tone(match[1]) + step) % 12 for step in CHORDS[match[2]]])


def read_lines(path):
    """Head lines and sections; a section may copy another one and change some lines."""
    head, sections, lines, own = {}, {}, None, set()
    for text in path.read_text().splitlines():
        text = text.split("#!")[0].strip()
        if match := re.fullmatch(r"\[(\w+)(?:\s*=\s*(\w+))?\]", text):
            like = sections[match[2]] if match[2] else {}
            lines = sections[match[1]] = {who: list(layers) for who, layers in like.items()}
            own = set()
        elif match := re.match(r"(\w+)\s*([:=])\s*(.*)", text):
            who, kind, rest = match.groups()
            if lines is None:
                head[who] = rest
                continue
            if who not in own:
                lines[who] = []
                own.add(who)
            if rest:
                lines[who].append((kind, rest))
    return head, sections


def read(path):
    head, sections = read_lines(path)
    bar, key = int(head.get("bar", 8)), head.get("key", "C")
    home = tone(key.rstrip("m")) + 3 * key.endswith("m")
    scale = {(home + step) % 12 for step in STEP.values()}
    altered = -1 if 5 in scale else 1  # a key has flats or sharps, never both
    song = Song(
        bar=bar, scale=scale, sign={letter: 0 if step in scale else altered for letter, step in STEP.items()},
        swing=float(head.get("swing", .5)), shift=int(head.get("shift", 0)),
        pulse=int(head.get("pulse", 4 if bar == 8 else bar)),
        mix={who: float(dB) for who, dB in re.findall(r"(\w+) ([+-]?[\d.]+)", head.get("mix", ""))})
    hands = {}
    for name in head["form"].split():
        play_section(song, name, dict(sections[name]), float(head.get("tempo", 110)), hands)
    song.notes.sort(key=lambda note: (note.start, note.key))
    return song


def play_section(song, name, lines, tempo, hands):
    def number(key, default):
        return float(lines.pop(key, [(0, default)])[0][1])

    start, tempo, slow, level = song.length, number("tempo", tempo), number("slow", 1), number("level", 1)
    bars = [[read_chord(text) for text in bar.split()] for bar in lines.pop("chords")[0][1].split("|")]
    song.sections.append(Section(start, name, tempo, slow, len(bars) * song.bar))
    song.length += len(bars) * song.bar
    for i, chords in enumerate(bars):
        song.chords += [(start + (i + j / len(chords)) * song.bar, chord) for j, chord in enumerate(chords)]
    for who, layers in lines.items():
        for kind, text in layers:
            if kind == "=":
                play_pattern(song, who, text, start, bars, level, hands)
            elif "@" in text:
                other, how = text.strip("&@ ").split()
                play_along(song, who, other, how, start)
            else:
                play_melody(song, who, text, start, len(bars), level)


def play_melody(song, who, text, start, bars, level=1):
    """Letters: C is middle C, c an octave up; number = eighths; z rests; ^ _ = alter; '.' short, '~' grace, '-' ties."""
    role, parts, tied = "second" if text[0] == "&" else "lead", text.strip("&| ").split("|"), None
    if len(parts) != bars:
        raise Fault(f"{who}: {len(parts)} bars, not {bars}: {text[:50]}")
    for index, part in enumerate(parts):
        time = Fraction(start + index * song.bar)
        for marks, alter, letter, octave, count, share, tie in NOTE.findall(part):
            length = Fraction(int(count or 1), int(share[1:] or 2) if share else 1)
            begin, name = time, letter.upper()
            time += length
            if letter == "z":
                continue
            octaves = letter.islower() + octave.count("'") - octave.count(",")
            key = 60 + STEP[name] + {"": song.sign[name], "_": -1, "^": 1, "=": 0}[alter] + 12 * octaves
            if tied and tied.key == key:
                tied.length += float(length)
            else:
                if "~" in marks:
                    below = key - (1 if (key - 1) % 12 in song.scale else 2)
                    song.add(who, begin - Fraction(2, 9), .22, below, 70 * level, role, dry=True)
                song.add(who, begin, length, key, (86 + (key - 72) * .7) * level, role, dry="." in marks)
            tied = song.notes[-1] if tie else None
        if song.bar and time != start + (index + 1) * song.bar:
            raise Fault(f"{who}, bar {index + 1} has not {song.bar} eighths: {part}")


def play_along(song, who, other, how, start):
    """'@flute -12' plays along; '@flute under' sings a third or more below: chord tones on weight, else the scale."""
    for note in [note for note in song.notes if note.part == other and note.start >= start]:
        if how == "under":
            heavy = note.length > 1 or note.start % 2 == 0
            pool = song.harmony(note.start).tones if heavy else song.scale
            key = next((key for key in range(note.key - 3, note.key - 10, -1) if key % 12 in pool), note.key - 12)
        else:
            key = note.key + int(how)
        song.add(who, note.start, note.length, key, note.loud - 6, "second", note.dry)


def play_pattern(song, who, text, start, bars, level=1, hands=None):
    """One sign per slice of a bar: '.' rests, '-' holds, capitals are louder. '*3' stands for three bars; the bar
    after '/' is the section's last."""
    hands = {} if hands is None else hands
    text = re.sub(r"(\S+) ?\*(\d+)", lambda match: " | ".join([match[1]] * int(match[2])), text)
    cycle, _, last = text.partition("/")
    cycle = cycle.split("|")
    tune = {note.start: note.key for note in song.notes if note.role == "lead"}
    for index, chords in enumerate(bars):
        signs = (last if last and index == len(bars) - 1 else cycle[index % len(cycle)]).strip()
        slice = song.bar / len(signs)
        for i, sign in enumerate(signs):
            if sign in ".-":
                continue
            place = i * len(chords) // len(signs)
            chord, after = chords[place], (chords + bars[(index + 1) % len(bars)])[place + 1]
            held = 1 + len(signs[i + 1:]) - len(signs[i + 1:].lstrip("-"))
            at, left = start + index * song.bar + i * slice, (place + 1) * song.bar / len(chords) - i * slice
            on_beat = i * slice % 2 == 0
            loud = (92 if sign.isupper() else 78) * level - 6 * (not on_beat)
            if who in ("drums", "perc"):
                key, trim = DRUMS[sign.lower()]
                song.add("drums", at, 1, key, loud * trim, "drums")
            elif BAND[who].centre < 45:
                key = bass_key(song, sign, chord, after, hands.setdefault(who, [38, None]), at, tune)
                song.add(who, at, held * slice, key, loud, "bass")
            else:
                if who not in hands or hands[who][0] is not chord:
                    hands[who] = chord, voicing(chord, hands.get(who), BAND[who].centre)
                keys = hands[who][1]
                if sign.isdigit():
                    octave, string = divmod(int(sign) - 1, len(keys))
                    song.add(who, at, min(4 * slice, left), keys[string] + 12 * octave, loud, "chord")
                    continue
                for j, key in enumerate(keys):
                    string = j if on_beat else len(keys) - 1 - j
                    song.add(who, at, held * slice, key, loud * .76, "chord", string=string)


def bass_key(song, sign, chord, after, last, start, tune):
    """1 root, 8 root above, 3 5 7 chord steps, 'a' leads into the next root. Keeps near, shuns parallels with the tune.
    `last` is the key and the time of the note before."""
    def near(tone, up=0, shun=None):
        return min((key for key in range(31, 51) if key % 12 == tone),
                   key=lambda key: abs(key - last[0] - up) + abs(key - 40) * .4 + 20 * (key - last[0] == shun))

    if sign == "a":
        goal = near(after.low)
        key = goal - 1 if last[0] < goal else goal + (2 if (goal + 2) % 12 in song.scale else 1)
    else:
        step = chord.low if sign in "18" else chord.tones[min(len(chord.tones) - 1, "357".index(sign) + 1)]
        now, then = tune.get(start), tune.get(last[1])
        parallel = now - then if now and then and now != then and (now - step) % 12 in (0, 7) else None
        key = near(step, 12 * (sign == "8"), parallel)
    last[:] = key, start
    return key


def voicing(chord, last, centre):
    """The inversion that moves the hand least and holds no semitone."""
    tones = chord.tones[-3:] if centre > 62 else chord.tones
    choices = [sorted(low + (tone - low) % 12 for tone in tones)
               for low in range(centre - 9, centre + 4) if low % 12 in tones]
    smooth = [keys for keys in choices if not any(b - a == 1 for a, b in zip(keys, keys[1:]))]

    def way(keys):
        moves = sum(min(abs(a - b) for b in last[1]) for a in keys) if last else 0
        return abs(sum(keys) / len(keys) - centre) * .5 + moves
    return min(smooth or choices, key=way)
