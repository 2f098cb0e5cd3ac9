type Permissions = typeof import("./permissions");

/** A browser asks by itself when a page first uses the camera or the microphone. */
export const requestCameraPermission: Permissions["requestCameraPermission"] = async () => true;
export const requestMicrophonePermission: Permissions["requestMicrophonePermission"] = async () => true;
export const requestNotificationsPermission: Permissions["requestNotificationsPermission"] = async () => true;
export const requestStoragePermissions: Permissions["requestStoragePermissions"] = async () => {};
export const openAppSettings: Permissions["openAppSettings"] = async () => {};
