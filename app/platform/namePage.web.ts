import { translate } from "app/core/translate";

/** For its tabs and its history, which others may read: only fixed words, never those of a record. */
export const namePage: typeof import("./namePage").namePage = (title, name, screen) => {
  const isInDialog = (title as unknown as HTMLElement | null)?.closest("[role=dialog]");
  if (!isInDialog) screen?.setOptions({ title: `${name} – ${translate("common.brandTitle")}` });
};
