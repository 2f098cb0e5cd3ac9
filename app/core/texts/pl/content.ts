/** What screen readers say of pictures and buttons without words, and what stands where a map is missing. */
export const content = {
  whyUnavailable: "Dlaczego ta opcja jest niedostępna?",
  cart: "Koszyk, liczba wizyt: {{count}}",
  pictures: "Zdjęcia",
  slide: "Grafika {{number}} z {{count}}",
  save: "Zapisz plik",
  fileFailed: "Nie udało się otworzyć pliku.",
  notReadAloud:
    "Czytnik ekranu nie odczyta tego dokumentu. Udostępnij go lub zapisz i otwórz w innej aplikacji, która czyta na głos.",
  opensInTab: "Ta przeglądarka pokazuje dokumenty w osobnej karcie.",
  openDocument: "Otwórz dokument",
  addFile: "Dodaj zdjęcie lub plik",
  share: "Udostępnij plik",
  chosen: "wybrano",
  textPage: "Opis",
  documentPage: "Dokument",
  identityPage: "Potwierdzenie tożsamości",
  signingPage: "Podpisywanie dokumentów",
  stepDone: "krok ukończony",
  currentStep: "obecny krok",
  mapMissing: "Nie udało się pokazać mapy. Wybierz oddział z listy:",
};
