import { DocumentMediaType } from "app/core/entities/document";
import { consoleDev } from "app/core/helpers/consoleDev";
import type { Upload } from "app/platform/conversationTypes";
import type { PickedAsset } from "app/platform/pickedMedia";
import { readFile } from "app/platform/readFile";

type LocalFile = Pick<PickedAsset, "uri"> & Partial<PickedAsset>;

/** Nothing if the file can't be read. */
const readUpload = async ({ uri, mimeType, name = "" }: LocalFile, usualType: string): Promise<Upload | undefined> => {
  try {
    return { contentType: mimeType || usualType, filename: name, media: await readFile(uri) };
  } catch (error) {
    consoleDev("File for the chat", error);
    return undefined;
  }
};

export const getImageUploadFromUri = (image: LocalFile) => readUpload(image, DocumentMediaType.PNG);
export const getDocumentUploadFromUri = ({ assets: [document] }: { assets: LocalFile[] }) =>
  readUpload(document, DocumentMediaType.PDF);
