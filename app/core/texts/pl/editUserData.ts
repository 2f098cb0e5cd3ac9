export const editUserData = {
  info: "Lekarz potrzebuje tych danych do prowadzenia dokumentacji medycznej i wystawiania recept.",
  addressBeforeVisit: "Do umówienia wizyty brakuje nam tego adresu. Gdy go podasz, wrócisz do potwierdzenia terminu.",
  childAddressBeforeVisit:
    "Do umówienia wizyty brakuje nam adresu dziecka i adresu rodzica. Zacznij od adresu dziecka, potem zapytamy o drugi.",
  parentAddressBeforeVisit:
    "Do umówienia wizyty dziecka potrzebujemy też adresu rodzica. Gdy go podasz, wrócisz do potwierdzenia terminu.",
  sameAsChild: "Adres taki sam jak dziecka",
  whyAddress: "Dlaczego o to pytamy?",
  obligatoryHomeNumberField: "Nr domu*",
  apartmentNumber: "Nr lokalu",
  obligatoryPostalField: "Kod pocztowy*",
  invalidOrNotFound: "Podany kod pocztowy jest nieprawidłowy lub nie został znaleziony.",
  codeUnchecked: "Nie udało się sprawdzić kodu pocztowego. Sprawdź połączenie z internetem i spróbuj ponownie.",
  confirmYourData: "Potwierdź swoje dane",
  appointmentFor: "Wizyta dla:",
  agreeTermsInfo: "Wyraź zgody, aby Twoje dane mogły zostać przetworzone w celu umówienia wizyty.",
  editData: "Edytuj dane",
  confirm: "Potwierdź",
};
