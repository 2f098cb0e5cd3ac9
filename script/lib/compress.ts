import { globSync } from "node:fs";
import { readFile, writeFile } from "node:fs/promises";
import { promisify } from "node:util";
import { brotliCompress } from "node:zlib";

/** As small as it gets, which takes a while for a large file. */
export const compress = promisify(brotliCompress);

/** Scripts are compressed once, when they are built, so that no visitor waits for it. */
export const compressScripts = (folder: string) =>
  Promise.all(
    globSync(`${folder}/**/*.js`).map(async (file) => writeFile(`${file}.br`, await compress(await readFile(file)))),
  );
