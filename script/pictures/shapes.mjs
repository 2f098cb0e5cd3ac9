/*
 * Returns strings of SVG markup that together make up a picture. `scene` is the outermost wrapper,
 * and the other functions give fragments to pass to it or, for `phone`, `envelope` and `bubble`,
 * to nest as content. Nothing is kept between calls, and later fragments paint over earlier ones.
 */
import { brown, cream, green, orange, white } from "./colours.mjs";
import { coat } from "./people.mjs";

/**
 * The viewBox equals the size, so one unit is one pixel. Parts that are null or undefined join as
 * nothing, but false would appear as text.
 */
export const scene = (width, height, ...parts) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${parts.join("")}</svg>`;

/**
 * The move stands before the scale, so x and y are not scaled: with x 50 and scale 2, a body point
 * at 10 lands at 70.
 */
const at = (x, y, scale, body) => `<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`;

/** The soft cloud of colour that every scene stands before; drawn on 300 by 220. */
export const cloud = (x, y, width, height, fill = cream) =>
  `<path transform="translate(${x} ${y}) scale(${width / 300} ${height / 220})" fill="${fill}" d="M42 60C66 18 118 26 158 12c44-15 96 2 116 44 18 38 34 74 14 112-20 40-74 46-118 48-46 2-98 8-134-20C-4 166 16 106 42 60z"/>`;

/**
 * The height stays at 3 up to radius 66, then grows: radius 110 gives 5.
 */
export const floor = (x, y, radius) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${Math.max(3, radius / 22)}" fill="#6b2b1f" fill-opacity="0.14"/>`;

/** Grows up from its pot, whose foot is the origin. */
export const plant = (x, y, scale) =>
  at(
    x,
    y,
    scale,
    `<path d="M0-26C-4-60-2-84 2-110" stroke="#496B5C" stroke-width="3" fill="none"/>` +
      `<path d="M1-106c-14-10-16-30-2-44 14 14 16 32 2 44z" fill="#5d8272"/>` +
      `<path d="M0-74c-22 2-34-10-36-30 22-2 36 10 36 30z" fill="#496B5C"/>` +
      `<path d="M0-60c22 0 34-12 34-32-22 0-34 12-34 32z" fill="#6f9483"/>` +
      `<path d="M-1-42c-18 2-28-6-32-22 18-2 32 6 32 22z" fill="#5d8272"/>` +
      `<path d="M-20-32h40l-5 32h-30z" fill="${brown}"/><path d="M-23-36h46v9h-46z" fill="#b2413c"/>`,
  );

/**
 * Here x and y are the top left corner, not the centre. The size must be positive, because the
 * path writes its own minus signs before `a`.
 */
export const cross = (x, y, size, fill = orange) => {
  const a = size / 3;
  return `<path transform="translate(${x} ${y})" fill="${fill}" d="M${a} 0h${a}v${a}h${a}v${a}h-${a}v${a}h-${a}v-${a}h-${a}v-${a}h${a}z"/>`;
};

export const star = (x, y, radius, fill = orange) => {
  const points = Array.from({ length: 10 }, (_, i) => {
    // Even points are tips and odd ones notches, 36 degrees apart, starting straight up: radius 10
    // puts the first at y - 10 and the next at distance 4.6.
    const r = i % 2 ? radius * 0.46 : radius;
    const angle = (Math.PI * i) / 5 - Math.PI / 2;
    return `${(x + r * Math.cos(angle)).toFixed(2)},${(y + r * Math.sin(angle)).toFixed(2)}`;
  }).join(" ");
  // The round stroke adds a tenth of the radius outside the points, so radius 10 reaches 11.
  return `<polygon points="${points}" fill="${fill}" stroke="${fill}" stroke-width="${radius / 5}" stroke-linejoin="round"/>`;
};

export const heart = (x, y, scale, fill = brown) =>
  at(x, y, scale, `<path fill="${fill}" d="M0 9C-14-1-12-14-4-14c3 0 4 2 4 4 0-2 1-4 4-4 8 0 10 13-4 23z"/>`);

/**
 * The mark is drawn for radius 10 and scaled, so its stroke of 2 becomes 4 at radius 20.
 */
export const tick = (x, y, radius, fill = green) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>` +
  `<path transform="translate(${x} ${y}) scale(${radius / 10})" d="M-4.4.4l3 3 6-6.2" fill="none" stroke="${white}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * The gap runs from top to top, so the defaults leave 6 clear between bars, and three bars take
 * 24.
 */
export const lines = (x, y, widths, { gap = 10, height = 4, fill = "#ead9d2" } = {}) =>
  widths
    .map(
      (width, i) =>
        `<rect x="${x}" y="${y + i * gap}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>`,
    )
    .join("");

/** A phone 100 by 190 whose screen shows `content`, drawn on 88 by 166 from its own corner. */
export const phone = (x, y, scale, content, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">` +
  `<rect width="100" height="190" rx="14" fill="#3a2320"/><rect x="5" y="5" width="90" height="180" rx="10" fill="${white}"/>` +
  `<rect x="36" y="9" width="28" height="5" rx="2.5" fill="#3a2320"/><g transform="translate(6 18)">${content}</g></g>`;

/** An open envelope 120 by 84 with a letter that looks out of it. */
export const envelope = (x, y, scale, letter) =>
  at(
    x,
    y,
    scale,
    `<path d="M0 34L60-8l60 42v50H0z" fill="#b2413c"/>` +
      `<rect x="14" y="-26" width="92" height="90" rx="5" fill="${white}" stroke="#ead9d2"/>${letter}` +
      `<path d="M0 34l60 36 60-36v50a6 6 0 01-6 6H6a6 6 0 01-6-6z" fill="${orange}"/>` +
      `<path d="M2 88l46-34M118 88L72 54" stroke="#eda50b" stroke-width="2.5" fill="none" stroke-linecap="round"/>`,
  );

/**
 * The tail hangs 14 below the given height: for 100 by 40 its tip is at 16, 54.
 */
export const bubble = (x, y, width, height, fill, content = "") =>
  at(
    x,
    y,
    1,
    `<path d="M${width * 0.22} ${height - 2}l-6 16 20-16z" fill="${fill}"/><rect width="${width}" height="${height}" rx="12" fill="${fill}"/>${content}`,
  );

export const doctorWoman = { head: "chongo", torso: "lab-coat", legs: "standing-skinny-jeans", ...coat };
/**
 * The shirt must follow the spread of `coat`, or the brown there would replace the orange.
 */
export const doctorMan = {
  head: "short-beard",
  torso: "lab-coat",
  legs: "standing-skinny-jeans",
  ...coat,
  shirt: orange,
  hair: "#3a2320",
};

export const sparks = (...places) =>
  places.map(([x, y, r, fill = orange]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`).join("");
