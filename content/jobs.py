"""Jobs of the content builder: each makes files from files, and runs only when something it depends on changed.

A maker is a module with `jobs(out)` that returns a list of them:

    def draw(inputs, outputs, size):
        tool("rsvg-convert", "-w", size, inputs[0], "-o", outputs[0])

    def jobs(out):
        return [Job("pictures/logo", [HERE / "logo.svg"], [out / "builtin/logo.png"], draw, [512])]
"""
import ast
import fcntl
import functools
import hashlib
import json
import multiprocessing
import os
import shutil
import subprocess
import sys
import time
import traceback
from concurrent.futures import FIRST_COMPLETED, ProcessPoolExecutor, wait
from fnmatch import fnmatchcase
from importlib.util import resolve_name
from pathlib import Path

CONTENT = Path(__file__).resolve().parent


class Fault(Exception):
    """What a person has to mend; its text begins with the file."""


class Job:
    """`run(inputs, outputs, *args)` makes all outputs. An input may be the output of another job.

    `args` are plain values (numbers, texts, lists, dictionaries, paths)."""

    def __init__(self, name, inputs, outputs, run, args=()):
        self.name, self.run, self.args = name, run, args
        self.inputs = [Path(p) for p in inputs]
        self.outputs = [Path(p) for p in outputs]


def tool(*command, **options):
    """Runs a program and returns what it printed; its failure is a Fault with its last words."""
    command = [str(part) for part in command]
    try:
        done = subprocess.run(command, **{"stdout": subprocess.PIPE, "stderr": subprocess.PIPE, **options})
    except FileNotFoundError:
        raise Fault(f"{command[0]}: this program is missing; tools/packages lists what to install") from None
    if done.returncode:
        words = (done.stderr or done.stdout).decode(errors="replace").strip().splitlines()
        reason = [line for line in words if "reason: " in line][:1]  # npm goes on about proxies and logs
        raise Fault(f"{command[0]} failed ({done.returncode}): {' / '.join(reason or words[-3:])}")
    return done.stdout


@functools.cache
def sources(module):
    """The files of a module and of all modules of the content builder that it imports."""
    found, todo = {}, [module]
    while todo:
        name = todo.pop()
        file = getattr(sys.modules.get(name), "__file__", None)
        if name in found or not file or CONTENT not in Path(file).resolve().parents:
            continue
        found[name] = file
        package = sys.modules[name].__package__
        for node in ast.walk(ast.parse(Path(file).read_bytes())):
            if isinstance(node, ast.Import):
                todo += [alias.name for alias in node.names]
            elif isinstance(node, ast.ImportFrom):
                base = resolve_name("." * node.level + (node.module or ""), package) if node.level else node.module
                todo += [base] + [f"{base}.{alias.name}" for alias in node.names]
    found.pop("jobs", None)  # how jobs are run does not change what they make
    return [found[name] for name in sorted(found)]


class Builder:
    def __init__(self, out, jobs):
        self.out, self.jobs = out, {job.name: job for job in jobs}
        self.maker = {}  # file -> name of the job that makes it
        self.hashes = {}
        for job in jobs:
            if self.jobs[job.name] is not job:
                raise Fault(f"{job.name}: two jobs have this name")
            for file in job.outputs:
                if file in self.maker:
                    raise Fault(f"{file}: made by {self.maker[file]} and by {job.name}")
                self.maker[file] = job.name
        self.needs = {job.name: {self.maker[f] for f in job.inputs if f in self.maker} for job in jobs}
        self.stamps_file = out / ".stamps.json"
        try:
            self.stamps = json.loads(self.stamps_file.read_text())
        except (OSError, ValueError):
            self.stamps = {}

    def chosen(self, names):
        """The jobs of these names (a maker, a job or a pattern) and all that they need."""
        if not names:
            return set(self.jobs)
        todo = []
        for name in names:
            some = [job for job in self.jobs if job == name or job.startswith(name + "/") or fnmatchcase(job, name)]
            if not some:
                raise Fault(f"{name}: nothing of this name is made here")
            todo += some
        chosen = set()
        while todo:
            job = todo.pop()
            if job not in chosen:
                chosen.add(job)
                todo += self.needs[job]
        return chosen

    def hash(self, file):
        if file not in self.hashes:
            try:
                self.hashes[file] = hashlib.blake2b(Path(file).read_bytes(), digest_size=16).hexdigest()
            except OSError as error:
                raise Fault(f"{file}: {error.strerror}") from None
        return self.hashes[file]

    def digest(self, job):
        files = [(os.path.relpath(file, self.out), self.hash(file)) for file in job.inputs]
        outputs = [os.path.relpath(file, self.out) for file in job.outputs]
        maker = [self.hash(file) for file in sources(job.run.__module__)]
        text = json.dumps([files, outputs, maker, job.run.__qualname__, job.args], sort_keys=True, default=str)
        return hashlib.blake2b(text.encode(), digest_size=16).hexdigest()

    def save(self):
        new = self.stamps_file.with_suffix(".new")
        new.write_text(json.dumps(self.stamps, indent=0))
        new.replace(self.stamps_file)
        self.saved = time.monotonic()

    def sweep(self):
        """Removes what jobs made that are no more."""
        for name in [name for name in self.stamps if name not in self.jobs]:
            for file in self.stamps.pop(name)["outputs"]:
                file = self.out / file
                if file in self.maker:
                    continue
                if file.is_dir():
                    shutil.rmtree(file)
                else:
                    file.unlink(missing_ok=True)

    def build(self, names=()):
        """Returns how many jobs ran and how many were looked at."""
        global _running
        _running = self.jobs  # the workers are forks: they find their jobs here
        chosen = self.chosen(names)
        left = {name: self.needs[name] & chosen for name in chosen}
        users = {name: [] for name in chosen}
        for name, needs in left.items():
            for need in needs:
                users[need].append(name)
        ready = sorted(name for name in chosen if not left[name])
        show, ran, done, busy = Progress(len(chosen)), 0, 0, {}
        self.sweep()
        self.saved = time.monotonic()
        pool = ProcessPoolExecutor(os.cpu_count(), multiprocessing.get_context("fork"))
        try:
            while ready or busy:
                finished = []
                for name in ready:
                    job, digest = self.jobs[name], self.digest(self.jobs[name])
                    stamp = self.stamps.get(name)
                    if stamp and stamp["digest"] == digest and all(file.exists() for file in job.outputs):
                        finished.append(name)
                        continue
                    if self.stamps.pop(name, None):
                        self.save()  # a half-made file must never pass for the old one
                    busy[pool.submit(_work, name)] = (name, digest)
                ready = []
                if busy and not finished:
                    for future in wait(busy, return_when=FIRST_COMPLETED).done:
                        name, digest = busy.pop(future)
                        if fault := future.result():
                            raise Fault(fault)
                        job = self.jobs[name]
                        for file in job.outputs:
                            self.hashes.pop(file, None)
                        self.stamps[name] = {"digest": digest,
                                             "outputs": [os.path.relpath(file, self.out) for file in job.outputs]}
                        finished.append(name)
                        ran += 1
                for name in finished:
                    done += 1
                    for user in users[name]:
                        left[user].discard(name)
                        if not left[user]:
                            ready.append(user)
                if ran:
                    if time.monotonic() > self.saved + 1:
                        self.save()  # a build that is killed goes on from here
                    show.at(done, next(iter(busy.values()))[0] if busy else "")
        finally:
            pool.shutdown(cancel_futures=True)
            self.save()
            show.end()
        if done < len(chosen):
            raise Fault(f"{min(n for n in chosen if left[n])}: needs what is made from it")
        return ran, done


_running = {}


def _work(name):
    """In a worker: makes the outputs of a job; returns the fault, if any."""
    job = _running[name]
    about = job.inputs[0] if job.inputs else name
    try:
        for file in job.outputs:
            file.parent.mkdir(parents=True, exist_ok=True)
        job.run(job.inputs, job.outputs, *job.args)
        missing = [file for file in job.outputs if not file.exists()]
        return f"{missing[0]}: {name} did not make it" if missing else None
    except Fault as fault:
        return str(fault) if str(about) in str(fault) else f"{about}: {fault}"
    except Exception as error:
        at = traceback.extract_tb(error.__traceback__)[-1]
        return f"{about}: {type(error).__name__}: {error} ({at.filename}:{at.lineno}, job {name})"


class Progress:
    """One line that moves on a terminal; elsewhere a plain line now and then."""

    def __init__(self, total):
        self.total, self.live, self.next = total, sys.stdout.isatty(), time.monotonic()
        self.begun = None

    def at(self, done, doing):
        now = time.monotonic()
        self.begun = self.begun or (now, done)  # what was there before took no time
        if now < self.next:
            return
        self.next = now + (0.1 if self.live else 5)
        line, made = f"content {done * 100 // self.total:3}%", done - self.begun[1]
        if made > self.total / 30:  # the first ones tell too little
            line += f", about {int((now - self.begun[0]) * (self.total - done) / made / 60) + 1} min left"
        line += f"  {doing}"
        if self.live:
            print("\r" + line[:shutil.get_terminal_size().columns - 1] + "\033[K", end="", flush=True)
        else:
            print(line, flush=True)

    def end(self):
        if self.live:
            print("\r\033[K", end="", flush=True)


def locked(out):
    """Two builders in one folder would spoil each other's files: the second waits."""
    out.mkdir(parents=True, exist_ok=True)
    lock = open(out / ".lock", "w")
    try:
        fcntl.flock(lock, fcntl.LOCK_EX | fcntl.LOCK_NB)
    except BlockingIOError:
        print(f"content: another build is at work in {out}; waiting", flush=True)
        fcntl.flock(lock, fcntl.LOCK_EX)
    return lock
