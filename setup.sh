# Shared by play, test, look and record: makes sure that this machine has what they need.

cd "$(dirname "${BASH_SOURCE[0]}")"
# A build that fails has failed, whoever reads what it says.
set -o pipefail
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

# tell TEXT: how far it is. On a terminal that is one line that moves, in a log a line every half minute.
tell() {
    if [ -t 2 ]; then
        printf '\r\033[K%.79s' "$1" >&2
    elif [ $((SECONDS - told)) -ge 30 ]; then
        told=$SECONDS
        echo "$1" >&2
    fi
}
# What is done in a moment needs no word.
told=-25

# Takes the line that moves away.
clear_line() { [ ! -t 2 ] || printf '\r\033[K' >&2; }

# minutes SINCE: the time that has passed, as 2:05.
minutes() { printf '%d:%02d' $(((SECONDS - $1) / 60)) $(((SECONDS - $1) % 60)); }

# need COMMAND PACKAGE...: installs Debian packages when the command is missing, or says how to.
need() {
    local command=$1
    shift
    command -v "$command" >/dev/null && return
    local install="apt-get install -y $*"
    if [ "$(id -u)" = 0 ] && command -v apt-get >/dev/null; then
        echo "Installing $*" >&2
        { apt-get update -qq && DEBIAN_FRONTEND=noninteractive $install -qq; } >/dev/null 2>&1 && return
    elif sudo -n true 2>/dev/null; then
        echo "Installing $*" >&2
        sudo sh -c "apt-get update -qq && DEBIAN_FRONTEND=noninteractive $install -qq" >/dev/null 2>&1 && return
    fi
    echo "\"$command\" is missing. Please run: sudo $install" >&2
    return 1
}

if ! command -v dotnet >/dev/null; then
    echo "The .NET 10 SDK is missing: https://dotnet.microsoft.com/download" >&2
    exit 1
fi
need npm npm

# build [PROJECT] [OPTIONS]: says how far it is, and else only what is wrong.
build() {
    local output code=0 hint='' restored
    output=$(mktemp)
    [ -d .artifacts/obj/Desktop ] || hint=' (the first time takes some minutes)'
    # Libraries are looked up only after a project has changed: that takes as long as all the rest.
    restored=.artifacts/restored/$(tr -c '[:alnum:]\n' . <<<"build $*")
    if [ -e "$restored" ] && [ -z "$(find ./*.props ./*.targets ./*.csproj ./*/ -path ./.artifacts -prune -o \( -name '*.csproj' -o -name '*.props' -o -name '*.targets' \) -newer "$restored" -print -quit)" ]; then
        set -- "$@" --no-restore
    fi
    dotnet build "$@" -v m -tl:off 2>&1 | tee "$output" | follow_build "$hint" || code=$?
    [ $code != 0 ] || [[ " $* " = *' --no-restore '* ]] || { mkdir -p .artifacts/restored && touch "$restored"; }
    clear_line
    [ $code = 0 ] || grep -E 'error|warn' "$output" | sort -u >&2 || cat "$output" >&2
    rm "$output"
    return $code
}

# follow_build HINT: tells what was built last, of the lines that the build writes.
follow_build() {
    local line='' last='' parts=0 begun=$SECONDS
    while read -r -t 1 line || [ $? -gt 128 ]; do
        case $line in
            *' -> '*) parts=$((parts + 1)) last=", $parts parts, the last was ${line%% -> *}" ;;
            'Fetching '*) last=": $line" ;;
        esac
        tell "Building$1, $(minutes "$begun")$last"
    done
}

# find_family NAME: the folder of that family, or of the family of that lecture.
find_family() {
    local code folder
    [ -n "$1" ] || return 0
    code=$(tr '[:lower:]' '[:upper:]' <<<"$1")
    for folder in contents/*/"$1" contents/*/*/"$code"; do
        [ -d "$folder" ] || continue
        case $folder in contents/*/*/*) dirname "$folder" ;; *) echo "$folder" ;; esac
        return
    done
}

# publish_program: builds the program as a child gets it, compiled for this computer before it starts. It is $program then.
publish_program() {
    program=.artifacts/publish/Desktop/release/Tovana
    if [ ! -e "$program" ] || [ -n "$(find ./*.props ./*.targets engine stock app lobby kits desktop contents build ! -name '*.md' -newer "$program" -print -quit 2>/dev/null)" ]; then
        build desktop -c Release -t:Publish
        touch "$program"
    fi
    if grep -qF Tovana.Workbench.dll "$program"; then
        echo "The workbench of the maintainers got into the program for families." >&2
        return 1
    fi
}

# build_quickly HOME PROJECT SOURCE...: builds a project and what it is made of without the rules of style, with the family of lectures that
# lies in HOME, or with all. What it needs lies in $folder then.
build_quickly() {
    local home=$1 project=$2 family='*' name file
    name=$(basename "$project"/*.csproj .csproj)
    [ -z "$home" ] || family=$(basename "$home")
    folder=.artifacts/bin/$name${home:+.$family}/debug
    mkdir -p "$folder"
    touch "$folder/begun"
    # Most often only a lecture has changed since the last time: then nothing else has to be looked at. A new one changes its family's folder,
    # and the program's list of lectures.
    is_new() { [ ! -e "$folder/built" ] || [ -n "$(find "$@" ! -name "*.md" -newer "$folder/built" -print -quit)" ]; }
    if is_new ./*.props ./*.targets engine stock app kits build/sound-keys build/lecture-list contents/*.* "${@:2}" ${home:+"$home"/*.csproj} || { [ -z "$home" ] && is_new contents workbench; } || [ "$home" -nt "$folder/built" ]; then
        build "$project" -p:Quick=true -p:Family="$family"
    elif [ -n "$home" ] && is_new "$home"; then
        build "$home" -p:Quick=true -p:For="$PWD/$folder" --no-restore
        for file in ".artifacts/bin/$family/debug"/*; do
            [ ! -f "$file" ] || [ "$file" -ef "$folder/${file##*/}" ] || cp -f "$file" "$folder/"
        done
    fi
    mv "$folder/begun" "$folder/built"
}

# build_program [LECTURE]: builds the program with all lectures or only the family of one. It is $program then.
build_program() {
    build_quickly "$(find_family "${1:-}")" desktop lobby
    program=$folder/Tovana
}
