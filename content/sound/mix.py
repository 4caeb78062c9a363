"""From notes and noise to Ogg files of even loudness."""
import math
import re
import shutil
import subprocess
import tempfile
from pathlib import Path

from jobs import tool

from . import band, perform, voice

FONT = Path("/usr/share/sounds/sf3/MuseScore_General_Lite.sf3")
RATE = 48000
# Loudness as people hear it: the weighting of ITU-R BS.1770 at 48 kHz.
EAR = ("biquad 1.53512485958697 -2.69169618940638 1.19839281085285 1 -1.69065929318241 0.73248077421585 "
       "biquad 1 -2 1 1 -1.99004745483398 0.99007225036621").split()
MUSIC, JINGLE, EFFECT, VOICE = -17, -20, -23, -21  # LUFS; the game plays music 12 dB lower


def sox(*words):
    """Texts are split into words, paths are not. Returns what the program says."""
    split = [part for word in words for part in (word.split() if isinstance(word, str) else [word])]
    return tool("sox", "-R", *split, stderr=subprocess.STDOUT).decode()


def statistic(text, name):
    return [float(value.replace("-inf", "-120")) for value in re.search(name + r"\s+(.*)", text)[1].split()]


def loudness(wav, short=False):
    """LUFS over the whole file, or of its loudest tenth of a second."""
    text = sox("", wav, f"-n pad {.2 if short else 0}", *EAR, "stats -w 0.1")
    values = statistic(text, "RMS Pk dB" if short else "RMS lev dB")
    values = values[1:] or values  # the first one is of all channels
    return -.691 + 10 * math.log10(sum(10 ** (value / 10) for value in values))


def peak(wav):
    return statistic(sox(wav, "-n stats"), "Pk lev dB")[0]


def play(midi, wav):
    # Without these resets the player first unpacks a grand piano that nobody plays: two seconds for every sound.
    commands = midi.with_suffix(".load")
    commands.write_text(f'load "{FONT}" 0\n')
    options = ["synth.default-soundfont=", "player.reset-synth=0", "synth.dynamic-sample-loading=1",
               "synth.reverb.room-size=0.5", "synth.reverb.damp=0.35", "synth.reverb.width=0.8", "synth.reverb.level=0.7"]
    tool("fluidsynth", "-ni", "-q", "-C", 0, "-r", RATE, "-g", 0.6, "-O", "float",
         *(word for option in options for word in ("-o", option)), "-f", commands, "-F", wav, midi)


def finish(wav, outputs, goal, short, quality):
    """Sets the loudness, first rounding peaks off where they stand in the way, and encodes."""
    gain, room = goal - loudness(wav, short), -2.5 - peak(wav)
    if gain > room:
        soft = wav.with_suffix(".soft.wav")
        sox(wav, soft, f"gain {2 + room:.2f} compand 0.002,0.05 -18,-18,-9,-13,0,-8 0 -90 0.002")
        wav = soft
        gain, room = goal - loudness(wav, short), -2.5 - peak(wav)
    end = wav.with_suffix(".end.wav")
    sox(wav, "-b 16", end, f"gain {min(gain, room):.2f} dither")
    tool("oggenc", "-Q", "-s", 1, "-q", quality, "-o", outputs[0], end)
    for copy in outputs[1:]:
        shutil.copyfile(outputs[0], copy)


def close_loop(wav, out, samples):
    """The echo after the last bar is laid over the first: the loop has no seam."""
    tool("sox", "-m", "-v", 1, f"|sox {wav} -p trim 0 {samples}s", "-v", 1, f"|sox {wav} -p trim {samples}s", out)


def make_music(inputs, outputs):
    with tempfile.TemporaryDirectory() as folder:
        midi, played, loop, warm = (Path(folder, name) for name in ("a.mid", "a.wav", "b.wav", "c.wav"))
        samples = round(perform.write(band.read(inputs[0]), midi) * RATE)
        play(midi, played)
        close_loop(played, loop, samples)
        # Heard twice, so that the second round starts with the filters in swing.
        sox(loop, loop, warm, f"highpass 32 bass 2.5 160 gain {-16 - loudness(loop):.2f}",
            "compand 0.004,0.12 4:-12,-12,-6,-8,0,-5 0 -90 0.004", f"trim {samples}s {samples}s")
        finish(warm, outputs, MUSIC, short=False, quality=3)


def make_effect(inputs, outputs, tempo, level, jingle, loop, lines):
    """Layers of notes and of noise, without a bar line."""
    song = band.Song(bar=0, scale=set(band.STEP.values()), length=999, room=1 if jingle else .5,
                     sections=[band.Section(0, "", tempo, 1, 999)])
    with tempfile.TemporaryDirectory() as folder:
        folder, layers = Path(folder), []
        for who, text in lines:
            if who == "sox":
                layers.append(folder / f"noise{len(layers)}.wav")
                sox(f"-n -r {RATE} -c 2", layers[-1], text)
            elif who == "drums":
                song.bar = len(text) / 2  # a letter is a sixteenth
                band.play_pattern(song, who, text, 0, [[band.read_chord("C")]])
                song.bar = 0
            else:
                band.play_melody(song, who, text, 0, 1)
        if song.notes:
            midi, played = folder / "a.mid", folder / "a.wav"
            perform.write(song, midi)
            play(midi, played)
            if loop:
                close_loop(played, folder / "loop.wav", round(len(lines[0][1]) * 15 / tempo * RATE))
                played = folder / "loop.wav"
            layers.append(played)
        mixed = folder / "mixed.wav"
        sources = ["-m", *(word for layer in layers for word in ("-v 1", layer))] if len(layers) > 1 else layers
        tidy = "gain -n -3 silence 1 0.001 0.05% reverse silence 1 0.01 0.3% fade 0.03 reverse"
        sox(*sources, mixed, "" if loop else tidy)
        finish(mixed, outputs, (JINGLE if jingle else EFFECT) + level, short=True, quality=3 if jingle else 2)


def make_voice(inputs, outputs, member, mood):
    with tempfile.TemporaryDirectory() as folder:
        dry, room = Path(folder, "a.wav"), Path(folder, "b.wav")
        voice.write(voice.Member(**member), voice.Mood(**mood), dry)
        sox(dry, room, "pad 0 0.2 reverb 12 60 35 remix 1")
        finish(room, outputs, VOICE, short=True, quality=3)
