import type { Booking } from "./bookings.ts";
import { findService } from "./catalogue/services.ts";

/** What doctors write down for their patients, by speciality. */
const ADVICE: Record<string, string> = {
  "Choroby wewnętrzne":
    "Mierz ciśnienie rano i wieczorem przez tydzień i zapisuj wyniki. Leki bierz jak dotąd. Zrób morfologię, glukozę i lipidogram, a potem przyjdź na omówienie wyników.",
  "Medycyna rodzinna":
    "Odpoczywaj i pij dużo wody. Przy gorączce powyżej 38,5°C weź paracetamol. Jeśli za 3 dni nie będzie poprawy albo pojawi się duszność, zgłoś się od razu.",
  Pediatria:
    "Proszę podawać dziecku dużo płynów i wietrzyć pokój. Lek przeciwgorączkowy tylko przy gorączce powyżej 38,5°C, w dawce zależnej od wagi. Kontrola za tydzień albo wcześniej, jeśli dziecko będzie senne lub nie będzie chciało pić.",
  Okulistyka:
    "Wzrok bez zmian, okulary zostają te same. Przy pracy z komputerem co 20 minut popatrz przez chwilę w dal. Krople nawilżające 3 razy dziennie. Następne badanie za 2 lata.",
  Dermatologia:
    "Maść nakładaj cienko raz dziennie, wieczorem, przez 2 tygodnie. Na dzień krem z filtrem SPF 50. Jeśli znamię zmieni kształt lub kolor, nie czekaj do kontroli. Kontrola za 3 miesiące.",
  Kardiologia:
    "Ogranicz sól i spaceruj codziennie co najmniej pół godziny. Przez 2 tygodnie zapisuj ciśnienie i tętno. Na kontrolę za 3 miesiące przynieś zapiski i wynik lipidogramu.",
  Alergologia:
    "Lek przeciwhistaminowy 1 tabletka wieczorem przez cały okres pylenia. Po powrocie do domu umyj twarz i zmień ubranie. Odstaw lek na 7 dni przed testami skórnymi.",
  Otolaryngologia:
    "Płucz nos roztworem soli 2 razy dziennie. Krople obkurczające najwyżej przez 5 dni. Jeśli wróci ból ucha lub gorączka, przyjdź wcześniej niż na kontrolę za 2 tygodnie.",
  "Ginekologia i położnictwo":
    "Badanie w normie. Wynik cytologii będzie w aplikacji za około 10 dni. Następna wizyta kontrolna za rok.",
  Ortopedia:
    "Przez 2 tygodnie oszczędzaj kolano: bez biegania i dźwigania. Zimne okłady 3 razy dziennie po 15 minut. Umów rehabilitację, a po 10 zabiegach wizytę kontrolną.",
  Fizjoterapia:
    "Ćwiczenia z kartki rób codziennie, 2 serie po 10 powtórzeń. Ból w trakcie to znak, żeby przerwać. Następne spotkanie za tydzień.",
  Pielęgniarstwo:
    "Miejsce wkłucia może być przez 2 dni obolałe i zaczerwienione. Dziś unikaj dużego wysiłku. Przy wysokiej gorączce zadzwoń do swojego lekarza.",
};

/** Nothing after a visit that didn't take place, and after those to which patients come to be examined only. */
export const adviceAfter = ({ archivalType, services: [service] }: Booking) =>
  (archivalType === "Realized" && service && ADVICE[findService(service.id)?.speciality ?? ""]) || "";
