export const healthProgram = {
  title: "Aktualny Program",
  noProgramTitle: "Brak dostępnych programów",
  noProgramDescription: "Obecnie nie prowadzimy żadnego aktywnego programu profilaktycznego.",
  backToHome: "Powrót do strony głównej",
};
