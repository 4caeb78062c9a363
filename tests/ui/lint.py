"""What qmllint finds in the templates: a wrong name, a wrong type, a part that does not exist.

    lint.py QMLLINT FOLDER_OF_MODULES
"""

import json
import pathlib
import re
import subprocess
import sys

# Qt 6.4 takes these for faults; 6.8 knows better.
FINE = re.compile(r"Cannot assign binding of type (QSizeF to QSize|\w+ to QQmlScriptString)$")

tool, modules = sys.argv[1:]
templates = sorted(pathlib.Path("src").rglob("*.qml"))
found = subprocess.run([tool, "--json", "-", "-I", modules, *templates], stdout=subprocess.PIPE).stdout
faults = [f"{file['filename']}:{fault.get('line', 1)}: {fault['message']}"
          for file in json.loads(found)["files"] for fault in file["warnings"]
          if fault["type"] != "info" and not FINE.match(fault["message"])]
sys.exit("\n".join(faults) or 0)
