import { createHash } from "node:crypto";
import { existsSync, globSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from "node:fs";
import { compressScripts } from "./compress.ts";
import { connectEarly } from "./connectEarly.ts";
import { run } from "./run.ts";
import { developmentVariables } from "./settings.ts";
import { splitScripts } from "./splitScripts.ts";

/**
 * What runs in a browser: the web version, the phone app on a simulated device, the benchmarks' smallest app and the
 * developers' page of components.
 */
export type BrowserBuild = "web" | "preview" | "smallest" | "kit";

const SOURCES = ["app/**/*", "public/**/*", "bench/**/*", "*.{ts,js,json}", "script/lib/drawFirstScreens.ts"];

const hashSources = () => {
  const hash = createHash("sha1");
  for (const file of globSync(SOURCES, { exclude: ["**/*.test.*"] }).sort()) {
    if (statSync(file).isFile()) hash.update(file).update(readFileSync(file));
  }
  return hash.digest("hex");
};

export const buildFolder = (build: BrowserBuild) => `dist/${build}`;

/** Leaves out what the app imports from but never uses, and the getters that only import circles need. */
const SHAKE = {
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: "1",
  EXPO_UNSTABLE_TREE_SHAKING: "1",
  EXPO_UNSTABLE_LIVE_BINDINGS: "0",
};

/** Builds only what has changed since the last time. */
const bringUpToDate = async (folder: string, build: (fresh: string) => Promise<void>) => {
  const stamp = `${folder}/.sources`;
  const sources = hashSources();
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === sources) return;
  // Built beside and then put in place, so that a build cut short or one more at the same time does no harm.
  const fresh = `${folder}-${process.pid}`;
  try {
    await build(fresh);
    writeFileSync(`${fresh}/.sources`, sources);
    rmSync(folder, { recursive: true, force: true });
    renameSync(fresh, folder);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
};

const exportPages = async (folder: string, build?: BrowserBuild) => {
  await run("expo", ["export", "--platform", "web", "--output-dir", folder], { ZEL_BUILD: build ?? "", ...SHAKE });
  splitScripts(folder);
  if (!build || build === "web") await run("node", ["script/lib/drawFirstScreens.ts", folder]);
  await compressScripts(folder);
};

export const buildForBrowser = (build: BrowserBuild) =>
  bringUpToDate(buildFolder(build), (fresh) => exportPages(fresh, build));

export const RELEASE_FOLDER = "dist/release";

/** The web version for patients: its settings come from variables, and nothing simulated goes with it. */
export const buildRelease = async () => {
  rmSync(RELEASE_FOLDER, { recursive: true, force: true });
  await exportPages(RELEASE_FOLDER);
  const page = `${RELEASE_FOLDER}/index.html`;
  writeFileSync(page, connectEarly(readFileSync(page, "utf8"), process.env.EXPO_PUBLIC_API_STRAPI_URL));
};

/** Whatever host a bundle asks, the phone of the tests leads it to a backend of its own. */
const BACKEND = "http://backend.test";

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = { darwin: "osx-bin", win32: "win64-bin" };
const compiler = `node_modules/hermes-compiler/hermesc/${COMPILERS[process.platform] ?? "linux64-bin"}/hermesc`;

/** Bundles the phone app down to the byte code that it runs. The script stays beside it, for `openPhoneScreens`. */
export const bundleForPhone = (platform: "android" | "ios") =>
  bringUpToDate(`dist/${platform}`, async (fresh) => {
    const form = ["--no-bytecode", "--no-minify"];
    await run(
      "expo",
      ["export", "--platform", platform, ...form, "--output-dir", fresh],
      developmentVariables(BACKEND),
    );
    const [script] = globSync(`${fresh}/**/*.js`);
    await run(compiler, ["-emit-binary", "-out", `${fresh}/app.hbc`, script]);
  });
