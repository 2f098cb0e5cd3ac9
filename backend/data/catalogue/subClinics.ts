import { scatter } from "../random.ts";
import { type Facility, facilities } from "./facilities.ts";
import { offers, type Personnel, PRIMARY_CARE, personnel } from "./personnel.ts";
import type { Fund, Service } from "./services.ts";

/** A doctor in one of the centres where the doctor works. Free slots belong to it. */
export type SubClinic = {
  id: number;
  doctor: Personnel;
  facility: Facility;
  /** Whether some of the slots are paid by the public fund. */
  isPublic: boolean;
  /** Who pays for the others. */
  privateFunds: Fund[];
};

const facilityById = new Map(facilities.map((facility) => [facility.id, facility]));

const isPublic = ({ id, speciality }: Personnel, { hasPozClinic }: Facility) =>
  speciality.some((name) => PRIMARY_CARE.includes(name)) ? hasPozClinic : scatter(id) < 0.35;

const privateFunds = ({ id, degree }: Personnel): Fund[] => {
  if (degree.startsWith("prof.")) return ["Prv"];
  return scatter(id, 1) < 0.15 ? ["Prv", "PrvPer"] : ["Prv", "PrvPer", "Abo"];
};

export const subClinics: SubClinic[] = personnel
  .filter(({ isActive }) => isActive)
  .flatMap((doctor) =>
    doctor.facilityIds.flatMap((facilityId, index) => {
      const facility = facilityById.get(facilityId);
      if (!facility) return [];
      return {
        id: doctor.id * 10 + index,
        doctor,
        facility,
        isPublic: isPublic(doctor, facility),
        privateFunds: privateFunds(doctor),
      };
    }),
  );

const subClinicById = new Map(subClinics.map((subClinic) => [subClinic.id, subClinic]));

export const findSubClinic = (id: number) => subClinicById.get(id);

const offeringByService = new Map<number, SubClinic[]>();

const offering = (service: Service): SubClinic[] => {
  const known = offeringByService.get(service.id);
  if (known) return known;
  const found = service.isActive ? subClinics.filter(({ doctor }) => offers(doctor, service)) : [];
  offeringByService.set(service.id, found);
  return found;
};

type Choices = { localizationId?: number[]; facilityId?: number[]; personnelId?: number[] };

/** An empty list means any. */
export const isChosen = <T>(chosen: T[] | undefined, value: T) =>
  !chosen || chosen.length === 0 || chosen.includes(value);

/** Where the service can be had, paid by one of these funds. */
export const findSubClinics = (service: Service, funds: Fund[], choices: Choices) =>
  offering(service).filter(
    ({ doctor, facility, isPublic, privateFunds }) =>
      funds.some((fund) => (fund === "Nfz" ? isPublic : privateFunds.includes(fund))) &&
      isChosen(choices.localizationId, facility.localizationId) &&
      isChosen(choices.facilityId, facility.id) &&
      isChosen(choices.personnelId, doctor.id),
  );
