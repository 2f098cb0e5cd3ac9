const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
const { resolver } = config;

/** "preview" is the phone app in a browser; the builds with an entry of their own are for tests and benchmarks. */
const build = process.env.ZEL_BUILD;
const entries = { smallest: "./bench/smallest", kit: "./app/startKit" };

/** The navigation library's web forms write page addresses and know no back button. */
const phoneNavigation = { "./useLinking": "./useLinking.native.js", "./useBackButton": "./useBackButton.native.js" };

/** What stands in browsers for parts of libraries that weigh much and serve no screen, or that keep patients waiting. */
const browser = "./app/platform/browser";
const browserParts = {
  "../views/NativeStackView": `${browser}/StackView`,
  "./components/AnimatedFlatList": `${browser}/unusedComponent`,
  "./components/AnimatedSectionList": `${browser}/unusedComponent`,
  "../../modules/requestIdleCallback": `${browser}/runSoon`,
};
const isReplaced = /\/node_modules\/(@react-navigation\/native-stack|react-native-web)\//;

if (build === "preview") {
  // It runs on the web platform, but takes the phone's side wherever there is one.
  resolver.sourceExts = ["preview.tsx", "preview.ts", ...resolver.sourceExts];
}

resolver.resolveRequest = (context, name, platform) => {
  const isEntry = context.originModulePath === `${__dirname}/.` && name.startsWith("./index");
  const isNavigation = context.originModulePath.includes("/@react-navigation/native/");
  if (entries[build] && isEntry) return context.resolveRequest(context, entries[build], platform);
  // Releases name no build: nothing of the simulated device or doctor goes with them.
  if (!build && name.startsWith("app/platform/simulated/")) return { type: "empty" };
  if (build === "preview" && isNavigation) {
    return context.resolveRequest(context, phoneNavigation[name.replace(/\.js$/, "")] ?? name, platform);
  }
  const simulated = `${__dirname}/app/platform/simulated`;
  const [, part] = /\/exports\/(RefreshControl|Text|TextInput)$/.exec(name) ?? [];
  if (build === "preview" && part && !context.originModulePath.startsWith(simulated)) {
    return context.resolveRequest(context, `${simulated}/${part}`, platform);
  }
  if (platform === "web" && browserParts[name] && isReplaced.test(context.originModulePath)) {
    return context.resolveRequest({ ...context, originModulePath: `${__dirname}/.` }, browserParts[name], platform);
  }
  return context.resolveRequest(context, name, platform);
};

/**
 * A module runs when something in it is first used, so the first screen doesn't wait for all of them. The development
 * server can't do this: what it loads on demand would then look for modules that it hasn't got.
 */
config.transformer.getTransformOptions = async (_, { dev }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: !dev },
});

module.exports = config;
