"""The content builder makes what changed, all that depends on it, and nothing else."""
import sys
import tempfile
import unittest
from pathlib import Path

ROOT = Path(__file__).parents[2]
sys.path.insert(0, str(ROOT / "content"))
from bundles import deliver  # noqa: E402
from jobs import Builder, Fault, Job  # noqa: E402


def shout(inputs, outputs, mark):
    text = inputs[0].read_text()
    if "?" in text:
        raise Fault("no questions")
    outputs[0].write_text(text.upper() + mark)


def join(inputs, outputs):
    outputs[0].write_text(" ".join(file.read_text() for file in inputs))


class Jobs(unittest.TestCase):
    def setUp(self):
        folder = tempfile.TemporaryDirectory()
        self.addCleanup(folder.cleanup)
        self.folder, self.out = Path(folder.name), Path(folder.name, "out")
        self.words = [self.folder / name for name in ("one", "two", "three")]
        for word in self.words:
            word.write_text(word.name)

    def build(self, words=None, mark="!", names=()):
        loud = [Job(f"loud/{word.name}", [word], [self.out / word.name], shout, [mark]) for word in words or self.words]
        all = Job("all", [job.outputs[0] for job in loud], [self.out / "all"], join)
        self.out.mkdir(exist_ok=True)
        return Builder(self.out, [all, *loud]).build(names)[0]

    def test_only_what_changed(self):
        self.assertEqual(4, self.build())
        self.assertEqual("ONE! TWO! THREE!", (self.out / "all").read_text())
        self.assertEqual(0, self.build())
        self.words[0].write_text("four")
        self.assertEqual(2, self.build())
        self.assertEqual("FOUR! TWO! THREE!", (self.out / "all").read_text())
        self.words[0].write_text("Four")  # shouted, it is the same: who depends on it rests
        self.assertEqual(1, self.build())
        (self.out / "two").unlink()
        self.assertEqual(1, self.build())
        self.assertEqual(1, self.build(mark="!!", names=["loud/one"]))
        self.assertEqual(2, self.build(words=self.words[:2], mark="!!"))
        self.assertFalse((self.out / "three").exists(), "made by a job that is no more")

    def test_bundles_that_are_no_more_can_still_be_fetched(self):
        for packed in (self.words, self.words[:2]):
            packed[0].write_text(str(len(packed)))
            deliver(packed, [self.folder / "manifest.json", self.folder / "bundles"])
        offered = sorted(file.name.split("-")[0] for file in (self.folder / "bundles").glob("*-info"))
        self.assertEqual(["one", "three", "two"], offered)

    def test_a_fault_names_the_file_and_is_met_again(self):
        self.build()
        self.words[1].write_text("two?")
        for _ in range(2):
            with self.assertRaisesRegex(Fault, f"{self.words[1]}: no questions"):
                self.build()
        self.words[1].write_text("two")
        self.assertEqual(1, self.build())
        with self.assertRaisesRegex(Fault, "missing: No such file"):
            self.build(words=[self.folder / "missing"])


if __name__ == "__main__":
    unittest.main()
