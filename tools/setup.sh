# Sourced by ./play, ./check and bench/run: installs the packages that are missing, then builds into build/.
# They say in one sentence what to do when something is in the way.
set -eu
export CCACHE_SLOPPINESS=pch_defines,time_macros,include_file_mtime,include_file_ctime
cd -P "$(dirname "${BASH_SOURCE[0]}")/.."

fail() { printf '%s\n' "$*" >&2; exit 1; }
say() { printf '\033[1m%s\033[0m\n' "$*"; }

mkdir -p build 2>/dev/null && [ -w build ] || fail "The folder $PWD/build cannot be written to. Copy the game into a folder of your own and start it there."

install_packages() {
  local missing
  missing=$({ dpkg-query -W -f '${Package} ${db:Status-Status}\n' 2>/dev/null || echo; } | # a line for systems without it
    awk 'NR == FNR { if ($2 == "installed") have[$1] = 1; next } !($1 in have)' - tools/packages)
  # A program may have come another way, as npm does with its own Node.js; the package would clash with it.
  missing=$(for package in $missing; do command -v "$package" >/dev/null || echo "$package"; done)
  [ -n "$missing" ] || return 0
  command -v apt-get >/dev/null || { say "There is no apt-get here. Should the build fail, install what Debian calls: $(echo $missing)"; return 0; }
  local root=""
  if [ "$(id -u)" != 0 ]; then
    command -v sudo >/dev/null || fail "Packages are missing. Install them as root: apt-get install $(echo $missing)"
    root=sudo
  fi
  say "Installing missing packages ($(echo "$missing" | wc -l), once) …"
  { $root apt-get update -qq &&
    $root env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing; } >build/packages.log 2>&1 ||
    { tail -n 5 build/packages.log >&2; fail "The packages could not be installed; the whole log is in build/packages.log."; }
}

# prepare FOLDER OPTION…: once for each build folder, and anew when the game was moved or copied: the build names its
# files by their whole path.
prepare() {
  local folder=$1
  mkdir -p "$folder"
  [ ! -e "$folder/build.ninja" ] || ! grep -qsxF "CMAKE_HOME_DIRECTORY:INTERNAL=$PWD" "$folder/CMakeCache.txt" || return 0
  cmake --fresh -G Ninja -S . -B "$folder" -DCMAKE_CXX_COMPILER=clang++-19 -DCMAKE_CXX_COMPILER_LAUNCHER=ccache "${@:2}" >"$folder/configure.log" 2>&1 ||
    { tail -n 20 "$folder/configure.log" >&2; rm -f "$folder/build.ninja"; fail "The build could not be prepared; the whole log is in $folder/configure.log."; }
}

# build FOLDER TARGET…: everything that changed, on all cores.
build() {
  local folder=$1 log=$1/build.log
  shift
  NINJA_STATUS='%p ' ninja -C "$folder" "$@" 2>&1 | tee "$log" | progress "$folder"
  [ "${PIPESTATUS[0]}" = 0 ] || { { grep -A4 error: "$log" || tail "$log"; } | head -n 40 >&2; fail "The build failed; the whole log is in $log."; }
}

# Says that something is built once it is, and on a terminal how far it has come.
progress() {
  local line said=""
  while read -r line; do
    [[ $line == *%\ Building* || $line == *%\ Linking* ]] || continue
    [ -n "$said" ] || say "Building in $1 …"
    said=yes
    [ ! -t 1 ] || printf '\r%s' "${line%% *}"
  done
  [ -z "$said" ] || [ ! -t 1 ] || echo
}

content() {
  python3 content/build.py --out build/content || fail "The game's content could not be made; the reason stands above."
}
