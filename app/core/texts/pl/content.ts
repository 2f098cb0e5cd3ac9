/** What screen readers say of pictures and buttons without words, and what stands where a map is missing. */
export const content = {
  whyUnavailable: "Dlaczego ta opcja jest niedostępna?",
  cart: "Koszyk, liczba wizyt: {{count}}",
  pictures: "Zdjęcia",
  slide: "Grafika {{number}} z {{count}}",
  save: "Zapisz plik",
  fileFailed: "Nie udało się otworzyć pliku.",
  addFile: "Dodaj zdjęcie lub plik",
  share: "Udostępnij plik",
  chosen: "wybrano",
  textPage: "Opis",
  documentPage: "Dokument",
  identityPage: "Potwierdzenie tożsamości",
  signingPage: "Podpisywanie dokumentów",
  stepDone: "krok ukończony",
  mapMissing: "Nie udało się pokazać mapy. Wybierz placówkę z listy:",
};
