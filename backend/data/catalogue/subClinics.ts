import { type Facility, facilities } from "./facilities.ts";
import { offers, type Personnel, personnel } from "./personnel.ts";
import type { Fund, Service } from "./services.ts";

/** A doctor in one of the centres where the doctor works. Free slots belong to it. */
export type SubClinic = { id: number; doctor: Personnel; facility: Facility; isPublic: boolean };

const PRIMARY_CARE = ["Medycyna rodzinna", "Pediatria", "Pielęgniarstwo"];

const facilityById = new Map(facilities.map((facility) => [facility.id, facility]));

export const subClinics: SubClinic[] = personnel
  .filter(({ isActive }) => isActive)
  .flatMap((doctor) =>
    doctor.facilityIds.flatMap((facilityId, index) => {
      const facility = facilityById.get(facilityId);
      if (!facility) return [];
      const isPublic = PRIMARY_CARE.includes(doctor.speciality[0] ?? "") ? facility.hasPozClinic : doctor.id % 3 === 0;
      return { id: doctor.id * 10 + index, doctor, facility, isPublic };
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
    ({ doctor, facility, isPublic }) =>
      funds.some((fund) => fund !== "Nfz" || isPublic) &&
      isChosen(choices.localizationId, facility.localizationId) &&
      isChosen(choices.facilityId, facility.id) &&
      isChosen(choices.personnelId, doctor.id),
  );
