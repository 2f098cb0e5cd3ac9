import type { ValueOf } from "app/core/enums";
export const ContractServiceValue = {
  Consultation: "137",
  Laboratory: "138",
  Diagnostics: "139",
  Dentistry: "140",
  HomeVisits: "141",
  Rehabilitation: "142",
  PregnancyCare: "143",
  Vaccinations: "144",
  Procedures: "145",
} as const;
export type ContractServiceValue = ValueOf<typeof ContractServiceValue>;

export const ContractServiceLabel = {
  Consultation: "Konsultacje",
  Laboratory: "Laboratorium",
  Diagnostics: "Diagnostyka",
  Dentistry: "Stomatologia",
  HomeVisits: "Wizyty domowe",
  Rehabilitation: "Rehabilitacja",
  PregnancyCare: "Opieka ciąży",
  Vaccinations: "Szczepienia",
  Procedures: "Zabiegi",
} as const;
export type ContractServiceLabel = ValueOf<typeof ContractServiceLabel>;
