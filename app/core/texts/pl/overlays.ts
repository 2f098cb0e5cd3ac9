/** What dialogs, lists, the calendar and waiting say, mostly to screen readers. */
export const overlays = {
  loading: "Trwa ładowanie",
  loadingFailed: "Nie udało się wczytać tej strony. Sprawdź połączenie z internetem i spróbuj ponownie.",
  screenFailed: "Nie udało się pokazać tej strony. Spróbuj ponownie.",
  rowFailed: "Tej pozycji nie udało się pokazać.",
  progress: "Postęp",
  previousMonth: "Poprzedni miesiąc",
  nextMonth: "Następny miesiąc",
  weekdaysShortest: ["Nd", "Pn", "Wt", "Śr", "Cz", "Pt", "So"],
  chosenDay: "wybrany dzień",
  firstDay: "pierwszy dzień",
  lastDay: "ostatni dzień",
  dayBetween: "w wybranym terminie",
};
