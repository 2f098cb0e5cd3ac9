export const healthProgram = {
  title: "Aktualny Program",
  noProgramTitle: "Brak dostępnych programów",
  noProgramDescription: "Obecnie nie prowadzimy żadnego aktywnego programu profilaktycznego.",
  failed: "Nie udało się wczytać programu.",
  backToHome: "Powrót do strony głównej",
};
