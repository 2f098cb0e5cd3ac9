import type { DocumentFile } from "app/core/entities/document";
import type { ChatMessage } from "app/video/ChatMessage";

export const toDocumentFile = ({ media }: ChatMessage) =>
  ({
    url: media?.mediaUri ?? "",
    b64Content: "",
    mediaType: media?.mediaType,
    fileId: media?.mediaFileName ?? "",
  }) as DocumentFile;
