/*
 * Builds the SVG markup of a person out of separate drawings for head, legs and torso, recoloured
 * on the way. `person` merges the caller's colours over the defaults, and `part` reads each
 * drawing and swaps its hex values through the role table. Drawings are read synchronously from
 * disk on each call, so a name with no matching file throws.
 */
import { readFileSync } from "node:fs";
import { brown, white } from "./colours.mjs";

/** Which part of the clothing each original colour paints. */
const roles = {
  "#B28B67": "skin",
  "#997659": "skinShade",
  "#E4E4E4": "shoes",
  "#C5CFD6": "seat",
  "head #191847": "hair",
  "torso-hoodie #FF9B21": "top",
  "torso-hoodie #E87613": "topShade",
  "torso-hoodie #DDE3E9": "shirt",
  "torso-jacket2 #FF4133": "top",
  "torso-jacket2 #DB2721": "topShade",
  "torso-jacket2 #DDE3E9": "shirt",
  "torso-lab-coat #DDE3E9": "top",
  "torso-lab-coat #C5CFD6": "topShade",
  "torso-lab-coat #323337": "shirt",
  "torso-long-sleeve #C5CFD6": "top",
  "torso-long-sleeve #AFB9C5": "topShade",
  "torso-pointing-forward #1F28CF": "top",
  "torso-pointing-forward #2026A2": "topShade",
  "torso-pointing-up #1F28CF": "top",
  "torso-pointing-up #2026A2": "topShade",
  "torso-pointing-up #F2F2F2": "shirt",
  "torso-turtle-neck #FF4133": "top",
  "torso-turtle-neck #DB2721": "topShade",
  "#2B44FF": "legs",
  "#1F28CF": "legsShade",
  "#89C5CC": "legs",
  "#69A1AC": "legsShade",
  "#5C63AB": "legs",
  "#2F3676": "legsShade",
  "legs #191847": "shoes",
};

const looks = {
  skin: "#efc4a0",
  skinShade: "#dba981",
  hair: "#4a2a22",
  top: "#fbbb21",
  topShade: "#eda50b",
  shirt: white,
  legs: "#7c3a36",
  legsShade: "#64302c",
  shoes: "#3a2320",
  seat: "#ecdcd0",
};

/**
 * The outer svg tags are stripped so that the shapes can sit inside the groups of `person`.
 */
const part = (file, colours) =>
  readFileSync(new URL(`people/${file}.svg`, import.meta.url), "utf8")
    .replace(/^<svg[^>]*>|<\/svg>\s*$/g, "")
    .replace(/#[0-9A-Fa-f]{6}/g, (hex) => {
      const group = file.startsWith("head") ? "head" : file.startsWith("torso") ? "torso" : "legs";
      // The most specific key wins: #1F28CF is "top" in torso-pointing-forward but "legsShade" in
      // a legs drawing. Keys match by exact case.
      const role = roles[`${file} ${hex}`] ?? roles[`${group} ${hex}`] ?? roles[hex];
      // A hex without a role, or a role whose colour is undefined, keeps its original value.
      return colours[role] ?? hex;
    });

/** A person 420 high and about 300 wide who looks to the right; `flip` turns the person round. */
export const person = ({ head, torso, legs, x = 0, y = 0, scale = 1, flip = false, ...colours }) => {
  const all = { ...looks, ...colours };
  // Mirroring sends x to 300 - x, so the shift by 300 keeps the figure between 0 and 300.
  const turn = flip ? "translate(300 0) scale(-1 1)" : "";
  return (
    `<g transform="translate(${x} ${y}) scale(${scale}) ${turn}">` +
    `<g transform="translate(82 0)">${part(`head-${head}`, all)}</g>` +
    `<g transform="translate(0 187)">${legs ? part(legs, all) : ""}</g>` +
    `<g transform="translate(22 82)">${part(`torso-${torso}`, all)}</g></g>`
  );
};

export const coat = { top: white, topShade: "#efe3df", shirt: brown };
