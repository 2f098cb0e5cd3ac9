import { readFileSync } from "node:fs";
import { createRequire } from "node:module";

const { resolve } = createRequire(import.meta.url);

/** The inside of a drawing of the icon set, which is drawn on a square of 256. */
export const glyph = (name, weight) => {
  const suffix = weight === "regular" ? "" : `-${weight}`;
  const file = resolve(`@phosphor-icons/core/assets/${weight}/${name}${suffix}.svg`);
  return readFileSync(file, "utf8").replace(/^<svg[^>]*>|<\/svg>\s*$/g, "");
};
