# Sourced by ./play, ./check and bench/run: installs the packages that are missing, then builds into build/.
# They say in one sentence what to do when something is in the way.
set -euo pipefail
export CCACHE_SLOPPINESS=pch_defines,time_macros,include_file_mtime,include_file_ctime
here=$PWD started=("$0" "$@")
cd -P "$(dirname "${BASH_SOURCE[0]}")/.."

fail() { printf '%s\n' "$*" >&2; exit 1; }
say() { printf '\033[1m%s\033[0m\n' "$*"; }

mkdir -p build 2>/dev/null && [ -w build ] || fail "The folder $PWD/build cannot be written to. Run it once with sudo, or copy the game into a folder of your own."

# Who says `sudo ./play` lends it root for the packages. All else is theirs, as without, also what root left there once.
lent=""
if [ "$(id -u)" = 0 ] && [ "${SUDO_UID:-0}" != 0 ] && sudo -u "#$SUDO_UID" test -x "$PWD"; then # a game in root's home is root's
  lent=yes
  mkdir -p content/node_modules
  touch build/packages.log
  chown -Rh --from=0 "$SUDO_UID:$SUDO_GID" build content/node_modules
fi

install_packages() {
  local missing
  missing=$({ dpkg-query -W -f '${Package} ${db:Status-Status}\n' 2>/dev/null || echo; } | # a line for systems without it
    awk 'NR == FNR { if ($2 == "installed") have[$1] = 1; next } !($1 in have)' - tools/packages)
  # A program may have come another way, as npm does with its own Node.js; the package would clash with it.
  missing=$(for package in $missing; do command -v "$package" >/dev/null || echo "$package"; done)
  [ -z "$missing" ] || fetch_packages $missing
  [ -z "$lent" ] || leave_root
}

fetch_packages() {
  command -v apt-get >/dev/null || { say "There is no apt-get here. Should the build fail, install what Debian calls: $*"; return 0; }
  local root="" log=build/packages.log size
  if [ "$(id -u)" != 0 ]; then
    command -v sudo >/dev/null || fail "Packages are missing. Install them as root: apt-get install $*"
    root=sudo
  fi
  apt() { $root env DEBIAN_FRONTEND=noninteractive LC_ALL=C apt-get --no-install-recommends "$@" 2>&1 | tee -a "$log"; }
  steps() { sed -un 's/^[dp][lm]*status:.*:\([0-9]*\)\.[0-9]*:.*/\1/p' | progress "$1"; }
  say "Packages are missing. Looking for them …"
  : >"$log"
  if apt update -qq >/dev/null; then
    size=$(apt install --assume-no "$@" | # says what it would do
      sed -n 's/.* \([0-9]*\) newly installed.*/\1 packages/p; s/^Need to get \(.*\) of archives.*/, \1/p' | tr -d '\n') || true
    apt install -yqq --download-only -o APT::Status-Fd=1 "$@" | steps "Fetching $size, once" &&
      apt install -yqq -o APT::Status-Fd=1 "$@" | steps "Installing them" && return
  fi
  { grep '^E:' "$log" || cat "$log"; } | tail -n 2 >&2
  fail "The packages could not be installed; the whole log is in $log. By hand, as root: apt-get install $*"
}

leave_root() {
  [ ! -d "/run/user/$SUDO_UID" ] || export XDG_RUNTIME_DIR=/run/user/$SUDO_UID # leads to the sound
  cd "$here"
  exec sudo -EHu "#$SUDO_UID" bash "${started[@]}"
}

# progress WHAT: reads how many hundredths are done, one number a line, and says so: on a terminal at once, else each minute.
progress() {
  local part so_far begun=$SECONDS said=""
  while read -r part; do
    [ -n "$said" ] || { said=$SECONDS; say "$1 …"; }
    so_far="$part%"
    [ "$part" -lt 3 ] || so_far+=", about $(((SECONDS - begun) * (100 - part) / part / 60 + 1)) min left"
    if [ -t 1 ]; then
      printf '\r%s\033[K' "$so_far"
    elif [ $((SECONDS - said)) -ge 60 ]; then
      said=$SECONDS
      echo "$so_far"
    fi
  done
  [ -z "$said" ] || [ ! -t 1 ] || printf '\r\033[K'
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
  NINJA_STATUS='%p ' ninja -C "$folder" "$@" 2>&1 | tee "$log" |
    sed -un 's/^ *\([0-9]*\)% \(Building\|Linking\).*/\1/p' | progress "Building in $folder" ||
    { { grep -m 8 -A4 error: "$log" || tail "$log"; } >&2; fail "The build failed; the whole log is in $log."; }
}

content() {
  python3 content/build.py --out build/content || fail "The game's content could not be made; the reason stands above."
}
