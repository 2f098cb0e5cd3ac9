export type Fund = "Nfz" | "Prv" | "PrvPer" | "Abo";
export type ServiceMethod = "Consultations" | "Tests" | "Procedures" | "Other";
export type ServiceGroup =
  | "Stationary"
  | "Call"
  | "VideoCall"
  | "Usg"
  | "Rtg"
  | "OtherTests"
  | "Ophthalmology"
  | "Gynecology"
  | "OtherProcedures"
  | "Other";

export type Service = {
  id: number;
  name: string;
  isActive: boolean;
  poz: boolean;
  funds: Fund[];
  serviceMethod: ServiceMethod;
  serviceGroup: ServiceGroup;
  requiresTriage: boolean;
  favoriteFacilityEnabled: boolean;
  referralRequired: boolean;
  showServiceInSearchResults: boolean;
  info: string;
  description: string;
  price: number;
  limit: number;
  type: string;
  /** Who offers it; empty for a service of every facility's staff. */
  speciality: string;
};

export const LAB_SERVICE_ID = 5905;
const OCCUPATIONAL_SERVICE_ID = 920;
export const COORDINATED_CARE_SERVICE_ID = 7182;

const GENERAL = "Medycyna rodzinna";
const INTERNIST = "Choroby wewnętrzne";
const PEDIATRICS = "Pediatria";
const NURSE = "Pielęgniarstwo";
const RADIOLOGY = "Radiologia";

const service = (
  id: number,
  name: string,
  speciality: string,
  serviceGroup: ServiceGroup,
  price: number,
  more: Partial<Service> = {},
): Service => {
  const isConsultation = /^(Konsultacja|Teleporada|Wideokonsultacja)/.test(name);
  const isTest = ["Usg", "Rtg", "OtherTests"].includes(serviceGroup);
  const isProcedure = serviceGroup === "OtherProcedures";
  return {
    id,
    name,
    speciality,
    serviceGroup,
    price,
    serviceMethod: isConsultation ? "Consultations" : isTest ? "Tests" : isProcedure ? "Procedures" : "Other",
    isActive: true,
    poz: false,
    funds: ["Prv", "PrvPer", "Abo"],
    requiresTriage: false,
    favoriteFacilityEnabled: false,
    referralRequired: false,
    showServiceInSearchResults: true,
    info: "",
    description: "",
    limit: 0,
    type: "",
    ...more,
  };
};

const primaryCare: Partial<Service> = {
  poz: true,
  funds: ["Nfz", "Prv", "PrvPer", "Abo"],
  favoriteFacilityEnabled: true,
};
const onReferral: Partial<Service> = { funds: ["Nfz", "Prv", "PrvPer", "Abo"], referralRequired: true };
const selfPaid: Partial<Service> = { funds: ["Prv"] };

export const services: Service[] = [
  service(5119, "Konsultacja internisty", INTERNIST, "Stationary", 190),
  service(5137, "Konsultacja lekarza rodzinnego", GENERAL, "Stationary", 180, primaryCare),
  service(5856, "Teleporada internisty", INTERNIST, "Call", 120),
  service(511, "Konsultacja ginekologa", "Ginekologia i położnictwo", "Gynecology", 240),
  service(5135, "Konsultacja pediatry", PEDIATRICS, "Stationary", 200, primaryCare),
  service(509, "Konsultacja dermatologa", "Dermatologia", "Stationary", 230),
  service(LAB_SERVICE_ID, "Badania laboratoryjne", NURSE, "OtherTests", 0, {
    info: "Przyjdź na czczo, 8–12 godzin po ostatnim posiłku. Możesz pić wodę.",
  }),
  service(5857, "Teleporada lekarza rodzinnego", GENERAL, "Call", 110, primaryCare),
  service(6886, "Wideokonsultacja internisty", INTERNIST, "VideoCall", 140),
  service(5858, "Teleporada pediatry", PEDIATRICS, "Call", 130, primaryCare),
  service(518, "Konsultacja okulisty", "Okulistyka", "Ophthalmology", 220, {
    info: "Po badaniu dna oka przez kilka godzin nie prowadź samochodu.",
  }),
  service(941, "USG jamy brzusznej", RADIOLOGY, "Usg", 210, { info: "Przyjdź na czczo, z pełnym pęcherzem." }),
  service(937, "USG tarczycy", RADIOLOGY, "Usg", 180),
  service(901, "Konsultacja kardiologa", "Kardiologia", "Stationary", 260, onReferral),
  service(918, "Konsultacja ortopedy", "Ortopedia", "Stationary", 250, onReferral),
  service(1827, "Konsultacja endokrynologa", "Endokrynologia", "Stationary", 260, onReferral),
  service(916, "Konsultacja neurologa", "Neurologia", "Stationary", 260, onReferral),
  service(1693, "Konsultacja laryngologa", "Otolaryngologia", "Stationary", 230),
  service(935, "USG piersi", RADIOLOGY, "Usg", 200),
  service(1803, "Konsultacja alergologa", "Alergologia", "Stationary", 240),
  service(OCCUPATIONAL_SERVICE_ID, "Badanie medycyny pracy", "Medycyna pracy", "Other", 160, selfPaid),
  service(COORDINATED_CARE_SERVICE_ID, "Opieka koordynowana", GENERAL, "Stationary", 0, {
    ...primaryCare,
    funds: ["Nfz"],
  }),
  service(1010, "Konsultacja urologa", "Urologia", "Stationary", 250),
  service(1012, "Konsultacja gastrologa", "Gastroenterologia", "Stationary", 260),
  service(1014, "Konsultacja psychologa", "Psychologia", "Stationary", 200, selfPaid),
  service(1015, "Wideokonsultacja psychologa", "Psychologia", "VideoCall", 190, selfPaid),
  service(1016, "Konsultacja psychiatry", "Psychiatria", "Stationary", 280),
  service(1018, "Konsultacja dietetyka", "Dietetyka", "Stationary", 170, selfPaid),
  service(1019, "Wideokonsultacja dietetyka", "Dietetyka", "VideoCall", 150, selfPaid),
  service(1020, "Konsultacja reumatologa", "Reumatologia", "Stationary", 260, onReferral),
  service(1022, "Konsultacja diabetologa", "Diabetologia", "Stationary", 240, onReferral),
  service(1024, "Konsultacja chirurga", "Chirurgia ogólna", "Stationary", 230, { requiresTriage: true }),
  service(1026, "Konsultacja pulmonologa", "Choroby płuc", "Stationary", 250, onReferral),
  service(1028, "Wideokonsultacja dermatologa", "Dermatologia", "VideoCall", 180),
  service(1030, "RTG klatki piersiowej", RADIOLOGY, "Rtg", 90, { referralRequired: true }),
  service(1032, "RTG kręgosłupa", RADIOLOGY, "Rtg", 110, { referralRequired: true }),
  service(1034, "RTG stawu kolanowego", RADIOLOGY, "Rtg", 95, { referralRequired: true }),
  service(1036, "USG ciąży", "Ginekologia i położnictwo", "Usg", 250),
  service(1038, "USG stawu barkowego", RADIOLOGY, "Usg", 190),
  service(1040, "EKG", "Kardiologia", "OtherTests", 60),
  service(1042, "Holter EKG", "Kardiologia", "OtherTests", 180),
  service(1044, "Spirometria", "Choroby płuc", "OtherTests", 90),
  service(1046, "Echo serca", "Kardiologia", "Usg", 270),
  service(1048, "Cytologia", "Ginekologia i położnictwo", "OtherTests", 80),
  service(1049, "Badanie pola widzenia", "Okulistyka", "OtherTests", 100),
  service(1050, "Szczepienie przeciw grypie", NURSE, "OtherProcedures", 85),
  service(1051, "Szczepienie przeciw kleszczowemu zapaleniu mózgu", NURSE, "OtherProcedures", 160),
  service(1052, "Usunięcie znamienia", "Dermatologia", "OtherProcedures", 350),
  service(1054, "Rehabilitacja indywidualna", "Fizjoterapia", "OtherProcedures", 150),
  service(1055, "Masaż leczniczy", "Fizjoterapia", "OtherProcedures", 130),
  service(1056, "Zastrzyk domięśniowy", NURSE, "OtherProcedures", 40),
  service(1058, "Założenie szwów", "Chirurgia ogólna", "OtherProcedures", 220, { requiresTriage: true }),
  service(1060, "Konsultacja hematologa", "Hematologia", "Stationary", 270, onReferral),
  service(1062, "Konsultacja nefrologa", "Nefrologia", "Stationary", 260, onReferral),
  service(1099, "Krioterapia ogólnoustrojowa", "Fizjoterapia", "OtherProcedures", 90, { isActive: false }),
];

export const findService = (id: number) => services.find((candidate) => candidate.id === id);
