import { deployment } from "../../app/core/config/deployment.ts";
import { faqs } from "./faqs.ts";
import { picturePath } from "./pictures.ts";

const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 3600 * 1000).toISOString();
const image = (name?: string) => ({ data: name ? { attributes: { url: picturePath(name) } } : null });
const portal = `https://${deployment.portalHost}`;

/** Entries as the content service wraps them, numbered from the given id. */
const entries = <T>(firstId: number, list: T[]) =>
  list.map((attributes, index) => ({ id: firstId + index, attributes }));

const articles = () =>
  entries(101, [
    {
      title: "Jak przygotować się do badania krwi",
      content: "Kilka prostych zasad, dzięki którym wynik będzie wiarygodny.",
      rich_txt: `Przyjdź rano, **8–12 godzin po ostatnim posiłku**. Wodę możesz pić, także tuż przed pobraniem.

Dzień wcześniej:

- zjedz lekką kolację,
- nie pij alkoholu,
- odpuść ciężki trening.

Leki na tarczycę weź dopiero po pobraniu. O pozostałe zapytaj lekarza, który je przepisał.`,
      image: image("blood-tests"),
      link: null,
      call_to_action: "",
      service_id: "5905",
      priority: 1,
      createdAt: daysAgo(3),
      updatedAt: daysAgo(2),
    },
    {
      title: "Serce lubi regularność",
      content: "Małe nawyki chronią je lepiej niż jednorazowy zryw.",
      rich_txt: `Ciśnienie mierz **o stałej porze**, na siedząco i po pięciu minutach odpoczynku. Zapisuj wyniki z całego tygodnia: jeden pomiar niewiele mówi.

Na co dzień:

- spaceruj przynajmniej pół godziny,
- ogranicz sól,
- śpij 7–8 godzin.

Ból w klatce piersiowej, który nie mija po kilku minutach, to powód, by zadzwonić pod **112**.`,
      image: image("heart-health"),
      link: null,
      call_to_action: "",
      service_id: "901",
      priority: 1,
      createdAt: daysAgo(9),
      updatedAt: daysAgo(9),
    },
    {
      title: "Gorączka u dziecka: kiedy do lekarza?",
      content: "Najczęściej wystarczy odpoczynek i dużo picia. Są jednak objawy, z którymi nie warto czekać.",
      rich_txt: `Umów wizytę, jeśli gorączka trwa **dłużej niż 3 dni** albo dziecko boli ucho lub gardło.

Jedź do szpitala lub zadzwoń pod **112**, gdy dziecko:

- nie ma 3 miesięcy i ma co najmniej 38°C,
- jest bardzo senne i trudno je obudzić,
- ma kłopot z oddychaniem,
- ma wysypkę, która nie blednie pod naciskiem.`,
      image: image("child-fever"),
      link: null,
      call_to_action: "",
      service_id: "5135",
      priority: 2,
      createdAt: daysAgo(12),
      updatedAt: daysAgo(11),
    },
    {
      title: "Alergia czy przeziębienie?",
      content: "Katar wygląda podobnie, ale leczy się go inaczej.",
      rich_txt: `**Przeziębienie** mija zwykle po tygodniu, często z bólem gardła i stanem podgorączkowym.

**Alergia** trwa tygodniami: katar jest wodnisty, swędzą oczy i nos, a gorączki nie ma.

Testy skórne pokażą, co Cię uczula. Na 7 dni przed nimi trzeba odstawić leki przeciwhistaminowe, najpierw zapytaj o to lekarza.`,
      image: image("allergies"),
      link: `${portal}/FiltersSearchServices?name=alergologa`,
      call_to_action: "Znajdź alergologa",
      service_id: null,
      priority: 3,
      createdAt: daysAgo(20),
      updatedAt: daysAgo(18),
    },
    {
      title: "Plecy po całym dniu przy biurku",
      content: "Trzy rzeczy, które możesz zmienić jeszcze dziś.",
      rich_txt: `1. Ustaw górną krawędź ekranu **na wysokości oczu**.
2. Oprzyj całe stopy o podłogę, a plecy o krzesło.
3. Wstań co pół godziny, choćby po wodę.

Jeśli ból schodzi do nogi albo czujesz drętwienie, pokaż się lekarzowi.`,
      image: image("back-pain"),
      link: null,
      call_to_action: "",
      service_id: "1084",
      priority: 4,
      createdAt: daysAgo(26),
      updatedAt: daysAgo(26),
    },
    {
      title: "Szczepienia przed podróżą",
      content: "Pomyśl o nich co najmniej sześć tygodni przed wyjazdem.",
      rich_txt: `Niektóre szczepienia wymagają **dwóch dawek** w odstępie kilku tygodni, a ochrona pojawia się dopiero po czasie.

Na wizytę zabierz książeczkę szczepień, listę leków i plan podróży.`,
      image: image("travel"),
      link: null,
      call_to_action: "",
      service_id: "1100",
      priority: 5,
      createdAt: daysAgo(40),
      updatedAt: daysAgo(40),
    },
  ]);

const forYous = () =>
  entries(201, [
    {
      title: "Przegląd zdrowia na jednej wizycie",
      content: "Badanie, EKG i omówienie wyników krwi. Na koniec dostaniesz plan na najbliższy rok.",
      secondaryContent: "Badania krwi zrób najpóźniej 3 dni wcześniej.",
      image: image("check-up"),
      link: "",
      buttonTitle: "Sprawdź terminy",
      buttonLink: `${portal}/FiltersSearch?serviceId=7186`,
      priority: 8,
      createdAt: daysAgo(5),
      pozDek: false,
      package: false,
    },
    {
      title: "Szczepienie przeciw grypie",
      content: "Chroni Ciebie i osoby, z którymi mieszkasz. Trwa kilka minut.",
      secondaryContent: "",
      image: image("flu"),
      link: "",
      buttonTitle: "Umów szczepienie",
      buttonLink: `${portal}/FiltersSearch?serviceId=1050`,
      priority: 6,
      createdAt: daysAgo(15),
      pozDek: false,
      package: false,
    },
    {
      title: "Pokaż znamiona dermatologowi",
      content: "Raz w roku, a od razu, gdy któreś zmieni kształt lub kolor.",
      secondaryContent: "",
      image: image("summer-skin"),
      link: "",
      buttonTitle: "Znajdź dermatologa",
      buttonLink: `${portal}/FiltersSearchServices?name=dermatologa`,
      priority: 6,
      createdAt: daysAgo(20),
      pozDek: false,
      package: false,
    },
    {
      title: "Poznaj lekarzy rodzinnych ZEL",
      content: `Po złożeniu deklaracji leczą Cię bezpłatnie, w ramach NFZ. Masz pytania? Zadzwoń: <a href="tel:${deployment.infolineNumber.replaceAll(" ", "")}">${deployment.infolineNumber}</a>.`,
      secondaryContent: "",
      image: image("family-doctor"),
      link: "",
      buttonTitle: "Zobacz terminy",
      buttonLink: `${portal}/FiltersSearchServices?name=lekarza%20rodzinnego`,
      priority: 9,
      createdAt: daysAgo(40),
      pozDek: true,
      package: false,
    },
    {
      title: "Abonament dla całej rodziny",
      content: "Specjaliści bez skierowania i badania bez dopłat, już od pierwszego dnia.",
      secondaryContent: "",
      image: image("subscription"),
      link: "",
      buttonTitle: "Zadzwoń po ofertę",
      buttonLink: `tel:${deployment.infolineNumber.replaceAll(" ", "")}`,
      priority: 5,
      createdAt: daysAgo(60),
      pozDek: false,
      package: true,
    },
  ]);

const importantMessage = () => ({
  id: 1,
  attributes: {
    title: "Punkty pobrań czynne dłużej",
    content: `Od tego miesiąca pobieramy krew **od 6:30 do 13:00**, także w soboty.

Najmniej osób przychodzi po 9:00. Jeśli nie musisz być na czczo, wybierz późniejszą godzinę.`,
    url: null,
    image: image("opening-hours"),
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
