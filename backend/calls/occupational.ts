import { toPolishClock } from "../../app/core/helpers/polishTime.ts";
import type { Backend } from "../Backend.ts";
import type { Account } from "../data/accounts.ts";
import { isCalledOff, toBookedService } from "../data/bookings.ts";
import { SELF_PAYMENT_ID } from "../data/catalogue/contracts.ts";
import { offers } from "../data/catalogue/personnel.ts";
import { findService, OCCUPATIONAL_SERVICE_ID } from "../data/catalogue/services.ts";
import type { Slot } from "../data/catalogue/slots.ts";
import { findSubClinics, subClinics } from "../data/catalogue/subClinics.ts";
import { findCompany, isNipValid } from "../data/companies.ts";
import type { Data } from "../data/createData.ts";
import { exposures, isEmployer, isExposure, type OccupationalReferral, servicesFor } from "../data/occupational.ts";
import { findSlot, takeSlot } from "../data/takenSlots.ts";
import { nothing } from "../http/answers.ts";
import { dateTime, filledText, flag, integer, integerText, listOf, matching, oneOf, optional } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { book, chooseSlot } from "./bookingChanges.ts";
import { letTimePass } from "./ownBookings.ts";
import { earliestFirst, findSlots, times } from "./slots.ts";
import { resolveChoices } from "./visitSearch.ts";

const LABORATORY_SERVICE_ID = 5905;

/** This list has no pages. */
const LIMIT = 150;
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const LENGTH_OF_TEST = 20 * MINUTE;
const VALID_DAYS = 92;

const day = matching(/^\d{4}-\d\d-\d\d$/, "data jako RRRR-MM-DD");

const refusal = (message: string) => ({ error: true, message });

const findEmployer = (nip: string) => {
  const company = findCompany(nip);
  return company && isEmployer(company) ? company : undefined;
};

/** An examination that was cancelled, or left the cart unpaid, gives its referral back. */
const openReferrals = (backend: Backend, user: Account) => {
  letTimePass(backend);
  const { bookings, occupationalReferrals } = backend.data;
  const isUsed = ({ usedFor }: OccupationalReferral) =>
    bookings.some((booking) => booking.id === usedFor && !isCalledOff(booking));
  return occupationalReferrals.filter((one) => one.personId === user.profile.id && !isUsed(one));
};

const dayOf = (start: number) => Math.floor(toPolishClock(new Date(start)).getTime() / DAY);

const isWeekend = (dayNumber: number) => [0, 6].includes(new Date(dayNumber * DAY).getUTCDay());

const workingDayBefore = (start: number) => {
  let before = dayOf(start) - 1;
  while (isWeekend(before)) before -= 1;
  return before;
};

/** Tells whether blood can be drawn there on the last working day before the examination. */
const laboratoryDays = (data: Data) => {
  const laboratory = findService(LABORATORY_SERVICE_ID);
  const places = laboratory ? findSubClinics(laboratory, ["Prv"], {}) : [];
  const selfPayment = { id: SELF_PAYMENT_ID, type: "Prv", name: "" } as const;
  const keyOf = (slot: Slot, dayNumber: number) => `${slot.subClinic.facility.id}/${dayNumber}`;
  const free = findSlots(data, places, [selfPayment], { startDate: new Date() });
  const days = new Set(free.map((slot) => keyOf(slot, dayOf(slot.start))));
  return (slot: Slot) => days.has(keyOf(slot, workingDayBefore(slot.start)));
};

/** The doctor's examination, then the tests that the factors call for, one after another in the same place. */
const planOf = ({ subClinic: { doctor, facility }, start }: Slot, { exposuresIds }: OccupationalReferral) =>
  [OCCUPATIONAL_SERVICE_ID, ...servicesFor(exposuresIds)].flatMap((serviceId, index) => {
    const service = findService(serviceId);
    if (!service) return [];
    const tester = subClinics.find((other) => other.facility === facility && offers(other.doctor, service))?.doctor;
    const { id, degree, firstName, lastName } = (index > 0 && tester) || doctor;
    const time = new Date(start + index * LENGTH_OF_TEST).toISOString();
    return { service, time, personnel: { id, degree, firstName, lastName } };
  });

const toVisitOption = (slot: Slot, referral: OccupationalReferral) => {
  const { id, name, address } = slot.subClinic.facility;
  return {
    uuid: `${slot.subClinic.id}-${slot.start}`,
    slotStart: new Date(slot.start).toISOString(),
    facility: { id, name, address },
    schedules: planOf(slot, referral).map(({ service, time, personnel }) => ({
      name: service.name,
      price: service.price,
      time,
      personnel,
    })),
  };
};

export const occupationalCalls = [
  patientCall("POST", "/OccupationalMedicine/Employer/Validate", ({ body }) => {
    const { nip } = body({ nip: filledText });
    if (!isNipValid(nip)) return refusal("Ten numer NIP jest nieprawidłowy. Sprawdź, czy nie ma w nim pomyłki.");
    const employer = findEmployer(nip);
    if (!employer) return refusal("Ten pracodawca nie ma z nami umowy na badania medycyny pracy. Zapytaj w kadrach.");
    return { employer: { name: employer.name } };
  }),

  patientCall("GET", "/OccupationalMedicine/Dictionaries/Exposures", ({ query }) => {
    query({});
    return { results: exposures };
  }),

  patientCall("GET", "/OccupationalMedicine/Referrals", ({ backend, user, query }) => {
    query({});
    return {
      results: openReferrals(backend, user).map(({ id, issueDate, referringCompany, workPosition }) => ({
        id,
        issueDate,
        referringCompany,
        workPosition,
      })),
    };
  }),

  patientCall("POST", "/OccupationalMedicine/Referrals", ({ backend, user, body }) => {
    const { nip, exposuresIds, issueDate, workPosition } = body({
      exposuresIds: listOf(integer),
      hasSanitaryExaminationReferral: flag,
      hasStoolResultsForCarrier: flag,
      issueDate: day,
      nip: filledText,
      type: oneOf("Preliminary", "Periodic"),
      workPosition: filledText,
    });
    const employer = findEmployer(nip);
    if (!employer) throw new Refusal(400, "Nie znamy pracodawcy o tym numerze NIP.");
    if (exposuresIds.length === 0 || !exposuresIds.every(isExposure)) {
      throw new Refusal(400, "Nieprawidłowe żądanie: exposuresIds, czynniki ze słownika");
    }
    const age = Date.now() - Date.parse(issueDate);
    if (age < -DAY || age > (VALID_DAYS + 1) * DAY) {
      throw new Refusal(400, "To skierowanie straciło ważność. Poproś pracodawcę o nowe.");
    }
    const id = backend.data.nextId++;
    backend.data.occupationalReferrals.unshift({
      id,
      personId: user.profile.id,
      issueDate,
      referringCompany: employer.name,
      workPosition,
      exposuresIds,
    });
    return { id };
  }),

  /** Free dates for the examinations that a referral asks for. */
  patientCall("GET", "/OccupationalMedicine/GetScheduler", ({ backend, user, query }) => {
    const wanted = query({
      ...times,
      startDate: optional(dateTime),
      referralId: integerText,
      contractId: optional(integerText),
      localizationId: optional(integerText),
      facilityId: optional(integerText),
    });
    const referral = openReferrals(backend, user).find(({ id }) => id === wanted.referralId);
    if (!referral) return refusal("To skierowanie jest już wykorzystane albo straciło ważność.");
    const { contracts, subClinics: places } = resolveChoices(user, {
      serviceId: OCCUPATIONAL_SERVICE_ID,
      contractIds: [wanted.contractId ?? SELF_PAYMENT_ID],
      localizationId: wanted.localizationId === undefined ? [] : [wanted.localizationId],
      facilityId: wanted.facilityId === undefined ? [] : [wanted.facilityId],
    });
    const startDate = wanted.startDate ?? new Date();
    const found = findSlots(backend.data, places, contracts, { ...wanted, startDate });
    const offered = earliestFirst(found.filter(laboratoryDays(backend.data))).slice(0, LIMIT);
    return { results: offered.map((slot) => toVisitOption(slot, referral)) };
  }),

  patientCall("POST", "/OccupationalMedicine/Bookings", ({ backend, user, body }) => {
    const { referralId, uuid } = body({
      referralId: integer,
      uuid: matching(/^\d+-\d+$/, "uuid z listy terminów"),
    });
    const referral = openReferrals(backend, user).find(({ id }) => id === referralId);
    if (!referral) return refusal("To skierowanie jest już wykorzystane albo straciło ważność.");
    const [subClinicId, start] = uuid.split("-").map(Number) as [number, number];
    const slot = findSlot({ subClinicId, startTime: new Date(start).toISOString() });
    const choice =
      slot &&
      chooseSlot(backend, user, {
        subClinicId,
        startTime: new Date(slot.start),
        endTime: new Date(slot.end),
        serviceId: OCCUPATIONAL_SERVICE_ID,
        contractId: SELF_PAYMENT_ID,
        personnelId: undefined,
        phoneToContact: undefined,
      });
    if (!choice) return refusal("Ktoś właśnie zajął ten termin badania. Wybierz inny.");
    const { id: personId, phone } = user.profile;
    const booking = book(backend, choice, { id: backend.data.nextId++, personId, phone });
    const parts = planOf(choice.slot, referral);
    booking.services = parts.map(({ service, time }) => toBookedService(service, service.price, time));
    // It belongs to the laboratory's appointment, which mustn't be left alone when a reservation runs out.
    booking.autoCancelTime = 0;
    takeSlot(backend.data, choice.slot);
    referral.usedFor = booking.id;
    return nothing();
  }),
];
