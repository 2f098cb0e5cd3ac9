export const modalList = {
  customer: "Wybierz konto:",
  booking: "Wybierz filtr wizyt:",
  prescription: "Wybierz filtr recept:",
  facility: "Wybierz placówkę:",
  referral: "Wybierz filtr skierowań:",
  testResult: "Wybierz kategorię wyników badań:",
  offer: "Wybierz ofertę:",
};
