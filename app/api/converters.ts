import type { BookedPersonnel, Booking } from "app/core/entities/booking";
import type { DocumentFile } from "app/core/entities/document";
import type {
  Address,
  Facility,
  Localization,
  Personnel,
  ScheduleSlot,
  Service,
  VisitFacility,
} from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { getPersonnelTitle } from "app/core/helpers/getPersonnelTitle";

/** The backend's records: ours without what the converters add to them. */
export type BookingDto = Omit<Booking, "service" | "personnel"> & { personnel: BookedPersonnel };
export type DocumentDto = Omit<DocumentFile, "url">;
export type PersonnelDto = Omit<Personnel, "title">;
export type LocationDto = Omit<Localization, "title">;
export type FacilityDto = Omit<Facility, "title" | "filterName">;
export type ServiceDto = Omit<Service, "title" | "subtitle" | "filterName">;
export type ScheduleSlotDto = Omit<ScheduleSlot, "localId" | "facility"> & {
  facility: Omit<VisitFacility, "address"> & { address: Partial<VisitFacility["address"]> };
};

const withTitle = <Person extends BookedPersonnel | PersonnelDto>(person: Person) => ({
  ...person,
  title: getPersonnelTitle(person.degree, person.firstName, person.lastName),
});

export const convertPersonnel = (personnel: PersonnelDto): Personnel => withTitle(personnel);

export const convertBookings = (booking: BookingDto): Booking => {
  const [{ id, info, name, price, isActive, serviceMethod, serviceGroup, description }] = booking.services;
  return {
    ...booking,
    personnel: withTitle(booking.personnel),
    service: { id, info, name, price, isActive, serviceMethod, serviceGroup, description },
  };
};

export const convertDocument = (document: DocumentDto): DocumentFile => ({
  ...document,
  url: `data:${document.mediaType};base64,${document.b64Content ?? ""}`,
});

export const convertSchedule = (slot: ScheduleSlotDto, serviceId: number): ScheduleSlot => {
  const { city, local1, local2, postal, street } = slot.facility.address;
  return {
    ...slot,
    localId: `${slot.slotStart}${slot.slotEnd}${slot.subClinicId}${serviceId}`,
    facility: {
      ...slot.facility,
      address: {
        ...slot.facility.address,
        city: city ?? "",
        local1: local1 ?? "",
        local2: local2 ?? "",
        postal: postal ?? "",
        street: street ?? "",
      },
    },
  };
};

export const convertLocation = (location: LocationDto): Localization => ({ ...location, title: location.name });

/** Coordinates come as numbers or as texts. */
const withCoordinates = (address: Address): Address => ({
  ...address,
  latitude: Number(address.latitude) || undefined,
  longitude: Number(address.longitude) || undefined,
});

export const convertFacilities = (facility: FacilityDto): Facility => ({
  ...facility,
  address: withCoordinates(facility.address),
  title: facility.name,
  filterName: Filters.FACILITIES,
});

export const convertService = (service: ServiceDto): Service => {
  const title = service.name?.trim();
  return { ...service, title, subtitle: title, filterName: Filters.SERVICES };
};
