import type { AlertButton } from "app/core/AlertModalConfig";
import type { ValueOf } from "app/core/enums";
import type { ForWhom } from "app/core/navigation/RouteParams";

export const DrugOrderStatus = {
  CANCELED: "Canceled",
  NONE: "None",
  ORDERED: "Ordered",
  READY: "Ready",
  READY_REJECTED: "ReadyRejected",
  REJECTED: "Rejected",
} as const;
export type DrugOrderStatus = ValueOf<typeof DrugOrderStatus>;

export const DrugPrescriptionPaymentType = {
  FLAT_RATE: "R",
  FREE: "B",
  FULL: "100%",
  PART: "30%",
} as const;
export type DrugPrescriptionPaymentType = ValueOf<typeof DrugPrescriptionPaymentType>;

/** A drug as the pharmacy knows it, and how many packages of it. */
export type DrugPackages = { name: string; form?: string; pack?: string; lag?: number };

export type PrescriptionDrug = DrugPackages & {
  id: number;
  dose?: string;
  /** In words; the times of day stand at the end, such as "S. 1-0-1". */
  dosage?: string;
  payment?: DrugPrescriptionPaymentType;
  /** Can be ordered again without a visit. */
  orderable: boolean;
};

export type PrescriptionRecord = {
  id: number;
  /** The account that it is for. */
  user: { id?: number };
  accessCode?: string;
  date: string;
  drugs: PrescriptionDrug[];
  /** Empty when the prescription has no file. */
  availableForDownload?: unknown[];
  /** The visit that it comes from. */
  bookingId?: number;
};

export type DrugOrderRecord = {
  id: number;
  user: { id?: number };
  status: DrugOrderStatus;
  accessCode?: string;
  orderDate: string;
  drugs: DrugPackages[];
  userComment?: string;
  personnelComment?: string;
};

/** A drug that the patient has taken lately, and can order again. */
export type RecentDrugRecord = { id: number; name: string; lag: number };

export type NewDrugOrder = {
  drugs: RecentDrugRecord[];
  comment: string;
  /** The account that the drugs are for. */
  userId: number;
};

/** Whose prescription it is, and what can be ordered of it. */
export type DrugReorderModalData = ForWhom & {
  drugsOrderableNames: string[];
  drugsUnorderableNames: string[];
  buttonsVertical: boolean;
  buttons: AlertButton[];
};
