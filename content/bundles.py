"""Packs each folder of `assets/` into one bundle, as the game fetches them, and lists them for the server.

    bundles/NAME-HASH-info   what the bundle is (JSON); its name is the key in the manifest
    bundles/NAME-HASH        the bundle: a Qt binary resource
    manifest.json            all keys, with sizes and the time of this list"""
import hashlib
import json
import os
import tempfile
import time
import zlib
from xml.sax.saxutils import escape, quoteattr

from jobs import Fault, Job, tool

RCC = "/usr/lib/qt6/libexec/rcc"


def pack(inputs, outputs, folder):
    entries = "".join(f"<file alias={quoteattr(str(file.relative_to(folder)))}>{escape(str(file))}</file>"
                      for file in sorted(inputs))
    with tempfile.NamedTemporaryFile("w", suffix=".qrc") as list_of_files:
        list_of_files.write(f"<RCC><qresource>{entries}</qresource></RCC>")
        list_of_files.flush()
        # Version 1 holds no file times and a fixed seed keeps the order: equal content gives equal bytes.
        tool(RCC, "--binary", "--format-version", 1, "--compress-algo", "zlib", "-o", outputs[0], list_of_files.name,
             env={**os.environ, "QT_HASH_SEED": "0"})


def deliver(inputs, outputs):
    manifest, folder = outputs
    folder.mkdir(exist_ok=True)
    now, values = int(time.time()), []
    for packed in inputs:
        data = packed.read_bytes()
        name, digest = packed.stem, hashlib.blake2b(data, digest_size=16).hexdigest()
        for old in list(folder.glob(f"{name}-*")):  # other bundles stay: a game that was told of one asks until it has it
            old.unlink()
        key = f"{name}-{digest}-info"
        info = {"name": name, "assetHash": digest, "crc": zlib.crc32(data), "dependency": []}
        (folder / key).write_text(json.dumps(info))
        os.link(packed, folder / f"{name}-{digest}")
        values.append({"size": len(data), "updated_at": now, "key": key})
    manifest.write_text(json.dumps({"updated_at": now, "values": values}, indent=1))


def jobs(out, made):
    """`made`: all files of the other makers."""
    assets, bundles = out / "assets", {}
    for file in made:
        if assets in file.parents:
            name = file.relative_to(assets).parts[0]
            if "-" in name or (assets / name) == file:
                raise Fault(f"{file}: an asset lies in the folder of its bundle, whose name has no '-'")
            bundles.setdefault(name, []).append(file)
    packed = [Job(f"bundles/{name}", files, [out / f"packed/{name}.rcc"], pack, [assets / name])
              for name, files in sorted(bundles.items())]
    return packed + [Job("bundles/manifest", [job.outputs[0] for job in packed],
                         [out / "manifest.json", out / "bundles"], deliver)]
