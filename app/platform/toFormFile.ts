import { File } from "expo-file-system";
import type { PickedAsset } from "app/platform/pickedMedia";

/** A picked file as a part of a form. The phone's `fetch` reads it only when the form goes out. */
export const toFormFile = ({ name, mimeType, uri }: PickedAsset): Blob =>
  ({ name, type: mimeType, bytes: () => new File(uri).bytes() }) as unknown as Blob;
