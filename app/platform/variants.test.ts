/** @jest-environment node */
import { globSync, readFileSync } from "node:fs";

test("every variant of a device facility is compared with the phone's", () => {
  const compared = readFileSync(`${__dirname}/variants.ts`, "utf8");
  const facilities = new Set(globSync("*.{ts,tsx}", { cwd: __dirname }).map((file) => file.replace(/\.tsx?$/, "")));
  const variants = [...facilities].filter(
    (name) => facilities.has(name.replace(/\.(web|preview)$/, "")) && /\.(web|preview)$/.test(name),
  );
  expect(variants.length).toBeGreaterThan(50);
  expect(variants.filter((name) => !compared.includes(`import("./${name}")`))).toEqual([]);
});
