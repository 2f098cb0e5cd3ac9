import { readdirSync, readFileSync } from "node:fs";

/** Drawn by `script/pictures`. */
const FOLDER = "backend/data/pictures";

export const picturePath = (name: string) => `/uploads/${name}.webp`;

export const readPicture = (file: string) =>
  readdirSync(FOLDER).includes(file) ? readFileSync(`${FOLDER}/${file}`) : undefined;
