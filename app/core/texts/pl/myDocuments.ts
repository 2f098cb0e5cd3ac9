export const myDocuments = {
  title: "Moje dokumenty",
  document: "Dokument",
  emptyListInfo: "Nie masz jeszcze żadnych dokumentów",
  deleteConfirmation: "Czy jesteś pewny, że chcesz usunąć ten dokument?",
  deleted: "Dokument został usunięty",
  confirm: "Tak",
  cancel: "Nie",
  addDocuments: "Dodaj dokumenty",
  addMoreDocuments: "Dodaj kolejne dokumenty",
  combinedDocumentsTitle: "Niektóre pliki zostały odrzucone lub są już na liście",
  takePhoto: "Zrób zdjęcie",
  selectWhose: "Czyje są te dokumenty?",
  summary: "Podsumowanie",
  shareWithDoctor: "Udostępnij lekarzowi",
  upload: "Prześlij dokumenty",
  uploaded: "Dokumenty zostały przesłane",
  uploadUnconfirmed: "Nie wiemy, czy dokumenty do nas dotarły. Spróbuj ponownie: najpierw sprawdzimy, czy już je mamy.",
  uploadedPartly: "Mamy już: {{names}}. Pozostałe dokumenty do nas nie dotarły. Prześlij je jeszcze raz.",
  removalUnconfirmed: "Nie wiemy, czy dokument został usunięty. Spróbuj ponownie.",
  sharingUnconfirmed: "Nie wiemy, czy lekarz widzi ten dokument. Spróbuj ponownie.",
  oversizedDocuments: {
    title: "Przekroczono limit wielkości plików",
    description:
      "Następujące pliki przekraczają maksymalny rozmiar 5 MB i nie zostały załączone: {{oversizedAssetsNames}}. Proszę wybrać pliki poniżej tego limitu.",
  },
  duplicateDocuments: {
    title: "Niektóre pliki są już na liście",
    description:
      "Pliki o nazwach {{duplicateFileNames}} są już na Twojej liście. Dodaliśmy tylko te pliki, które jeszcze się na niej nie znajdują.",
    understand: "Rozumiem",
  },
};
