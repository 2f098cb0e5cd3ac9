/*
 * Composes the app's larger pictures as complete SVG texts out of figures, shapes and some
 * hand-drawn paths. Each one is a scene of a given width and height, with its parts listed from
 * back to front, because SVG paints later elements over earlier ones. That is why clouds, floors
 * and discs open the lists. The results are plain strings in two tables, built once on import;
 * draw.mjs writes both to files, and content.mjs sets three of the illustrations into frames of
 * its own, so a change to those shows in both places.
 */
import { brown, cream, darkerPink, orange, white } from "./colours.mjs";
import { person } from "./people.mjs";
import {
  bubble,
  cloud,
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

/** The doctor as a portrait on the phone's screen. */
const doctorOnScreen = `<rect width="88" height="166" rx="6" fill="${cream}"/><svg width="88" height="166" viewBox="0 0 88 166">${person({ ...doctorWoman, legs: undefined, x: -62, y: 32, scale: 0.72 })}</svg>`;

/**
 * Keys become file names and share one table with the icons and photos, so they must differ from
 * those too. Where a doctor is shown without legs, legs: undefined has to follow the spread of
 * doctorWoman, or her own value would win. In appRating the five stars stand at 12, 28, 44, 60 and
 * 76, centred on 44, the middle of the 88 wide screen. In bookingDoctor the clip path cuts the
 * enlarged figure to the square with its rounded corners; its id needs to be unique only within
 * this one drawing.
 */
export const illustrations = {
  appRating: scene(
    280,
    220,
    cloud(10, 6, 262, 200),
    floor(140, 208, 118),
    phone(
      122,
      22,
      0.97,
      lines(14, 16, [60, 42]) +
        Array.from({ length: 5 }, (_, i) => star(12 + i * 16, 66, 6.4)).join("") +
        `<rect x="14" y="92" width="60" height="16" rx="8" fill="${brown}"/><rect x="14" y="114" width="60" height="16" rx="8" fill="${darkerPink}"/>`,
    ),
    person({
      head: "wavy",
      torso: "pointing-forward",
      legs: "standing-sweat-pants",
      x: 6,
      y: 22,
      scale: 0.435,
      top: orange,
      topShade: "#eda50b",
    }),
    star(244, 60, 12),
    star(262, 98, 7, brown),
    plant(250, 208, 0.62),
  ),
  appRatingHappyFeedback: scene(
    280,
    220,
    cloud(12, 10, 256, 196),
    floor(142, 208, 86),
    person({
      head: "pony",
      torso: "pointing-up",
      legs: "standing-sprint",
      x: 66,
      y: 16,
      scale: 0.44,
      top: brown,
      topShade: "#7a1613",
    }),
    heart(58, 60, 1.3),
    heart(232, 118, 0.9),
    star(222, 34, 13),
    star(40, 118, 9),
    star(96, 26, 7, brown),
    sparks([70, 96, 3.5], [206, 78, 3, brown], [248, 76, 4], [50, 160, 3, brown], [226, 160, 4]),
  ),
  bookingDoctor: scene(
    105,
    105,
    `<defs><clipPath id="frame"><rect width="105" height="105" rx="12"/></clipPath></defs><g clip-path="url(#frame)">` +
      `<circle cx="52" cy="62" r="44" fill="#f9e3bd"/>${person({ ...doctorWoman, legs: undefined, x: -12, y: 8, scale: 0.48 })}</g>`,
  ),
  email: scene(
    240,
    190,
    cloud(6, 4, 230, 180),
    envelope(42, 62, 1.3, `${tick(60, 4, 15)}${lines(30, 28, [60, 44], { gap: 10 })}`),
    sparks([30, 58, 4], [214, 46, 5], [206, 150, 3, brown], [40, 150, 3, brown]),
  ),
  kelvoro: scene(
    320,
    200,
    cloud(22, 4, 276, 190),
    `<path d="M30 172c40-46 88-66 134-66s92 20 130 66c-50 18-214 18-264 0z" fill="#efc4a0"/>`,
    `<circle cx="112" cy="136" r="3" fill="#c48a63"/><circle cx="246" cy="146" r="2.5" fill="#c48a63"/>`,
    phone(
      112,
      8,
      0.95,
      `<rect width="88" height="166" rx="6" fill="#f6d6bb"/><path d="M38 74c8-8 22-4 24 6s-6 18-16 16-16-14-8-22z" fill="#7c3a36"/><path d="M43 80c4-4 11-2 12 3s-3 8-8 7-8-6-4-10z" fill="#5a2622"/>` +
        `<path d="M20 66V52h14M68 52h12v14M80 104v14H66M34 118H20v-14" fill="none" stroke="${brown}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>` +
        `<circle cx="44" cy="148" r="9" fill="${white}"/><circle cx="44" cy="148" r="6" fill="${orange}"/>`,
    ),
    tick(222, 46, 17),
    cross(64, 44, 30),
  ),
  medicalAssistanceAfter: scene(
    275,
    180,
    cloud(8, 4, 260, 166),
    floor(138, 170, 116),
    person({ ...doctorWoman, x: 22, y: 8, scale: 0.38 }),
    person({ head: "short", torso: "hoodie", legs: "standing-baggy-pants", x: 140, y: 8, scale: 0.38, flip: true }),
    bubble(112, 14, 50, 36, white, heart(25, 21, 1)),
    plant(252, 170, 0.5),
  ),
  medicalAssistanceBefore: scene(
    360,
    260,
    cloud(14, 6, 332, 240),
    floor(180, 246, 150),
    phone(206, 28, 1.1, doctorOnScreen),
    person({ head: "short", torso: "hoodie", legs: "sitting-baggy-pants", x: 22, y: 44, scale: 0.565 }),
    bubble(176, 20, 54, 38, brown, cross(16, 8, 22)),
    plant(334, 246, 0.7),
  ),
  newVersion: scene(
    360,
    360,
    cloud(12, 30, 336, 290),
    floor(180, 336, 140),
    phone(
      150,
      58,
      1.45,
      `<circle cx="44" cy="62" r="28" fill="${darkerPink}"/><path d="M44 46v28M33 64l11 11 11-11" fill="none" stroke="${brown}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>` +
        `<rect x="14" y="108" width="60" height="8" rx="4" fill="${darkerPink}"/><rect x="14" y="108" width="42" height="8" rx="4" fill="${orange}"/>${lines(24, 128, [40, 26])}`,
    ),
    person({
      head: "short2",
      torso: "pointing-forward",
      legs: "standing-skinny-jeans-walk",
      x: 8,
      y: 70,
      scale: 0.625,
      top: orange,
      topShade: "#eda50b",
    }),
    star(322, 100, 14),
    star(42, 96, 9, brown),
    sparks([64, 60, 5], [330, 146, 4, brown], [312, 60, 4]),
    plant(326, 336, 0.9),
  ),
  welcome: scene(
    340,
    300,
    cloud(10, 10, 320, 274),
    `<rect x="132" y="34" width="78" height="84" rx="10" fill="${white}"/>${heart(171, 79, 2)}`,
    floor(170, 286, 146),
    person({ ...doctorWoman, x: 20, y: 32, scale: 0.6 }),
    person({
      head: "short",
      torso: "jacket2",
      legs: "standing-skinny-jeans",
      x: 146,
      y: 32,
      scale: 0.6,
      flip: true,
      top: orange,
      topShade: "#eda50b",
    }),
    plant(34, 286, 0.7),
    plant(312, 286, 0.62),
  ),
  welcomeEmail: scene(
    300,
    230,
    cloud(8, 6, 284, 210),
    floor(150, 218, 126),
    envelope(138, 100, 1.1, `${lines(28, -10, [64, 64, 40], { gap: 11 })}`),
    person({
      head: "long",
      torso: "pointing-forward",
      legs: "standing-skirt",
      x: 14,
      y: 26,
      scale: 0.455,
      top: brown,
      topShade: "#7a1613",
    }),
    `<path d="M196 60c8-26 30-34 52-30" fill="none" stroke="${brown}" stroke-width="2.5" stroke-dasharray="2 7" stroke-linecap="round"/>`,
    `<path d="M246 18l34-6-16 30-6-13z" fill="${brown}"/><path d="M280 12l-22 17 6 13z" fill="#b2413c"/>`,
  ),
};

/**
 * The ground fills the whole 350 by 210, a shape of 5 by 3, so a photo has no clear areas, unlike
 * a picture that starts with a cloud. It must stay the first part, or it would cover the others.
 * No disc is included: each photo brings its own, and the one in coordinatedCare, with its centre
 * at y 120 and a radius of 112, runs past the lower edge at 210 and is cut there. At the three
 * densities a card measures 350, 700 and 1050 pixels across.
 */
const card = (...parts) => scene(350, 210, `<rect width="350" height="210" fill="${cream}"/>`, ...parts);

/**
 * These keys are also written out in the Photo type that draw.mjs puts into its tables, so a new
 * or renamed photo needs the same change there; coordinatedCare is besides matched by name to
 * become a JPEG. The sheet in newsImage turns by 4 degrees about 175, 105, the centre of the card,
 * and takes everything in its group along. Its long lines of 126 leave margins of 16 on a width of
 * 158. In suggestionImage the rows lie 28 apart, and the figure comes last so that it stands in
 * front of the sheet.
 */
export const photos = {
  coordinatedCare: card(
    `<circle cx="175" cy="120" r="112" fill="#f9e3bd"/>`,
    person({ ...doctorWoman, x: 78, y: 26, scale: 0.41 }),
    person({ ...doctorMan, x: 150, y: 26, scale: 0.41, flip: true }),
    heart(60, 64, 2),
    cross(270, 44, 34),
  ),
  newsImage: card(
    `<circle cx="175" cy="112" r="100" fill="#f9e3bd"/>`,
    `<g transform="rotate(-4 175 105)"><rect x="96" y="32" width="158" height="150" rx="10" fill="${white}"/><rect x="112" y="48" width="126" height="14" rx="4" fill="${brown}"/><rect x="112" y="74" width="58" height="50" rx="6" fill="${darkerPink}"/>${heart(141, 101, 1.4)}${lines(180, 76, [58, 58, 58, 40], { gap: 13, height: 5 })}${lines(112, 138, [126, 126, 80], { gap: 13, height: 5 })}</g>`,
    plant(304, 194, 0.8),
  ),
  suggestionImage: card(
    `<circle cx="175" cy="112" r="100" fill="#f9e3bd"/>`,
    `<rect x="176" y="36" width="104" height="132" rx="10" fill="${white}"/><rect x="206" y="28" width="44" height="16" rx="6" fill="${brown}"/>` +
      [62, 90, 118].map((y) => `${tick(196, y, 8)}${lines(212, y - 5, [52, 34], { gap: 8 })}`).join(""),
    person({
      head: "top",
      torso: "pointing-forward",
      legs: "standing-sweat-pants",
      x: 44,
      y: 20,
      scale: 0.42,
      top: orange,
      topShade: "#eda50b",
    }),
  ),
};
