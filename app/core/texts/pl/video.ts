export const video = {
  title: "Wideokonsultacja",
  start: "Rozpocznij",
  startError: "Nie można rozpocząć wideokonsultacji. Spróbuj ponownie",
  waitingMessage: "Połączenie z rozmową wideo będzie dostępne 10 minut przed planowanym rozpoczęciem.",
  pendingConnection: "Trwa dołączanie do spotkania z lekarzem",
  pending: "Lekarz jeszcze nie dołączył do spotkania. Prosimy o cierpliwość",
  permissionNotGranted:
    "Nie zezwoliłeś na wykorzystanie Twojej kamery lub mikrofonu. Żeby dołączyć do wideokonsultacji, będziesz musiał zezwolić na wykorzystanie kamery i mikrofonu w ustawieniach",
  joinAgainAfterSettings: "Po zmianie ustawień wróć do wizyty i dołącz do niej jeszcze raz.",
  allowInBrowser:
    "W przeglądarce kliknij ikonę obok adresu strony i zezwól na kamerę i mikrofon. Potem wróć do wizyty i dołącz do niej jeszcze raz.",
  redirectingIn: "Zostaniesz przekierowany za {{seconds}} s",
  ended: "Spotkanie zostało zakończone",
  goToMainScreen: "Przejdź do Strefy Pacjenta",
  disconnect: "Rozłącz się",
  microphoneMuted: "Twój mikrofon jest wyciszony",
  muteMicrophone: "Wyłącz mikrofon",
  unmuteMicrophone: "Włącz mikrofon",
  muteCamera: "Wyłącz kamerę",
  unmuteCamera: "Włącz kamerę",
  rotateCamera: "Obróć kamerę",
  chat: "Czat",
  /** For screen readers. */
  unread: "{{label}}, nieprzeczytane wiadomości: {{count}}",
  statusEnded: "Wideokonsultacja zakończona. Obecnie niemożliwe jest ponowne nawiązanie połączenia.",
  photoGallery: {
    of: "{{currentIndex}} z {{imagesDataLength}}",
    previous: "Poprzednie",
    next: "Następne",
  },
};
