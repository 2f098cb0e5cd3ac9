import type { Backend } from "../Backend.ts";
import { isCalledOff } from "../data/bookings.ts";
import type { InternalReferral } from "../data/records/referrals.ts";
import { integerText, oneOf, optional } from "../http/checks.ts";
import { pageOf, paging } from "../http/paging.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { letTimePass } from "./ownBookings.ts";
import { chooseMedicalOwners } from "./ownRecords.ts";

/** A visit that was cancelled, or left the cart unpaid, gives its referral back. */
const isUsed = ({ data }: Backend, { usedFor }: InternalReferral) =>
  data.bookings.some((booking) => booking.id === usedFor && !isCalledOff(booking));

/** The referral that a new visit is booked with, as long as it covers just that visit. */
export const findOpenReferral = (backend: Backend, id: number, visit: { personId: number; serviceId: number }) => {
  const referral = backend.data.internalReferrals.find((candidate) => candidate.id === id);
  if (referral?.person.id !== visit.personId || referral.bookingServiceId !== visit.serviceId) {
    throw new Refusal(403, "To skierowanie nie obejmuje tej wizyty.");
  }
  if (isUsed(backend, referral)) throw new Refusal(409, "To skierowanie jest już wykorzystane.");
  return referral;
};

export const referralCalls = [
  patientCall("GET", "/Referrals", ({ backend, user, query }) => {
    const wanted = query({ ...paging, userId: optional(integerText), bookingId: optional(integerText) });
    const owners = chooseMedicalOwners(user, wanted.userId);
    const matches = backend.data.externalReferrals.filter(
      (referral) =>
        owners.includes(referral.user.id) && (wanted.bookingId ?? referral.bookingId) === referral.bookingId,
    );
    return pageOf(matches, wanted);
  }),

  patientCall("GET", "/ReferralsInternal", ({ backend, user, query }) => {
    const { userId, category } = query({ userId: optional(integerText), category: oneOf("APPOINTABLE", "USED") });
    const owners = chooseMedicalOwners(user, userId);
    letTimePass(backend);
    const areUsed = category === "USED";
    const results = backend.data.internalReferrals
      .filter((one) => owners.includes(one.person.id) && isUsed(backend, one) === areUsed)
      .map(({ usedFor, ...referral }) => (areUsed ? { ...referral, bookingServiceId: null } : referral));
    return { results };
  }),
];
