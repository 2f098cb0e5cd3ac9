export const chat = {
  user: "Użytkownik",
  userJoinMessage: "dołączył do czatu",
  userLeftMessage: "opuścił czat",
  resendPrompt: "(Kliknij by wysłać ponownie)",
};
