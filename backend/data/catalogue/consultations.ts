import { categories, createService, createServices, type Service, type ServiceGroup } from "./createService.ts";
import { specialities } from "./specialities.ts";

const roundToTens = (price: number) => Math.round(price / 10) * 10;

/** In the order of the ids that a speciality has for them. */
const FORMS: { name: string; serviceGroup: ServiceGroup; partOfPrice: number; info?: string }[] = [
  { name: "Konsultacja", serviceGroup: "Stationary", partOfPrice: 1 },
  {
    name: "Teleporada",
    serviceGroup: "Call",
    partOfPrice: 0.63,
    info: "Lekarz zadzwoni w umówionej godzinie, czasem kilka minut później. Miej pod ręką coś do pisania.",
  },
  {
    name: "Wideokonsultacja",
    serviceGroup: "VideoCall",
    partOfPrice: 0.75,
    info: "Połączysz się w aplikacji. Sprawdź wcześniej internet, kamerę i mikrofon.",
  },
];

/** A call for which there is often a shorter way, to a prescription or a vaccination. */
const FAMILY_DOCTOR_CALL = 5857;

const ofSpecialities: Service[] = specialities.flatMap(({ name: speciality, whom, ids, price, terms, ...texts }) =>
  FORMS.flatMap(({ name, serviceGroup, partOfPrice, info = texts.info }, index) => {
    const id = ids[index];
    if (id === undefined) return [];
    // Where the public fund asks for a referral, it pays only for visits at a centre.
    const ownTerms = index === 0 ? terms : terms.replace("nfz referral", "");
    return createService({
      id,
      name: `${name} ${whom}`,
      speciality,
      serviceGroup,
      category: categories.consultations,
      price: roundToTens(price * partOfPrice),
      terms: id === FAMILY_DOCTOR_CALL ? `${ownTerms} triage` : ownTerms,
      description: texts.description,
      info,
    });
  }),
);

const ofFamilyDoctors = createServices(
  { speciality: "Medycyna rodzinna", serviceGroup: "Stationary", category: categories.consultations },
  `
7182 | Opieka koordynowana | 0 | poz onlyNfz | Lekarz rodzinny układa roczny plan badań i konsultacji dla osób z chorobami serca, tarczycy, płuc, nerek lub z cukrzycą. Wszystko w ramach NFZ. | Zabierz listę leków i wyniki badań z ostatniego roku. Wizyta trwa dłużej niż zwykle, około 40 minut.
7184 | Profilaktyczny przegląd zdrowia | 0 | poz onlyNfz | Bezpłatna wizyta dla osób, które dawno się nie badały: wywiad, pomiary i skierowanie na badania krwi. | Przyjdź na czczo.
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
