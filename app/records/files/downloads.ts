import { type DocumentFile, DocumentMediaType } from "app/core/entities/document";
import { consoleDev } from "app/core/helpers/consoleDev";
import { toPlainFileName } from "app/platform/fileContent";
import { isInDownloads, saveToDownloads } from "app/platform/files";
import { isAndroid } from "app/platform/flags";

type NamedFile = Pick<DocumentFile, "fileId"> & { mediaType?: string };
type FileKind = { extension: string; mimeType: string };

const PDF: FileKind = { extension: "pdf", mimeType: DocumentMediaType.PDF };
const IMAGE: FileKind = { extension: "jpg", mimeType: DocumentMediaType.IMAGE_JPEG };
const DOCX: FileKind = { extension: "docx", mimeType: DocumentMediaType.DOCX };

/** Pictures that come with a name of their own. The others go under one kind. */
const NAMED_IMAGES: FileKind[] = [
  { extension: ".png", mimeType: DocumentMediaType.PNG },
  { extension: ".jpeg", mimeType: DocumentMediaType.IMAGE_JPEG },
];

/** Name and type have to agree: the device would add another extension. */
const getFileKind = ({ fileId, mediaType }: NamedFile) => {
  if (mediaType === DocumentMediaType.PDF) return PDF;
  if (!mediaType?.includes("image")) return DOCX;
  return NAMED_IMAGES.find(({ extension }) => String(fileId).endsWith(extension)) ?? IMAGE;
};

/** The name under which a document is saved or shared. */
export const getFileName = (file: NamedFile) => {
  const name = toPlainFileName(String(file.fileId));
  const { extension } = getFileKind(file);
  return name.includes(extension) ? name : `${name}.${extension}`;
};

/** Answers whether the document is now in the phone's Downloads folder. */
export const saveFileAndroid = async (document: DocumentFile) => {
  if (!isAndroid || !document.b64Content) return false;
  const isSaved = await saveToDownloads({
    name: getFileName(document),
    mimeType: getFileKind(document).mimeType,
    base64: document.b64Content,
  });
  if (!isSaved) consoleDev("Save file android");
  return isSaved;
};

export const checkIfFileAlreadyExistsAndroid = async (document: DocumentFile) =>
  isAndroid && (await isInDownloads(getFileName(document)));
