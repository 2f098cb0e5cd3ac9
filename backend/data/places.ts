export type Town = {
  id: number;
  name: string;
  voivodeship: { id: number; name: string };
  county: { id: number; name: string };
  municipality: { id: number; name: string };
  /** Fits every postal code of the town. */
  codes: RegExp;
  streets: string[];
};

const COMMON_STREETS = [
  "3 Maja",
  "Długa",
  "Jana Kochanowskiego",
  "Jana Matejki",
  "Krótka",
  "Kwiatowa",
  "Leśna",
  "Lipowa",
  "Mikołaja Kopernika",
  "Ogrodowa",
  "Polna",
  "Słoneczna",
  "Szkolna",
  "Tadeusza Kościuszki",
  "Władysława Reymonta",
];

const voivodeships: Record<number, string> = {
  2: "dolnośląskie",
  4: "kujawsko-pomorskie",
  6: "lubelskie",
  8: "lubuskie",
  10: "łódzkie",
  12: "małopolskie",
  14: "mazowieckie",
  16: "opolskie",
  18: "podkarpackie",
  20: "podlaskie",
  22: "pomorskie",
  24: "śląskie",
  26: "świętokrzyskie",
  28: "warmińsko-mazurskie",
  30: "wielkopolskie",
  32: "zachodniopomorskie",
};

/** County numbers begin with the number of their voivodeship, municipality numbers with the county's. */
const town = (
  id: number,
  name: string,
  codes: RegExp,
  countyId: number,
  county: string,
  municipality: string,
  streets: string[],
  municipalityNumber = 1,
): Town => {
  const voivodeshipId = Math.floor(countyId / 100);
  return {
    id,
    name,
    codes,
    voivodeship: { id: voivodeshipId, name: voivodeships[voivodeshipId] ?? "" },
    county: { id: countyId, name: county },
    municipality: { id: countyId * 100 + municipalityNumber, name: municipality },
    streets,
  };
};

const city = (id: number, name: string, codes: RegExp, countyId: number, ownStreets: string[]) =>
  town(
    id,
    name,
    codes,
    countyId,
    name,
    name,
    [...ownStreets, ...COMMON_STREETS].sort((a, b) => a.localeCompare(b, "pl")),
  );

export const towns: Town[] = [
  city(918123, "Warszawa", /^0[0-4]-/, 1465, [
    "Aleje Jerozolimskie",
    "Marszałkowska",
    "Nowy Świat",
    "Puławska",
    "Targowa",
    "Wolska",
  ]),
  city(950463, "Kraków", /^3[01]-/, 1261, ["Dietla", "Floriańska", "Grodzka", "Karmelicka", "Wielicka"]),
  city(986283, "Wrocław", /^5[0-4]-/, 264, ["Grabiszyńska", "Legnicka", "Powstańców Śląskich", "Świdnicka"]),
  city(933016, "Gdańsk", /^80-/, 2261, ["Grunwaldzka", "Kartuska", "Piwna", "Szeroka"]),
  city(934100, "Gdynia", /^81-/, 2262, ["Morska", "Starowiejska", "Świętojańska"]),
  city(969400, "Poznań", /^6[01]-/, 3064, ["Dąbrowskiego", "Głogowska", "Półwiejska", "Święty Marcin"]),
  city(957650, "Łódź", /^9[0-4]-/, 1061, ["Kilińskiego", "Narutowicza", "Piotrkowska", "Zgierska"]),
  city(937474, "Katowice", /^40-/, 2469, ["Chorzowska", "Mariacka", "Warszawska"]),
  city(954700, "Lublin", /^20-/, 663, ["Krakowskie Przedmieście", "Lipowa Góra", "Nadbystrzycka"]),
  city(922410, "Białystok", /^15-/, 2061, ["Branickiego", "Rynek Kościuszki", "Zwierzyniecka"]),
  city(977976, "Szczecin", /^7[01]-/, 3262, ["Bohaterów Warszawy", "Jagiellońska", "Wojska Polskiego"]),
  city(974133, "Rzeszów", /^35-/, 1863, ["Hetmańska", "Lwowska", "Rejtana"]),
  city(928363, "Bydgoszcz", /^85-/, 461, ["Fordońska", "Gdańska", "Mostowa"]),
  city(982724, "Toruń", /^87-100$/, 463, ["Bydgoska", "Szeroka", "Szosa Chełmińska"]),
  city(945930, "Kielce", /^25-/, 2661, ["Sienkiewicza", "Warszawska", "Żytnia"]),
  city(964465, "Olsztyn", /^10-/, 2862, ["Dworcowa", "Kortowska", "Warszawska"]),
  city(965016, "Opole", /^45-/, 1661, ["Krakowska", "Ozimska", "Wrocławska"]),
  city(988223, "Zielona Góra", /^65-/, 862, ["Bohaterów Westerplatte", "Kupiecka", "Sulechowska"]),

  // Codes shared by several places, municipalities or counties, and villages without streets.
  town(920999, "Piaseczno", /^05-500$/, 1418, "piaseczyński", "Piaseczno", COMMON_STREETS, 4),
  town(921001, "Józefosław", /^05-500$/, 1418, "piaseczyński", "Piaseczno", ["Geodetów", "Julianowska", "Ogrodowa"], 4),
  town(921002, "Głosków", /^05-50[03]$/, 1418, "piaseczyński", "Piaseczno", [], 4),
  town(921100, "Łomianki", /^05-092$/, 1432, "warszawski zachodni", "Łomianki", COMMON_STREETS, 4),
  town(921201, "Nadarzyn", /^05-830$/, 1421, "pruszkowski", "Nadarzyn", ["Kościelna", "Mszczonowska", "Warszawska"], 5),
  town(921202, "Rusiec", /^05-830$/, 1421, "pruszkowski", "Nadarzyn", ["Główna", "Osiedlowa"], 5),
  town(921203, "Wola Mrokowska", /^05-830$/, 1418, "piaseczyński", "Lesznowola", [], 3),
  town(942001, "Wieliczka", /^32-020$/, 1219, "wielicki", "Wieliczka", COMMON_STREETS, 5),
  town(942002, "Sygneczów", /^32-020$/, 1219, "wielicki", "Wieliczka", [], 5),
  town(935001, "Wejherowo", /^84-200$/, 2215, "wejherowski", "Wejherowo (miasto)", COMMON_STREETS, 3),
  town(
    935002,
    "Gościcino",
    /^84-200$/,
    2215,
    "wejherowski",
    "Wejherowo (gmina wiejska)",
    ["Drzewiarza", "Robakowska"],
    10,
  ),
];
