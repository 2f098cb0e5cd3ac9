import { deployment } from "../../app/core/config/deployment.ts";
import { picturePath } from "./pictures.ts";

type Section = { title: string; questions: [question: string, answer: string][] };

const infoline = `[${deployment.infolineNumber}](tel:${deployment.infolineNumber.replaceAll(" ", "")})`;

/** The help pages in their order, with answers in Markdown. */
const sections: Section[] = [
  {
    title: "Wizyty",
    questions: [
      [
        "Jak umówić wizytę?",
        `Wybierz **Umów** na dole ekranu, a potem:

1. wskaż, dla kogo jest wizyta i jakiej usługi szukasz,
2. wybierz miasto, oddział lub lekarza, jeśli to dla Ciebie ważne,
3. naciśnij termin, który Ci pasuje, i potwierdź.

Usługi, których nie ma w aplikacji, umówisz pod numerem ${infoline}.`,
      ],
      [
        "Jak odwołać wizytę lub zmienić jej termin?",
        `Otwórz wizytę na stronie głównej i wybierz **Zmień termin** albo **Anuluj wizytę**.

- Termin zmienisz najpóźniej **6 godzin** przed wizytą.
- Za opłaconą wizytę zwrócimy całą kwotę, jeśli odwołasz ją co najmniej **24 godziny** wcześniej.`,
      ],
      [
        "Czy potrzebuję skierowania?",
        `Na wizytę prywatną lub z abonamentu – nie.

Na wizytę w ramach NFZ u większości specjalistów – tak. Bez skierowania przyjmują między innymi ginekolog, psychiatra, onkolog i dentysta.`,
      ],
      [
        "Co zabrać na wizytę?",
        `- dokument ze zdjęciem,
- listę leków, które bierzesz,
- wyniki badań spoza ZEL. Możesz je też wcześniej dodać w zakładce **Moje dokumenty**.`,
      ],
      [
        "Jak połączyć się na wideokonsultację?",
        `10 minut przed rozmową przy wizycie pojawi się przycisk **Dołącz do wideokonsultacji**. Pozwól aplikacji korzystać z kamery i mikrofonu.

Zadbaj o dobre połączenie z internetem i spokojne miejsce.`,
      ],
    ],
  },
  {
    title: "Wyniki i badania",
    questions: [
      [
        "Kiedy zobaczę wyniki?",
        `Większość badań krwi i moczu jest gotowa **następnego dnia roboczego**. Na posiewy czekamy do 5 dni, a na badania histopatologiczne do 3 tygodni.

Gdy wynik będzie gotowy, dostaniesz powiadomienie.`,
      ],
      [
        "Jak przygotować się do badania krwi?",
        `![Probówki z krwią](${picturePath("blood-tests")})

Przyjdź rano, **8–12 godzin po ostatnim posiłku**. Możesz pić wodę. Dzień wcześniej nie pij alkoholu i odpuść ciężki trening.`,
      ],
      [
        "Kto wyjaśni mi wynik?",
        "Lekarz, który zlecił badanie. Umów się do niego na wizytę lub konsultację telefoniczną. Wynik poza normą nie zawsze oznacza chorobę.",
      ],
    ],
  },
  {
    title: "Recepty i skierowania",
    questions: [
      [
        "Jak zamówić stałe leki?",
        `Wejdź w **Recepty** i wybierz **Zamów receptę**. Lekarz odpowiada zwykle w ciągu 3 dni roboczych, dlatego nie czekaj, aż skończy się ostatnie opakowanie.`,
      ],
      [
        "Jak długo ważna jest e-recepta?",
        `Zwykle **30 dni** od wystawienia. Na antybiotyk masz **7 dni**, a na leki stosowane przewlekle lekarz może wystawić receptę ważną rok.`,
      ],
      [
        "Co podać w aptece?",
        "Czterocyfrowy kod recepty i numer PESEL osoby, dla której ją wystawiono. Kod znajdziesz w zakładce **Recepty**.",
      ],
    ],
  },
  {
    title: "Konto i logowanie",
    questions: [
      [
        "Nie przyszedł link aktywacyjny",
        "Sprawdź folder ze spamem. Jeśli linku tam nie ma, zaloguj się swoim adresem i hasłem, a wyślemy go jeszcze raz.",
      ],
      [
        "Czym różni się konto podstawowe od pełnego?",
        `Na koncie podstawowym umawiasz wizyty. Na pełnym zobaczysz też **wyniki, recepty i skierowania**.

Żeby rozszerzyć konto, potwierdź tożsamość: przez Profil Zaufany albo w recepcji dowolnego oddziału.`,
      ],
      [
        "Jak dodać konto dziecka?",
        "W **Ustawieniach konta** otwórz **Powiązane konta** i wybierz **Dodaj konto dziecka**.",
      ],
    ],
  },
  {
    title: "Lekarz rodzinny w ramach NFZ",
    questions: [
      [
        "Jak zapisać się do lekarza rodzinnego?",
        `Złóż **deklarację POZ**: znajdziesz ją w menu. Wybierzesz w niej lekarza, pielęgniarkę i położną, a podpiszesz ją przez Profil Zaufany lub w oddziale.`,
      ],
      [
        "Ile razy mogę zmienić lekarza?",
        "Bezpłatnie **dwa razy w roku**. Nie liczy się zmiana z powodu przeprowadzki ani to, że lekarz przestał przyjmować.",
      ],
    ],
  },
];

const createdAt = "2027-01-04T08:00:00.000Z";

/** As the content service lists them: by their ids, with the order told by a priority. */
const entries = <Item, Attributes>(firstId: number, items: Item[], read: (item: Item, index: number) => Attributes) =>
  items.map((item, index) => ({
    id: firstId + index,
    attributes: { ...read(item, index), priority: items.length - index, createdAt },
  }));

export const faqs = () =>
  entries(301, sections, ({ title, questions }, index) => ({
    title,
    faq_items: { data: entries(3001 + 100 * index, questions, ([title, content]) => ({ title, content })) },
  }));
