/** What screen readers say of dialogs, lists and the calendar. */
export const overlays = {
  loading: "Trwa ładowanie",
  progress: "Postęp",
  previousMonth: "Poprzedni miesiąc",
  nextMonth: "Następny miesiąc",
  chosenDay: "wybrany dzień",
  firstDay: "pierwszy dzień",
  lastDay: "ostatni dzień",
  dayBetween: "w wybranym terminie",
};
