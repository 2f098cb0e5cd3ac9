import { File } from "expo-file-system";
import type { ImagePickerAsset, ImagePickerResult } from "expo-image-picker";
import { NOTHING_PICKED, type PickedAsset, type PickedMedia } from "app/platform/pickedMedia";

/** Some libraries keep pictures without a name; size and dimensions then tell them apart. */
const toAsset = ({ fileName, width, height, mimeType = "image/jpeg", uri, base64 }: ImagePickerAsset): PickedAsset => {
  // Android tells the size of the original, also where the picker has made the photo smaller.
  const { size } = new File(uri);
  const name = fileName ?? `${size}_${width}_${height}.${mimeType.split("/")[1] || "jpg"}`;
  return { name, size, uri, mimeType, base64: base64 ?? undefined };
};

export const toPickedMedia = (result: ImagePickerResult): PickedMedia =>
  result.canceled ? NOTHING_PICKED : { canceled: false, assets: result.assets.map(toAsset) };
