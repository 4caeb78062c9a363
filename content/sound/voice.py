"""Wordless babble. A throat (soft pulse and breath) sings through four resonances that grow with the body."""
import math
import random
import re
import wave
from array import array
from dataclasses import dataclass
from pathlib import Path

HERE = Path(__file__).parent
RATE, FRAME = 32000, 96  # a frame is 3 ms
VOWELS = dict(a=(760, 1250, 2600), i=(330, 2150, 2900), u=(370, 1100, 2300), e=(500, 1800, 2550),
              o=(500, 900, 2450), n=(270, 1100, 2300))
# How a consonant begins: frames, voice, breath, burst at the end.
HUM, STOP, POP, GLIDE, SIGH = (14, .45, .02, 0), (15, .12, 0, .25), (15, 0, 0, .4), (6, .55, .03, 0), (16, .3, .3, 0)
CONSONANTS = dict(
    m=((250, 950, 2200), HUM), n=((260, 1450, 2400), HUM), b=((220, 800, 2200), STOP), d=((240, 1600, 2600), STOP),
    g=((240, 1850, 2300), STOP), p=((260, 850, 2200), POP), t=((260, 1650, 2600), POP), k=((260, 1800, 2300), POP),
    w=((320, 700, 2200), GLIDE), v=((260, 1000, 2300), GLIDE), y=((290, 2100, 2850), GLIDE),
    r=((380, 1300, 1900), GLIDE), h=(None, SIGH))


@dataclass
class Member:
    id: str
    asset: str
    hz: float  # resting pitch
    size: float  # below 1: a big body
    breath: float
    croak: float
    pace: float
    word: list  # own syllables
    tune: list  # own little melody, semitones


@dataclass
class Mood:
    name: str
    up: float  # semitones above rest
    pace: float
    breath: float
    notes: list


def read_voices():
    members, moods = {}, {}
    for line in (HERE / "voices.txt").read_text().splitlines():
        if not line or line[0] == "#":
            continue
        name, *rest = line.split()
        if "," in rest[-1]:
            word, tune = rest[6].split(","), [int(step) for step in rest[7].split(",")]
            members[name] = Member(name, rest[0], *map(float, rest[1:6]), word, tune)
        else:
            moods[name] = Mood(name, *map(float, rest[:3]), rest[3:])
    return members, moods


MEMBERS, MOODS = read_voices()


def toward(now, goal, share):
    return tuple(a + (b - a) * share for a, b in zip(now, goal))


def controls(member, mood):
    """What throat and mouth do, every 3 ms: pitch, three resonances, voice, breath."""
    out, mouth, pitch = [], None, None
    for index, note in enumerate(mood.notes):
        syllable, shift, long, end = re.fullmatch(r"(\d|[a-z]+)([+-]\d+)?(?::([\d.]+))?([\^_]?)", note).groups()
        length = max(18, int(.15 / member.pace / mood.pace * float(long or 1) * RATE / FRAME))
        up = mood.up + float(shift or 0)
        if syllable == "z":
            out += [(pitch, mouth, 0, 0)] * length
            continue
        if syllable.isdigit():
            up += member.tune[int(syllable) - 1]
            syllable = member.word[int(syllable) - 1]
        goal = member.hz * 2 ** (up / 12)
        goal = min(goal, 360 + goal * .3)  # high voices stay soft
        pitch = pitch or goal * .94
        vowel = VOWELS[syllable[-1]]
        shape, (lead, voice, air, burst) = CONSONANTS[syllable[0]] if len(syllable) > 1 else (None, (0, 0, 0, 0))
        mouth = mouth or shape or vowel
        for k in range(lead):
            pitch += (goal - pitch) * .12
            mouth = toward(mouth, shape or vowel, .3)
            opens = burst and k > lead - 5
            out.append((pitch, mouth, 0 if opens else voice, burst if opens else air))
        for k in range(length):
            x = k / length
            bend = {"^": 4 * max(0, x - .35), "_": -5 * max(0, x - .3) ** 1.3, "": -.6 * x}[end]
            pitch += (goal * 2 ** (bend / 12) - pitch) * .13
            mouth = toward(mouth, vowel, .07 if lead == 6 else .13)
            fade = min(1, (1 - x) / (.45 if index == len(mood.notes) - 1 else .12))
            tremble = 1 + .007 * math.sin(k * .11) * min(1, k / 60)
            voice = min(1, .3 + k / 9) * fade * (.5 if syllable == "n" else 1)
            out.append((pitch * tremble, mouth, voice, (member.breath + mood.breath) * (.12 + .1 * x) * fade))
    return out + [(pitch, mouth, 0, 0)] * 12


def write(member, mood, path):
    chance, out = random.Random(member.id + mood.name), array("f")
    phase = voice = air = before = 0
    ring = [(0.0, 0.0)] * 4
    for n, (pitch, mouth, want_voice, want_air) in enumerate(controls(member, mood)):
        step = pitch * (1 + .01 * chance.gauss(0, 1)) / RATE
        rough = 1 - member.croak * (.5 + .5 * math.sin(n * .62))
        sound = []
        for _ in range(FRAME):
            phase = (phase + step) % 1
            voice += (want_voice - voice) * .006
            air += (want_air - air) * .02
            x = phase / .62
            pulse = (2 * x - 3 * x * x) * voice * rough if x < 1 else 0
            sound.append(pulse + (chance.random() - .5) * air * (1.4 if x < 1 else .7))
        resonances = (max(mouth[0] * member.size, pitch * 1.05), mouth[1] * member.size, mouth[2] * member.size,
                      3600 * member.size)
        for i, (hz, width) in enumerate(zip(resonances, (90, 120, 190, 300))):
            r = math.exp(-math.pi * width / RATE)
            b, c = 2 * r * math.cos(2 * math.pi * hz / RATE), -r * r
            a, (p, q) = 1 - b - c, ring[i]
            for k, s in enumerate(sound):
                p, q = a * s + b * p + c * q, p
                sound[k] = p
            ring[i] = p, q
        for s in sound:
            out.append(s - .86 * before)  # lips let the high end through
            before = s
    top = max(map(abs, out))
    with wave.open(str(path), "wb") as file:
        file.setnchannels(1)
        file.setsampwidth(2)
        file.setframerate(RATE)
        file.writeframes(array("h", [int(x / top * 24000) for x in out]).tobytes())
