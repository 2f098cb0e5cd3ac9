import { readDosageTimes } from "app/components/records/readDosageTimes";

test.each([
  ["S. 1-0-1", "rano, wieczorem"],
  ["po 1 tabl. S. 0-0-1", "wieczorem"],
  ["S. 0-0-0", ""],
  ["po 1 tabl. co 12 godzin", ""],
  [undefined, ""],
])("the dosage %p means %p", (dosage, times) => expect(readDosageTimes(dosage)).toBe(times));
