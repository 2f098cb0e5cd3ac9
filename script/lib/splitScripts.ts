import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";

/** In characters. */
const LARGEST_PART = 350_000;

/** Cuts only between two modules. */
const cut = (code: string) => {
  const count = Math.ceil(code.length / LARGEST_PART);
  const ends = Array.from(
    { length: count - 1 },
    (_, index) => code.indexOf("\n__d(", ((index + 1) * code.length) / count) + 1 || code.length,
  );
  return [0, ...ends].map((start, index) => code.slice(start, ends[index]));
};

/** A browser prepares the parts of a large script side by side, so the page starts sooner. */
export const splitScripts = (folder: string) => {
  const page = join(folder, "index.html");
  const split = readFileSync(page, "utf8").replace(/<script src="(\S+)\.js" defer><\/script>/g, (tag, name) => {
    const parts = cut(readFileSync(join(folder, `${name}.js`), "utf8"));
    if (parts.length === 1) return tag;
    rmSync(join(folder, `${name}.js`));
    const write = (part: string, index: number) => {
      writeFileSync(join(folder, `${name}-${index}.js`), part);
      return `<script src="${name}-${index}.js" defer></script>`;
    };
    return parts.map(write).join("");
  });
  writeFileSync(page, split);
};
