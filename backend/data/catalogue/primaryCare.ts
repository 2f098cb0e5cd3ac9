import { type Facility, facilities } from "./facilities.ts";
import { type Personnel, personnel } from "./personnel.ts";

const DOCTORS_OF_ADULTS = ["Medycyna rodzinna"];
const DOCTORS_OF_CHILDREN = ["Medycyna rodzinna", "Pediatria"];

/** Whom a patient can declare at the centre. */
export const findPozPersonnel = (facilityId: number, role: Personnel["role"], isChild = false) => {
  const doctors = isChild ? DOCTORS_OF_CHILDREN : DOCTORS_OF_ADULTS;
  return personnel.filter(
    ({ isActive, isExternalDoctor, facilityIds, speciality, ...person }) =>
      isActive &&
      !isExternalDoctor &&
      person.role === role &&
      facilityIds.includes(facilityId) &&
      (role !== "Doctor" || speciality.some((name) => doctors.includes(name))),
  );
};

export const findPozFacility = (id: number) =>
  facilities.find((facility) => facility.id === id && facility.hasPozClinic);

/** The centres of a town belong to one company, and a declaration for one of them counts in all. */
export const findSisters = ({ localizationId }: Facility) =>
  facilities.filter((facility) => facility.hasPozClinic && facility.localizationId === localizationId);
