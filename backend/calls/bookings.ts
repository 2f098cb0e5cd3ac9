import { adviceAfter } from "../data/advice.ts";
import { toAnswer } from "../data/bookings.ts";
import { bookingCounts } from "../data/catalogue/bookingCounts.ts";
import { integer, integerText, oneOf, optional } from "../http/checks.ts";
import { pageOf, paging } from "../http/paging.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { bookingsOf } from "./ownBookings.ts";
import { surveyOf } from "./surveys.ts";

const HALF_A_YEAR = 182 * 24 * 3600 * 1000;

export const bookingCalls = [
  patientCall("GET", "/Bookings", ({ backend, user, query }) => {
    const wanted = query({
      ...paging,
      id: optional(integerText),
      status: optional(oneOf("Cart", "Planned", "Archived")),
      userId: optional(integerText),
      archivalType: optional(oneOf("None", "Realized", "Unrealized")),
      personnelId: optional(integerText),
    });
    if (wanted.status === "Cart" && wanted.userId) throw new Refusal(400, "Koszyk jest wspólny dla wszystkich kont.");
    const matches = bookingsOf(backend, user).filter(
      ({ id, bookingStatus, archivalType, isCancelled, person, personnel }) =>
        (wanted.id ?? id) === id &&
        (wanted.status ?? bookingStatus) === bookingStatus &&
        (wanted.userId ?? person.id) === person.id &&
        (wanted.personnelId ?? personnel.id) === personnel.id &&
        // "None" asks for all past visits.
        (!wanted.archivalType || wanted.archivalType === "None" || wanted.archivalType === archivalType) &&
        (wanted.id === id || !isCancelled || archivalType !== "None"),
    );
    if (wanted.id !== undefined && matches.length === 0) throw new Refusal(404, "Nie ma takiej wizyty.");
    const answer = pageOf(
      matches.map((booking) => ({ ...toAnswer(booking), survey: surveyOf(backend, booking) })),
      wanted,
    );
    // By the next look it is known.
    for (const booking of matches) booking.unnoted = booking.unnoted?.filter((name) => name !== "linkToPay");
    return answer;
  }),

  patientCall("POST", "/MarkPresence", ({ backend, user, body }) => {
    const { bookingId } = body({ bookingId: integer });
    const booking = bookingsOf(backend, user).find(({ id }) => id === bookingId);
    if (booking?.bookingStatus !== "Planned" || booking.markPresenceBlocked) {
      return { error: true, message: "Tej wizyty nie można potwierdzić w aplikacji. Zgłoś się do recepcji." };
    }
    booking.present = true;
    return {};
  }),

  /** What the doctor told the patient to do after the visit. */
  patientCall("GET", "/Advice", ({ backend, user, query }) => {
    const { bookingId } = query({ bookingId: integerText });
    const booking = bookingsOf(backend, user).find(({ id }) => id === bookingId);
    return { advice: booking ? adviceAfter(booking) : "" };
  }),

  patientCall("GET", "/booking/v1/trends", ({ backend, user }) => {
    const visits = bookingsOf(backend, user);
    const recent = [...new Set(visits.map(({ services: [service] }) => service?.id ?? 0))];
    return {
      mostPopular: bookingCounts,
      trending: bookingCounts.map(({ serviceId }) => serviceId),
      userRecent: recent.map((serviceId) => ({
        serviceId,
        dates: visits.filter(({ services: [service] }) => service?.id === serviceId).map(({ startTime }) => startTime),
      })),
    };
  }),

  /** Services that a person used to come for, but not for half a year. */
  patientCall("GET", "/booking/v1/recommendations", ({ backend, user }) => {
    const seen = new Set<string>();
    return bookingsOf(backend, user)
      .sort((one, other) => other.startTime.localeCompare(one.startTime))
      .flatMap(({ person, services: [service], startTime, archivalType }) => {
        const key = `${person.id}/${service?.id}`;
        if (!service || seen.has(key)) return [];
        seen.add(key);
        const isDue = archivalType === "Realized" && Date.parse(startTime) + HALF_A_YEAR < Date.now();
        return isDue && service.serviceMethod === "Consultations"
          ? [{ serviceName: service.name, serviceId: service.id, userId: String(person.id), lastVisitDate: startTime }]
          : [];
      })
      .slice(0, 3);
  }),
];
