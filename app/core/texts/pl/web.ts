import { deployment } from "app/core/config/deployment";

export const web = {
  welcome: "Zapraszamy do Strefy Pacjenta",
  thanksToZEL: "Nie czekaj, dołącz do nas już dziś!",
  benefit1: "Samodzielnie umawiaj i odwołuj wizyty",
  benefit2: "Zamawiaj recepty online",
  benefit3: "Sprawdzaj historię wizyt i wyników badań",
  useMobileApp: "Pobierz aplikację na telefon!",
  ifQuestions: "Jeśli masz jakieś pytania, zadzwoń pod numer",
  privacyPolicy: "Polityka prywatności",
  terms: "Regulamin",
  contact: "Kontakt",
  copyright: `© ${deployment.companyName} - wszelkie prawa zastrzeżone`,
};
