export const healthProgram = {
  title: "Aktualny Program",
  noProgramTitle: "Brak dostępnych programów",
  noProgramDescription: "Obecnie nie prowadzimy żadnego aktywnego programu profilaktycznego.",
  failed: "Nie udało się wczytać programu.",
  unconfirmed:
    "Nie wiemy, czy Twój wybór w programie profilaktycznym został zapisany. Jeśli masz od nas link do programu, otwórz go jeszcze raz i sprawdź.",
  backToHome: "Powrót do strony głównej",
};
