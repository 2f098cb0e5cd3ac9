/** Draws the pictures that the local backend publishes beside its articles, offers and tasks. */
import { mkdirSync, rmSync } from "node:fs";
import { fileURLToPath } from "node:url";
import sharp from "sharp";
import { brown, cream, darkerPink, green, orange, white } from "./colours.mjs";
import { glyph } from "./glyph.mjs";
import { illustrations } from "./illustrations.mjs";
import { person } from "./people.mjs";
import {
  bubble,
  cross,
  doctorMan,
  doctorWoman,
  envelope,
  floor,
  heart,
  lines,
  phone,
  plant,
  scene,
  sparks,
  star,
  tick,
} from "./shapes.mjs";

/**
 * Resolved from this module's own place, so the script works from whichever folder it is started
 * in. The closing slash has to stay, because file names are appended to this text without a
 * separator.
 */
const target = fileURLToPath(new URL("../../backend/data/pictures/", import.meta.url));

/** Cards crop it to 5 by 3, messages show it whole, so that nothing stands at its edges. */
const card = (ground, disc, ...parts) =>
  scene(
    320,
    180,
    `<rect width="320" height="180" fill="${ground}"/><circle cx="160" cy="98" r="84" fill="${disc}"/>`,
    ...parts,
  );
/**
 * The disc reaches from x 76 to 244 and from y 14 to 182, so the lower edge cuts it slightly. A
 * centred 5 by 3 crop of 180 high keeps 300 of the 320 wide, which leaves x 10 to 310 for the
 * parts.
 */
const warm = (...parts) => card(cream, "#f9e3bd", ...parts);
const pink = (...parts) => card("#faf0ef", "#f3dbd9", ...parts);
const fresh = (...parts) => card("#eef4f0", "#d5e5db", ...parts);

/** A sign of the icon set, `size` high, in two colours. */
const sign = (name, x, y, size, colour = brown, wash = orange) =>
  `<g transform="translate(${x} ${y}) scale(${size / 256})" fill="${colour}">` +
  `${glyph(name, "duotone").replace('opacity="0.2"', `fill="${wash}" opacity="0.6"`)}</g>`;

/**
 * The content is moved together with the sheet, so its coordinates count from the sheet's corner:
 * in "blood-tests" the sheet stands at 182, 38 and its first tick at 15, 18, which puts the tick
 * at 197, 56 on the card. Nothing clips the content, and "check-up" uses that to let a brown bar
 * at y -6 stick out above the paper.
 */
const sheet = (x, y, width, height, content) =>
  `<g transform="translate(${x} ${y})"><rect width="${width}" height="${height}" rx="9" fill="${white}"/>${content}</g>`;

/**
 * Every measure derives from the radius, so the clock keeps its proportions at any size. With 48
 * the long hand starts 28.8 above the centre, and the short one ends about 20 to the right and
 * 12.5 below it, roughly four o'clock. The rim's stroke is centred on the circle and adds about
 * 3.4 outside the radius.
 */
const clock = (x, y, radius) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${white}" stroke="${brown}" stroke-width="${radius / 7}"/>` +
  `<path d="M${x} ${y - radius * 0.6}V${y}l${radius * 0.42} ${radius * 0.26}" fill="none" stroke="${brown}" stroke-width="${radius / 8}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * Callers spread this into the options of person. A value of their own must follow the spread, as
 * x: 70 does in "allergies"; written before it, it would be overwritten by 52.
 */
const standing = { x: 52, y: 22, scale: 0.345 };
/**
 * Shares y and scale with standing, so that two figures on one card match in size and height.
 * "subscription" moves it to x 182 to make room for the plan card between the two.
 */
const facing = { x: 168, y: 22, scale: 0.345, flip: true };

/**
 * Nests a finished picture in a frame of 320 by 192, which is 5 by 3 already. Both replacements
 * change the first match alone, so shapes inside keep their sizes. They rely on an opening tag
 * with whole numbers for width and height, side by side in that order; where nothing matches, the
 * text passes through unchanged without an error. The new box of 240 by 168 leaves 40 at the sides
 * and 12 above and below. The drawing scales into it only if its tag has a viewBox.
 */
const insideScene = (picture) =>
  scene(
    320,
    192,
    `<rect width="320" height="192" fill="${cream}"/>`,
    picture.replace("<svg ", '<svg x="40" y="12" ').replace(/ width="\d+" height="\d+"/, ' width="240" height="168"'),
  );

/**
 * Each key becomes the name of a file, "start-visits" for example start-visits.webp, so renaming a
 * key renames the published picture. The values are complete SVG texts, built before any file is
 * touched.
 */
const pictures = {
  "start-visits": insideScene(illustrations.medicalAssistanceAfter),
  "start-results": insideScene(illustrations.welcomeEmail),
  "start-family": insideScene(illustrations.medicalAssistanceBefore),

  "heart-health": pink(
    floor(160, 168, 96),
    person({
      head: "pony",
      torso: "pointing-up",
      legs: "standing-sprint",
      x: 84,
      y: 18,
      scale: 0.355,
      top: brown,
      topShade: "#7a1613",
    }),
    heart(236, 66, 2.6),
    `<path d="M206 128h16l7-16 10 30 8-20 5 6h16" fill="none" stroke="${brown}" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round"/>`,
    sparks([76, 52, 4], [92, 128, 3, brown], [258, 98, 3]),
  ),
  "blood-tests": warm(
    sign("test-tube", 70, 40, 104),
    sheet(
      182,
      38,
      72,
      100,
      `${[18, 42, 66].map((y) => `${tick(15, y, 7)}${lines(28, y - 4, [34, 22], { gap: 7 })}`).join("")}`,
    ),
    sparks([64, 58, 4], [266, 30, 4, brown], [160, 40, 3]),
  ),
  "back-pain": fresh(
    floor(160, 168, 104),
    person({
      head: "short2",
      torso: "turtle-neck",
      legs: "sitting-baggy-pants",
      x: 76,
      y: 36,
      scale: 0.315,
      top: orange,
      topShade: "#eda50b",
    }),
    `<rect x="186" y="104" width="76" height="5" rx="2" fill="#7c3a36"/><path d="M196 109v58M254 109v58" stroke="#7c3a36" stroke-width="4"/>`,
    `<rect x="206" y="68" width="42" height="29" rx="3" fill="#3a2320"/><rect x="209" y="71" width="36" height="23" rx="1.5" fill="${white}"/><path d="M227 97v7" stroke="#3a2320" stroke-width="5"/>`,
    plant(286, 167, 0.5),
  ),
  allergies: fresh(
    floor(160, 168, 96),
    person({ head: "wavy", torso: "hoodie", legs: "standing-sweat-pants", ...standing, x: 70, top: orange }),
    sign("flower", 184, 42, 66, "#496b5c", orange),
    sign("flower-tulip", 222, 96, 62, brown, "#e9b3b0"),
    sparks([176, 40, 3], [186, 122, 3.5], [168, 76, 2.5], [204, 128, 2.5], [262, 62, 3]),
  ),
  travel: warm(
    sign("globe-hemisphere-east", 106, 42, 112, "#496b5c", "#a9c9b6"),
    sign("airplane-tilt", 206, 26, 56),
    sign("syringe", 60, 92, 58),
    `<path d="M112 60c20-34 62-42 92-20" fill="none" stroke="${brown}" stroke-width="2.5" stroke-dasharray="2 7" stroke-linecap="round"/>`,
  ),
  "child-fever": pink(
    sign("thermometer-hot", 66, 42, 100),
    sign("baby", 158, 44, 98, brown, "#efc4a0"),
    sparks([62, 50, 4], [262, 52, 4], [258, 134, 3, brown]),
  ),
  "check-up": warm(
    floor(150, 168, 92),
    person({ ...doctorWoman, ...standing }),
    sheet(
      178,
      34,
      82,
      112,
      `<rect x="22" y="-6" width="38" height="13" rx="5" fill="${brown}"/>${[26, 52, 78].map((y) => `${tick(16, y, 7.5)}${lines(30, y - 4, [40, 26], { gap: 7 })}`).join("")}`,
    ),
  ),
  "summer-skin": warm(
    sign("sun", 192, 20, 88, "#eda50b", orange),
    floor(140, 168, 84),
    person({
      head: "long",
      torso: "long-sleeve",
      legs: "standing-skirt",
      ...standing,
      x: 82,
      top: white,
      topShade: "#efe3df",
    }),
    star(74, 60, 6),
  ),
  flu: fresh(
    sign("shield-check", 92, 34, 118, "#496b5c", "#a9c9b6"),
    sign("syringe", 196, 56, 72),
    sign("virus", 56, 44, 40, brown, "#e9b3b0"),
    sign("virus", 70, 118, 26, brown, "#e9b3b0"),
  ),
  "family-doctor": pink(
    floor(160, 168, 104),
    person({ ...doctorMan, ...standing }),
    person({
      head: "top",
      torso: "jacket2",
      legs: "standing-skinny-jeans",
      ...facing,
      top: orange,
      topShade: "#eda50b",
    }),
    bubble(138, 16, 46, 34, white, heart(23, 20, 1)),
  ),
  subscription: warm(
    floor(160, 168, 110),
    person({ head: "short", torso: "hoodie", legs: "standing-baggy-pants", ...standing, x: 38 }),
    person({
      head: "long",
      torso: "jacket2",
      legs: "standing-skirt",
      ...facing,
      x: 182,
      top: brown,
      topShade: "#7a1613",
    }),
    `<g transform="rotate(-6 160 84)"><rect x="122" y="58" width="78" height="50" rx="7" fill="${brown}"/><rect x="122" y="69" width="78" height="9" fill="#7a1613"/>${cross(131, 84, 16)}${lines(154, 88, [34, 22], { gap: 7, fill: "#e9b3b0" })}</g>`,
  ),
  "opening-hours": warm(clock(126, 96, 48), sign("test-tube", 186, 48, 94), sparks([66, 54, 4], [270, 48, 4, brown])),
  interview: pink(
    floor(150, 168, 92),
    person({
      head: "wavy",
      torso: "pointing-forward",
      legs: "standing-sweat-pants",
      ...standing,
      top: orange,
      topShade: "#eda50b",
    }),
    phone(
      186,
      26,
      0.72,
      `${[14, 58, 102].map((y) => `${lines(10, y, [62, 40], { gap: 9 })}<rect x="10" y="${y + 20}" width="28" height="11" rx="5.5" fill="${y === 58 ? green : darkerPink}"/><rect x="44" y="${y + 20}" width="28" height="11" rx="5.5" fill="${y === 58 ? darkerPink : orange}"/>`).join("")}`,
    ),
  ),
  documents: warm(
    envelope(92, 72, 1.12, lines(28, -10, [64, 64, 40], { gap: 11 })),
    sparks([66, 60, 4], [258, 54, 5], [256, 136, 3, brown]),
  ),
  moles: pink(
    phone(
      124,
      14,
      0.8,
      `<rect width="88" height="166" rx="6" fill="#f6d6bb"/><path d="M38 74c8-8 22-4 24 6s-6 18-16 16-16-14-8-22z" fill="#7c3a36"/>` +
        `<path d="M20 66V52h14M68 52h12v14M80 104v14H66M34 118H20v-14" fill="none" stroke="${brown}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
    ),
    tick(216, 46, 15),
    cross(72, 60, 30),
  ),
};

// Clearing the whole folder keeps pictures of renamed or dropped keys from staying behind, so
// nothing else may be kept in it. With force, a folder that does not exist yet is no error. A
// glyph name that cannot be resolved throws earlier, while the old pictures are still in place.
rmSync(target, { recursive: true, force: true });
// Has to follow the removal, since sharp does not create missing folders when it writes.
mkdirSync(target, { recursive: true });
// Pictures are written one after another; if one fails, the script ends there and the later ones
// are not written.
for (const [name, svg] of Object.entries(pictures)) {
  // At 72 dots per inch one SVG unit is one pixel, so this density draws a card of 320 by 180 as
  // 960 by 540. Raising the density enlarges the vectors themselves, where resizing a small bitmap
  // would blur the lines.
  await sharp(Buffer.from(svg), { density: 72 * 3 })
    .webp({ quality: 86, effort: 6 })
    .toFile(`${target}${name}.webp`);
}
