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

const grey = (light: number): Colour => [light, light, light];

const mix = (one: Colour, other: Colour, share: number): Colour =>
  one.map((part, index) => part + ((other[index] ?? 0) - part) * share) as Colour;

/** 1 inside the ellipse, 0 outside, with a soft edge. */
const ellipse = (x: number, y: number, [cx, cy, rx, ry]: number[], softness = 0.15) => {
  const distance = Math.hypot((x - (cx ?? 0)) / (rx ?? 1), (y - (cy ?? 0)) / (ry ?? 1));
  return Math.min(1, Math.max(0, (1 - distance) / softness));
};

/** Random light and dark spots of about that size. */
const spots = (x: number, y: number, size: number, seed: number) => {
  const column = Math.floor(x / size);
  const row = Math.floor(y / size);
  const [right, down] = [x / size - column, y / size - row];
  const top = scatter(column, row, seed) * (1 - right) + scatter(column + 1, row, seed) * right;
  const bottom = scatter(column, row + 1, seed) * (1 - right) + scatter(column + 1, row + 1, seed) * right;
  return top * (1 - down) + bottom * down;
};

/** A fan of echoes with a dark, fluid-filled organ. */
const ultrasound = (seed: number): Paint => {
  const organ = [0.5 * scatter(seed, 1) - 0.25, 0.1 * scatter(seed, 2), 0.22, 0.14];
  return (x, y) => {
    const depth = Math.hypot(x, y + 0.95);
    const angle = Math.atan2(x, y + 0.95);
    if (Math.abs(angle) > 0.66 || depth < 0.25 || depth > 1.62) return grey(0.02);
    const grain = 0.6 * spots(angle * 3, depth, 0.02, seed) + 0.4 * spots(x, y, 0.12, seed);
    const layers = 0.12 * Math.max(0, Math.sin(depth * 22 + 2 * spots(x, y, 0.3, seed)));
    const tissue = (0.15 + 0.55 * grain + layers) * (1.15 - 0.45 * depth);
    return grey(tissue * (1 - 0.92 * ellipse(x, y, organ, 0.12)));
  };
};

const chest =
  (seed: number): Paint =>
  (x, y) => {
    const side = Math.abs(x);
    const body = ellipse(x, y, [0, 0.5, 0.98, 1.4], 0.2);
    const lung = ellipse(side, y, [0.38, 0.02, 0.29, 0.56], 0.25);
    const ribs =
      Math.max(0, Math.sin((y + 0.55 * side * side) * 34)) ** 3 * ellipse(side, y, [0.36, 0, 0.44, 0.7], 0.3);
    const spine = ellipse(x, 0, [0, 0, 0.09, 1], 0.5);
    const heart = ellipse(x, y, [0.1, 0.22, 0.27, 0.27], 0.35);
    const light = body * (0.62 - 0.46 * lung) + 0.13 * ribs + 0.2 * spine + 0.33 * heart * lung;
    return grey(light + 0.05 * spots(x, y, 0.01, seed));
  };

const knee =
  (seed: number): Paint =>
  (x, y) => {
    const thickness = (end: number) => 0.2 + 0.16 * Math.exp(-(((y - end) / 0.16) ** 2));
    const upper = y < -0.03 ? ellipse(x, 0, [0, 0, thickness(-0.1), 1], 0.25) : 0;
    const lower = y > 0.03 ? ellipse(x, 0, [0, 0, thickness(0.1) - 0.02, 1], 0.25) : 0;
    const flesh = ellipse(x, 0, [0, 0, 0.55, 1], 0.3);
    const cap = ellipse(x, y, [0.03, -0.2, 0.13, 0.13], 0.3);
    return grey(0.05 + 0.2 * flesh + 0.5 * (upper + lower) + 0.12 * cap + 0.05 * spots(x, y, 0.01, seed));
  };

/** Height of the trace at a part of the heartbeat. */
const heartbeat = (time: number) => {
  const wave = (at: number, width: number, height: number) => height * Math.exp(-(((time - at) / width) ** 2));
  return (
    wave(0.2, 0.03, 0.12) -
    wave(0.33, 0.008, 0.14) +
    wave(0.35, 0.01, 1) -
    wave(0.375, 0.01, 0.25) +
    wave(0.6, 0.05, 0.25)
  );
};

/** Three leads on graph paper. */
const ecg = (seed: number): Paint => {
  const paper: Colour = [1, 0.95, 0.94];
  const line: Colour = [0.93, 0.6, 0.6];
  const ink: Colour = [0.1, 0.1, 0.25];
  const leads = [-0.42, 0.06, 0.54].map((middle, lead) => ({ middle, height: 0.15 + 0.08 * scatter(seed, lead) }));
  const isOnLine = (value: number, step: number) => Math.abs(value - step * Math.round(value / step)) < PIXEL / 2;
  return (x, y) => {
    const isTrace = leads.some(({ middle, height }) => {
      const nearby = [-PIXEL / 2, 0, PIXEL / 2].map(
        (aside) => middle - height * heartbeat(((x + aside + 1) * 3.2) % 1),
      );
      return y > Math.min(...nearby) - PIXEL && y < Math.max(...nearby) + PIXEL;
    });
    if (isTrace) return ink;
    if (isOnLine(x, 0.125) || isOnLine(y, 0.125)) return line;
    return isOnLine(x, 0.025) || isOnLine(y, 0.025) ? mix(paper, line, 0.35) : paper;
  };
};

const mole =
  (seed: number): Paint =>
  (x, y) => {
    const skin = mix(
      [0.93, 0.74, 0.63],
      [0.85, 0.62, 0.52],
      spots(x, y, 0.07, seed) * 0.6 + spots(x, y, 0.015, seed) * 0.4,
    );
    const edge = 0.08 * spots(x, y, 0.12, seed + 1);
    const shape = ellipse(x, y, [0.02, 0, 0.3 + edge, 0.24 + edge], 0.2);
    return mix(skin, mix([0.42, 0.24, 0.16], [0.28, 0.15, 0.1], spots(x, y, 0.05, seed + 2)), shape);
  };

const subjects: Record<Subject, (seed: number) => Paint> = { ultrasound, chest, knee, ecg, mole };

/** Draws what such a picture would show; every seed gives another one. */
export const drawPicture = (subject: Subject, seed: number): Buffer => {
  const paint = subjects[subject](seed);
  const png = new PNG({ width: WIDTH, height: HEIGHT });
  for (let row = 0; row < HEIGHT; row++) {
    for (let column = 0; column < WIDTH; column++) {
      const colour = paint((2 * column) / WIDTH - 1, (2 * row - HEIGHT) / WIDTH);
      const parts = colour.map((part) => Math.round(255 * Math.min(1, Math.max(0, part))));
      png.data.set([...parts, 255], 4 * (row * WIDTH + column));
    }
  }
  return PNG.sync.write(png, { colorType: 2 });
};
