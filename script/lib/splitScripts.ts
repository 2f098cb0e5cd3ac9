import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";

/** In characters. */
const LARGEST_PART = 350_000;

/** Has browsers compile while they load. Otherwise each function would hold the page up when it is first called. */
const COMPILE_AHEAD = "//# allFunctionsCalledOnLoad\n";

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
  const split = readFileSync(page, "utf8").replace(/<script src="(\S+)\.js" defer><\/script>/g, (_, name) => {
    const parts = cut(readFileSync(join(folder, `${name}.js`), "utf8"));
    rmSync(join(folder, `${name}.js`));
    const write = (part: string, index: number) => {
      writeFileSync(join(folder, `${name}-${index}.js`), COMPILE_AHEAD + part);
      return `<script src="${name}-${index}.js" defer></script>`;
    };
    return parts.map(write).join("");
  });
  writeFileSync(page, split);
};
