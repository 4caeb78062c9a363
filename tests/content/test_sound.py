"""Reads every tune as a musician would, then measures what was made of it."""
import subprocess
import sys
import tempfile
import unittest
from array import array
from pathlib import Path

ROOT = Path(__file__).parents[2]
sys.path.insert(0, str(ROOT / "content"))
from sound import band, mix  # noqa: E402


def faults(song):
    """Each fault names its place: part, section, bar."""
    def place(note):
        section = next(s for s in reversed(song.sections) if s.start <= note.start + .3)
        return f"{note.part}, {section.name} bar {int((note.start + .3 - section.start) // song.bar) + 1}"

    sung = [note for note in song.notes if note.role in ("lead", "second") and note.length > .3]
    for part in {note.part for note in sung}:
        line = [note for note in sung if note.part == part]
        for note, after in zip(line, line[1:] + line[:1]):
            chord = song.harmony(note.start)
            resolved = 0 < abs(after.key - note.key) <= 2 and after.start - note.start - note.length <= 1
            weighty = note.start % song.pulse == 0 or note.key % 12 not in song.scale
            if note.key % 12 not in chord.tones and weighty and not resolved:
                yield f"{place(note)}: {note.key} hangs over {chord.name}"
            if note.role == after.role == "lead" and abs(after.key - note.key) > 12:
                yield f"{place(note)}: leap of {abs(after.key - note.key)}"
            if band.BAND[part].breath and note.key + song.shift > 88 and note.length >= 1:
                yield f"{place(note)}: {note.key + song.shift} is shrill"
    heard = [note for note in song.notes if note.role not in ("drums", "bass") and note.length > .3]
    for i, one in enumerate(heard):  # parts that rub against each other for more than a beat
        for other in heard[i + 1:]:
            if other.start >= one.start + one.length:
                break
            both = min(one.start + one.length, other.start + other.length) - other.start
            near = abs(one.key - other.key)
            rubs = near == 1 or near == 2 and "chord" not in (one.role, other.role)
            if rubs and one.part != other.part and both > 2:
                yield f"{place(other)}: {near} from {one.part} for {both:g} eighths"


class Tunes(unittest.TestCase):
    def test_read_well(self):
        for tune in sorted((band.HERE / "tunes").glob("*.tune")):
            with self.subTest(tune.stem):
                self.assertEqual([], list(faults(band.read(tune))))

    def test_loop_without_a_seam(self):
        tune = band.HERE / "tunes/draw_show.tune"
        with tempfile.TemporaryDirectory() as folder:
            ogg = Path(folder, "tune.ogg")
            mix.make_music([tune], [ogg])
            wav = Path(folder, "tune.wav")
            subprocess.run(["sox", ogg, wav], check=True)
            self.assertAlmostEqual(mix.MUSIC, mix.loudness(wav), delta=.5)
            self.assertLess(mix.peak(wav), -1)
            raw = subprocess.run(["sox", ogg, "-t", "s16", "-c", "1", "-"], stdout=subprocess.PIPE, check=True).stdout
        sound = array("h", raw)
        seam = sound[-4800:] + sound[:4800]
        bends = [abs(a - 2 * b + c) for a, b, c in zip(seam, seam[1:], seam[2:])]
        self.assertLess(max(bends[4798:4800]), 1.2 * sorted(bends)[-20] + 100, "a click where the loop closes")


if __name__ == "__main__":
    unittest.main()
