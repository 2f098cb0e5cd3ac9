import { consoleDev } from "app/core/helpers/consoleDev";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { takePhoto } from "app/platform/camera";
import { openAppSettings, requestCameraPermission } from "app/platform/permissions";
import { NOTHING_PICKED } from "app/platform/pickedMedia";

/** Takes a photo, or tells the patient how to let the app do so. */
export const useCamera = () => {
  const { modalStore } = useStores().stores;
  const explain = () => {
    const alert = "kelvoro.instructions.permissionAlert";
    modalStore.openAlert({
      title: translate(`${alert}.title`),
      description: translate(`${alert}.description`),
      buttonsVertical: true,
      buttons: [
        { title: translate(`${alert}.confirmText`), onPress: () => modalStore.hideThen(openAppSettings) },
        { title: translate(`${alert}.cancelText`), preset: "border" },
      ],
    });
    return NOTHING_PICKED;
  };
  return async (options: Parameters<typeof takePhoto>[0]) => {
    try {
      return (await requestCameraPermission()) ? await takePhoto(options) : explain();
    } catch (error) {
      consoleDev("Take photo", error);
      return NOTHING_PICKED;
    }
  };
};
