/** The browser's own list; finding out more than the names would hold the first screen up. */
export const getPreferredLocales: typeof import("./locale").getPreferredLocales = () =>
  navigator.languages.map((languageTag) => ({ languageTag }));
