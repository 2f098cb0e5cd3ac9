type Permissions = typeof import("./permissions");

/** Only a refusal counts: a device that is missing or busy is another matter. */
const isAllowed = async (devices: MediaStreamConstraints) => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(devices);
    for (const track of stream.getTracks()) track.stop();
    return true;
  } catch (error) {
    return (error as Error).name !== "NotAllowedError";
  }
};

/** Photos come from the browser's own file dialog. */
export const requestCameraPermission: Permissions["requestCameraPermission"] = async () => true;
export const requestMicrophonePermission: Permissions["requestMicrophonePermission"] = async () => true;
export const requestLiveCamera: Permissions["requestLiveCamera"] = () => isAllowed({ video: true });
export const requestLiveMicrophone: Permissions["requestLiveMicrophone"] = () => isAllowed({ audio: true });

export const requestNotificationsPermission: Permissions["requestNotificationsPermission"] = async () => true;
export const requestStoragePermissions: Permissions["requestStoragePermissions"] = async () => {};
export const openAppSettings: Permissions["openAppSettings"] = async () => {};
