"""The cast: twelve animals who run the restaurant, what else they wear, and the guests who visit it."""
import json
from pathlib import Path


def _read(name):
    return json.loads(Path(__file__).with_name(name).read_text())


def _guest(m):
    name = f"guest_{m['id']}"
    return _crowd["all"] | dict(brow=m["hair"]) | m | dict(id=name, asset=name)


_all, _crowd = _read("members.json"), _read("guests.json")
MEMBERS, GUESTS = _all["members"], [_guest(m) for m in _crowd["guests"]]
CAST = {m["id"]: m for m in MEMBERS}
COSTUMES = [CAST[costume["of"]] | costume for costume in _all["costumes"]]
STAFF = MEMBERS + COSTUMES
BY_ASSET = {m["asset"]: m for m in STAFF + GUESTS}
