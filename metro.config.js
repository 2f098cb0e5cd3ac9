const { existsSync } = require("node:fs");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
const { resolver } = config;

/** "preview" is the phone app in a browser; the builds with an entry of their own are for tests and benchmarks. */
const build = process.env.ZEL_BUILD;
const entries = { smallest: "./bench/smallest", kit: "./app/startKit" };

const navigation = "@react-navigation/native/lib/module";
const components = "react-native-web/dist/vendor/react-native/Animated/components";
const browser = "./app/platform/browser";

/** What stands in browsers for parts of libraries that weigh much and serve no screen, or that keep patients waiting. */
const browserParts = {
  "@react-navigation/native-stack/lib/module/views/NativeStackView": `${browser}/StackView`,
  [`${components}/AnimatedFlatList`]: `${browser}/unusedComponent`,
  [`${components}/AnimatedSectionList`]: `${browser}/unusedComponent`,
  "react-native-web/dist/modules/requestIdleCallback/index": `${browser}/runSoon`,
  // Only plugins of the video service would need it, and a policy against foreign scripts would stop the whole library.
  "twilio-video/es5/util/dynamicimport": `${browser}/unusedComponent`,
};

/** The navigation library's web forms write page addresses and know no back button. */
const phoneParts = {
  [`${navigation}/useLinking`]: `./node_modules/${navigation}/useLinking.native`,
  [`${navigation}/useBackButton`]: `./node_modules/${navigation}/useBackButton.native`,
  ...Object.fromEntries(
    ["RefreshControl", "Text", "TextInput"].map((part) => [
      `react-native-web/dist/exports/${part}/index`,
      `./app/platform/simulated/${part}`,
    ]),
  ),
};

/** A part that its library has moved would come as it is, without a word. */
const findPart = (name) => {
  const path = `${__dirname}/node_modules/${name}.js`;
  if (!existsSync(path)) throw new Error(`metro.config.js replaces ${name}, which isn't there any more.`);
  return path;
};

const replacedParts = build === "preview" ? { ...browserParts, ...phoneParts } : browserParts;
const replacements = new Map(Object.entries(replacedParts).map(([name, part]) => [findPart(name), part]));

if (build === "preview") {
  // It runs on the web platform, but takes the phone's side wherever there is one.
  resolver.sourceExts = ["preview.tsx", "preview.ts", ...resolver.sourceExts];
}

resolver.resolveRequest = (context, name, platform) => {
  const isEntry = context.originModulePath === `${__dirname}/.` && name.startsWith("./index");
  if (entries[build] && isEntry) return context.resolveRequest(context, entries[build], platform);
  // Releases name no build: nothing of the simulated device or doctor goes with them.
  if (!build && name.startsWith("app/platform/simulated/")) return { type: "empty" };
  const found = context.resolveRequest(context, name, platform);
  // What stands in for a part may use it.
  const isStandIn = context.originModulePath.startsWith(`${__dirname}/app/platform/simulated/`);
  const replacement = platform === "web" && !isStandIn && replacements.get(found.filePath);
  return replacement
    ? context.resolveRequest({ ...context, originModulePath: `${__dirname}/.` }, replacement, platform)
    : found;
};

/**
 * A module runs when something in it is first used, so the first screen doesn't wait for all of them. The development
 * server can't do this: what it loads on demand would then look for modules that it hasn't got.
 */
config.transformer.getTransformOptions = async (_, { dev }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: !dev },
});

module.exports = config;
