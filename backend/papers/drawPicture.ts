import { PNG } from "pngjs";
import { scatter } from "../data/random.ts";

export type Subject = "ultrasound" | "chest" | "knee" | "ecg" | "mole";

/** Red, green and blue, 0 to 1 each. */
type Colour = [number, number, number];

/** The colour at a place: x from -1 to 1, y from -0.75 to 0.75, both 0 in the middle. */
type Paint = (x: number, y: number) => Colour;

const WIDTH = 480;
const HEIGHT = 360;
const PIXEL = 2 / WIDTH;

/** The sandbox of the unit tests looks up `Math` so slowly that a picture would take seconds. */
const { abs, atan2, exp, floor, hypot, max, min, round, sin } = Math;

/** Random light and dark, the same for every picture. */
const GRAIN_SIZE = 128;
const grain = Array.from({ length: GRAIN_SIZE ** 2 }, (_, index) => scatter(index));
const grainAt = (column: number, row: number) =>
  grain[(column & (GRAIN_SIZE - 1)) + GRAIN_SIZE * (row & (GRAIN_SIZE - 1))] as number;

const grey = (light: number): Colour => [light, light, light];

const mix = (one: Colour, other: Colour, share: number): Colour => [
  one[0] + (other[0] - one[0]) * share,
  one[1] + (other[1] - one[1]) * share,
  one[2] + (other[2] - one[2]) * share,
];

type Ellipse = { x?: number; y?: number; width: number; height: number; softness?: number };

/** 1 inside the ellipse, 0 outside, with a soft edge. */
const inside = (x: number, y: number, ellipse: Ellipse) => {
  const distance = hypot((x - (ellipse.x ?? 0)) / ellipse.width, (y - (ellipse.y ?? 0)) / ellipse.height);
  return min(1, max(0, (1 - distance) / (ellipse.softness ?? 0.25)));
};

const bell = (distance: number) => exp(-distance * distance);

/** Light and dark spots of about that size; every seed has others. */
const spots = (x: number, y: number, size: number, seed: number) => {
  const column = floor(x / size);
  const row = floor(y / size) + 31 * seed;
  const right = x / size - column;
  const down = y / size - floor(y / size);
  const top = grainAt(column, row) * (1 - right) + grainAt(column + 1, row) * right;
  const bottom = grainAt(column, row + 1) * (1 - right) + grainAt(column + 1, row + 1) * right;
  return top * (1 - down) + bottom * down;
};

/** A fan of echoes with a dark, fluid-filled organ. */
const ultrasound = (seed: number): Paint => {
  const place = { x: 0.5 * scatter(seed, 1) - 0.25, y: 0.1 * scatter(seed, 2) };
  const organ = { ...place, width: 0.22, height: 0.14, softness: 0.12 };
  return (x, y) => {
    const depth = hypot(x, y + 0.95);
    const angle = atan2(x, y + 0.95);
    if (abs(angle) > 0.66 || depth < 0.25 || depth > 1.62) return grey(0.02);
    const echoes = 0.6 * spots(angle * 3, depth, 0.02, seed) + 0.4 * spots(x, y, 0.12, seed);
    const layers = 0.12 * max(0, sin(depth * 22 + 2 * spots(x, y, 0.3, seed)));
    const tissue = (0.15 + 0.55 * echoes + layers) * (1.15 - 0.45 * depth);
    return grey(tissue * (1 - 0.92 * inside(x, y, organ)));
  };
};

const trunk = { y: 0.5, width: 0.98, height: 1.4, softness: 0.2 };
const lung = { x: 0.38, y: 0.02, width: 0.29, height: 0.56 };
const ribcage = { x: 0.36, width: 0.44, height: 0.7 };
const spine = { width: 0.09, height: 1, softness: 0.5 };
const heart = { x: 0.1, y: 0.22, width: 0.27, height: 0.27, softness: 0.35 };

const chest = (seed: number): Paint => {
  return (x, y) => {
    const side = abs(x);
    const air = inside(side, y, lung);
    const wave = max(0, sin((y + 0.55 * side * side) * 34));
    const ribs = wave * wave * wave * inside(side, y, ribcage);
    const bones = 0.13 * ribs + 0.2 * inside(x, 0, spine);
    const light = inside(x, y, trunk) * (0.62 - 0.46 * air) + bones + 0.33 * inside(x, y, heart) * air;
    return grey(light + 0.05 * spots(x, y, 0.01, seed));
  };
};

const leg = { width: 0.55, height: 1 };
const kneecap = { x: 0.03, y: -0.2, width: 0.13, height: 0.13 };

/** Two bones that grow wider towards the gap between them. */
const knee = (seed: number): Paint => {
  return (x, y) => {
    const width = 0.2 + 0.16 * bell((abs(y) - 0.1) / 0.16);
    const bone = abs(y) > 0.03 ? inside(x, 0, { width, height: 1 }) : 0;
    const light = 0.05 + 0.2 * inside(x, 0, leg) + 0.5 * bone + 0.12 * inside(x, y, kneecap);
    return grey(light + 0.05 * spots(x, y, 0.01, seed));
  };
};

/** Height of the trace at a part of the heartbeat. */
const heartbeat = (time: number) =>
  0.12 * bell((time - 0.2) / 0.03) -
  0.14 * bell((time - 0.33) / 0.008) +
  bell((time - 0.35) / 0.01) -
  0.25 * bell((time - 0.375) / 0.01) +
  0.25 * bell((time - 0.6) / 0.05);

const paper: Colour = [1, 0.95, 0.94];
const line: Colour = [0.93, 0.6, 0.6];
const paleLine = mix(paper, line, 0.35);
const ink: Colour = [0.1, 0.1, 0.25];

const isOnLine = (value: number, step: number) => abs(value - step * round(value / step)) < PIXEL / 2;

/** Three leads on graph paper. */
const ecg = (seed: number): Paint => {
  const leads = [-0.42, 0.06, 0.54].map((middle, lead) => ({ middle, height: 0.15 + 0.08 * scatter(seed, lead) }));
  return (x, y) => {
    const beatAt = (place: number) => heartbeat(((place + 1) * 3.2) % 1);
    const [before, now, after] = [beatAt(x - PIXEL / 2), beatAt(x), beatAt(x + PIXEL / 2)];
    const [lowest, highest] = [min(before, now, after), max(before, now, after)];
    const isTrace = leads.some(
      ({ middle, height }) => y > middle - height * highest - PIXEL && y < middle - height * lowest + PIXEL,
    );
    if (isTrace) return ink;
    if (isOnLine(x, 0.125) || isOnLine(y, 0.125)) return line;
    return isOnLine(x, 0.025) || isOnLine(y, 0.025) ? paleLine : paper;
  };
};

const paleSkin: Colour = [0.93, 0.74, 0.63];
const rosySkin: Colour = [0.85, 0.62, 0.52];
const brown: Colour = [0.42, 0.24, 0.16];
const darkBrown: Colour = [0.28, 0.15, 0.1];

const mole = (seed: number): Paint => {
  return (x, y) => {
    const skin = mix(paleSkin, rosySkin, 0.6 * spots(x, y, 0.07, seed) + 0.4 * spots(x, y, 0.015, seed));
    const edge = 0.08 * spots(x, y, 0.12, seed + 1);
    const shape = inside(x, y, { width: 0.3 + edge, height: 0.24 + edge, softness: 0.2 });
    return mix(skin, mix(brown, darkBrown, spots(x, y, 0.05, seed + 2)), shape);
  };
};

const subjects: Record<Subject, (seed: number) => Paint> = { ultrasound, chest, knee, ecg, mole };

/** Draws what such a picture would show; every seed gives another one. */
export const drawPicture = (subject: Subject, seed: number): Buffer => {
  const paint = subjects[subject](seed);
  const png = new PNG({ width: WIDTH, height: HEIGHT });
  for (let row = 0; row < HEIGHT; row++) {
    for (let column = 0; column < WIDTH; column++) {
      const colour = paint((2 * column) / WIDTH - 1, (2 * row - HEIGHT) / WIDTH);
      const place = 4 * (row * WIDTH + column);
      for (let part = 0; part < 3; part++) png.data[place + part] = 255 * min(1, max(0, colour[part] ?? 0));
      png.data[place + 3] = 255;
    }
  }
  // Looking for the best filter of each row takes longer than all the drawing.
  return PNG.sync.write(png, { colorType: 2, filterType: 1 });
};
