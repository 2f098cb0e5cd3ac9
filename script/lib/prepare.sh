# Every command starts here: with what it needs installed, and on the project's own Node.js.
set -e
cd "$(dirname "$0")/.."
command -v node >/dev/null || { echo "Install Node.js 20 or newer first: https://nodejs.org" >&2; exit 1; }
node script/lib/install.mjs
export PATH="$PWD/node_modules/node/bin:$PWD/node_modules/.bin:$PATH"
export EXPO_OFFLINE=1 EXPO_NO_TELEMETRY=1 NODE_OPTIONS="--disable-warning=MODULE_TYPELESS_PACKAGE_JSON"
