"""The cast: twelve animals who run the restaurant, some of them in other outfits, and eight guests who visit it."""
import json
from pathlib import Path

_all = json.loads(Path(__file__).with_name("members.json").read_text())
_by_id = {m["id"]: m for m in _all["members"]}
MEMBERS = _all["members"] + [{**_by_id[outfit["of"]], **outfit} for outfit in _all["outfits"]]
GUESTS = _all["guests"]
BY_ASSET = {m["asset"]: m for m in MEMBERS + GUESTS}
