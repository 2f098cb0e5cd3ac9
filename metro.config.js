const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
const { resolver } = config;

/** "preview" is the phone app in a browser, "smallest" what the benchmarks compare with. */
const build = process.env.ZEL_BUILD;

/** The navigation library's web forms write page addresses and know no back button. */
const phoneNavigation = { "./useLinking": "./useLinking.native.js", "./useBackButton": "./useBackButton.native.js" };

if (build === "preview") {
  // It runs on the web platform, but takes the phone's side wherever there is one.
  resolver.sourceExts = ["preview.tsx", "preview.ts", ...resolver.sourceExts];
}

resolver.resolveRequest = (context, name, platform) => {
  const isEntry = context.originModulePath === `${__dirname}/.`;
  const isNavigation = context.originModulePath.includes("/@react-navigation/native/");
  if (build === "smallest" && isEntry) return context.resolveRequest(context, "./bench/smallest", platform);
  if (build === "preview" && isNavigation) {
    return context.resolveRequest(context, phoneNavigation[name.replace(/\.js$/, "")] ?? name, platform);
  }
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
