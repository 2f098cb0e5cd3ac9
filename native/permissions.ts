const android = (names: string[]) => names.map((name) => `android.permission.${name}`);

/** What the app does for the patient decides; libraries ask for more. */
export const neededPermissions = android([
  "INTERNET",
  "ACCESS_NETWORK_STATE",
  "ACCESS_COARSE_LOCATION",
  "ACCESS_FINE_LOCATION",
  "BLUETOOTH",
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

/** Taken out again, though a library or the template brings them. */
export const needlessPermissions = android([
  "ACCESS_WIFI_STATE",
  "BLUETOOTH_ADMIN",
  "DOWNLOAD_WITHOUT_NOTIFICATION",
  "FOREGROUND_SERVICE",
  "FOREGROUND_SERVICE_MEDIA_PROJECTION",
  "PROJECT_MEDIA",
  "READ_MEDIA_VISUAL_USER_SELECTED",
  "RECEIVE_BOOT_COMPLETED",
  "SYSTEM_ALERT_WINDOW",
  "VIBRATE",
]);
