const { AndroidConfig, withAndroidManifest, withMainActivity, withMainApplication } = require("expo/config-plugins");
const { copyFileSync } = require("node:fs");
const { dirname, join } = require("node:path");
const { replace } = require("./replace");

/** What calls the backends on Android is our own, in `android/HttpClient.kt`. */
const withHttpClient = (config) =>
  withMainApplication(config, (mod) => {
    copyFileSync(join(__dirname, "android/HttpClient.kt"), join(dirname(mod.modResults.path), "HttpClient.kt"));
    const start = "    loadReactNative(this)\n";
    mod.modResults.contents = replace(mod.modResults.contents, start, `    HttpClient.install()\n${start}`);
    return mod;
  });

/**
 * Android hands each link and each tapped message to the app as an intent. It keeps the first one, also when it ends the
 * app in the background and starts it again later, be it for a new one.
 */
const withNewestIntent = (config) =>
  withMainActivity(config, (mod) => {
    const withImport = replace(
      mod.modResults.contents,
      "import android.os.Build\n",
      "import android.content.Intent\nimport android.os.Build\n",
    );
    mod.modResults.contents = replace(
      withImport,
      "    super.onCreate(null)\n  }\n",
      `    val isReopened = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isReopened) setIntent(Intent(Intent.ACTION_MAIN))
    super.onCreate(null)
  }

  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    );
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
const withAndroidCode = (config) => withLettersOfAnySize(withNewestIntent(withHttpClient(config)));

module.exports = { withAndroidCode };
