export const dashboard = {
  tasks: "Do zrobienia",
  suggestedForYou: "Polecane dla Ciebie",
  importantMessage: "Ważna wiadomość",
  messageFailed: "Nie udało się wczytać wiadomości.",
  whatsNew: "Co nowego?",
  allDone: "Wszystko zrobione!",
  noSuggestions: "Nie mamy teraz nowych propozycji",
  noData: "Brak danych",
  closeItem: "Ukryj: {{title}}",
  coordinatedCare: "Opieka Koordynowana",
  qualifiedForCoordinatedCareProgram: "Możesz skorzystać z programu Opieki Koordynowanej",
  scheduleAppointment: "Umów wizytę",
};
