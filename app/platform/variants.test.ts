/** @jest-environment node */
import { globSync, readFileSync } from "node:fs";

const files = globSync("*.{ts,tsx}", { cwd: __dirname });
const nameOf = (file: string) => file.replace(/\.tsx?$/, "");
const phonesFileOf = (file: string) => file.replace(/\.(web|preview)\./, ".");
const facilities = new Set(files.map(nameOf));
const variants = files.filter((file) => phonesFileOf(file) !== file && facilities.has(nameOf(phonesFileOf(file))));

test("every variant of a device facility is compared with the phone's", () => {
  const compared = readFileSync(`${__dirname}/variants.ts`, "utf8");
  expect(variants.length).toBeGreaterThan(50);
  expect(variants.filter((file) => !compared.includes(`import("./${nameOf(file)}")`))).toEqual([]);
});

test("a variant's name ends like the phone's, which a browser would get in its place otherwise", () => {
  expect(variants.filter((file) => !files.includes(phonesFileOf(file)))).toEqual([]);
});
