import type { PickedAsset } from "app/platform/pickedMedia";

/** A small PDF, as a browser hands it over. */
export const toFile = (name: string): PickedAsset => ({
  name,
  size: 4,
  uri: "",
  mimeType: "application/pdf",
  file: new File(["%PDF"], name, { type: "application/pdf" }),
});
