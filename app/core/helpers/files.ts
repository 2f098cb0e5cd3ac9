import type { DocumentFile } from "app/core/entities/document";
import { DocumentMediaType } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { toPlainFileName } from "app/platform/fileContent";
import { isInDownloads, saveToDownloads } from "app/platform/files";
import { isAndroid } from "app/platform/flags";

type FileKind = { extension: string; mimeType: string };

const PDF: FileKind = { extension: "pdf", mimeType: DocumentMediaType.PDF };
const IMAGE: FileKind = { extension: "jpg", mimeType: DocumentMediaType.IMAGE_JPEG };
const DOCX: FileKind = { extension: "docx", mimeType: DocumentMediaType.DOCX };

/** Every picture goes under one kind, so that its name and its type agree: the device would add another extension. */
const getFileKind = (mediaType?: string) => {
  if (mediaType === DocumentMediaType.PDF) return PDF;
  return mediaType?.includes("image") ? IMAGE : DOCX;
};

/** The name under which a document is saved or shared. */
export const getFileName = ({ fileId, mediaType }: Pick<DocumentFile, "fileId"> & { mediaType?: string }) => {
  const name = toPlainFileName(String(fileId));
  const { extension } = getFileKind(mediaType);
  return name.includes(extension) ? name : `${name}.${extension}`;
};

/** Answers whether the document is now in the phone's Downloads folder. */
export const saveFileAndroid = async (document: DocumentFile) => {
  if (!isAndroid || !document.b64Content) return false;
  const isSaved = await saveToDownloads({
    name: getFileName(document),
    mimeType: getFileKind(document.mediaType).mimeType,
    base64: document.b64Content,
  });
  if (!isSaved) consoleDev("Save file android");
  return isSaved;
};

export const checkIfFileAlreadyExistsAndroid = async (document: DocumentFile) =>
  isAndroid && (await isInDownloads(getFileName(document)));
