import { pickFiles } from "app/platform/browser/pickFiles";

export const takePhoto: typeof import("./camera").takePhoto = () => pickFiles({ accept: "image/*", fromCamera: true });
