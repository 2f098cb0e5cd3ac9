const android = (names: string[]) => names.map((name) => `android.permission.${name}`);

/** What the app does for the patient decides; libraries ask for more. */
export const neededPermissions = android([
  "INTERNET",
  "ACCESS_NETWORK_STATE",
  "ACCESS_WIFI_STATE",
  "ACCESS_COARSE_LOCATION",
  "ACCESS_FINE_LOCATION",
  "CAMERA",
  "MODIFY_AUDIO_SETTINGS",
  "POST_NOTIFICATIONS",
  "READ_CALENDAR",
  "READ_EXTERNAL_STORAGE",
  "RECORD_AUDIO",
  "USE_BIOMETRIC",
  "USE_FINGERPRINT",
  "WAKE_LOCK",
  "WRITE_CALENDAR",
  "WRITE_EXTERNAL_STORAGE",
]);

/** For a number at the app's icon, which ours never shows. A part of the notification library brings them. */
const iconNumberPermissions = [
  "android.permission.READ_APP_BADGE",
  "com.anddoes.launcher.permission.UPDATE_COUNT",
  "com.htc.launcher.permission.READ_SETTINGS",
  "com.htc.launcher.permission.UPDATE_SHORTCUT",
  "com.huawei.android.launcher.permission.CHANGE_BADGE",
  "com.huawei.android.launcher.permission.READ_SETTINGS",
  "com.huawei.android.launcher.permission.WRITE_SETTINGS",
  "com.majeur.launcher.permission.UPDATE_BADGE",
  "com.oppo.launcher.permission.READ_SETTINGS",
  "com.oppo.launcher.permission.WRITE_SETTINGS",
  "com.sec.android.provider.badge.permission.READ",
  "com.sec.android.provider.badge.permission.WRITE",
  "com.sonyericsson.home.permission.BROADCAST_BADGE",
  "com.sonymobile.home.permission.PROVIDER_INSERT_BADGE",
  "me.everything.badger.permission.BADGE_COUNT_READ",
  "me.everything.badger.permission.BADGE_COUNT_WRITE",
];

/** Taken out again, though a library or the template brings them. */
export const needlessPermissions = [
  ...android(["DOWNLOAD_WITHOUT_NOTIFICATION", "RECEIVE_BOOT_COMPLETED", "SYSTEM_ALERT_WINDOW", "VIBRATE"]),
  // The video library could also show the phone's screen to the doctor, and look for headsets nearby.
  ...android([
    "BLUETOOTH",
    "BLUETOOTH_ADMIN",
    "FOREGROUND_SERVICE",
    "FOREGROUND_SERVICE_MEDIA_PROJECTION",
    "PROJECT_MEDIA",
  ]),
  // Would tell from which advertisement the app was installed.
  "com.google.android.finsky.permission.BIND_GET_INSTALL_REFERRER_SERVICE",
  ...iconNumberPermissions,
];
