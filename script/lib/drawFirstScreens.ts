import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { JSDOM, ResourceLoader } from "jsdom";

/** Sizes of windows between which the first screens are laid out differently, with one of each kind. */
const WIDTHS = [
  { media: "(max-width: 499px)", width: 375 },
  { media: "(min-width: 500px) and (max-width: 1199px)", width: 800 },
  { media: "(min-width: 1200px) and (orientation: landscape)", width: 1300 },
];
const HEIGHTS = [
  { media: "(max-height: 699px)", height: 660 },
  { media: "(min-height: 700px)", height: 812 },
];
const PATIENCE = 30_000;

type Drawn = { html: string; rules: string[] };

const [folder] = process.argv.slice(2);
const path = join(folder, "index.html");
const page = readFileSync(path, "utf8");

/** Nothing else of the page is needed to draw it. */
class Scripts extends ResourceLoader {
  fetch(address: string) {
    const read = async () => readFileSync(join(folder, new URL(address).pathname));
    return address.endsWith(".js") ? (read() as ReturnType<ResourceLoader["fetch"]>) : null;
  }
}

/** What the app needs to start and this window lacks. No first screen may wait for the database, which never answers. */
const missing = {
  matchMedia: () => ({ matches: false, addListener: () => {}, addEventListener: () => {} }),
  indexedDB: { open: () => ({}) },
  CSS: { supports: () => true },
  MessageChannel,
  TextEncoder,
};

/** Starts the app in a window of this size and takes what it shows first. */
const draw = (visitor: string, width: number, height: number) =>
  new Promise<Drawn>((resolve) => {
    const { window } = new JSDOM(page, {
      url: "http://localhost",
      resources: new Scripts(),
      runScripts: "dangerously",
      pretendToBeVisual: true,
      beforeParse: (window) => {
        window.localStorage.setItem("zel.visitor", visitor);
        if (visitor === "known") window.localStorage.setItem("zel.protected", "true");
        Object.assign(window, missing);
        Object.defineProperty(window, "crypto", { value: crypto });
        const size = { clientWidth: { value: width }, clientHeight: { value: height } };
        Object.defineProperties(window.Element.prototype, size);
      },
    });
    const app = window.document.getElementById("app") as HTMLElement;
    new window.MutationObserver(() => {
      if (!app.textContent) return;
      const sheet = window.document.getElementById("react-native-stylesheet") as HTMLStyleElement;
      // Only a plain field tells where its caret stands.
      const html = app.innerHTML.replaceAll('type="email"', 'type="text" inputmode="email"');
      resolve({ html, rules: Array.from(sheet.sheet?.cssRules ?? [], ({ cssText }) => cssText) });
    }).observe(app, { childList: true, subtree: true });
  });

setTimeout(() => {
  throw new Error("The app shows no first screen");
}, PATIENCE);

const templates = new Map<string, { visitor: string; windows: string[] }>();
/** The style library sorts its rules into groups, each headed by its name, and goes on with those that it finds. */
const groups = new Map<string, Set<string>>();

for (const visitor of ["new", "known"]) {
  for (const { width, media } of WIDTHS) {
    for (const { height, media: heightMedia } of HEIGHTS) {
      const { html, rules } = await draw(visitor, width, height);
      const template = templates.get(html) ?? { visitor, windows: [] };
      template.windows.push(`${media} and ${heightMedia}`);
      templates.set(html, template);
      let group = new Set<string>();
      for (const rule of rules) {
        if (rule.startsWith("[stylesheet-group")) {
          group = groups.get(rule) ?? new Set();
          groups.set(rule, group);
        } else group.add(rule);
      }
    }
  }
}

const styles = [...groups.keys()].sort().flatMap((name) => [name, ...(groups.get(name) ?? [])]);
const drawn = Array.from(
  templates,
  ([html, { visitor, windows }]) =>
    `<script type="text/html" data-visitor="${visitor}" data-window="${windows.join(", ")}">${html}</script>`,
);
/** As a file they would keep the page waiting. */
const fonts = readFileSync(join(folder, "fonts/fonts.css"), "utf8").replaceAll("url(", "url(/fonts/");
/**
 * The font of all first screens, which would wait behind the scripts. From the head, these links would hold back the
 * first text.
 */
const earlyFonts = Array.from(
  fonts.matchAll(/url\((\S+Lato-Regular\S+)\)/g),
  ([, address]) => `<link rel="preload" href="${address}" as="font" crossorigin />`,
);
writeFileSync(
  path,
  page
    .replace(/<link rel="stylesheet".*?>/, () => `<style>${fonts}</style>`)
    .replace("</head>", () => `<style id="react-native-stylesheet">${styles.join("")}</style></head>`)
    .replace('<div id="root">', () => `${[...earlyFonts, ...drawn].join("")}<div id="root">`),
);
// The app would go on running.
process.exit();
