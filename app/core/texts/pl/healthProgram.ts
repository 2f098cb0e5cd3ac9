export const healthProgram = {
  title: "Aktualny Program",
  noProgramTitle: "Brak dostępnych programów",
  noProgramDescription: "Obecnie nie prowadzimy żadnego aktywnego programu profilaktycznego.",
  failed: "Nie udało się wczytać programu.",
  unconfirmed:
    "Nie wiemy, czy Twój wybór w programie profilaktycznym został zapisany. Aby to sprawdzić, otwórz stronę programu jeszcze raz.",
  backToHome: "Powrót do strony głównej",
};
