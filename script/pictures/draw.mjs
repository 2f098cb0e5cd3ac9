/**
 * Draws every picture of the app's icon vocabulary into app/core/icons: an SVG for the browser
 * builds and PNGs in three densities for the phone, and the two tables that name them.
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import sharp from "sharp";
import { optimize } from "svgo";
import { favicon } from "./brand.mjs";
import { icons } from "./icons.mjs";
import { illustrations, photos } from "./illustrations.mjs";

const target = join(dirname(fileURLToPath(import.meta.url)), "../../app/core/icons");
const tabIcons = ["history", "results", "prescriptionTab", "referrals", "stethoscopeTab"];
const ownNames = {
  back: "arrow-left",
  basket: "shopping-basket",
  phone: "phone-call",
  prescriptionTab: "prescription",
  stethoscopeTab: "stethoscope",
};

/**
 * Looks up the exceptions first, then splits before capitals and digits: "calendarChange" gives
 * "calendar-change", while "prescriptionTab" gives "prescription" instead of "prescription-tab".
 */
const fileName = (key) =>
  ownNames[key] ??
  key
    .replace(/([a-z0-9])([A-Z])/g, "$1-$2")
    .replace(/([a-zA-Z])(\d)/g, "$1-$2")
    .toLowerCase();

/**
 * Keys have to be unique across the three sources, because all of them land in one table. Sorting
 * keeps that table in the same order however the sources are arranged.
 */
const pictures = [
  ...Object.entries(icons).map(([key, svg]) => ({
    key,
    svg,
    folder: tabIcons.includes(key) ? "bottomTabs/" : "",
  })),
  ...Object.entries(illustrations).map(([key, svg]) => ({ key, svg, folder: "illustrations/" })),
  ...Object.entries(photos).map(([key, svg]) => ({ key, svg, folder: "photos/" })),
].sort((a, b) => a.key.localeCompare(b.key));

for (const folder of ["", "bottomTabs", "illustrations", "photos"]) {
  mkdirSync(join(target, folder), { recursive: true });
  for (const file of readdirSync(join(target, folder))) {
    // The empty folder name stands for the icons folder itself, which also holds TypeScript files;
    // the pattern spares those and the subfolders.
    if (/\.(svg|png|jpeg)$/.test(file)) rmSync(join(target, folder, file));
  }
}

/** JPEG for the one picture that other systems know as such. */
const extension = (key) => (key === "coordinatedCare" ? "jpeg" : "png");

for (const { key, svg, folder } of pictures) {
  const path = join(target, folder, fileName(key));
  const { data } = optimize(svg, {
    multipass: true,
    floatPrecision: 2,
    plugins: [{ name: "preset-default", params: { overrides: { cleanupIds: { minify: true } } } }],
  });
  writeFileSync(`${path}.svg`, data);
  for (const scale of [1, 2, 3]) {
    // Works from the original SVG, not the optimized one. An icon of 24 comes out at 24, 48 and 72
    // pixels.
    const image = sharp(Buffer.from(svg), { density: 72 * scale });
    // JPEG has no transparency, so clear areas are laid on white first.
    const drawn =
      extension(key) === "jpeg"
        ? image.flatten({ background: "#ffffff" }).jpeg({ quality: 86, mozjpeg: true })
        : image.png({ palette: true, quality: 95, effort: 10, compressionLevel: 9 });
    await drawn.toFile(`${path}${scale > 1 ? `@${scale}x` : ""}.${extension(key)}`);
  }
}

/**
 * Without a form each picture keeps its own extension, so coordinatedCare is required as .jpeg for
 * the phone and as .svg for browsers. The paths name the plain file, never a density.
 */
const table = (form, comment) => `// Written by script/pictures/draw.mjs; change the pictures there.
import type { ImageRequireSource, ImageURISource } from "react-native";
import type { Icons } from "app/core/icons/Icons";

/** Pictures of the dashboard's cards, which no icon shows. */
type Photo = "coordinatedCare" | "newsImage" | "suggestionImage";

/** ${comment} */
export const icons: Record<Icons | Photo, ImageRequireSource | ImageURISource> = {
${pictures
  .map(({ key, folder }) => `  ${key}: require("./${folder}${fileName(key)}.${form ?? extension(key)}"),`)
  .join("\n")}
};
`;
writeFileSync(join(target, "images.ts"), table(undefined, "The phone picks the file of its own density."));
writeFileSync(
  join(target, "images.web.ts"),
  table("svg", "Browsers draw vectors, sharp on every screen and smaller than one bitmap."),
);
writeFileSync(join(target, "../../../public/favicon.svg"), optimize(favicon).data);
