import { deployment } from "app/core/config/deployment";

const whereToFind = "Znajdziesz je w zakładce Moje zamówienia.";

export const drugOrder = {
  ordered: "Recepta zamówiona",
  cancel: "Anuluj zamówienie",
  personnelComment: "Komentarz ZEL",
  yourComment: "Twój komentarz",
  areYouSureCancelDrugOrder: "Czy na pewno chcesz anulować zamówienie recepty?",
  confirmCancelDrugOrder: "Tak, anuluj zamówienie",
  dontCancel: "Nie anuluj",
  deleted: "Zamówienie zostało anulowane",
  order: "Zamawianie recepty",
  orderHint:
    "Możesz zamawiać recepty na leki, które znajdują się w Twojej historii leczenia w ciągu ostatnich 12 miesięcy pod warunkiem, że odbyłeś wizytę stacjonarną w okresie ostatnich 12 miesięcy. Jeżeli potrzebujesz leku, którego nie ma w Twojej historii leczenia w ZEL",
  orderHintShowMore: `\n\nRegulamin ponownego przepisania leku “Regulamin korzystania z usługi „Zamawianie e-recept na leki w Centrum Medycznym ZEL”” znajduje się pod adresem: ${deployment.prescriptionTermsPage}.\nPrzypominamy, że:\n\n• Ostateczną decyzję o wystawieniu e-recepty lub odmowie wystawienia e-recepty lub częściowej realizacji zamówienia - podejmuje lekarz / uprawniony personel medyczny.\n\n• Wystawienie recepty na leki psychotropowe, antybiotyki, szczepionki, doraźnie stosowane leki przeciwbólowe jest realizowane jedynie w trakcie konsultacji lub telekonsultacji.`,
  makeNewBooking: "umów się na wizytę lekarską",
  increaseDrugNumber: "Pamiętaj, że możesz zamówić więcej opakowań nawet na okres 6 miesięcy.",
  drug: "Nazwa leku",
  quantityPackages: "Ilość opakowań",
  fewerPackages: "Mniej opakowań",
  morePackages: "Więcej opakowań",
  commentDrugOrder: "Komentarz dla lekarza",
  commentDrugOrderPlaceholder: "Komentarz dla lekarza (opcjonalnie)",
  approvalNoHealthChange: "* Potwierdzam, że mój stan zdrowia nie zmienił się od odbycia poprzedniej wizyty",
  approvalAcceptTerms: "* Akceptuję regulamin",
  approvalAcceptTermsLink: deployment.prescriptionTermsPage,
  approvalAcceptTermsLinkText: "(Regulamin)",
  approvalNotHospitalized:
    "* Potwierdzam, że w dniu, w którym zamawiam receptę, nie jestem hospitalizowany ani nie będę realizował tego samego dnia wizyty w ramach Ambulatoryjnej Opieki Specjalistycznej",
  selectDrug: "Wybierz lek",
  noRecentDrugs: "Brak leków do wyboru",
  addAnotherDrug: "Dodaj kolejny lek",
  makeAnOrder: "Zamów receptę",
  confirmOrder: "Potwierdź swoje zamówienie",
  summary: "Podsumowanie zamówienia",
  packageShort: "op.",
  quantity: "Ilość",
  orderSuccess: `Zamówienie zostało pomyślnie złożone. ${whereToFind}`,
  whereToFind,
  cancelUnconfirmed: "Nie wiemy, czy zamówienie zostało anulowane. Sprawdź jego status na liście.",
  unconfirmed: "Nie wiemy, czy zamówienie do nas dotarło. Spróbuj ponownie: najpierw sprawdzimy, czy już je mamy.",
  editOrder: "Edytuj zamówienie",
  withdraw: "Wycofaj się",
  scheduleVisit: "Umów się na wizytę",
  noVisitNoMedOrder:
    "Nie odbyłeś wizyty stacjonarnej w placówce w ciągu ostatnich 12 miesięcy, dlatego nie masz możliwości zamówienia leku.\nUmów się na wizytę w placówce.",
  noVisitNoPrescriptionRenewal:
    "Nie odbyłeś wizyty stacjonarnej w placówce w ciągu ostatnich 12 miesięcy, dlatego nie masz możliwości ponowienia recepty.\nUmów się na wizytę w placówce.",
  badge: {
    ordered: "Zamówiona recepta",
    ready: "Gotowa",
    rejected: "Odrzucona",
    canceled: "Anulowana",
  },
  badgeInfo: {
    ordered: "Oczekuje na wypisanie. Poinformujemy Cię, gdy zmieni się status",
    readyRejected:
      "Prośba o wystawienie recepty została rozpatrzona. Kod wystawionej recepty znajdziesz w zakładce Moje Recepty. W przypadku odmowy szczegółowy komentarz znajdziesz poniżej.",
    canceled: "Zamówienie na receptę zostało anulowane przez użytkownika",
    none: "Status zamówienia jest nieznany",
  },
};
