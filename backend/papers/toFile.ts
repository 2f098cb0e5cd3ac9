import { Upload } from "../http/Upload.ts";
import type { Subject } from "./drawPicture.ts";
import type { Paper } from "./writePaper.ts";

type Drawing = { title: string; subject: Subject; seed: number };

/** What a file holds: something uploaded, or a paper or a picture that is made when somebody opens it. */
export type Content = Upload | Paper | Drawing;

/** A file as the app receives it; one without content exists on paper only. */
export type SentFile = { fileId: string; mediaType: string; b64Content: string };

const send = (name: string, mediaType: string, bytes?: Buffer): SentFile => ({
  fileId: name.replaceAll("/", "-"),
  mediaType,
  b64Content: bytes?.toString("base64") ?? "",
});

/** Loads what it writes and draws with on first use: that takes as long as the whole start of the backend. */
export const toFile = async (content: Content): Promise<SentFile> => {
  if (content instanceof Upload) return send(content.name, content.type, content.bytes);
  if ("blocks" in content) {
    const { writePaper } = await import("./writePaper.ts");
    return send(`${content.title}.pdf`, "application/pdf", await writePaper(content));
  }
  const { drawPicture } = await import("./drawPicture.ts");
  return send(`${content.title}.png`, "image/png", drawPicture(content.subject, content.seed));
};

export const paperOnly = ({ title }: Paper): SentFile => send(`${title}.pdf`, "application/pdf");
