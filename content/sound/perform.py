"""Plays a song as people would: a little early or late, louder on the one, breathing, strumming. Writes MIDI."""
import random

from .band import BAND

LEVEL = dict(lead=-31, second=-36, chord=-39, bass=-30, drums=-35)  # loudness of a part by its role, dB
BREATH = ((0, 104), (.2, 112), (.4, 118), (.75, 108), (.9, 96))  # a long note swells and fades
TICKS = 2000  # a second: half a millisecond each
VOLUME, PAN, EXPRESSION, ECHO, CHORUS, BANK, TREMBLE = 7, 10, 11, 91, 93, 0, 1
DRUM_CHANNEL = 9


def clock(song):
    """Eighths to seconds: tempo and slowing of each section, swing."""
    def seconds(time):
        beat, part = divmod(time, 2)
        time = 2 * beat + 2 * (song.swing * part if part < 1 else song.swing + (1 - song.swing) * (part - 1))
        total = 0
        for section in song.sections:
            x = min(max(time - section.start, 0), section.length)
            total += 30 / section.tempo * (x + (1 / section.slow - 1) * x * x / section.length / 2)
        return total + max(0, time - song.length) * 30 / section.tempo
    return seconds


class Midi:
    def __init__(self):
        self.events = []

    def put(self, seconds, order, *message):
        """At equal times the lower order comes first."""
        self.events.append((max(0, round(seconds * TICKS)), order, bytes(map(int, message))))

    def write(self, path):
        track, last = b"\0\xff\x51\3\7\xa1\x20", 0  # two beats a second
        for time, _, message in sorted(self.events, key=lambda event: event[:2]):
            track += variable(time - last) + message
            last = time
        track += b"\0\xff\x2f\0"
        head = b"MThd\0\0\0\6\0\0\0\1" + (TICKS // 2).to_bytes(2, "big")
        path.write_bytes(head + b"MTrk" + len(track).to_bytes(4, "big") + track)


def variable(number):
    if number < 128:
        return bytes([number])
    return variable(number >> 7)[:-1] + bytes([(number >> 7 & 127) | 128, number & 127])


def write(song, path):
    """Returns the seconds from the first beat to the end of the last bar."""
    random.seed(len(song.notes))  # the same people play it every time
    midi, seconds, channels = Midi(), clock(song), (c for c in range(16) if c != DRUM_CHANNEL)
    for part in dict.fromkeys(note.part for note in song.notes):
        channel = DRUM_CHANNEL if part == "drums" else next(channels)
        play(midi, song, part, channel, seconds)
    midi.write(path)
    return seconds(song.length)


def play(midi, song, part, channel, seconds):
    drums = channel == DRUM_CHANNEL
    instrument = BAND["brushes" if drums else part]
    notes = [note for note in song.notes if note.part == part]
    control, on, off = 0xB0 | channel, 0x90 | channel, 0x80 | channel
    for number, value in ((BANK, instrument.bank), (PAN, instrument.pan), (ECHO, instrument.room * song.room),
                          (CHORUS, 0), (EXPRESSION, 112)):
        midi.put(0, 0, control, number, value)
    midi.put(0, 1, 0xC0 | channel, instrument.program)
    role = None
    for index, note in enumerate(notes):
        key = note.key + (0 if drums else song.shift)
        again = next((later.start for later in notes[index + 1:index + 24]
                      if later.key == note.key and later.start > note.start + .05), 1e6)
        share = .45 if note.dry else .9 if instrument.breath and note.length > 3 else .97
        begin = seconds(note.start) + random.gauss(.004 * (note.role == "lead"), .004)
        begin += instrument.strum / 1000 * note.string
        end = seconds(note.start + note.length * share) + .012 * (instrument.breath > 0 and not note.dry)
        if note.role != role:
            role = note.role
            volume = 100 * 10 ** ((LEVEL[role] + song.mix.get(part, 0) - instrument.loud) / 40)
            midi.put(begin - .003, 2, control, VOLUME, min(127, volume))
        # An instrument too soft at full volume is struck harder.
        loud = note.loud * max(1, min(1.35, volume / 127)) + 5 * (note.start % (song.bar or 8) == 0)
        loud += random.gauss(0, 3)
        midi.put(begin, 3, on, key, max(12, min(122, loud)))
        midi.put(max(min(end, seconds(again) - .03), begin + .04), 2, off, key, 0)
        if not instrument.breath:
            continue
        curve = [(0, EXPRESSION, 112), (0, TREMBLE, 0)]
        if end - begin > .5:
            curve = [(at, EXPRESSION, value) for at, value in BREATH]
            curve += [(0, TREMBLE, 0), (.4, TREMBLE, instrument.breath / 2), (.6, TREMBLE, instrument.breath)]
        for at, number, value in curve:
            midi.put(begin - .002 + (end - begin) * at, 2, control, number, value)
