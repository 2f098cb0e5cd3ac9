/** A browser's alert has one line and one button, so the buttons' actions are not on offer. */
export const showSystemAlert: typeof import("./systemAlert").showSystemAlert = (title, message) =>
  window.alert([title, message].filter(Boolean).join(" "));
