#!/bin/sh
# An installed game needs nothing of its checkout, wherever it lies: installed.sh BUILD SOURCE
set -eu
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
cmake --install "$1" --component Unspecified --prefix "$folder/first" >"$folder/log" # the list of a real one stays
mv "$folder/first" "$folder/game"
# A checkout in /tarvik is not what "share/tarvik/content" means, and one in /app may stand in a picture by chance.
found=$(LC_ALL=C grep -rlP --exclude-dir=builtin --exclude-dir=bundles \
  "(?<![\w.-])(\Q$1\E|\Q$2\E)(?![\w.-])" "$folder/game") || [ $? = 1 ]
if [ -n "$found" ]; then
  echo "These files name the place where they were made: $found"
  exit 1
fi
cp "$1/src/playtest" "$folder/game/bin" # finds its parts as the game does
cd "$folder"
game/bin/playtest - <<END
arrive
END
