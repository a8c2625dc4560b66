# Shared by play, test and look: makes sure that this machine has what they need.

cd "$(dirname "${BASH_SOURCE[0]}")"
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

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

# build PROJECT [OPTIONS]: quiet unless something is wrong.
build() {
    local output
    if ! output=$(dotnet build "$@" -v q 2>&1); then
        grep -E 'error|warn' <<<"$output" | sort -u >&2 || echo "$output" >&2
        return 1
    fi
}
