import type { ValueOf } from "app/core/enums";

/** As the backend names them; their texts stand under the same names. */
export const MedicalAssistanceType = { Night: "night", Tw: "tw", Orthopedic: "orthopedic" } as const;
export type MedicalAssistanceType = ValueOf<typeof MedicalAssistanceType>;
