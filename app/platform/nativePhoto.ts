import type { ImagePickerAsset, ImagePickerResult } from "expo-image-picker";
import { NOTHING_PICKED, type PickedAsset, type PickedMedia } from "app/platform/pickedMedia";

/** Some libraries keep pictures without a name; size and dimensions then tell them apart. */
const toAsset = ({
  fileName,
  fileSize = 0,
  width,
  height,
  mimeType = "image/jpeg",
  uri,
  base64,
}: ImagePickerAsset): PickedAsset => ({
  name: fileName ?? `${fileSize}_${width}_${height}.${mimeType.split("/")[1] || "jpg"}`,
  size: fileSize,
  uri,
  mimeType,
  base64: base64 ?? undefined,
});

export const toPickedMedia = (result: ImagePickerResult): PickedMedia =>
  result.canceled ? NOTHING_PICKED : { canceled: false, assets: result.assets.map(toAsset) };
