/**
 * The values that belong to one deployment of the portal: numbers, addresses and names of the
 * operator and its partners. Those below are invented and lead nowhere; a real deployment brings
 * its own. Plain constants without imports, so that the local backend can read them too.
 */
export const deployment = {
  /** The infoline, as written in texts; "tel:" goes in front to dial it. */
  infolineNumber: "+48 22 000 00 00",
  supportEmail: "pomoc@zel.test",
  portalHost: "portal.zel.test",
  resultsHost: "wyniki.zel.test",
  helpHost: "pomoc.zel.test",

  /** One of them stands on the page behind a mailed activation link once the account is active; no status tells it. */
  activatedAccountNotices: ["Konto jest aktywne", "Konto zostało aktywowane"],

  contactPage: "https://zel.test/kontakt",
  patientInformationPage: "https://zel.test/dokumenty/obowiazek-informacyjny.pdf",
  privacyPolicyPage: "https://zel.test/dokumenty/polityka-prywatnosci.pdf",
  portalTermsPage: "https://zel.test/dokumenty/regulamin-portalu.pdf",
  prescriptionTermsPage: "https://zel.test/dokumenty/regulamin-e-recept.pdf",
  coordinatedCarePage: "https://zel.test/opieka-koordynowana",

  /** Address of the map service's review form; a facility's place identifier goes behind it. */
  placeReviewPage: "https://mapy.test/opinia?miejsce=",
  defaultPlaceReviewPage: "https://mapy.test/opinia?miejsce=zel",

  googlePlayPage: "https://sklep-android.test/strefa-pacjenta",
  appStorePage: "https://sklep-ios.test/strefa-pacjenta",

  /** The national trusted-profile login service, as patients know its address. */
  nationalLoginHost: "login.test",
  /** Start of the addresses that belong to the national identity app on the phone. */
  nationalIdentityAppScheme: "mobywatel",

  /** Files of the typeface in which pages shown inside the app are set. */
  pageFonts: {
    latinExtended: "https://czcionki.zel.test/lato-latin-ext.woff2",
    latin: "https://czcionki.zel.test/lato-latin.woff2",
  },

  companyName: "Centrum Medyczne ZEL sp. z o.o.",
  companyAddress: "ul. Przykładowa 1, 00-000 Warszawa",

  bookingCentrePhone: "+48 22 000 00 01",
  bookingCentreEmail: "rezerwacja@zel.test",

  skinAnalysis: {
    name: "Kelvoro®",
    termsPage: "https://kelvoro.test/regulamin",
  },
  teleassistanceName: "Teleasysta ZEL",
  /** Partner pages as their links read; "https://" goes in front to open them. */
  mindoriaAddress: "mindoria.test/rejestracja",
  fitRytmAddress: "fitrytm.test/zel",
  dutyDoctor: {
    phone: "+48 22 000 00 02",
    address: "Centrum Medyczne ZEL, ul. Przykładowa 1, 00-000 Warszawa",
  },
  nightCare: {
    facility: "Szpital Przykładowy",
    address: "ul. Nocna 2, 00-000 Warszawa",
  },
  orthopedicDuty: {
    facility: "Szpital Przykładowy",
    address: "ul. Ortopedyczna 3, 00-000 Warszawa",
  },
} as const;
