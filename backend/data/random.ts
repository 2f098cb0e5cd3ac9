export type Random = {
  /** 0 up to, not including, `end`. */
  below: (end: number) => number;
  pick: <T>(list: readonly T[]) => T;
};

/** The same seed always gives the same sequence, so every start has the same doctors and visits. */
export const createRandom = (seed: number): Random => {
  let state = seed;
  const below = (end: number) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * end);
  };
  return { below, pick: (list) => list[below(list.length)] as (typeof list)[number] };
};

/** A fraction that the same numbers always give; neighbours have nothing in common. */
export const scatter = (...numbers: number[]): number => {
  let hash = 2166136261;
  for (const number of numbers) {
    hash = Math.imul(hash ^ number, 2654435761);
    hash ^= hash >>> 15;
  }
  return (Math.imul(hash, 2246822519) >>> 0) / 2 ** 32;
};
