export const notification = {
  cancel: "Anuluj",
  confirmMyArrival: "Potwierdzam wizytę",
  goToVisits: "Przejdź do wizyt",
  goToSettings: "Idź do ustawień",
  confirmYourArrivalInTheApplicationAndSkip: "Jesteś w Oddziale ZEL? Potwierdź wizytę i omiń recepcję.",
  locationUnavailable: "Nie udało się pobrać Twojej lokalizacji.\nProsimy spróbować ponownie.",
  weInviteYouToRoom: "Zapraszamy pod",
  identityDocumentInstructions: "Przygotuj dokument ze zdjęciem potwierdzający tożsamość.",
  confirmedVisit: "Twoje przybycie na wizytę",
  arrivalUnconfirmed:
    "Nie wiemy, czy Twoje przybycie zostało potwierdzone. Spróbuj ponownie albo zgłoś się do recepcji.",
  youAreExpected: "zostało potwierdzone.",
  time: "Godzina wizyty",
};
