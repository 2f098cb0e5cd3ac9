import { launchCameraAsync } from "expo-image-picker";
import { toPickedMedia } from "app/platform/nativePhoto";
import type { PickedMedia } from "app/platform/pickedMedia";
import { coverApp } from "app/platform/systemWindow";

/** One still picture. The camera permission has to be there already. */
export const takePhoto = async ({ base64 = false, quality = 1 } = {}): Promise<PickedMedia> =>
  toPickedMedia(await coverApp(launchCameraAsync({ mediaTypes: ["images"], quality, base64 })));
