/** What the benchmarks open. Each row is measured in turns with the smallest app of the same stack. */
export type MeasuredScreen = {
  name: string;
  /** The screen counts as readable as soon as this text is drawn. */
  text: string;
  /** Whether the browser knows its visitor, who is then led to the form at once. */
  isReturning: boolean;
  /** Kilobytes of script, compressed with gzip. */
  goal: { times: number; kilobytes: number };
};

export const screens: MeasuredScreen[] = [
  { name: "start page", text: "Strefie Pacjenta", isReturning: false, goal: { times: 1.6, kilobytes: 291 } },
  { name: "sign-in form", text: "Nie pamiętam hasła", isReturning: true, goal: { times: 1.8, kilobytes: 291 } },
];
