import { fromPolishClock, toPolishClock } from "../../app/core/helpers/polishTime.ts";
import type { Contract } from "./accounts.ts";
import { type Booking, createBooking } from "./bookings.ts";
import { offers } from "./catalogue/personnel.ts";
import { findService } from "./catalogue/services.ts";
import { slotsOf } from "./catalogue/slots.ts";
import { type SubClinic, subClinics } from "./catalogue/subClinics.ts";
import { createRandom } from "./random.ts";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const VISIT_LENGTH = 20 * MINUTE;

const subscription: Contract = { id: 2150, type: "Abo", name: "Abonament Rodzinny Komfort" };
/** Nobody has it any more. */
const endedSubscription: Contract = { id: 1980, type: "Abo", name: "Abonament Firmowy Start" };
const selfPayment: Contract = { id: 0, type: "Prv", name: "Płacę sam" };

/** Of those who don't belong to the Kowalska family. */
const OTHER_PHONES = new Map([
  [10410, "602300402"],
  [10480, ""],
  [10481, ""],
]);

const nearHome = subClinics.filter(({ facility }) => facility.address.city === "Warszawa");

/** So that a visit to come can be moved. */
const hasOtherDates = (subClinic: SubClinic, { type }: Contract) =>
  slotsOf(subClinic).some(({ funds }) => funds.includes(type));

/** Visits of the demo accounts: some soon, some past, enough of these to fill several pages. */
export const createDemoBookings = (): Booking[] => {
  const random = createRandom(5);
  const now = Math.ceil(Date.now() / (5 * MINUTE)) * 5 * MINUTE;
  let id = 700_100;

  const visit = (
    personId: number,
    serviceId: number,
    start: number,
    contract: Contract,
    change: Partial<Booking> = {},
  ): Booking => {
    const service = findService(serviceId);
    const offering = nearHome.filter(
      (place) => service && offers(place.doctor, service) && (start < now || hasOtherDates(place, contract)),
    );
    if (!service || offering.length === 0) throw new Error(`No centre in Warsaw offers service ${serviceId}`);
    const phone = OTHER_PHONES.get(personId) ?? "501200301";
    const subClinic = random.pick(offering);
    const end = start + VISIT_LENGTH;
    const booking = createBooking({ id: id++, service, subClinic, start, end, personId, phone, contract });
    return {
      ...booking,
      ...(booking.bookingStatus === "Cart" && {
        bookingStatus: "Planned",
        onlinePayStatus: "Paid",
        choosenPaymentMethod: "Online",
      }),
      bookingTime: new Date(Math.min(start, now) - 6 * DAY).toISOString(),
      ...change,
    };
  };
  const atNine = (days: number) => {
    const day = toPolishClock(new Date(now + days * DAY));
    const isSunday = day.getUTCDay() === 0;
    return fromPolishClock(new Date(day.setUTCHours(isSunday ? 24 + 9 : 9, 20, 0, 0))).getTime();
  };
  const past = (personId: number, serviceId: number, days: number, contract: Contract, isMissed = false) =>
    visit(personId, serviceId, atNine(-days), contract, {
      // A scan that a technician takes, and visits that were entered at the reception long ago.
      unnoted: serviceId === 937 ? ["personnel"] : days > 400 ? ["contract", "person"] : [],
      bookingStatus: "Archived",
      archivalType: isMissed ? "Unrealized" : "Realized",
      present: !isMissed,
    });

  return [
    visit(10401, 6886, now + 5 * MINUTE, subscription),
    visit(10402, 5135, now + 30 * MINUTE, subscription),
    visit(10401, 509, atNine(1), selfPayment),
    visit(10401, 901, atNine(9), subscription, { unnoted: ["contract", "consultingRoom"] }),
    visit(10403, 1050, atNine(16), subscription, { unnoted: ["personnel", "phoneToContact"] }),
    ...[5119, 5137, 518, 937, 509, 5856, 1693, 5119, 901, 511, 1803, 941, 5119, 1054, 5137, 918].map(
      (serviceId, index) =>
        past(10401, serviceId, 12 + index * 31, index % 5 === 3 ? selfPayment : subscription, index % 6 === 5),
    ),
    ...[5135, 5858, 1050, 5135].map((serviceId, index) => past(10402, serviceId, 20 + index * 70, subscription)),
    ...[5135, 5135, 1803].map((serviceId, index) => past(10403, serviceId, 35 + index * 80, subscription)),
    visit(10410, 5119, atNine(4), selfPayment),
    past(10410, 5856, 90, selfPayment),
    visit(10480, 901, atNine(6), endedSubscription),
    ...[5119, 5137, 509].map((serviceId, index) => past(10480, serviceId, 45 + index * 60, endedSubscription)),
    past(10481, 5135, 70, endedSubscription),
  ];
};
