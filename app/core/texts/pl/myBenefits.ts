import { deployment } from "app/core/config/deployment";

export const myBenefits = {
  title: "Moje benefity",
  none: "Nie masz teraz żadnych benefitów",
  getCode: "Pobierz kod",
  authorizationCode: "Twój indywidualny kod dostępu:",
  copyCodeInstruction: "Skopiuj kod, klikając tutaj",
  copyCodeSuccessMessage: "Kod został skopiowany do schowka",
  closeButtonLabel: "Zamknij",
  mindoria: {
    title: "Mindoria",
    description: "Wsparcie psychologiczne i rozwój osobisty",
    authorizationBeneficiary:
      "Posiadany wariant opieki medycznej upoważnia do skorzystania z Mindoria: {{firstName}} {{lastName}} {{pesel}}.",
    instruction: {
      intro: "Z serwisu możesz korzystać bez ograniczeń do końca trwania Twojej umowy. Wejdź na stronę rejestracji ",
      link: deployment.mindoriaAddress,
      details:
        ", wybierz pole na kod dostępu i wpisz otrzymany kod. Gdy po sprawdzeniu kodu pojawi się pytanie o firmę, wpisz małymi literami i bez spacji: ",
      companyName: "zel",
      dot: ".",
    },
  },
  fitRytm: {
    authorizationCode20: "Twój kod rabatowy 20%:",
    authorizationCode40: "Twój kod rabatowy 40%:",
    title: "Fit Rytm",
    description: "Plan diety i treningów dla Ciebie",
    authorizationBeneficiary:
      "Posiadany wariant opieki medycznej upoważnia do skorzystania z Fit Rytm: {{firstName}} {{lastName}} {{pesel}}.",
    benefitDetails: "Pobierz jednorazowe kody zniżkowe do zakupu programów na platformie Fit Rytm.",
    discountCode40: {
      code: "Kod rabatowy 40%",
      codeDescription: " - uprawnia do zniżki na zakup programu Standard.",
    },
    discountCode20: {
      code: "Kod rabatowy 20%",
      codeDescription: " - uprawnia do zniżki na zakup jednego z programów Premium lub VIP.",
    },
    getCodeForty: "Pobierz kod rabatowy 40%",
    getCodeTwenty: "Pobierz kod rabatowy 20%",
    instruction: {
      intro: "Wejdź na stronę ",
      link: deployment.fitRytmAddress,
      details:
        " i wpisz kod podczas zakupu wybranego programu. Każdego kodu rabatowego możesz użyć tylko raz. Rabaty nie sumują się.",
    },
  },
};
