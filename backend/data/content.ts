import { deployment } from "../../app/core/config/deployment.ts";

const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 3600 * 1000).toISOString();
const image = (name?: string) => ({ data: name ? { attributes: { url: `/uploads/${name}.svg` } } : null });
const portal = `https://${deployment.portalHost}`;

/** Entries as the content service wraps them, numbered from the given id. */
const entries = <T>(firstId: number, list: T[]) =>
  list.map((attributes, index) => ({ id: firstId + index, attributes }));

const articles = () =>
  entries(101, [
    {
      title: "Serce lubi regularność",
      content: "Kilka prostych nawyków, które chronią serce lepiej niż jednorazowy zryw.",
      rich_txt:
        "Ciśnienie warto mierzyć **o stałej porze**, na siedząco i po pięciu minutach odpoczynku.\n\n- spaceruj codziennie przez pół godziny,\n- ogranicz sól,\n- raz w roku zrób lipidogram i EKG.",
      image: image("heart-health"),
      link: `${portal}/FiltersSearchServices?name=kardiolog`,
      call_to_action: "Umów kardiologa",
      service_id: null,
      priority: 1,
      createdAt: daysAgo(3),
      updatedAt: daysAgo(2),
    },
    {
      title: "Jak przygotować się do badania krwi",
      content: "Na czczo, ale woda jest w porządku.",
      rich_txt:
        "Przyjdź rano, 8–12 godzin po ostatnim posiłku. **Pij wodę**, leki weź po pobraniu, chyba że lekarz zalecił inaczej.",
      image: image("blood-tests"),
      link: null,
      call_to_action: "",
      service_id: "5905",
      priority: 1,
      createdAt: daysAgo(9),
      updatedAt: daysAgo(9),
    },
    {
      title: "Pyłki ruszają wcześniej",
      content: "Sprawdź, kiedy zrobić testy alergiczne, żeby wiosna była spokojniejsza.",
      rich_txt:
        "Testy skórne robi się, zanim zacznie się sezon. Na tydzień przed wizytą **odstaw leki przeciwhistaminowe**.",
      image: image("allergies"),
      link: `${portal}/FiltersSearchServices?name=alergolog`,
      call_to_action: "Znajdź alergologa",
      service_id: null,
      priority: 2,
      createdAt: daysAgo(14),
      updatedAt: daysAgo(12),
    },
    {
      title: "Szczepienia przed podróżą",
      content: "O których pomyśleć na sześć tygodni przed wyjazdem.",
      rich_txt: "Zabierz na wizytę książeczkę szczepień i plan podróży. Niektóre szczepienia wymagają **dwóch dawek**.",
      image: image("vaccines"),
      link: null,
      call_to_action: "",
      service_id: null,
      priority: 3,
      createdAt: daysAgo(30),
      updatedAt: daysAgo(30),
    },
  ]);

const forYous = () =>
  entries(201, [
    {
      title: "Przegląd zdrowia w jeden poranek",
      content: "Pakiet badań krwi z omówieniem wyników przez lekarza.",
      secondaryContent: "Wyniki zobaczysz w aplikacji.",
      image: image("blood-tests"),
      link: "",
      buttonTitle: "Sprawdź terminy",
      buttonLink: `${portal}/FiltersSearch?serviceId=5905`,
      priority: 8,
      createdAt: daysAgo(5),
      pozDek: false,
      package: false,
    },
    {
      title: "Skóra po lecie",
      content: "Dermatolog obejrzy Twoje znamiona.",
      secondaryContent: "",
      image: image("summer-skin"),
      link: "",
      buttonTitle: "Umów wizytę",
      buttonLink: `${portal}/FiltersSearchServices?name=dermatolog`,
      priority: 6,
      createdAt: daysAgo(20),
      pozDek: false,
      package: false,
    },
    {
      title: "Twój lekarz rodzinny w ZEL",
      content: "Złóż deklarację i korzystaj z wizyt na NFZ.",
      secondaryContent: "Zajmie Ci to kilka minut.",
      image: image("heart-health"),
      link: "",
      buttonTitle: "",
      buttonLink: "",
      priority: 9,
      createdAt: daysAgo(40),
      pozDek: true,
      package: false,
    },
    {
      title: "Abonament dla całej rodziny",
      content: "Specjaliści bez skierowania i bez kolejek.",
      secondaryContent: "",
      image: image("vaccines"),
      link: "",
      buttonTitle: "Zapytaj o ofertę",
      buttonLink: deployment.contactPage,
      priority: 5,
      createdAt: daysAgo(60),
      pozDek: false,
      package: true,
    },
  ]);

const faqItems = (firstId: number, list: [title: string, content: string][]) => ({
  data: entries(
    firstId,
    list.map(([title, content], index) => ({ title, content, priority: index + 1, createdAt: daysAgo(100) })),
  ),
});

const faqs = () =>
  entries(301, [
    {
      title: "Wizyty",
      priority: 1,
      createdAt: daysAgo(100),
      faq_items: faqItems(3101, [
        ["Jak odwołać wizytę?", "Otwórz **Moje wizyty**, wybierz termin i naciśnij „Odwołaj”."],
        ["Czy mogę zmienić termin?", "Tak, najpóźniej **6 godzin** przed wizytą."],
        ["Czy potrzebuję skierowania?", "Na wizyty na NFZ u większości specjalistów tak. Do wizyt prywatnych nie."],
      ]),
    },
    {
      title: "Konto",
      priority: 2,
      createdAt: daysAgo(100),
      faq_items: faqItems(3201, [
        ["Nie przyszedł link aktywacyjny", "Sprawdź folder ze spamem. Link możesz wysłać jeszcze raz."],
        ["Jak dodać konto dziecka?", "W **Ustawieniach** wybierz „Konta powiązane” i „Dodaj konto dziecka”."],
        ["Czym różni się konto pełne od podstawowego?", "Na pełnym koncie zobaczysz wyniki, recepty i skierowania."],
      ]),
    },
    {
      title: "Wyniki i recepty",
      priority: null,
      createdAt: daysAgo(90),
      faq_items: faqItems(3301, [
        ["Kiedy zobaczę wyniki?", "Większość badań krwi jest gotowa następnego dnia roboczego."],
        ["Jak zamówić stałe leki?", "Wejdź w **E-recepty** i wybierz „Zamów receptę”."],
      ]),
    },
  ]);

const importantMessage = () => ({
  id: 1,
  attributes: {
    title: "Punkty pobrań czynne dłużej",
    content: "W tym miesiącu punkty pobrań pracują **od 6:30 do 13:00**, także w soboty.",
    url: null,
    image: image("blood-tests"),
    updatedAt: daysAgo(1),
  },
});

const startGraphics = () =>
  entries(
    401,
    ["start-visits", "start-results", "start-family"].map((name) => ({ image: image(name) })),
  );

export const collections = {
  articles,
  faqs,
  "for-yous": forYous,
  "important-message": importantMessage,
  "start-graphics": startGraphics,
};
