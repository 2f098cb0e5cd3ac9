/** What screen readers say of dialogs, lists and the calendar. */
export const overlays = {
  loading: "Trwa ładowanie",
};
