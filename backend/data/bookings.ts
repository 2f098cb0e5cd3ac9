import type { Contract } from "./accounts.ts";
import { priceOf } from "./catalogue/contracts.ts";
import type { Facility } from "./catalogue/facilities.ts";
import type { Personnel } from "./catalogue/personnel.ts";
import { portraitOf } from "./catalogue/portraits.ts";
import type { Service } from "./catalogue/services.ts";
import type { SubClinic } from "./catalogue/subClinics.ts";

export type Booking = {
  id: number;
  bookingStatus: "Cart" | "Planned" | "Archived";
  archivalType: "None" | "Realized" | "Unrealized";
  startTime: string;
  endTime: string;
  bookingTime: string;
  /** Minutes that a visit in the cart stays reserved; 0 = without end. */
  autoCancelTime: number | null;
  onlinePayStatus: "Initiated" | "NotInitiated" | "Paid" | "Pending" | "Rejected" | "Unpaid" | "Verification";
  paymentMethod: "Free" | "Online" | "OnlineOrStationary" | "Stationary";
  choosenPaymentMethod: "None" | "Online" | "Stationary";
  linkToPay: string;
  phoneToContact: string;
  consultingRoom?: string;
  present: boolean;
  markPresenceBlocked: boolean;
  services: (Pick<
    Service,
    "id" | "name" | "price" | "info" | "isActive" | "serviceMethod" | "serviceGroup" | "description"
  > & { time: string })[];
  personnel: Pick<Personnel, "id" | "degree" | "firstName" | "lastName"> & { photo?: string };
  facility: Pick<Facility, "id" | "name" | "parkingAvailable" | "address">;
  subClinic: { id: number };
  contract: Contract;
  person: { id: number };
  /** By the patient. The record stays, but no list has what was only reserved. */
  isCancelled?: boolean;
  /** What a facility's own system never noted. Answers say null instead, as those of real backends do. */
  unnoted?: (keyof Booking)[];
};

/** The visit as answers carry it. Only there are contracts in capitals. */
export const toAnswer = ({ unnoted = [], isCancelled, ...booking }: Booking) => ({
  ...booking,
  contract: { ...booking.contract, name: booking.contract.name.toLocaleUpperCase("pl") },
  ...Object.fromEntries(unnoted.map((name) => [name, null])),
});

const MINUTE = 60_000;
const DEFAULT_RESERVATION = 15;

export const isRemote = ({ serviceGroup }: Pick<Service, "serviceGroup">) =>
  serviceGroup === "Call" || serviceGroup === "VideoCall";

/** Doctors call only those who have paid; what a nurse does is paid for at the desk. */
const paymentMethodOf = (service: Service, price: number): Booking["paymentMethod"] => {
  if (price === 0) return "Free";
  if (isRemote(service)) return "Online";
  return service.speciality === "Pielęgniarstwo" ? "Stationary" : "OnlineOrStationary";
};

type NewBooking = {
  id: number;
  service: Service;
  subClinic: SubClinic;
  start: number;
  end: number;
  personId: number;
  phone: string;
  contract: Contract;
  /** Where it isn't what the contract leaves to pay. */
  price?: number;
};

export const toBookedService = (service: Service, price: number, time: string): Booking["services"][number] => {
  const { id, name, info, isActive, serviceMethod, serviceGroup, description } = service;
  return { id, name, price, info, isActive, serviceMethod, serviceGroup, description, time };
};

/** A visit as it is right after booking: planned when it costs the patient nothing, else held in the cart. */
export const createBooking = ({
  id,
  service,
  subClinic,
  start,
  end,
  personId,
  phone,
  contract,
  price = priceOf(service, contract),
}: NewBooking): Booking => {
  const { doctor, facility } = subClinic;
  const startTime = new Date(start).toISOString();
  return {
    id,
    bookingStatus: price > 0 ? "Cart" : "Planned",
    archivalType: "None",
    startTime,
    endTime: new Date(end).toISOString(),
    bookingTime: new Date().toISOString(),
    autoCancelTime: null,
    onlinePayStatus: "NotInitiated",
    paymentMethod: paymentMethodOf(service, price),
    choosenPaymentMethod: "None",
    linkToPay: "",
    phoneToContact: phone,
    consultingRoom: isRemote(service) ? undefined : `gabinet ${(doctor.id % 30) + 1}`,
    present: false,
    markPresenceBlocked: false,
    services: [toBookedService(service, price, startTime)],
    personnel: {
      id: doctor.id,
      degree: doctor.degree,
      firstName: doctor.firstName,
      lastName: doctor.lastName,
      photo: portraitOf(doctor),
    },
    facility: {
      id: facility.id,
      name: facility.name,
      parkingAvailable: facility.parkingAvailable,
      address: facility.address,
    },
    subClinic: { id: subClinic.id },
    contract,
    person: { id: personId },
  };
};

export const totalOf = ({ services }: Booking) => services.reduce((sum, { price }) => sum + price, 0);

/** A payment that has reached the operator ends the reservation's countdown. */
export const isPaymentMade = ({ onlinePayStatus }: Booking) =>
  onlinePayStatus === "Paid" || onlinePayStatus === "Verification";

/** The moment until which a visit in the cart is kept for the patient, at most until it begins. */
export const reservationEnd = ({ bookingTime, autoCancelTime, startTime }: Booking) => {
  const minutes = autoCancelTime ?? DEFAULT_RESERVATION;
  if (minutes === 0) return Number.POSITIVE_INFINITY;
  return Math.min(Math.ceil(Date.parse(bookingTime) / MINUTE + minutes) * MINUTE, Date.parse(startTime));
};

/** Nobody has paid for it in time. It stays in the cart until the patient removes it. */
export const hasExpired = (booking: Booking) =>
  booking.bookingStatus === "Cart" && !isPaymentMade(booking) && reservationEnd(booking) <= Date.now();

/** Its slot, its referral and the like are free again. */
export const isCalledOff = (booking: Booking) => Boolean(booking.isCancelled) || hasExpired(booking);
