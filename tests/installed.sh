#!/bin/sh
# An installed game needs nothing but its own folder, wherever that lies: installed.sh BUILD SOURCE
set -eu
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
cmake --install "$1" --prefix "$folder/first" >"$folder/log"
mv "$folder/first" "$folder/game"
if grep -rlF -e "$1" -e "$2" "$folder/game"; then
  echo "These files name the place where they were made."
  exit 1
fi
cp "$1/src/playtest" "$folder/game/bin" # finds its parts as the game does
cd "$folder"
game/bin/playtest - <<END
arrive
END
