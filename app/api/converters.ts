import type { BookedPersonnel, BookedService, Booking } from "app/core/entities/booking";
import { type DocumentFile, DocumentMediaType } from "app/core/entities/document";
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
import { isReservationOver, isWaitingInCart } from "app/core/helpers/bookingStatus";
import { getPersonnelTitle } from "app/core/helpers/getPersonnelTitle";
import { translate } from "app/core/translate";

/** The backend's records: ours without what the converters add to them. */
type BookingParts = Pick<Booking, "services" | "subClinic" | "contract" | "person"> & {
  personnel: BookedPersonnel;
  facility: Gappy<VisitFacility>;
};
export type BookingDto = Omit<Booking, keyof BookingParts | "service"> & Partial<BookingParts>;
type Gappy<Place extends { address: Address }> = Omit<Place, "address"> & { address?: Partial<Address> };
export type DocumentDto = Omit<DocumentFile, "url">;
export type PersonnelDto = Omit<Personnel, "title">;
export type LocationDto = Omit<Localization, "title">;
export type FacilityDto = Omit<Gappy<Facility>, "title" | "filterName">;
export type ServiceDto = Omit<Service, "title" | "subtitle" | "filterName">;
export type ScheduleSlotDto = Omit<ScheduleSlot, "localId" | "facility" | "personnel" | "contracts"> &
  Partial<Pick<ScheduleSlot, "personnel" | "contracts">> & { facility: Gappy<VisitFacility> };

const withTitle = <Person extends BookedPersonnel | PersonnelDto>(person: Person) => ({
  ...person,
  title: getPersonnelTitle(person.degree, person.firstName, person.lastName),
});

/** Coordinates come as numbers or as texts. */
const toAddress = ({
  city = "",
  street = "",
  local1 = "",
  local2 = "",
  postal = "",
  latitude,
  longitude,
}: Partial<Address> = {}): Address => ({
  city,
  street,
  local1,
  local2,
  postal,
  latitude: Number(latitude) || undefined,
  longitude: Number(longitude) || undefined,
});

const withAddress = (facility: Gappy<VisitFacility>): VisitFacility => ({
  ...facility,
  address: toAddress(facility.address),
});

export const convertPersonnel = (personnel: PersonnelDto): Personnel => withTitle(personnel);

/** A visit keeps its place whatever is missing of it. Without its service it can't be moved in the app. */
const UNKNOWN_SERVICE: BookedService = { id: 0, name: "" };

/** Of all that is done at a visit. Some backends tell it once, with the first service. */
const sumPrices = (services: Pick<BookedService, "price">[]) => {
  const prices = services.flatMap(({ price }) => price ?? []);
  return prices.length > 0 ? prices.reduce((sum, price) => sum + price, 0) : undefined;
};

export const convertBookings = (booking: BookingDto): Booking => {
  const { services = [], personnel = {}, subClinic = {}, contract = {}, person = {}, facility, startTime } = booking;
  const known: Booking["services"] = services.length > 0 ? services : [UNKNOWN_SERVICE];
  const named = known.map((service, index) => ({
    ...service,
    name: service.name || translate("bookings.visit"),
    time: service.time || (index === 0 ? startTime : undefined),
  }));
  const { id, info, name, isActive, serviceMethod, serviceGroup, description } = named[0];
  const price = sumPrices(named);
  return {
    ...booking,
    isExpired: isWaitingInCart(booking) && isReservationOver(booking),
    services: named,
    service: { id, info, name, price, isActive, serviceMethod, serviceGroup, description },
    personnel: withTitle(personnel),
    subClinic,
    contract,
    person,
    facility: facility && withAddress(facility),
  };
};

/** Some records name nobody. */
export const withOwner = <Item extends { user: { id?: number } }>(record: Item): Item => ({
  ...record,
  user: record.user ?? {},
});

/** How the base64 text of each kind of file begins. */
const BEGINNINGS: [string, DocumentMediaType][] = [
  ["JVBER", DocumentMediaType.PDF],
  ["/9j/", DocumentMediaType.IMAGE_JPEG],
  ["iVBOR", DocumentMediaType.PNG],
  ["UEsDB", DocumentMediaType.DOCX],
];

export const convertDocument = ({ b64Content = "", ...document }: DocumentDto): DocumentFile => {
  const mediaType = document.mediaType || BEGINNINGS.find(([beginning]) => b64Content.startsWith(beginning))?.[1];
  const fileId = document.fileId || translate("myDocuments.document");
  return { ...document, fileId, b64Content, mediaType, url: `data:${mediaType ?? ""};base64,${b64Content}` };
};

export const convertSchedule = (slot: ScheduleSlotDto, serviceId: number): ScheduleSlot => ({
  ...slot,
  localId: `${slot.slotStart}${slot.slotEnd}${slot.subClinicId}${serviceId}`,
  facility: withAddress(slot.facility),
  personnel: slot.personnel ?? {},
  contracts: slot.contracts ?? [],
});

export const convertLocation = (location: LocationDto): Localization => ({ ...location, title: location.name });

export const convertFacilities = (facility: FacilityDto): Facility => ({
  ...facility,
  address: toAddress(facility.address),
  title: facility.name,
  filterName: Filters.FACILITIES,
});

export const convertService = (service: ServiceDto): Service => {
  const title = service.name?.trim();
  return { ...service, title, subtitle: title, filterName: Filters.SERVICES };
};
