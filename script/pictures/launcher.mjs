import { mkdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import sharp from "sharp";
import { brown, orange, white } from "./colours.mjs";

/**
 * Draws what the phone shows outside the app: launcher icon, splash screen and the icon of its messages.
 * Systems cut the pictures into shapes of their own, so the mark keeps clear of the edges.
 */
const folder = fileURLToPath(new URL("../../native/pictures/", import.meta.url));

/** The leaf with the cross, filling the given share of a square. */
const mark = ({ share, leaf, cross, dot, background }) => {
  const scale = (1024 * share) / 62;
  const offset = 512 - 37 * scale;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="1024" height="1024">` +
    (background ? `<rect width="1024" height="1024" fill="${background}"/>` : "") +
    `<g transform="translate(${offset} ${offset - scale}) scale(${scale})">` +
    `<mask id="cut"><rect width="80" height="80" fill="#fff"/>${cross ? "" : `<path fill="#000" d="${crossPath}"/>`}</mask>` +
    `<path mask="url(#cut)" fill="${leaf}" d="M36 8h22a8 8 0 018 8v22c0 17-13 30-30 30S6 55 6 38 19 8 36 8z"/>` +
    (cross ? `<path fill="${cross}" d="${crossPath}"/>` : "") +
    `<circle cx="60" cy="62" r="7" fill="${dot}"/></g></svg>`
  );
};
const crossPath = "M31 24h10v9h9v10h-9v9H31v-9h-9V33h9z";

const onBrown = { leaf: white, cross: brown, dot: orange };
const pictures = {
  icon: mark({ ...onBrown, share: 0.62, background: brown }),
  iconForeground: mark({ ...onBrown, share: 0.42 }),
  splash: mark({ leaf: brown, cross: white, dot: orange, share: 0.5 }),
  // Android draws it in one colour, from its transparency alone.
  message: mark({ leaf: white, dot: white, share: 0.9 }),
};

mkdirSync(folder, { recursive: true });
for (const [name, svg] of Object.entries(pictures)) {
  const size = name === "message" ? 96 : 1024;
  await sharp(Buffer.from(svg)).resize(size).png({ compressionLevel: 9, palette: true }).toFile(`${folder}${name}.png`);
}
