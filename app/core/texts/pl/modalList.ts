export const modalList = {
  customer: "Wybierz konto:",
  booking: "Wybierz filtr wizyt:",
  prescription: "Wybierz filtr recept:",
  drug: "Wybierz lek:",
  facility: "Wybierz placówkę:",
  doctor: "Wybierz lekarza:",
  nurse: "Wybierz pielęgniarkę:",
  midwife: "Wybierz położną:",
  referral: "Wybierz filtr skierowań:",
  testResult: "Wybierz kategorię wyników badań:",
  offer: "Wybierz ofertę:",
};
