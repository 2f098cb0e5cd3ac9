import { MINUTE } from "./records/days.ts";

const LIFETIME = 15 * MINUTE;

/** Documents that wait at the national login node for a signature. */
export type Signing = {
  /** The account that signs; the patient can be a child of it. */
  accountId: number;
  patientId: number;
  titles: string[];
  /** Where the web version that asked is served; empty for a phone. */
  appAddress: string;
  expiresAt: number;
  isSigned: boolean;
};

export const createSigning = (given: Omit<Signing, "expiresAt" | "isSigned">): Signing => ({
  ...given,
  expiresAt: Date.now() + LIFETIME,
  isSigned: false,
});

/** A signature that was made in time stays. */
export const isOpen = ({ expiresAt, isSigned }: Signing) => !isSigned && expiresAt > Date.now();
