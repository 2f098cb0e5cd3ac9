import { deployment } from "../../app/core/config/deployment.ts";
import type { Backend } from "../Backend.ts";
import type { Account } from "../data/accounts.ts";
import { type Booking, createBooking, hasExpired, isPaymentMade, reservationEnd, totalOf } from "../data/bookings.ts";
import { SELF_PAYMENT_ID } from "../data/catalogue/contracts.ts";
import { findSlot, freeSlot, isFree, placeOf, takeSlot } from "../data/takenSlots.ts";
import { Answer, nothing } from "../http/answers.ts";
import {
  type Checked,
  dateTime,
  integer,
  integerText,
  matching,
  oneOf,
  optional,
  partial,
  phoneNumber,
  text,
} from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { bookingsOf, findUpcoming } from "./ownBookings.ts";
import { openPayment } from "./payments.ts";
import { AT_FACILITY, payAtFacility, plan } from "./planBooking.ts";
import { findOpenReferral } from "./referrals.ts";
import { pays } from "./slots.ts";
import { mailVisit } from "./visitMails.ts";
import { resolveChoices } from "./visitSearch.ts";

// The app compares these two messages word for word.
const SLOT_GONE = `Nie możemy umówić wizyty w podanym terminie - skontaktuj się z infolinią ${deployment.infolineNumber}`;
const NOT_BOOKABLE = `Błąd przy umawianiu wizyty - skontaktuj się z infolinią ${deployment.infolineNumber}`;

const HOUR = 3_600_000;
const LAST_CHANGE = 6 * HOUR;
const LAST_REFUND = 24 * HOUR;

const contactPhone = matching(/^(\d{9})?$/, "9 cyfr");

/** How the app names the slot that it wants, for a new visit and for a moved one. */
const wantedSlot = {
  subClinicId: integer,
  startTime: dateTime,
  endTime: dateTime,
  serviceId: integer,
  personnelId: optional(integer),
  phoneToContact: optional(contactPhone),
};

type Wanted = Checked<typeof wantedSlot> & { contractId: number; userId?: number };

/** The slot with the service and the payer that it is booked for; nothing when somebody else has it. */
export const chooseSlot = ({ data }: Backend, user: Account, wanted: Wanted) => {
  const slot = findSlot({ subClinicId: wanted.subClinicId, startTime: wanted.startTime.toISOString() });
  if (slot && data.rivals > 0) {
    data.rivals -= 1;
    takeSlot(data, slot);
  }
  if (!slot || slot.start <= Date.now() || !isFree(data, slot)) return undefined;
  const { serviceId, userId, contractId, personnelId, endTime } = wanted;
  const { service, contracts, subClinics } = resolveChoices(user, { serviceId, userId, contractIds: [contractId] });
  const contract = contracts.find((candidate) => pays(candidate, slot));
  const { doctor } = slot.subClinic;
  const isAsOffered = slot.end === endTime.getTime() && (personnelId ?? doctor.id) === doctor.id;
  if (!contract || !isAsOffered || !subClinics.includes(slot.subClinic)) throw new Refusal(400, NOT_BOOKABLE);
  return { slot, service, contract };
};

type Choice = NonNullable<ReturnType<typeof chooseSlot>>;
type Patient = { id: number; personId: number; phone: string };

/** Books the slot and keeps it: for good, or until the reservation in the cart runs out. */
export const book = (backend: Backend, { slot, service, contract }: Choice, patient: Patient) => {
  const { subClinic, start, end } = slot;
  const { data } = backend;
  const price = data.lapses > 0 ? service.price : undefined;
  data.lapses = Math.max(data.lapses - 1, 0);
  const booking = createBooking({ ...patient, service, subClinic, start, end, contract, price });
  if (booking.bookingStatus === "Cart") {
    openPayment(backend, booking);
    takeSlot(data, slot, reservationEnd(booking));
  } else {
    takeSlot(data, slot);
  }
  data.bookings.push(booking);
  return booking;
};

const remove = ({ data }: Backend, booking: Booking) => {
  data.bookings = data.bookings.filter(({ id }) => id !== booking.id);
};

const timeLeft = ({ startTime }: Booking) => Date.parse(startTime) - Date.now();

const isPaid = (booking: Booking) => booking.onlinePayStatus === "Paid" && totalOf(booking) > 0;

const refundOf = (booking: Booking) => {
  if (!isPaid(booking)) return "";
  return timeLeft(booking) < LAST_REFUND
    ? "Do wizyty zostało mniej niż 24 godziny, dlatego nie zwracamy płatności."
    : "Zwracamy płatność na konto, z którego przyszła.";
};

const refuseWhilePaying = ({ onlinePayStatus }: Booking) => {
  if (onlinePayStatus === "Verification") {
    throw new Refusal(400, "Czekamy na potwierdzenie płatności za tę wizytę. Spróbuj ponownie za kilka minut.");
  }
};

const move = (backend: Backend, user: Account, booking: Booking, wanted: Checked<typeof wantedSlot>) => {
  refuseWhilePaying(booking);
  if (timeLeft(booking) < LAST_CHANGE) {
    throw new Refusal(400, "Termin wizyty można zmienić najpóźniej 6 godzin przed jej rozpoczęciem.");
  }
  const { id, person, contract, phoneToContact, services } = booking;
  if (services[0]?.id !== wanted.serviceId) throw new Refusal(400, NOT_BOOKABLE);
  const choice = chooseSlot(backend, user, { ...wanted, contractId: contract.id, userId: person.id });
  if (!choice) return new Answer(409, SLOT_GONE, "text/plain; charset=utf-8");
  freeSlot(backend.data, placeOf(booking));
  remove(backend, booking);
  const moved = book(backend, choice, { id, personId: person.id, phone: wanted.phoneToContact || phoneToContact });
  if (booking.choosenPaymentMethod === "Stationary") plan(backend, moved, AT_FACILITY);
  const refund = "Zwracamy poprzednią płatność. Opłać nowy termin w ciągu 15 minut.";
  mailVisit(backend, moved, "visitMoved", isPaid(booking) ? refund : "");
  return nothing();
};

export const bookingChangeCalls = [
  patientCall("POST", "/booking/v1/bookings", ({ backend, user, body }) => {
    const given = body({
      ...wantedSlot,
      contractId: optional(integer),
      referral: oneOf(""),
      userId: optional(integer),
      serviceMethod: text,
      serviceGroup: text,
      referralInternalId: optional(integer),
    });
    const choice = chooseSlot(backend, user, { ...given, contractId: given.contractId ?? SELF_PAYMENT_ID });
    if (!choice) throw new Refusal(500, SLOT_GONE);
    const { serviceMethod, serviceGroup } = choice.service;
    if (given.serviceMethod !== serviceMethod || given.serviceGroup !== serviceGroup) {
      throw new Refusal(
        400,
        `Nieprawidłowe żądanie: usługa ma serviceMethod ${serviceMethod}, serviceGroup ${serviceGroup}`,
      );
    }
    const personId = given.userId ?? user.profile.id;
    const referral =
      given.referralInternalId === undefined
        ? undefined
        : findOpenReferral(backend, given.referralInternalId, { personId, serviceId: given.serviceId });
    const booking = book(backend, choice, {
      id: backend.data.nextId++,
      personId,
      phone: given.phoneToContact ?? "",
    });
    if (referral) referral.usedFor = booking.id;
    if (booking.bookingStatus === "Planned") mailVisit(backend, booking, "visitBooked");
    return { id: booking.id };
  }),

  /** One of three changes, told apart by the fields that come along. */
  patientCall("PATCH", "/booking/v1/bookings", ({ backend, user, body }) => {
    const given = body({ ...partial(wantedSlot), id: integerText, paymentMethod: optional(oneOf("Stationary")) });
    const booking = findUpcoming(backend, user, given.id);
    if (given.startTime) {
      return move(backend, user, booking, body({ ...wantedSlot, id: integerText }));
    }
    if (given.paymentMethod) {
      body({ id: integerText, paymentMethod: text });
      if (
        booking.bookingStatus !== "Cart" ||
        booking.paymentMethod !== "OnlineOrStationary" ||
        isPaymentMade(booking)
      ) {
        throw new Refusal(400, "Za tę wizytę nie można zapłacić w placówce.");
      }
      payAtFacility(backend, booking);
      return nothing();
    }
    booking.phoneToContact = body({ id: integerText, phoneToContact: phoneNumber }).phoneToContact;
    return nothing();
  }),

  patientCall("DELETE", "/booking/v1/bookings", ({ backend, user, query }) => {
    const wanted = query({ id: integerText });
    const expired = bookingsOf(backend, user).find((booking) => booking.id === wanted.id && hasExpired(booking));
    if (expired) {
      remove(backend, expired);
      return nothing();
    }
    const booking = findUpcoming(backend, user, wanted.id);
    refuseWhilePaying(booking);
    freeSlot(backend.data, placeOf(booking));
    if (booking.bookingStatus === "Planned") mailVisit(backend, booking, "visitCancelled", refundOf(booking));
    const archivalType = booking.bookingStatus === "Planned" ? "Unrealized" : "None";
    Object.assign(booking, { isCancelled: true, bookingStatus: "Archived", archivalType });
    return nothing();
  }),
];
