import { Camera } from "expo-camera";
// biome-ignore lint/correctness/useReactNativePlatformComponents: asked on Android only
import { Linking, PermissionsAndroid } from "react-native";
import { isAndroid } from "app/platform/flags";

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

const isGranted = (request: Promise<{ granted: boolean }>) =>
  request.then(
    ({ granted }) => granted,
    () => false,
  );

export const requestCameraPermission = (): Promise<boolean> => isGranted(Camera.requestCameraPermissionsAsync());

export const requestMicrophonePermission = (): Promise<boolean> =>
  isGranted(Camera.requestMicrophonePermissionsAsync());

/** For a live picture and sound. Browsers ask for these alone. */
export const requestLiveCamera = requestCameraPermission;
export const requestLiveMicrophone = requestMicrophonePermission;

/** Asks Android 13 and newer; older systems and iOS have other ways. */
export const requestNotificationsPermission = async (): Promise<boolean> =>
  !isAndroid || (await PermissionsAndroid.request(PERMISSIONS.POST_NOTIFICATIONS)) === RESULTS.GRANTED;

/** Gives no answer to go by: newer systems refuse both, and let the app save its files all the same. */
export const requestStoragePermissions = async (): Promise<void> => {
  if (!isAndroid) return;
  await PermissionsAndroid.requestMultiple([PERMISSIONS.READ_EXTERNAL_STORAGE, PERMISSIONS.WRITE_EXTERNAL_STORAGE]);
};

/** The app's own page in the system settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings().catch(() => undefined);
