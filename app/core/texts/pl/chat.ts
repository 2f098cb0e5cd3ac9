export const chat = {
  user: "Użytkownik",
  userJoinMessage: "dołączył do czatu",
  userLeftMessage: "opuścił czat",
  resendPrompt: "(Kliknij, by wysłać ponownie)",
  empty: "Tu możesz napisać do lekarza i wysłać mu zdjęcia lub dokumenty.",
  write: "Napisz wiadomość",
  send: "Wyślij",
  close: "Zamknij czat",
  picture: "Zdjęcie",
};
