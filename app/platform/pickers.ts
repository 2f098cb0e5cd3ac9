import { getDocumentAsync } from "expo-document-picker";
import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from "expo-image-picker";
import { toPickedMedia } from "app/platform/nativePhoto";
import { NOTHING_PICKED, type PickedMedia } from "app/platform/pickedMedia";
import { coverApp } from "app/platform/systemWindow";

type DocumentOptions = { types: string[]; multiple?: boolean };

export const pickPhotos = async ({ limit = 1, base64 = false } = {}): Promise<PickedMedia> =>
  toPickedMedia(
    await coverApp(
      launchImageLibraryAsync({
        mediaTypes: ["images"],
        allowsMultipleSelection: limit > 1,
        selectionLimit: limit,
        quality: 1,
        base64,
        // An iPhone keeps its photos in a format that hardly any other device can show.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      }),
    ),
  );

export const pickDocuments = async ({ types, multiple = false }: DocumentOptions): Promise<PickedMedia> => {
  const result = await coverApp(getDocumentAsync({ type: types, multiple }));
  if (result.canceled) return NOTHING_PICKED;
  return {
    canceled: false,
    assets: result.assets.map(({ name, size = 0, uri, mimeType = "" }) => ({ name, size, uri, mimeType })),
  };
};
