import type { ExpoConfig } from "expo/config";
import { deployment } from "./app/core/config/deployment.ts";
import { neededPermissions, needlessPermissions } from "./native/permissions.ts";
import { needSettings } from "./script/lib/needSettings.ts";

// Whatever bundles a release reads this file, Gradle and Xcode too. The builds for tests name themselves.
if (process.env.NODE_ENV === "production" && !process.env.ZEL_BUILD) needSettings();

/** The backend decides by it who must update: Android tells it the version, an iPhone the number of the build. */
const version = "1.0.0";
const buildNumber = "1.0.0";
const brown = "#941b17";
const fonts = "./app/core/fonts";
const identityApp = deployment.nationalIdentityAppScheme;

/** What an iPhone says when it asks the patient for a permission. */
const reasons = {
  calendar: "Dzięki temu zapiszesz termin wizyty w kalendarzu.",
  camera: "Dzięki temu lekarz zobaczy Cię podczas wideokonsultacji, a Ty dodasz dokumenty i zdjęcia zmian skórnych.",
  contacts: "Dzięki temu dodasz do wizyty w kalendarzu osoby i adresy ze swoich kontaktów.",
  faceId: "Dzięki temu zalogujesz się bez wpisywania kodu.",
  location: "Dzięki temu pokażemy najbliższe placówki.",
  microphone: "Dzięki temu lekarz usłyszy Cię podczas wideokonsultacji.",
  photos: "Dzięki temu dodasz dokumenty i zdjęcia zmian skórnych.",
  savedPhotos: "Dzięki temu zapiszesz zdjęcia z aplikacji w swojej galerii.",
};

/** With a wrong key a map has no streets; without any, the app would end as soon as it opens one. */
const NO_MAP_KEY = "none";

/** From the operator's account with the maker of the push service. A build without it gets no messages. */
const pushServiceFile = (path?: string) => (path ? { googleServicesFile: path } : {});

/** Links that begin so are offered to the app; the same settings tell it how to read them. */
const linkPrefixes = [
  process.env.EXPO_PUBLIC_DEEPLINK_BASE,
  process.env.EXPO_PUBLIC_LOGIN_LINK_BASE_URL,
  process.env.EXPO_PUBLIC_LOGIN_VERIFY_LINK_BASE_URL,
].filter((prefix, index, all): prefix is string => Boolean(prefix) && all.indexOf(prefix) === index);

const toIntentData = (prefix: string) => {
  const { protocol, hostname, port, pathname } = new URL(prefix);
  return {
    scheme: protocol.slice(0, -1),
    host: hostname,
    ...(port && { port }),
    ...(pathname !== "/" && { pathPrefix: pathname }),
  };
};

const config: ExpoConfig = {
  name: "ZEL",
  slug: "zel",
  version,
  orientation: "portrait",
  icon: "./native/pictures/icon.png",
  primaryColor: brown,
  android: {
    package: "pl.zel.patient",
    versionCode: 1,
    allowBackup: false,
    adaptiveIcon: { foregroundImage: "./native/pictures/iconForeground.png", backgroundColor: brown },
    permissions: neededPermissions,
    blockedPermissions: needlessPermissions,
    intentFilters: linkPrefixes.map((prefix) => ({
      action: "VIEW",
      autoVerify: prefix.startsWith("https:"),
      data: toIntentData(prefix),
      category: ["BROWSABLE", "DEFAULT"],
    })),
    config: { googleMaps: { apiKey: process.env.GOOGLE_API_KEY_ANDROID || NO_MAP_KEY } },
    ...pushServiceFile(process.env.GOOGLE_SERVICES_FILE_ANDROID),
  },
  ios: {
    userInterfaceStyle: "light",
    bundleIdentifier: "pl.zel.patient",
    buildNumber,
    supportsTablet: true,
    config: { googleMapsApiKey: process.env.GOOGLE_API_KEY_IOS || NO_MAP_KEY },
    ...pushServiceFile(process.env.GOOGLE_SERVICES_FILE_IOS),
    associatedDomains: linkPrefixes
      .filter((prefix) => prefix.startsWith("https:"))
      .map((prefix) => `applinks:${new URL(prefix).host}`),
    infoPlist: {
      CFBundleDevelopmentRegion: "pl",
      // The push service would put itself in the way of messages, which another library hands to the app.
      FirebaseAppDelegateProxyEnabled: false,
      // The share sheet offers to save a picture, and without a reason the system would end the app for it.
      NSPhotoLibraryAddUsageDescription: reasons.savedPhotos,
      // The calendar's own editor looks for guests and places there, and would end the app, too.
      NSContactsUsageDescription: reasons.contacts,
      // A video visit goes on while the patient looks into another app.
      UIBackgroundModes: ["audio"],
      LSApplicationQueriesSchemes: ["tel", "mailto", "calshow", identityApp],
    },
  },
  web: { bundler: "metro", output: "single" },
  // Code that two screens share loads with the first of them, not with the start page.
  experiments: { chunking: { mode: "granular" } },
  plugins: [
    [
      "./native/withNativeShell",
      { componentName: "zel", queriedSchemes: ["tel", "mailto", "geo", "content", identityApp] },
    ],
    ["expo-splash-screen", { image: "./native/pictures/splash.png", backgroundColor: "#ffffff", imageWidth: 240 }],
    ["expo-font", { fonts: [fonts] }],
    // The app makes the channel when it asks for the permission; else messages would come in one with an English name.
    ["expo-notifications", { icon: "./native/pictures/message.png", color: brown, defaultChannel: "default" }],
    [
      "expo-camera",
      { cameraPermission: reasons.camera, microphonePermission: reasons.microphone, barcodeScannerEnabled: false },
    ],
    [
      "expo-image-picker",
      { photosPermission: reasons.photos, cameraPermission: reasons.camera, microphonePermission: reasons.microphone },
    ],
    ["expo-calendar", { calendarPermission: reasons.calendar, remindersPermission: false }],
    [
      "expo-location",
      {
        locationWhenInUsePermission: reasons.location,
        // The app never asks for more, but the App Store wants a reason for whatever the library could ask for.
        locationAlwaysAndWhenInUsePermission: reasons.location,
        locationAlwaysPermission: reasons.location,
        locationFullAccuracyPermission: reasons.location,
        motionUsagePermission: false,
      },
    ],
    ["expo-local-authentication", { faceIDPermission: reasons.faceId }],
    "react-native-email-link",
  ],
};

export default config;
