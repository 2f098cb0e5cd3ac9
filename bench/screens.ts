/** What the benchmarks open. Each row is measured in turns with the smallest app of the same stack. */
export type MeasuredScreen = {
  name: string;
  path: string;
  /** The screen counts as readable as soon as this text is drawn. */
  text: string;
  goal: { times: number; kilobytes: number };
};

export const screens: MeasuredScreen[] = [
  { name: "first screen", path: "/", text: "Strefie Pacjenta", goal: { times: 2, kilobytes: 250 } },
];
