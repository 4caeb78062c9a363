#!/usr/bin/env python3
"""Makes the game's content: pictures, sounds, tables, bundles.

    python3 content/build.py [--out DIR] [NAME…]

NAME is a maker (pictures), a job (sound/music_home) or a pattern ('sound/voice_*'); without one, all is made.
Only what changed is made anew."""
import argparse
import importlib
import sys
import time
from pathlib import Path

from jobs import CONTENT, Builder, Fault, locked

MAKERS = ["pictures", "sound", "master"]


def all_jobs(out):
    jobs = []
    for maker in MAKERS:
        jobs += importlib.import_module(maker).jobs(out)
    made = [file for job in jobs for file in job.outputs]
    return jobs + importlib.import_module("bundles").jobs(out, made)  # packs what the others made


def main():
    parser = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawDescriptionHelpFormatter)
    parser.add_argument("--out", type=Path, default=CONTENT.parent / "build/content", metavar="DIR")
    parser.add_argument("names", nargs="*", metavar="NAME")
    options = parser.parse_args()
    out, start = options.out.resolve(), time.monotonic()
    try:
        with locked(out):
            ran, looked = Builder(out, all_jobs(out)).build(options.names)
    except Fault as fault:
        sys.exit(f"content: {fault}")
    except KeyboardInterrupt:
        sys.exit("content: stopped; what is done stays")
    print(f"content: {f'{ran} of {looked} made' if ran else 'nothing to do'}, {time.monotonic() - start:.1f} s")


if __name__ == "__main__":
    main()
