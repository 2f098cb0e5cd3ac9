/** @jest-environment node */
import { execFileSync } from "node:child_process";
import { cpSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { neededPermissions, needlessPermissions } from "./permissions";

const PUSH_SERVICE_FILES = { android: "google-services.json", ios: "GoogleService-Info.plist" };
const SOURCES = [
  "app.config.ts",
  "package.json",
  "native",
  "app/core/config/deployment.ts",
  "app/core/fonts",
  "script/lib/needSettings.ts",
];
const root = join(__dirname, "..");
let project: string;

const read = (file: string) => readFileSync(join(project, file), "utf8");

beforeAll(() => {
  project = mkdtempSync(join(tmpdir(), "zel-native-"));
  for (const source of SOURCES) cpSync(join(root, source), join(project, source), { recursive: true });
  symlinkSync(join(root, "node_modules"), join(project, "node_modules"));
  writeFileSync(join(project, PUSH_SERVICE_FILES.android), "{}");
  writeFileSync(join(project, PUSH_SERVICE_FILES.ios), "<plist><dict/></plist>");
  const env = {
    ...process.env,
    GOOGLE_SERVICES_FILE_ANDROID: PUSH_SERVICE_FILES.android,
    GOOGLE_SERVICES_FILE_IOS: PUSH_SERVICE_FILES.ios,
    NODE_ENV: "production",
    EXPO_PUBLIC_DEEPLINK_BASE: "https://portal.example.com",
    EXPO_PUBLIC_LOGIN_LINK_BASE_URL: "https://konto.example.com/start",
    EXPO_PUBLIC_LOGIN_VERIFY_LINK_BASE_URL: "https://konto.example.com/start",
  };
  const expo = join(root, "node_modules/.bin/expo");
  execFileSync(expo, ["prebuild", "--no-install"], { cwd: project, env, stdio: "pipe" });
}, 120_000);

afterAll(() => rmSync(project, { recursive: true, force: true }));

test("the manifest names the app, keeps its data in and takes the portal's links", () => {
  const manifest = read("android/app/src/main/AndroidManifest.xml");
  expect(read("android/app/src/main/res/values/strings.xml")).toContain('name="app_name">ZEL<');
  expect(manifest).toContain('android:usesCleartextTraffic="false"');
  expect(manifest).toContain('android:allowBackup="false"');
  expect(manifest).toContain('android:dataExtractionRules="@xml/data_rules"');
  expect(read("android/app/src/main/res/xml/data_rules.xml")).toContain(
    '<device-transfer><exclude domain="root" path="."/>',
  );
  expect(manifest).toContain('android:scheme="https" android:host="portal.example.com"');
  expect(manifest).toContain('android:host="konto.example.com" android:pathPrefix="/start"');
  expect(manifest).toContain("@style/Theme.App.SplashScreen");
});

test("every permission that a library asks for is either needed or taken out", () => {
  const manifests = globSync("node_modules/{*,@*/*}/android/**/src/main/AndroidManifest.xml", { cwd: root });
  const asked = manifests.flatMap((file) =>
    [...readFileSync(join(root, file), "utf8").matchAll(/<uses-permission[^>]*name="([^"]+)"/g)].map(
      ([, name]) => name,
    ),
  );
  expect(asked.length).toBeGreaterThan(10);
  expect(asked.filter((name) => ![...neededPermissions, ...needlessPermissions].includes(name))).toEqual([]);

  const requests = [...read("android/app/src/main/AndroidManifest.xml").matchAll(/<uses-permission [^>]*>/g)].map(
    ([text]) => text,
  );
  const kept = requests.filter((text) => !text.includes('tools:node="remove"')).map((text) => text.split('"')[1]);
  expect(kept.sort()).toEqual([...neededPermissions].sort());
});

test("the shell starts our component, and a release is never signed with the debug key", () => {
  expect(read("android/app/src/main/java/pl/zel/patient/MainActivity.kt")).toContain(
    'getMainComponentName(): String = "zel"',
  );
  const [, release] = read("android/app/build.gradle").split(/buildTypes \{[\s\S]*?release \{/);
  expect(release).toContain("signingConfigs.findByName('release')");
  expect(release).not.toContain("signingConfigs.debug");
});

test("a release that lacks an address stops and names it, whoever bundles it", () => {
  const env = { ...process.env, EXPO_NO_DOTENV: "1", EXPO_PUBLIC_API_PROXY_URL: "", EXPO_PUBLIC_ANALYTICS_URL: "" };
  const bundle = ["export:embed", "--platform", "ios", "--dev", "false", "--bundle-output", join(project, "app.js")];
  expect(() => execFileSync(join(root, "node_modules/.bin/expo"), bundle, { cwd: root, env, stdio: "pipe" })).toThrow(
    /missing .*: EXPO_PUBLIC_API_PROXY_URL\n/,
  );
});

test("the build tools take the video call's library as it is", () => {
  expect(read("android/gradle.properties")).toContain("android.r8.proguardAndroidTxt.disallowed=false");
});

test("a release keeps the names by which the video call finds its classes", () => {
  expect(read("android/app/proguard-rules.pro")).toMatch(/^-keep class tvi\.webrtc\.\*\* \{ \*; \}$/m);
});

test("both phones have the map that the app draws", () => {
  expect(read("android/app/src/main/AndroidManifest.xml")).toContain("com.google.android.geo.API_KEY");
  expect(read("ios/ZEL/AppDelegate.swift")).toContain("GMSServices.provideAPIKey");
  expect(read("ios/Podfile")).toContain("pod 'react-native-maps/Google'");
});

const androidCode = "android/app/src/main/java/pl/zel/patient";

test.each([
  [
    "a release starts, with the database that the map brings",
    "android/app/proguard-rules.pro",
    /^-keep class \* extends androidx\.room\.RoomDatabase \{ <init>\(\); \}$/m,
  ],
  [
    "a release finds again what it keeps in the phone's key store",
    "android/app/proguard-rules.pro",
    /^-keepclassmembers class \* extends androidx\.datastore\.preferences\.protobuf\.GeneratedMessageLite \{ <fields>; \}$/m,
  ],
  [
    "Android sends nothing twice by itself, from the first call on",
    `${androidCode}/MainApplication.kt`,
    /HttpClient\.install\(\)\n *loadReactNative/,
  ],
  ["the client that sees to it is built in", `${androidCode}/HttpClient.kt`, /^package pl\.zel\.patient$/m],
  [
    "nobody who comes back waits for a connection that has broken meanwhile",
    `${androidCode}/MainActivity.kt`,
    /fun onStart\(\) \{\n *super\.onStart\(\)\n *HttpClient\.dropIdleConnections/,
  ],
  [
    "a link reaches the app though Android has ended it meanwhile",
    `${androidCode}/MainActivity.kt`,
    /fun onNewIntent\(intent: Intent\) \{\n *setIntent\(intent\)/,
  ],
  [
    "a link is followed once, however often Android starts the app anew",
    `${androidCode}/MainActivity.kt`,
    /if \(savedInstanceState != null .*setIntent\(Intent\(Intent\.ACTION_MAIN\)\)\n *super\.onCreate/,
  ],
  [
    "what was typed outlasts a change of the letters' size",
    "android/app/src/main/AndroidManifest.xml",
    /configChanges="[^"]*\|fontScale"/,
  ],
  [
    "a document closes only once its page is drawn, or the app would end",
    `${androidCode}/MainApplication.kt`,
    /packages\.apply \{[^}]*\n *add\(com\.github\.barteksc\.pdfviewer\.PdfPackage\(\)\)/,
  ],
  ["the view that sees to it is built in", `${androidCode}/PdfPackage.kt`, /^class PdfPackage : ReactPackage/m],
  [
    "what the pages of others have stored for one patient is gone for the next",
    `${androidCode}/MainApplication.kt`,
    /packages\.apply \{[^}]*\n *add\(PagePackage\(\)\)/,
  ],
  ["the view that sees to that is built in", `${androidCode}/PagePackage.kt`, /^class PagePackage : ReactPackage/m],
  [
    "that view finds the library's own",
    "android/app/build.gradle",
    /\ndependencies \{\n *implementation\('com\.github\.\w+:AndroidPdfViewer:[\d.]+'\)/,
  ],
  [
    "a video visit goes on while an iPhone shows another app",
    "ios/ZEL/Info.plist",
    /<key>UIBackgroundModes<\/key>\s*<array>\s*<string>audio</,
  ],
])("%s", (_, file, text) => expect(read(file)).toMatch(text));

test("an iPhone asks for each permission in Polish, also where a library brings a reason of its own", () => {
  const reasons = [...read("ios/ZEL/Info.plist").matchAll(/UsageDescription\w*<\/key>[^/]*?<string>([^<]*)/g)];
  expect(reasons.length).toBeGreaterThan(5);
  expect(reasons.map(([, reason]) => reason).filter((reason) => !reason.startsWith("Dzięki temu"))).toEqual([]);
});

test("an iPhone copies nothing that it loads to its disk, and answers no call from its memory", () => {
  const start = read("ios/ZEL/AppDelegate.swift").split("let delegate")[0];
  expect(start).toMatch(/URLCache\.shared = .*diskCapacity: 0\)/);
  expect(start).toMatch(/setCustomURLSessionConfigurationProvider[^}]*urlCache = nil/);
});

test.each([
  ["share sheet may save a picture", "NSPhotoLibraryAddUsageDescription"],
  ["calendar may look for guests and places", "NSContactsUsageDescription"],
])("an iPhone's %s", (_, reason) => expect(read("ios/ZEL/Info.plist")).toContain(`<key>${reason}</key>`));

test("both phones know the push service, and an iPhone has what asks it for the phone's address", () => {
  expect(read("android/app/build.gradle")).toContain("com.google.gms.google-services");
  expect(read("ios/ZEL.xcodeproj/project.pbxproj")).toContain(`${PUSH_SERVICE_FILES.ios} in Resources`);
  expect(read("ios/ZEL/ZEL.entitlements")).toContain("<key>aps-environment</key>");
  const linker = join(root, "node_modules/.bin/expo-modules-autolinking");
  const linked = execFileSync(linker, ["resolve", "--platform", "apple", "--json"], { cwd: project, stdio: "pipe" });
  expect(linked.toString()).toContain('"podName":"RegistrationToken"');
});
