#!/bin/sh
# An installed game needs nothing of its checkout, wherever it lies: installed.sh BUILD SOURCE
set -eu
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
cmake --install "$1" --component Unspecified --prefix "$folder/first" >"$folder/log" # the list of a real one stays
mv "$folder/first" "$folder/game"
if LC_ALL=C grep -rlP "(?<![\w.-])(\Q$1\E|\Q$2\E)/" "$folder/game"; then # "share/tarvik/" is no place
  echo "These files name the place where they were made."
  exit 1
fi
cp "$1/src/playtest" "$folder/game/bin" # finds its parts as the game does
cd "$folder"
game/bin/playtest - <<END
arrive
END
