/**
 * Brings the fonts under the family names that the theme uses: whole files for the phone, and for
 * browsers small ones by alphabet, of which each page loads only what its text needs.
 */
import { copyFileSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { createRequire } from "node:module";
import { fileURLToPath } from "node:url";

const { resolve } = createRequire(import.meta.url);
const phoneFolder = fileURLToPath(new URL("../../app/core/fonts/", import.meta.url));
const webFolder = fileURLToPath(new URL("../../public/fonts/", import.meta.url));

const families = [
  { name: "Lato-Regular", font: "lato", weight: 400, phone: "400Regular/Lato_400Regular" },
  {
    name: "Lato-Italic",
    font: "lato",
    weight: 400,
    style: "italic",
    phone: "400Regular_Italic/Lato_400Regular_Italic",
  },
  { name: "Lato-Thin", font: "lato", weight: 100, phone: "100Thin/Lato_100Thin" },
  { name: "Lato-Bold", font: "lato", weight: 700, phone: "700Bold/Lato_700Bold" },
  { name: "Lato-Black", font: "lato", weight: 900, phone: "900Black/Lato_900Black" },
  {
    name: "Lato-BlackItalic",
    font: "lato",
    weight: 900,
    style: "italic",
    phone: "900Black_Italic/Lato_900Black_Italic",
  },
  {
    name: "PlayfairDisplay-Italic",
    font: "playfair-display",
    weight: 400,
    style: "italic",
    phone: "400Regular_Italic/PlayfairDisplay_400Regular_Italic",
  },
  // Only the web version's page frame is set in these.
  { name: "Montserrat-Regular", font: "montserrat", weight: 400 },
  { name: "Montserrat-Medium", font: "montserrat", weight: 500 },
  { name: "Montserrat-SemiBold", font: "montserrat", weight: 600 },
];

/** Polish takes its letters from both. */
const alphabets = ["latin-ext", "latin"];

for (const folder of [phoneFolder, webFolder]) {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
}

const faces = [];
for (const { name, font, weight, style = "normal", phone } of families) {
  if (phone) copyFileSync(resolve(`@expo-google-fonts/${font}/${phone}.ttf`), `${phoneFolder}${name}.ttf`);
  const css = readFileSync(resolve(`@fontsource/${font}/${weight}${style === "italic" ? "-italic" : ""}.css`), "utf8");
  for (const alphabet of alphabets) {
    const source = `${font}-${alphabet}-${weight}-${style}`;
    const [, range] = css.slice(css.indexOf(`/* ${source} */`)).match(/unicode-range: ([^;]+);/);
    const file = `${name}.${alphabet}.woff2`;
    copyFileSync(resolve(`@fontsource/${font}/files/${source}.woff2`), `${webFolder}${file}`);
    // Every weight is a family of its own, so the browser must not thicken one by itself.
    faces.push(
      `@font-face{font-family:"${name}";font-weight:100 900;font-display:swap;src:url(${file}) format("woff2");unicode-range:${range}}`,
    );
  }
}
const notice = "/* Lato, Playfair Display and Montserrat: SIL Open Font License 1.1 */";
writeFileSync(`${webFolder}fonts.css`, `${[notice, ...faces].join("\n")}\n`);
for (const font of new Set(families.map((family) => family.font))) {
  copyFileSync(resolve(`@fontsource/${font}/LICENSE`), `${phoneFolder}${font}.licence.txt`);
}
