import { categories, createService, createServices, type Service, type ServiceGroup } from "./createService.ts";
import { specialities } from "./specialities.ts";

const roundToTens = (price: number) => Math.round(price / 10) * 10;

const CALL_INFO = "Lekarz zadzwoni w umówionej godzinie, czasem kilka minut później. Miej pod ręką coś do pisania.";
const VIDEO_INFO = "Połączysz się w aplikacji. Sprawdź wcześniej internet, kamerę i mikrofon.";

/** The visit at a doctor, and where there is one, the same by phone and video. */
const ofSpecialities: Service[] = specialities.flatMap(
  ({ name: speciality, whom, visit, call, video, price, terms, description, info }) => {
    const create = (id: number | undefined, name: string, serviceGroup: ServiceGroup, part: number, info: string) =>
      id === undefined
        ? []
        : createService({
            id,
            name: `${name} ${whom}`,
            speciality,
            serviceGroup,
            category: categories.consultations,
            price: roundToTens(price * part),
            // By phone nobody is asked for a referral.
            terms: part === 1 ? terms : terms.replace("nfz referral", "").replace("triage", ""),
            description,
            info,
          });
    return [
      create(visit, "Konsultacja", "Stationary", 1, info),
      create(call, "Teleporada", "Call", 0.63, CALL_INFO),
      create(video, "Wideokonsultacja", "VideoCall", 0.75, VIDEO_INFO),
    ].flat();
  },
);

const ofFamilyDoctors = createServices(
  { speciality: "Medycyna rodzinna", serviceGroup: "Stationary", category: categories.consultations },
  `
7182 | Opieka koordynowana | 0 | poz onlyNfz | Lekarz rodzinny układa roczny plan badań i konsultacji dla osób z chorobami serca, tarczycy, płuc, nerek lub z cukrzycą. Wszystko w ramach NFZ. | Zabierz listę leków i wyniki badań z ostatniego roku. Wizyta trwa dłużej niż zwykle, około 40 minut.
7184 | Profilaktyka 40+ | 0 | poz onlyNfz | Bezpłatny przegląd zdrowia dla osób od 40. roku życia: wywiad, pomiary i skierowanie na badania krwi. | Przyjdź na czczo.
7186 | Bilans zdrowia dorosłego | 320 | noPackage | Dłuższa wizyta z badaniem, EKG i omówieniem wyników krwi. Na koniec dostaniesz plan na najbliższy rok. | Zrób badania krwi najpóźniej 3 dni przed wizytą.
`,
);

const ofOthers = [
  ...createServices(
    { speciality: "Dietetyka", serviceGroup: "Stationary", category: categories.consultations },
    "7190 | Konsultacja dietetyka – opieka koordynowana | 0 | onlyNfz triage | Trzy spotkania w roku, które lekarz rodzinny wpisuje do planu opieki koordynowanej. | Przez trzy dni zapisuj wszystko, co jesz i pijesz.",
  ),
  ...createServices(
    { speciality: "Pediatria", serviceGroup: "Stationary", category: categories.consultations },
    `
5140 | Bilans zdrowia dziecka | 180 | poz | Badanie rozwoju, wzrostu, wzroku i postawy w wieku 2, 4, 6, 10, 14 i 18 lat. | Zabierz książeczkę zdrowia i okulary dziecka, jeśli je nosi.
5141 | Wizyta patronażowa noworodka | 200 | poz | Pierwsza wizyta po wyjściu ze szpitala, najlepiej między 1. a 4. tygodniem życia. | Zabierz książeczkę zdrowia i wypis ze szpitala.
`,
  ),
  ...createServices(
    { speciality: "Ginekologia i położnictwo", serviceGroup: "Stationary", category: categories.pregnancy },
    `
1120 | Prowadzenie ciąży – pierwsza wizyta | 280 | noPackage | Potwierdzenie ciąży, założenie karty i plan badań. Wizyta trwa 40 minut. | Zapisz datę ostatniej miesiączki i leki, które bierzesz.
1121 | Prowadzenie ciąży – wizyta kontrolna | 240 | noPackage | Badanie, pomiar ciśnienia i omówienie wyników. | Zabierz kartę ciąży i wyniki z ostatniego miesiąca.
1122 | Wizyta po porodzie | 220 | | Badanie po 6 tygodniach od porodu i rozmowa o samopoczuciu. | Zabierz wypis ze szpitala.
`,
  ),
  ...createServices(
    { speciality: "Medycyna pracy", serviceGroup: "Other", category: categories.consultations },
    "920 | Badanie medycyny pracy | 160 | selfPaid hidden | Badanie wstępne, okresowe lub kontrolne na podstawie skierowania od pracodawcy. | Zabierz skierowanie, okulary i wyniki badań laboratoryjnych.",
  ),
  ...createServices(
    { speciality: "Medycyna rodzinna", serviceGroup: "Other", category: categories.homeVisits },
    `
1130 | Wizyta domowa lekarza rodzinnego | 350 | poz byPhone | Dla osób, które ze względu na stan zdrowia nie mogą dotrzeć do placówki. | Przygotuj listę leków i wyniki ostatnich badań.
1131 | Wizyta domowa internisty | 380 | byPhone | Lekarz przyjedzie w ciągu kilku godzin, codziennie od 8 do 22. | Przygotuj dokument tożsamości i listę leków.
`,
  ),
  ...createServices(
    { speciality: "Pediatria", serviceGroup: "Other", category: categories.homeVisits },
    "1132 | Wizyta domowa pediatry | 390 | byPhone | Pediatra przyjedzie do chorego dziecka, codziennie od 8 do 22. | Przygotuj książeczkę zdrowia i zapisz, jak zmieniała się gorączka.",
  ),
  ...createServices(
    { speciality: "Pielęgniarstwo", serviceGroup: "Other", category: categories.homeVisits },
    `
1133 | Pobranie krwi w domu | 90 | byPhone | Pielęgniarka pobierze krew w domu i zawiezie ją do laboratorium. | Bądź na czczo, 8–12 godzin po ostatnim posiłku.
1134 | Wizyta domowa pielęgniarki | 120 | poz byPhone | Zastrzyki, opatrunki i pomiary u osób, które nie wychodzą z domu. | Przygotuj leki i zlecenie od lekarza.
`,
  ),
];

export const consultations = [...ofSpecialities, ...ofFamilyDoctors, ...ofOthers];
