import type { Contract } from "./accounts.ts";
import { type Facility, facilities } from "./catalogue/facilities.ts";
import { offers, type Personnel, personnel } from "./catalogue/personnel.ts";
import { findService, type Service } from "./catalogue/services.ts";
import { createRandom } from "./random.ts";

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
  survey?: { url: string; answerId?: number; showMinutesBeforeStartTime?: number; buttonName?: string };
  services: (Pick<
    Service,
    "id" | "name" | "price" | "info" | "isActive" | "serviceMethod" | "serviceGroup" | "description"
  > & { time: string })[];
  personnel: Pick<Personnel, "id" | "degree" | "firstName" | "lastName">;
  facility: Pick<Facility, "id" | "name" | "parkingAvailable" | "address">;
  subClinic: { id: number };
  contract: Contract;
  person: { id: number };
};

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const VISIT_LENGTH = 20 * MINUTE;
const DEFAULT_RESERVATION = 15;

type NewBooking = {
  id: number;
  service: Service;
  doctor: Personnel;
  facility: Facility;
  start: Date;
  personId: number;
  phone: string;
  contract: Contract;
};

/** A planned visit with nothing left to pay; callers change what differs. */
const createBooking = ({ id, service, doctor, facility, start, personId, phone, contract }: NewBooking): Booking => {
  const startTime = start.toISOString();
  const { name, info, isActive, serviceMethod, serviceGroup, description } = service;
  const price = contract.type === "Prv" ? service.price : 0;
  return {
    id,
    bookingStatus: "Planned",
    archivalType: "None",
    startTime,
    endTime: new Date(start.getTime() + VISIT_LENGTH).toISOString(),
    bookingTime: new Date().toISOString(),
    autoCancelTime: null,
    onlinePayStatus: price > 0 ? "Paid" : "NotInitiated",
    paymentMethod: price > 0 ? "OnlineOrStationary" : "Free",
    choosenPaymentMethod: price > 0 ? "Online" : "None",
    linkToPay: "",
    phoneToContact: phone,
    consultingRoom:
      serviceGroup === "Call" || serviceGroup === "VideoCall" ? undefined : `gabinet ${(doctor.id % 30) + 1}`,
    present: false,
    markPresenceBlocked: false,
    services: [
      { id: service.id, name, price, info, isActive, serviceMethod, serviceGroup, description, time: startTime },
    ],
    personnel: { id: doctor.id, degree: doctor.degree, firstName: doctor.firstName, lastName: doctor.lastName },
    facility: {
      id: facility.id,
      name: facility.name,
      parkingAvailable: facility.parkingAvailable,
      address: facility.address,
    },
    subClinic: { id: facility.id * 10 },
    contract: { ...contract, name: contract.name.toLocaleUpperCase("pl") },
    person: { id: personId },
  };
};

const subscription: Contract = { id: 2150, type: "Abo", name: "Abonament Rodzinny Komfort" };
const selfPayment: Contract = { id: 0, type: "Prv", name: "Płacę sam" };

/** Visits of the demo accounts: some soon, some past, enough of these to fill several pages. */
export const createDemoBookings = (): Booking[] => {
  const random = createRandom(5);
  const nearHome = facilities.filter(({ address }) => address.city === "Warszawa");
  const now = Math.ceil(Date.now() / (5 * MINUTE)) * 5 * MINUTE;
  let id = 700_100;

  const visit = (
    personId: number,
    serviceId: number,
    start: number,
    contract: Contract,
    change: Partial<Booking> = {},
  ) => {
    const service = findService(serviceId);
    const doctors = personnel.filter(
      (doctor) =>
        service && offers(doctor, service) && nearHome.some((facility) => facility.id === doctor.facilityIds[0]),
    );
    const doctor = random.pick(doctors);
    const facility = nearHome.find((candidate) => candidate.id === doctor.facilityIds[0]);
    if (!service || !facility) throw new Error(`No centre in Warsaw offers service ${serviceId}`);
    const phone = personId === 10410 ? "602300402" : "501200301";
    const booking = createBooking({
      id: id++,
      service,
      doctor,
      facility,
      start: new Date(start),
      personId,
      phone,
      contract,
    });
    return { ...booking, bookingTime: new Date(Math.min(start, now) - 6 * DAY).toISOString(), ...change };
  };
  const atNine = (days: number) => new Date(now + days * DAY).setHours(9, 20, 0, 0);
  const past = (personId: number, serviceId: number, days: number, contract: Contract, isMissed = false) =>
    visit(personId, serviceId, atNine(-days), contract, {
      bookingStatus: "Archived",
      archivalType: isMissed ? "Unrealized" : "Realized",
      present: !isMissed,
    });

  return [
    visit(10401, 6886, now + 5 * MINUTE, subscription),
    visit(10402, 5135, now + 30 * MINUTE, subscription),
    visit(10401, 509, atNine(1), selfPayment),
    visit(10401, 901, atNine(9), subscription),
    visit(10403, 1050, atNine(16), subscription),
    ...[5119, 5137, 518, 937, 509, 5856, 1693, 5119, 901, 511, 1803, 941, 5119, 1054, 5137, 918].map(
      (serviceId, index) =>
        past(10401, serviceId, 12 + index * 31, index % 5 === 3 ? selfPayment : subscription, index % 6 === 4),
    ),
    ...[5135, 5858, 1050, 5135].map((serviceId, index) => past(10402, serviceId, 20 + index * 70, subscription)),
    ...[5135, 5135, 1803].map((serviceId, index) => past(10403, serviceId, 35 + index * 80, subscription)),
    visit(10410, 5119, atNine(4), selfPayment),
    past(10410, 5856, 90, selfPayment),
  ];
};

/** Lets time pass: held visits that nobody paid are released, finished ones move to the archive. */
export const settleBookings = (bookings: Booking[]): Booking[] => {
  const now = Date.now();
  return bookings
    .filter(({ bookingStatus, bookingTime, autoCancelTime }) => {
      const minutes = autoCancelTime ?? DEFAULT_RESERVATION;
      return bookingStatus !== "Cart" || minutes === 0 || Date.parse(bookingTime) + minutes * MINUTE > now;
    })
    .map((booking) =>
      booking.bookingStatus === "Planned" && Date.parse(booking.endTime) + 30 * MINUTE < now
        ? { ...booking, bookingStatus: "Archived", archivalType: "Realized" }
        : booking,
    );
};
