export const appRating = {
  app: "Co sądzisz o aplikacji\nStrefa Pacjenta ZEL?",
  positive: "Podoba mi się",
  negative: "Chcę zgłosić uwagi",
  positiveFeedback: "Cieszymy się, że aplikacja\nspełnia Twoje oczekiwania.",
  positiveFeedbackRequest: "Będzie nam miło, jeśli podzielisz\nsię nią również w sklepie.",
  rateApp: "Oceń aplikację w sklepie",
  feedbackPrompt: "Twoje zdanie jest dla nas ważne.\nNapisz, co możemy poprawić.",
  yourFeedbackMessage: "Podziel się swoją opinią",
  sendFeedback: "Wyślij",
  remindLater: "Nie teraz",
  feedbackLength: "Minimum 10 znaków",
};
