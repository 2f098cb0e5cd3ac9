import { readFileSync } from "node:fs";
import { scatter } from "../random.ts";
import type { Personnel } from "./personnel.ts";

const PORTRAITS = 12;

const files = new Map<string, string>();

const read = (file: string) => {
  const known = files.get(file) ?? readFileSync(`backend/data/catalogue/portraits/${file}`, "base64");
  files.set(file, known);
  return known;
};

/** A JPEG in base64; some doctors never sent one. */
export const portraitOf = ({ id, isWoman }: Personnel) =>
  scatter(id) < 0.25
    ? undefined
    : read(`${isWoman ? "woman" : "man"}-${1 + Math.floor(scatter(id, 1) * PORTRAITS)}.jpg`);
