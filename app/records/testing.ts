import type { PickedAsset } from "app/platform/pickedMedia";

/** A small PDF, as a browser hands it over. */
export const toFile = (name: string): PickedAsset => ({
  name,
  size: 4,
  uri: `data:application/pdf;base64,${btoa("%PDF")}`,
  mimeType: "application/pdf",
});
