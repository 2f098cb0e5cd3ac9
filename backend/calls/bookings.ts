import type { Backend } from "../Backend.ts";
import type { Account } from "../data/accounts.ts";
import { type Booking, settleBookings } from "../data/bookings.ts";
import { services } from "../data/catalogue/services.ts";
import { profilesOf } from "../data/findAccounts.ts";
import { integer, integerText, oneOf, optional } from "../http/checks.ts";
import { pageOf, paging } from "../http/paging.ts";
import { patientCall } from "../http/route.ts";

const HALF_A_YEAR = 182 * 24 * 3600 * 1000;

/** The visits of the user and the children: the planned ones earliest first, past ones newest first. */
const bookingsOf = ({ data }: Backend, user: Account): Booking[] => {
  data.bookings = settleBookings(data.bookings);
  const ids = profilesOf(user).map(({ id }) => id);
  const isPast = ({ bookingStatus }: Booking) => Number(bookingStatus === "Archived");
  return data.bookings
    .filter(({ person }) => ids.includes(person.id))
    .sort((one, other) => {
      const order = one.startTime.localeCompare(other.startTime);
      return isPast(one) - isPast(other) || (isPast(one) ? -order : order);
    });
};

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
    const matches = bookingsOf(backend, user).filter(
      ({ id, bookingStatus, archivalType, person, personnel }) =>
        (wanted.id ?? id) === id &&
        (wanted.status ?? bookingStatus) === bookingStatus &&
        (wanted.userId ?? person.id) === person.id &&
        (wanted.personnelId ?? personnel.id) === personnel.id &&
        // "None" asks for all past visits.
        (!wanted.archivalType || wanted.archivalType === "None" || wanted.archivalType === archivalType),
    );
    return pageOf(matches, wanted);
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

  patientCall("GET", "/booking/v1/trends", ({ backend, user }) => {
    const visits = bookingsOf(backend, user);
    const recent = [...new Set(visits.map(({ services: [service] }) => service?.id ?? 0))];
    return {
      mostPopular: services.map(({ id }, index) => ({ count: Math.round(25_000 / (index + 1)), serviceId: id })),
      trending: services.map(({ id }) => id),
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
