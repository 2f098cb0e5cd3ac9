import type { Profile } from "./accounts.ts";
import { scatter } from "./random.ts";

type Benefit = {
  /** The member of the profile that says whether the patient's package includes it. */
  entitlement: keyof Profile;
  validHours: number;
  /** In front of the partners' codes. */
  prefix?: string;
};

const DAY = 24;

export const benefits = {
  night: { entitlement: "nightMedicalAssistance", validHours: DAY },
  tw: { entitlement: "nightTwMedicalAssistance", validHours: DAY },
  orthopedic: { entitlement: "orthopedicMedicalAssistance", validHours: DAY },
  mind: { entitlement: "mindMedicalAssistance", validHours: 365 * DAY, prefix: "ZEL" },
  fitrytm: { entitlement: "fitRytmMedicalAssistance", validHours: 30 * DAY, prefix: "FIT" },
} as const satisfies Record<string, Benefit>;

export type BenefitType = keyof typeof benefits;

/** With which a patient uses a benefit. Each discount has a code of its own. */
export type BenefitCode = { personId: number; type: BenefitType; discount?: number; code: string; expiresAt: number };

/** Nine digits where it is read out at a reception. */
export const createBenefitCode = (serial: number, owned: Pick<BenefitCode, "personId" | "type" | "discount">) => {
  const { validHours, prefix }: Benefit = benefits[owned.type];
  const digits = String(Math.floor(scatter(serial, owned.personId) * 10 ** 9)).padStart(9, "0");
  const code = prefix ? `${prefix}${owned.discount ?? ""}-${digits.slice(3)}` : digits;
  return { ...owned, code, expiresAt: Date.now() + validHours * 3_600_000 };
};
