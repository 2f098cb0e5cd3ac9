import {
  ConsultationGroupValue,
  ProcedureGroupValue,
  type ServiceGroup,
  ServiceMethodsValue,
  TestGroupValue,
  type ValueOf,
} from "app/core/enums";

export const FilterSearchServices = {
  APPOINTMENTS_PATIENT_PORTAL: "appointmentsPatientPortal",
  FULL_OFFER: "fullOffer",
} as const;
export type FilterSearchServices = ValueOf<typeof FilterSearchServices>;

export const ServiceMethodsLabel = {
  Consultations: "Konsultacje",
  Procedures: "Zabiegi",
  Tests: "Badania",
} as const;
export type ServiceMethodsLabel = ValueOf<typeof ServiceMethodsLabel>;

export const ConsultationGroupLabel = {
  Call: "Telekonsultacja",
  Stationary: "W placówce",
  VideoCall: "Wideokonsultacja",
} as const;
export type ConsultationGroupLabel = ValueOf<typeof ConsultationGroupLabel>;

export const TestGroupLabel = { OtherTests: "Pozostałe", Rtg: "RTG", Usg: "USG" } as const;
export type TestGroupLabel = ValueOf<typeof TestGroupLabel>;

export const ProcedureGroupLabel = {
  Gynecology: "Ginekologia",
  Ophthalmology: "Okulistyka",
  OtherProcedures: "Pozostałe",
} as const;
export type ProcedureGroupLabel = ValueOf<typeof ProcedureGroupLabel>;

/** What can be booked in the app, or everything, some of it by phone. */
export const FILTER_SERVICES_TYPES = [
  { id: FilterSearchServices.APPOINTMENTS_PATIENT_PORTAL, isActive: true },
  { id: FilterSearchServices.FULL_OFFER, isActive: false },
] as const;
export type ServiceOffer = (typeof FILTER_SERVICES_TYPES)[number];

export type ServiceGroupOption = { label: string; value: ServiceGroup };
export type ServiceMethodOption = {
  label: ServiceMethodsLabel;
  value: ServiceMethodsValue;
  groups: readonly ServiceGroupOption[];
};

export const serviceMethods: readonly ServiceMethodOption[] = [
  {
    label: ServiceMethodsLabel.Consultations,
    value: ServiceMethodsValue.Consultations,
    groups: [
      { label: ConsultationGroupLabel.Stationary, value: ConsultationGroupValue.Stationary },
      { label: ConsultationGroupLabel.Call, value: ConsultationGroupValue.Call },
      { label: ConsultationGroupLabel.VideoCall, value: ConsultationGroupValue.VideoCall },
    ],
  },
  {
    label: ServiceMethodsLabel.Tests,
    value: ServiceMethodsValue.Tests,
    groups: [
      { label: TestGroupLabel.Usg, value: TestGroupValue.Usg },
      { label: TestGroupLabel.Rtg, value: TestGroupValue.Rtg },
      { label: TestGroupLabel.OtherTests, value: TestGroupValue.OtherTests },
    ],
  },
  {
    label: ServiceMethodsLabel.Procedures,
    value: ServiceMethodsValue.Procedures,
    groups: [
      { label: ProcedureGroupLabel.Ophthalmology, value: ProcedureGroupValue.Ophthalmology },
      { label: ProcedureGroupLabel.Gynecology, value: ProcedureGroupValue.Gynecology },
      { label: ProcedureGroupLabel.OtherProcedures, value: ProcedureGroupValue.OtherProcedures },
    ],
  },
];
