import {
  ConsultationGroupValue,
  ProcedureGroupValue,
  type ServiceGroup,
  ServiceMethodsValue,
  TestGroupValue,
} from "app/core/enums";

/** What can be booked in the app, or everything, some of it by phone. */
export const FILTER_SERVICES_TYPES = [
  { id: "appointmentsPatientPortal", isActive: true },
  { id: "fullOffer", isActive: false },
] as const;
export type ServiceOffer = (typeof FILTER_SERVICES_TYPES)[number];

export type ServiceGroupOption = { label: string; value: ServiceGroup };
export type ServiceMethodOption = {
  label: string;
  value: ServiceMethodsValue;
  groups: readonly ServiceGroupOption[];
};

export const serviceMethods: readonly ServiceMethodOption[] = [
  {
    label: "Konsultacje",
    value: ServiceMethodsValue.Consultations,
    groups: [
      { label: "W placówce", value: ConsultationGroupValue.Stationary },
      { label: "Telekonsultacja", value: ConsultationGroupValue.Call },
      { label: "Wideokonsultacja", value: ConsultationGroupValue.VideoCall },
    ],
  },
  {
    label: "Badania",
    value: ServiceMethodsValue.Tests,
    groups: [
      { label: "USG", value: TestGroupValue.Usg },
      { label: "RTG", value: TestGroupValue.Rtg },
      { label: "Pozostałe", value: TestGroupValue.OtherTests },
    ],
  },
  {
    label: "Zabiegi",
    value: ServiceMethodsValue.Procedures,
    groups: [
      { label: "Okulistyka", value: ProcedureGroupValue.Ophthalmology },
      { label: "Ginekologia", value: ProcedureGroupValue.Gynecology },
      { label: "Pozostałe", value: ProcedureGroupValue.OtherProcedures },
    ],
  },
];
