import { readFileSync } from "node:fs";

/** The pictures of the start screen show the people of the app's own illustrations on their warm ground. */
const scenes: Record<string, string> = {
  "start-visits": "medical-assistance-after",
  "start-results": "welcome-email",
  "start-family": "medical-assistance-before",
};

const drawScene = (illustration: string) => {
  const people = readFileSync(`app/core/icons/illustrations/${illustration}.svg`, "utf8")
    .replace("<svg ", '<svg x="40" y="12" ')
    .replace(/width="\d+" height="\d+"/, 'width="240" height="168"');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 192" width="960" height="576">
<path fill="#fdf3e0" d="M0 0h320v192H0Z"/>${people}</svg>`;
};

/** Drawn rather than stored: each picture is a calm scene in two colours with one simple sign. */
const SIGNS = {
  heart: "M160 205 C90 160 95 95 135 95 C150 95 160 108 160 115 C160 108 170 95 185 95 C225 95 230 160 160 205Z",
  drop: "M160 80 C185 120 200 140 200 162 A40 40 0 0 1 120 162 C120 140 135 120 160 80Z",
  leaf: "M110 195 C100 120 150 85 215 85 C220 150 185 200 125 185 L165 130Z",
  sun: "M160 100a45 45 0 1 0 .1 0Z M155 60h10v25h-10Z M155 205h10v25h-10Z M75 140h25v10h-25Z M220 140h25v10h-25Z",
  shield: "M160 80 L210 98 V140 C210 175 190 195 160 208 C130 195 110 175 110 140 V98Z",
} as const;

const pictures: Record<string, { sign: keyof typeof SIGNS; from: string; to: string }> = {
  "heart-health": { sign: "heart", from: "#941b17", to: "#fbbb21" },
  "blood-tests": { sign: "drop", from: "#be7573", to: "#faf3f3" },
  allergies: { sign: "leaf", from: "#496b5c", to: "#fdeabc" },
  "summer-skin": { sign: "sun", from: "#ffba4a", to: "#faf3f3" },
  vaccines: { sign: "shield", from: "#033162", to: "#a9c3df" },
};

export const drawPicture = (name: string): string | undefined => {
  const scene = scenes[name];
  if (scene) return drawScene(scene);
  const picture = pictures[name];
  return (
    picture &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 240" width="640" height="480">
<defs><linearGradient id="sky" x2="1" y2="1"><stop stop-color="${picture.from}"/><stop offset="1" stop-color="${picture.to}"/></linearGradient></defs>
<path fill="url(#sky)" d="M0 0h320v240H0Z"/>
<g fill="#fff"><circle cx="160" cy="145" r="88" opacity=".16"/><circle cx="262" cy="48" r="26" opacity=".14"/>
<path opacity=".14" d="M0 205 Q80 165 160 205 T320 200 V240H0Z"/><path opacity=".94" d="${SIGNS[picture.sign]}"/></g></svg>`
  );
};
