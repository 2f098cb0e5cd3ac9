export const guest = {
  signIn: "Zaloguj się",
  createAccount: "Załóż konto",
  myBookingsDashboard: "Po założeniu konta zobaczysz tutaj swoje wizyty.",
  filters: "Załóż konto lub zaloguj się, aby zobaczyć wizyty dostępne w ramach NFZ i Twojego pakietu.",
  resultsInfo: "Po założeniu konta i potwierdzeniu tożsamości zobaczysz tutaj swoje wyniki badań.",
  prescriptionsInfo:
    "Po założeniu konta i potwierdzeniu tożsamości zobaczysz tutaj swoje e-recepty i zamówisz kolejne.",
  referralsInfo: "Po założeniu konta i potwierdzeniu tożsamości zobaczysz tutaj swoje skierowania i ich kody.",
  myDoctorsInfo:
    "Po założeniu konta i potwierdzeniu tożsamości zyskasz szybki dostęp do lekarzy, u których odbyłeś wizytę.",
  myDataInfo: "Po założeniu konta zobaczysz tutaj swoje dane i w każdej chwili je zaktualizujesz.",
  settingsInfo:
    "Po założeniu konta ustawisz tutaj sposób logowania i zgody, a po potwierdzeniu tożsamości także konta dzieci.",
  declaration: "Po założeniu konta i potwierdzeniu tożsamości złożysz tutaj deklarację POZ.",
  myDocuments: "Po założeniu konta i potwierdzeniu tożsamości zobaczysz tutaj swoje dokumenty medyczne i prywatne.",
  occupationalMedicine:
    "Po założeniu konta i potwierdzeniu tożsamości dodasz tutaj skierowanie od pracodawcy i umówisz badania.",
  forMe: "Dla mnie",
  selectAccountHint: "Możesz podpiąć i zarządzać kontem dziecka, przyłączając tutaj profil. ",
  selectAccountHintHere: "Dostępne po założeniu konta i potwierdzeniu tożsamości",
};
