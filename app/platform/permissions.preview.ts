import { isDenied } from "app/platform/simulated/deviceSettings";
import { openSettingsApp } from "app/platform/simulated/settingsApp";

type Permissions = typeof import("./permissions");

export const requestCameraPermission: Permissions["requestCameraPermission"] = async () => !isDenied("camera");
export const requestMicrophonePermission: Permissions["requestMicrophonePermission"] = async () =>
  !isDenied("microphone");
export const requestLiveCamera: Permissions["requestLiveCamera"] = requestCameraPermission;
export const requestLiveMicrophone: Permissions["requestLiveMicrophone"] = requestMicrophonePermission;
export const requestNotificationsPermission: Permissions["requestNotificationsPermission"] = async () =>
  !isDenied("notifications");
export const requestStoragePermissions: Permissions["requestStoragePermissions"] = async () => {};
export const openAppSettings: Permissions["openAppSettings"] = () => openSettingsApp();
