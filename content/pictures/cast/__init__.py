"""The cast: twelve animals who run the restaurant, what else they wear, and eight guests who visit it."""
import json
from pathlib import Path

_all = json.loads(Path(__file__).with_name("members.json").read_text())
MEMBERS, GUESTS = _all["members"], _all["guests"]
CAST = {m["id"]: m for m in MEMBERS}
COSTUMES = [CAST[costume["of"]] | costume for costume in _all["costumes"]]
STAFF = MEMBERS + COSTUMES
BY_ASSET = {m["asset"]: m for m in STAFF + GUESTS}
