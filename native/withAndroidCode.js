const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withMainActivity,
  withMainApplication,
} = require("expo/config-plugins");
const { copyFileSync, readFileSync } = require("node:fs");
const { dirname, join } = require("node:path");
const { replace } = require("./replace");

const copyCode = (mod, file) =>
  copyFileSync(join(__dirname, "android", file), join(dirname(mod.modResults.path), file));

/** The app's calls go through a client of our own, which is there before any library makes one. */
const withHttpClient = (config) =>
  withMainApplication(config, (mod) => {
    copyCode(mod, "HttpClient.kt");
    const start = "    loadReactNative(this)\n";
    mod.modResults.contents = replace(mod.modResults.contents, start, `    HttpClient.install()\n${start}`);
    return mod;
  });

/** Lets a view of our own, which is made from a library's, take that one's place. */
const withView = (config, file, viewPackage) =>
  withMainApplication(config, (mod) => {
    copyCode(mod, file);
    const list = "PackageList(this).packages.apply {\n";
    mod.modResults.contents = replace(mod.modResults.contents, list, `${list}          add(${viewPackage}())\n`);
    return mod;
  });

const withPageView = (config) => withView(config, "PagePackage.kt", "PagePackage");

/** It has to be built against the same viewer as the library's. */
const withPdfView = (config) => {
  const withOwnView = withView(config, "PdfPackage.kt", "com.github.barteksc.pdfviewer.PdfPackage");
  return withAppBuildGradle(withOwnView, (mod) => {
    const library = readFileSync(require.resolve("react-native-pdf/android/build.gradle"), "utf8");
    const [, viewer] = /implementation ('.*:AndroidPdfViewer:.*')/.exec(library);
    const start = "dependencies {\n";
    mod.modResults.contents = replace(mod.modResults.contents, start, `${start}    implementation(${viewer})\n`);
    return mod;
  });
};

/**
 * Android hands each link and each tapped message to the app as an intent. Of these it keeps the first one, also when it
 * ends the app in the background and starts it again later, be it for a new one.
 */
const CREATION = `    val isReopened = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isReopened) setIntent(Intent(Intent.ACTION_MAIN))
    super.onCreate(null)
  }

  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onStart() {
    super.onStart()
    HttpClient.dropIdleConnections()
  }
`;

const withOwnActivity = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    const withImport = replace(contents, "import android.os.Build\n", "import android.content.Intent\n$&");
    mod.modResults.contents = replace(withImport, "    super.onCreate(null)\n  }\n", CREATION);
    return mod;
  });

/** Otherwise Android opens the app anew after a change of the letters' size, and what was typed is gone. */
const withLettersOfAnySize = (config) =>
  withAndroidManifest(config, (mod) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$;
    activity["android:configChanges"] += "|fontScale";
    return mod;
  });

/** What Android's own code has to do for the app. */
const withAndroidCode = (config) =>
  withLettersOfAnySize(withOwnActivity(withPageView(withPdfView(withHttpClient(config)))));

module.exports = { withAndroidCode };
