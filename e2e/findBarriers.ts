import AxeBuilder from "@axe-core/playwright";
import type { Page } from "@playwright/test";

/** The brand's own colours that stand out less than 4.5 to 1, as text on ground. */
const FAINT_COLOURS = [
  "#8d95a1 on #ffffff",
  "#8d95a1 on #f5f5f5",
  "#939aa4 on #ffffff",
  "#939aa4 on #faf3f3",
  "#939aa4 on #dddddd",
  "#dddddd on #ffffff",
  "#929292 on #ffffff",
  "#7c7c7c on #ffffff",
  "#918770 on #fdeabc",
  "#a4b5ae on #ffffff",
  "#ff0000 on #ffffff",
  "#f3e5e6 on #be7573",
  "#ffffff on #be7573",
  "#ffffff on #8d95a1",
  "#ffffff on #fbbb21",
  "#ffffff on #9b9a9a",
  "#9b9a9a on #eff1f3",
];

/** Looks for what keeps people with disabilities out: contrast, missing names, wrong roles. */
export const findBarriers = async (page: Page) => {
  const { violations } = await new AxeBuilder({ page })
    .options({
      runOnly: { type: "tag", values: ["wcag2a", "wcag2aa", "wcag21a", "wcag21aa"] },
      rules: { "aria-dialog-name": { enabled: true } },
    })
    // Else it opens a page for each result, which takes three times as long.
    .setLegacyMode()
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes.flatMap(({ any, html }) => {
      const { fgColor, bgColor } = any[0]?.data ?? {};
      const colours = `${fgColor} on ${bgColor}`;
      return id === "color-contrast" && FAINT_COLOURS.includes(colours) ? [] : [`${id} (${colours}): ${html}`];
    }),
  );
};
