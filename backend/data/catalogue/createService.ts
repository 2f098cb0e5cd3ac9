import { readTable } from "./readTable.ts";

export type Fund = "Nfz" | "Prv" | "PrvPer" | "Abo";
type ServiceMethod = "Consultations" | "Tests" | "Procedures" | "Other";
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

/** The parts into which packages are divided. */
export const categories = {
  consultations: "137",
  laboratory: "138",
  diagnostics: "139",
  dentistry: "140",
  homeVisits: "141",
  rehabilitation: "142",
  pregnancy: "143",
  vaccinations: "144",
  procedures: "145",
} as const;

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
  /** Whose patients book it. */
  speciality: string;
  category: (typeof categories)[keyof typeof categories];
};

const METHODS: Record<ServiceGroup, ServiceMethod> = {
  Stationary: "Consultations",
  Call: "Consultations",
  VideoCall: "Consultations",
  Usg: "Tests",
  Rtg: "Tests",
  OtherTests: "Tests",
  Ophthalmology: "Procedures",
  Gynecology: "Procedures",
  OtherProcedures: "Procedures",
  Other: "Other",
};

/** Words for who pays and how it is booked, as the tables use them. */
const TERMS: Record<string, Partial<Service>> = {
  /** Primary care, which the public fund pays for after a declaration. */
  poz: { poz: true, favoriteFacilityEnabled: true, funds: ["Nfz", "Prv", "PrvPer", "Abo"] },
  nfz: { funds: ["Nfz", "Prv", "PrvPer", "Abo"] },
  onlyNfz: { funds: ["Nfz"] },
  noPackage: { funds: ["Prv", "Abo"] },
  selfPaid: { funds: ["Prv"] },
  referral: { referralRequired: true },
  triage: { requiresTriage: true },
  byPhone: { isActive: false },
  hidden: { showServiceInSearchResults: false },
};

type NewService = Pick<
  Service,
  "id" | "name" | "price" | "speciality" | "serviceGroup" | "category" | "description" | "info"
> & { terms: string };

export const createService = ({ terms, ...given }: NewService): Service => {
  const service: Service = {
    ...given,
    serviceMethod: METHODS[given.serviceGroup],
    isActive: true,
    poz: false,
    funds: ["Prv", "PrvPer", "Abo"],
    requiresTriage: false,
    favoriteFacilityEnabled: false,
    referralRequired: false,
    showServiceInSearchResults: true,
    limit: 0,
    type: "",
  };
  for (const term of terms.split(" ").filter(Boolean)) {
    if (!TERMS[term]) throw new Error(`Unknown term of service ${given.id}: ${term}`);
    Object.assign(service, TERMS[term]);
  }
  return service;
};

type Shared = Pick<Service, "speciality" | "serviceGroup" | "category">;

/** Services of one kind, one a line: id, name, price, terms, what it is, how to prepare. */
export const createServices = (shared: Shared, table: string): Service[] =>
  readTable(table).map(([id, name = "", price, terms = "", description = "", info = ""]) =>
    createService({ ...shared, id: Number(id), name, price: Number(price), terms, description, info }),
  );
