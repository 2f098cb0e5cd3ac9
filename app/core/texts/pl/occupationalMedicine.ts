import { deployment } from "app/core/config/deployment";

export const occupationalMedicine = {
  title: "Medycyna pracy",
  confirmIdentity: `Potwierdź tożsamość, aby zobaczyć sekcję „Medycyna Pracy”: zaloguj się przez ${deployment.nationalLoginHost} (Profil Zaufany) lub odwiedź oddział ZEL.`,
  purpose: "Tutaj dodasz skierowanie od pracodawcy i umówisz badania medycyny pracy.",
  referrals: "Skierowania",
  empty: "Nie masz jeszcze żadnych skierowań",
  active: "Aktywne",
  issueDate: "Data wystawienia: {{date}}",
  scheduleExamination: "Zaplanuj badanie",
  selectFacility: "Wybierz placówkę",
  addNewReferral: "Dodaj nowe skierowanie",
  partnerFacilityInfo: "Jeżeli chcesz umówić się do placówki partnerskiej, skontaktuj się z naszym Call Center.",
  labInstruction:
    "W następnym kroku wybierzesz termin i miejsce badania laboratoryjnego. Musi się odbyć przed wizytą u lekarza medycyny pracy.",
  laboratoryTests: "Badania laboratoryjne",
  noLaboratoryTests: "Tego dnia laboratorium w tej placówce nie ma już wolnych terminów.",
  earlierDays: "Wcześniejsze dni",
  otherVisit: "Inny termin u lekarza medycyny pracy",
  laboratoryTestRemains:
    "Nie umówiliśmy wizyty u lekarza, ale termin badań laboratoryjnych jest nadal zarezerwowany. Spróbuj ponownie albo anuluj go w menu „Moje wizyty”, w zakładce „Nadchodzące”.",
  examinationUnconfirmed:
    "Nie wiemy, czy wizyta u lekarza jest umówiona. Termin badań laboratoryjnych jest zarezerwowany. Spróbuj ponownie: najpierw sprawdzimy, czy wizyta już jest.",
  referralUnconfirmed:
    "Nie wiemy, czy skierowanie do nas dotarło. Spróbuj ponownie: najpierw sprawdzimy, czy już je mamy.",
  form: {
    title: "Nowe skierowanie",
    companyDetails: "Dane\npracodawcy",
    referralDetails: "Dane\nskierowania",
    harmfulFactors: "Czynniki\nszkodliwe",
  },
  referralEmployerDetails: {
    employerNIP: "1. Podaj NIP pracodawcy",
    jobPosition: "2. Podaj stanowisko",
    employerNIPPlaceholder: "Wpisz NIP",
    jobPositionPlaceholder: "Wpisz stanowisko",
    checkFailed: "Nie udało się sprawdzić numeru NIP.",
  },
  referralDetails: {
    sanitaryReferral: "3. Czy masz skierowanie na badania sanitarne?",
    stoolResults: "4. Czy masz wyniki kału na nosicielstwo?",
    reminderBringResults: "Nie zapomnij zabrać wyników na konsultację z lekarzem",
    examinationPurpose: "{{stepNumber}}. Na jakie badania kieruje Cię pracodawca?",
    examinationTypes: {
      preliminary: "wstępne",
      periodic: "okresowe",
      control: "kontrolne",
      extraInfo: "Skontaktuj się z naszym Call Center",
    },
    issueDate: "{{stepNumber}}. Podaj datę wystawienia skierowania",
    issueDatePlaceholder: "Wybierz datę",
    calendarTitle: "Data wystawienia skierowania",
  },
  referralHazards: {
    hazardCount: "{{stepNumber}}. Podaj liczbę czynników szkodliwych ze skierowania",
    hazardQuestion: "{{stepNumber}}. Wybierz czynniki szkodliwe wskazane na skierowaniu",
    hazardSearchPlaceholder: "Wyszukaj",
    selectedCountLabel: "Wybrane czynniki szkodliwe ({{selectedCount}}):",
    mismatchCountError:
      "Liczba zaznaczonych czynników nie zgadza się z podaną wyżej. Prosimy o sprawdzenie i dopasowanie liczby zaznaczonych czynników szkodliwych.",
  },
  referralSummary: {
    scheduleVisit: "Umów wizytę",
    occupationalDoctorConsultation: "Konsultacja lekarza medycyny pracy",
    visitTimeline: "Harmonogram wizyty",
    totalPrice: "Cena pakietu: ",
    currency: "zł",
    scheduleOccupationalExam: "Umów",
    skipOccupationalExam: "Nie umawiaj",
  },
};
