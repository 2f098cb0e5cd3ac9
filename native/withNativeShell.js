const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withPodfile,
} = require("expo/config-plugins");
const { appendFileSync, mkdirSync, writeFileSync } = require("node:fs");
const { replace } = require("./replace");
const { withAndroidCode } = require("./withAndroidCode");

/** The shell starts the component that index.ts registers. */
const withComponentName = (config, name) => {
  const withAndroid = withMainActivity(config, (mod) => {
    mod.modResults.contents = replace(
      mod.modResults.contents,
      'getMainComponentName(): String = "main"',
      `getMainComponentName(): String = "${name}"`,
    );
    return mod;
  });
  return withAppDelegate(withAndroid, (mod) => {
    mod.modResults.contents = replace(
      mod.modResults.contents,
      "  var window: UIWindow?\n",
      `  var window: UIWindow?\n  var reactNativeFactoryModuleName: String { "${name}" }\n`,
    );
    return mod;
  });
};

/** The store's key comes from Gradle properties (~/.gradle/gradle.properties); without them a release stays unsigned. */
const withReleaseKey = (config) =>
  withAppBuildGradle(config, (mod) => {
    const withKey = replace(
      mod.modResults.contents,
      "    signingConfigs {\n",
      `    signingConfigs {
        if (findProperty('ZEL_KEY_FILE')) {
            release {
                storeFile file(findProperty('ZEL_KEY_FILE'))
                storePassword findProperty('ZEL_KEY_FILE_PASSWORD')
                keyAlias findProperty('ZEL_KEY_ALIAS')
                keyPassword findProperty('ZEL_KEY_PASSWORD')
            }
        }
`,
    );
    const release = withKey.lastIndexOf("signingConfig signingConfigs.debug");
    if (release < withKey.indexOf("        release {\n            // Caution!")) {
      throw new Error("The native template signs its release build in another way now");
    }
    mod.modResults.contents =
      withKey.slice(0, release) +
      withKey.slice(release).replace("signingConfigs.debug", "signingConfigs.findByName('release')");
    return mod;
  });

/** The app is drawn on white, so the window behind it and the system's dialogs stay light on a dark phone, too. */
const withLightTheme = (config) =>
  withAndroidStyles(config, (mod) => {
    const theme = mod.modResults.resources.style.find(({ $ }) => $.name === "AppTheme");
    theme.$.parent = replace(theme.$.parent, "DayNight", "Light");
    return mod;
  });

const STORAGE_PLACES = ["root", "file", "database", "sharedpref", "external"];

/** Without such rules, newer phones copy an app's data to the owner's next phone even where no backup is allowed. */
const keepAllData = (way) =>
  `<${way}>${STORAGE_PLACES.map((place) => `<exclude domain="${place}" path="."/>`).join("")}</${way}>`;

/**
 * An iPhone copies what it loads to its disk, unless it is given no room there. And it answers some calls from what it
 * has kept in memory, be it for another patient, so only pictures are kept.
 */
const CACHES = `    URLCache.shared = URLCache(memoryCapacity: 20_000_000, diskCapacity: 0)
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.urlCache = nil
      return configuration
    }
`;

const withoutKeptAnswers = (config) =>
  withAppDelegate(config, (mod) => {
    const start = "    let delegate = ReactNativeDelegate()\n";
    mod.modResults.contents = replace(mod.modResults.contents, start, CACHES + start);
    return mod;
  });

/** What patients keep in the app stays on this phone, and travels to the backends only encrypted. */
const withPrivateData = (config) => {
  const withRules = withDangerousMod(config, [
    "android",
    (mod) => {
      const folder = `${mod.modRequest.platformProjectRoot}/app/src/main/res/xml`;
      const rules = ["cloud-backup", "device-transfer"].map(keepAllData).join("");
      mkdirSync(folder, { recursive: true });
      writeFileSync(`${folder}/data_rules.xml`, `<data-extraction-rules>${rules}</data-extraction-rules>\n`);
      return mod;
    },
  ]);
  return withAndroidManifest(withoutKeptAnswers(withRules), (mod) => {
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults).$, {
      "android:dataExtractionRules": "@xml/data_rules",
      "android:usesCleartextTraffic": "false",
    });
    return mod;
  });
};

/**
 * The video call's library names rules and a file that Android's build tools refuse unless told otherwise. And where a
 * library's rule keeps a class, its author still counted on the constructor being kept as well.
 */
const TOLERATED = [
  "android.r8.proguardAndroidTxt.disallowed",
  "android.proguard.failOnMissingFiles",
  "android.r8.strictFullModeForKeepRules",
];

const withOlderLibraries = (config) =>
  withGradleProperties(config, (mod) => {
    mod.modResults.push(...TOLERATED.map((key) => ({ type: "property", key, value: "false" })));
    return mod;
  });

const NAMED_IN_LIBRARIES = ["com.twilio", "io.legere.pdfiumandroid", "tvi.webrtc"];

const REFLECTED = [
  // The map brings a database that is made by this constructor at each start. Without it, a release ends right there.
  "-keep class * extends androidx.room.RoomDatabase { <init>(); }",
  // The key store's library looks these up by name. Without them, a release keeps no session and no PIN.
  "-keepclassmembers class * extends androidx.datastore.preferences.protobuf.GeneratedMessageLite { <fields>; }",
];

/** The video call and the PDF view look their classes up by name, which a release shortens unless it is told not to. */
const withKeptNames = (config) =>
  withDangerousMod(config, [
    "android",
    (mod) => {
      const rules = [...NAMED_IN_LIBRARIES.map((name) => `-keep class ${name}.** { *; }`), ...REFLECTED];
      appendFileSync(`${mod.modRequest.platformProjectRoot}/app/proguard-rules.pro`, `\n${rules.join("\n")}\n`);
      return mod;
    },
  ]);

/** On an iPhone the map is a part of its own, which Expo adds by a name that it no longer has. */
const withGoogleMap = (config) =>
  withPodfile(config, (mod) => {
    mod.modResults.contents = replace(mod.modResults.contents, "react-native-google-maps", "react-native-maps/Google");
    return mod;
  });

/** Android tells an app about other apps only when the manifest names what it will ask for. */
const withQueries = (config, schemes) =>
  withAndroidManifest(config, (mod) => {
    const [queries] = mod.modResults.manifest.queries;
    queries.intent.push(
      ...schemes.map((scheme) => ({
        action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
        data: [{ $: { "android:scheme": scheme } }],
      })),
    );
    return mod;
  });

module.exports = (config, { componentName, queriedSchemes }) => {
  const withNames = withAndroidCode(withQueries(withComponentName(config, componentName), queriedSchemes));
  return withGoogleMap(withOlderLibraries(withKeptNames(withPrivateData(withLightTheme(withReleaseKey(withNames))))));
};
