import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import opentype from "opentype.js";
import { brown, orange, white } from "./colours.mjs";
import { glyph } from "./glyph.mjs";

const { resolve } = createRequire(import.meta.url);
const font = (weight) => {
  const { buffer } = Uint8Array.from(readFileSync(resolve(`@fontsource/lato/files/lato-latin-${weight}-normal.woff`)));
  return opentype.parse(buffer);
};
const bold = font(700);
const regular = font(400);

/** The font library's own writer makes "NaN" of numbers a hair above a whole one. */
const toPathData = ({ commands }) =>
  commands
    .map(({ type, x1, y1, x2, y2, x, y }) => {
      const numbers = [x1, y1, x2, y2, x, y].filter((number) => number !== undefined);
      return type + numbers.map((number) => number.toFixed(2)).join(" ");
    })
    .join("");

/** Text as outlines, since a picture can't load the app's fonts. */
const text = (value, x, y, size, fill, face = bold) =>
  `<path fill="${fill}" d="${toPathData(face.getPath(value, x, y, size))}"/>`;

/** A store's badge, 168 by 50 like its neighbour. */
const badge = (mark, small, large) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="168" height="50" viewBox="0 0 168 50">` +
  `<rect width="168" height="50" rx="10" fill="#252424"/>` +
  `<g transform="translate(12 10) scale(0.117)" fill="${white}">${glyph(mark, "fill")}</g>` +
  `${text(small, 51, 19, 10, white, regular)}${text(large, 50, 37, 18, white)}</svg>`;

/** A leaf that holds a cross, drawn on 80 by 80. */
const mark =
  `<path d="M36 8h22a8 8 0 018 8v22c0 17-13 30-30 30S6 55 6 38 19 8 36 8z" fill="${brown}"/>` +
  `<path d="M31 24h10v9h9v10h-9v9H31v-9h-9V33h9z" fill="${orange}"/><circle cx="60" cy="62" r="7" fill="${orange}"/>`;

export const favicon = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="4 6 64 64">${mark}</svg>`;

export const brand = {
  appStore: badge("apple-logo", "Pobierz w", "App Store"),
  googlePlay: badge("google-play-logo", "Pobierz z", "Google Play"),
  logo:
    `<svg xmlns="http://www.w3.org/2000/svg" width="211" height="77" viewBox="0 0 211 77">${mark}` +
    `<path fill="${brown}" d="M84 14h42v9L99 53h28v10H83v-9l27-30H84zM138 14h37v10h-26v9h23v10h-23v10h27v10h-38zM187 14h11v39h13v10h-24z"/></svg>`,
};
