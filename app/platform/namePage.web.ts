import { translate } from "app/core/translate";

/** For its tabs and its history, which others may read: only fixed words, never those of a record. */
export const namePage: typeof import("./namePage").namePage = (title, name, screen) => {
  // Which role a dialog has is only known when it has opened.
  const isInDialog = (title as unknown as HTMLElement | null)?.closest("[aria-modal]");
  if (!isInDialog) screen?.setOptions({ title: `${name} – ${translate("common.brandTitle")}` });
};
