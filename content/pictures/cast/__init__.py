"""The cast: twelve animals who run the restaurant and eight guests who visit it."""
import json
from pathlib import Path

_all = json.loads(Path(__file__).with_name("members.json").read_text())
MEMBERS, GUESTS = _all["members"], _all["guests"]
BY_ASSET = {m["asset"]: m for m in MEMBERS + GUESTS}
