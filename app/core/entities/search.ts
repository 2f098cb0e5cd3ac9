import type { Day, Filters, Fund, ServiceGroup, ServiceMethodsValue } from "app/core/enums";
import type { Icons } from "app/core/icons/Icons";

export type TimeRange = { start: string; end: string };

/**
 * One selectable item of the visit search. The records of the catalogue (services, facilities,
 * doctors, towns) are badges of their kind and carry their own members besides these.
 */
export type FilterBadge = {
  id: number;
  title: string;
  subtitle?: string;
  filterName?: Filters;
  isSelected?: boolean;
  isDisabled?: boolean;
  /** The entry that stands for any value of its kind. */
  isAny?: boolean;
  nearbyFilter?: boolean;
  isLoading?: boolean;
  payerType?: Fund;
  /** The payer needs a primary-care declaration first. */
  isPozRequired?: boolean;
  weekDay?: Day;
  timeRange?: TimeRange;
  startDate?: string;
  endDate?: string;
  /** The user's own dates or hours. */
  customType?: boolean;
  titleRightIcon?: Icons;
  titleRightText?: string;
};

/** What restricts a query of the catalogue or of the slots; a kind with an empty list restricts nothing. */
export type CurrentFilters = Record<Filters, FilterBadge[]>;

/** The lists of the visit search, each with the records of its kind. */
export type FilterLists = {
  services: Service[];
  payers: FilterBadge[];
  location: Localization[];
  facilities: Facility[];
  personnel: Personnel[];
  date: FilterBadge[];
  time: FilterBadge[];
};

export type Service = FilterBadge & {
  name: string;
  /** Bookable in the app; the others are booked by phone. */
  isActive?: boolean;
  /** Primary care paid by the national health fund. */
  poz?: boolean;
  funds?: Fund[];
  serviceMethod: ServiceMethodsValue;
  serviceGroup: ServiceGroup;
  requiresTriage?: boolean;
  favoriteFacilityEnabled?: boolean;
  referralRequired?: boolean;
  showServiceInSearchResults?: boolean;
  info?: string;
  description?: string;
  price?: number;
  limit?: number;
  type?: string;
};

/** What is booked most, by the ids of the services. */
export type ServiceTrends = {
  mostPopular: { count: number; serviceId: number }[];
  /** Most trending first. */
  trending: number[];
  /** What the patient has booked, and when. */
  userRecent: { serviceId: number; dates: string[] }[];
};

export type Localization = FilterBadge & { name: string };

export type Address = {
  street: string;
  /** House number. */
  local1: string;
  /** Flat number. */
  local2: string;
  postal: string;
  city: string;
  latitude?: number;
  longitude?: number;
};

/** What patients are told of where they go. */
export type ShortAddress = Pick<Address, "city" | "street" | "local1" | "local2">;

export type Facility = FilterBadge & {
  name: string;
  address: Address;
  /** The facility's place on the public map service. */
  placeId?: string;
  phone?: string;
  email?: string;
  declarationEmail?: string;
  parkingAvailable?: boolean;
  subordinateFacilities?: unknown[];
};

/** A facility as slots and bookings carry it. */
export type VisitFacility = Pick<Facility, "id" | "name" | "address" | "parkingAvailable">;

export type Personnel = FilterBadge & {
  degree?: string;
  firstName?: string;
  lastName?: string;
  speciality?: string[];
  facilities?: { id: number; name: string }[];
  isActive?: boolean;
  /** JPEG in base64. */
  picture?: string;
  dealsWith?: string;
  education?: string;
  knownLanguages?: string[];
};

/** What a patient's visits are paid with; the id 0 stands for paying oneself. */
export type Contract = {
  id: number;
  name: string;
  type: Fund;
  /** In złoty; only the contracts of a slot have one. */
  price?: number;
};

export type ContractService = Omit<Partial<Service>, "price"> & {
  id: number;
  name: string;
  /** Decimal text, "0.00" for a free service. */
  price?: string;
  limitDescription?: string;
  contractId: number;
};

export type ScheduleSlot = {
  slotStart: string;
  slotEnd: string;
  subClinicId: number;
  /** Nobody where a machine or a technician is enough. */
  personnel: {
    id?: number;
    degree?: string;
    firstName?: string;
    lastName?: string;
    speciality?: string[];
    /** A doctor on duty, who sees urgent cases. */
    isExternalDoctor?: boolean;
  };
  facility: VisitFacility;
  contracts: Contract[];
  /** The slot's key in lists, which tells it from the other items that a list can hold. */
  localId: string;
  distance?: string;
};
