import type { Address, Personnel, ShortAddress } from "app/core/entities/search";

type Doctor = Partial<Pick<Personnel, "id" | "degree" | "firstName" | "lastName">>;

/** The examination that the employer sends to. With "CheckUp" the referral can't be entered in the app. */
export type ExaminationType = "Preliminary" | "Periodic" | "CheckUp";

/** A paper referral while it is typed in, and how it is sent. */
export type OccupationalReferralForm = {
  exposuresIds: number[];
  hasSanitaryExaminationReferral: boolean | null;
  hasStoolResultsForCarrier: boolean | null;
  /** As "yyyy-MM-dd". */
  issueDate: string;
  nip: string;
  type: ExaminationType | null;
  workPosition: string;
};

export type OccupationalReferral = { id: number; issueDate: string; referringCompany: string; workPosition: string };

/** Harmful factors of one kind, as the dictionary groups them. */
export type ExposureSection = { title: string; data: { id: number; name: string }[] };

/** One examination that can be booked for an employer's referral. */
export type OccupationalVisitOption = {
  /** Its key in lists, which slots don't have. */
  uuid: string;
  slotStart: string;
  facility: { id: number; name: string; address: ShortAddress };
  schedules: { name: string; personnel: Doctor; time: string; price?: number }[];
};

/** The tests that have to be done before the examination. */
export type OccupationalLaboratoryTest = {
  facility: { id: number; name: string; address: Address };
  schedules: {
    name: string;
    personnel: Doctor & Pick<Personnel, "speciality">;
    serviceId: number;
    time: string;
    price?: number;
  }[];
  slotStart: string;
  slotEnd: string;
  subClinicId: number;
};

/** What the patient has chosen for the referral that is being scheduled. */
export type OccupationalMedicineData = {
  laboratoryTest: OccupationalLaboratoryTest | null;
  occupationalVisit: OccupationalVisitOption | null;
};
