import { Upload } from "../http/Upload.ts";
import { type Paper, writePaper } from "./writePaper.ts";

/** A file as the app receives it. */
export type SentFile = { fileId: string; mediaType: string; b64Content: string };

/** What somebody uploaded goes out as it came in, a paper is written now. */
export const toFile = async (content: Upload | Paper): Promise<SentFile> =>
  content instanceof Upload
    ? { fileId: content.name, mediaType: content.type, b64Content: content.bytes.toString("base64") }
    : {
        fileId: `${content.title}.pdf`,
        mediaType: "application/pdf",
        b64Content: (await writePaper(content)).toString("base64"),
      };
