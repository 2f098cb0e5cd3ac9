import type { DocumentMediaType } from "app/core/enums";

export type DocumentFile = {
  /** The file's name, with or without an extension. */
  fileId: string;
  mediaType: DocumentMediaType;
  /** Absent or empty while the content is only reachable by `url`. */
  b64Content?: string;
  /** A data address of the content, or the address to download it from. */
  url: string;
};
