import { consentTypes } from "./consents.ts";
import { demoAccounts } from "./demoAccounts.ts";
import { birthDateOfPesel, makePesel } from "./identityNumbers.ts";

type Place = { id: number | string; name: string };

export type Territory = {
  voivodeship: Place;
  county: Place;
  municipality: Place;
  city: Place;
  street: { id?: number | string; name: string; local1: string; local2: string };
  code: string;
};

export type Contract = { id: number; type: "Nfz" | "Prv" | "PrvPer" | "Abo"; name: string };

/** What the app reads of one patient, a child included. */
export type Profile = {
  id: number;
  firstName: string;
  lastName: string;
  pesel: string;
  birthDate: string;
  email: string;
  phone: string;
  level: "Full" | "Incomplete";
  status: "active";
  subAccount: boolean;
  document: { type: string };
  pozDek: boolean;
  contracts: Contract[];
  coordinatedCareServiceId: number | null;
  favoriteFacilityId: number | null;
  confirmApprovalsAgain: boolean;
  nightMedicalAssistance: boolean;
  nightTwMedicalAssistance: boolean;
  orthopedicMedicalAssistance: boolean;
  teleMedicalAssistance: boolean;
  mindMedicalAssistance: boolean;
  fitRytmMedicalAssistance: boolean;
  consentTypes: { id: number; agree: boolean }[];
  medicalApprovals: { id: number; agree: boolean; name: string }[];
  appRatingInfo: {
    platform: "android" | "ios";
    hasRatedApp: boolean;
    hasEverRatedApp: boolean;
    lastSeenRateModal: string | null;
  }[];
  territory: Territory;
};

/** A login with its own profile and those of the children. */
export type Account = {
  profile: Profile;
  children: Profile[];
  password: string;
  isActive: boolean;
  /** Tokens of an older epoch no longer count. */
  sessionEpoch: number;
  storage: Record<string, unknown> | null;
};

const emptyTerritory = (): Territory => {
  const nowhere = () => ({ id: "", name: "" });
  return {
    voivodeship: nowhere(),
    county: nowhere(),
    municipality: nowhere(),
    city: nowhere(),
    street: { name: "", local1: "", local2: "" },
    code: "",
  };
};

type NewProfile = Partial<Profile> & Pick<Profile, "id" | "firstName" | "lastName" | "pesel" | "email">;

export const createProfile = (given: NewProfile): Profile => ({
  birthDate: birthDateOfPesel(given.pesel).toISOString().slice(0, 19),
  phone: "",
  level: "Incomplete",
  status: "active",
  subAccount: false,
  document: { type: "None" },
  pozDek: false,
  contracts: [{ id: 0, type: "Prv", name: "Płacę sam" }],
  coordinatedCareServiceId: null,
  favoriteFacilityId: null,
  confirmApprovalsAgain: false,
  nightMedicalAssistance: false,
  nightTwMedicalAssistance: false,
  orthopedicMedicalAssistance: false,
  teleMedicalAssistance: false,
  mindMedicalAssistance: false,
  fitRytmMedicalAssistance: false,
  consentTypes: consentTypes.map(({ id }) => ({ id, agree: false })),
  medicalApprovals: [],
  appRatingInfo: (["android", "ios"] as const).map((platform) => ({
    platform,
    hasRatedApp: false,
    hasEverRatedApp: false,
    lastSeenRateModal: null,
  })),
  territory: emptyTerritory(),
  ...given,
});

export const createAccount = (profile: Profile, password: string, isActive: boolean): Account => ({
  profile,
  children: [],
  password,
  isActive,
  sessionEpoch: 0,
  storage: null,
});

const bornYearsAgo = (years: number, month: number, day: number, serial: number) =>
  makePesel(new Date(Date.UTC(new Date().getUTCFullYear() - years, month - 1, day)), serial);

/** A centre near the home of the demo family, with family doctors. */
const FAVOURITE_FACILITY_ID = 8126;

const selfPayment: Contract = { id: 0, type: "Prv", name: "Płacę sam" };
export const publicFund: Contract = { id: 1, type: "Nfz", name: "NFZ" };
const subscription: Contract = { id: 2150, type: "Abo", name: "Abonament Rodzinny Komfort" };
const individualPackage: Contract = { id: 2310, type: "PrvPer", name: "Pakiet Zdrowie Plus" };

const homeOfKowalska: Territory = {
  voivodeship: { id: 14, name: "mazowieckie" },
  county: { id: 1465, name: "Warszawa" },
  municipality: { id: 146501, name: "Warszawa" },
  city: { id: 918123, name: "Warszawa" },
  street: { id: 9181230, name: "Marszałkowska", local1: "104", local2: "12" },
  code: "00-017",
};

const { county, municipality, street } = emptyTerritory();
const placesWithGaps = { county, municipality, street };

export const createDemoAccounts = (): Account[] => {
  const kowalska = {
    ...createAccount(
      createProfile({
        id: 10401,
        firstName: "Anna",
        lastName: "Kowalska",
        pesel: bornYearsAgo(39, 4, 12, 3482),
        email: demoAccounts.full.email,
        phone: "501200301",
        level: "Full",
        pozDek: true,
        contracts: [subscription, individualPackage, publicFund, selfPayment],
        coordinatedCareServiceId: 7182,
        favoriteFacilityId: FAVOURITE_FACILITY_ID,
        nightMedicalAssistance: true,
        nightTwMedicalAssistance: true,
        orthopedicMedicalAssistance: true,
        teleMedicalAssistance: true,
        mindMedicalAssistance: true,
        fitRytmMedicalAssistance: true,
        consentTypes: consentTypes.map(({ id }) => ({ id, agree: id === 1 || id === 3 })),
        territory: homeOfKowalska,
      }),
      demoAccounts.full.password,
      true,
    ),
    children: [
      { id: 10402, firstName: "Zofia", pesel: bornYearsAgo(11, 6, 3, 1264), pozDek: true },
      { id: 10403, firstName: "Jan", pesel: bornYearsAgo(7, 9, 21, 2173), pozDek: false },
    ].map((child) =>
      createProfile({
        ...child,
        lastName: "Kowalski".replace(/i$/, child.firstName === "Zofia" ? "a" : "i"),
        email: demoAccounts.full.email,
        phone: "501200301",
        level: "Full",
        subAccount: true,
        contracts: [subscription, publicFund, selfPayment],
        favoriteFacilityId: FAVOURITE_FACILITY_ID,
        nightMedicalAssistance: true,
        nightTwMedicalAssistance: true,
        territory: homeOfKowalska,
      }),
    ),
  };
  const nowak = createAccount(
    createProfile({
      id: 10410,
      firstName: "Piotr",
      lastName: "Nowak",
      pesel: bornYearsAgo(46, 11, 2, 5517),
      email: demoAccounts.basic.email,
      phone: "602300402",
    }),
    demoAccounts.basic.password,
    true,
  );
  const wisniewska = createAccount(
    createProfile({
      id: 10420,
      firstName: "Ewa",
      lastName: "Wiśniewska",
      pesel: bornYearsAgo(28, 1, 30, 7746),
      email: demoAccounts.inactive.email,
      phone: "703400503",
      confirmApprovalsAgain: true,
    }),
    demoAccounts.inactive.password,
    false,
  );
  const wojcik = createAccount(
    createProfile({
      id: 10440,
      firstName: "Maria",
      lastName: "Wójcik",
      pesel: bornYearsAgo(34, 5, 17, 6208),
      email: demoAccounts.undeclared.email,
      phone: "605600705",
      level: "Full",
      contracts: [publicFund, selfPayment],
      consentTypes: consentTypes.map(({ id }) => ({ id, agree: id === 1 })),
      territory: { ...homeOfKowalska, street: { id: 9181230, name: "Marszałkowska", local1: "7", local2: "" } },
    }),
    demoAccounts.undeclared.password,
    true,
  );
  const zielinski = {
    ...createAccount(
      createProfile({
        id: 10450,
        firstName: "Tomasz",
        lastName: "Zieliński",
        pesel: bornYearsAgo(37, 8, 25, 4059),
        email: demoAccounts.withoutAddress.email,
        phone: "606700806",
        level: "Full",
      }),
      demoAccounts.withoutAddress.password,
      true,
    ),
    children: [
      { id: 10451, firstName: "Hanna", lastName: "Zielińska", pesel: bornYearsAgo(9, 2, 14, 3386), isFull: true },
      { id: 10452, firstName: "Leon", lastName: "Zieliński", pesel: bornYearsAgo(3, 10, 8, 2791), isFull: false },
    ].map(({ isFull, ...child }) =>
      createProfile({
        ...child,
        level: isFull ? "Full" : "Incomplete",
        email: demoAccounts.withoutAddress.email,
        phone: "606700806",
        subAccount: true,
      }),
    ),
  };
  const mazur = createAccount(
    createProfile({
      id: 10460,
      firstName: "Katarzyna",
      lastName: "Mazur",
      pesel: bornYearsAgo(31, 8, 24, 8360),
      email: demoAccounts.someBenefits.email,
      phone: "607800907",
      level: "Full",
      contracts: [individualPackage, selfPayment],
      nightMedicalAssistance: true,
      fitRytmMedicalAssistance: true,
      territory: { ...homeOfKowalska, street: { id: 9181230, name: "Marszałkowska", local1: "21", local2: "3" } },
    }),
    demoAccounts.someBenefits.password,
    true,
  );
  const kaminski = {
    ...createAccount(
      createProfile({
        id: 10470,
        firstName: "Adam",
        lastName: "Kamiński",
        pesel: bornYearsAgo(43, 2, 6, 4215),
        email: demoAccounts.childBenefits.email,
        phone: "608900108",
        level: "Full",
        contracts: [selfPayment],
        territory: homeOfKowalska,
      }),
      demoAccounts.childBenefits.password,
      true,
    ),
    children: [
      createProfile({
        id: 10471,
        firstName: "Alicja",
        lastName: "Kamińska",
        pesel: bornYearsAgo(15, 10, 11, 3388),
        email: demoAccounts.childBenefits.email,
        phone: "608900108",
        level: "Full",
        subAccount: true,
        contracts: [individualPackage, selfPayment],
        mindMedicalAssistance: true,
        territory: homeOfKowalska,
      }),
    ],
  };
  const sowa = {
    ...createAccount(
      createProfile({
        id: 10480,
        firstName: "Halina",
        lastName: "Sowa",
        pesel: bornYearsAgo(52, 3, 19, 5624),
        email: demoAccounts.withGaps.email,
        level: "Full",
        contracts: [publicFund, selfPayment],
        territory: { ...homeOfKowalska, ...placesWithGaps },
      }),
      demoAccounts.withGaps.password,
      true,
    ),
    children: [
      createProfile({
        id: 10481,
        firstName: "Iga",
        lastName: "",
        pesel: bornYearsAgo(6, 7, 4, 1846),
        email: demoAccounts.withGaps.email,
        level: "Full",
        subAccount: true,
        contracts: [],
      }),
    ],
  };
  return [kowalska, nowak, wisniewska, wojcik, zielinski, mazur, kaminski, sowa];
};
