import type { Backend } from "../Backend.ts";
import type { Account } from "../data/accounts.ts";
import { isRemote } from "../data/bookings.ts";
import { findService, type Service, services } from "../data/catalogue/services.ts";
import { profilesOf } from "../data/findAccounts.ts";
import { nothing } from "../http/answers.ts";
import { integer, integerText, optional } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { bookingsOf } from "./ownBookings.ts";

/** Here a doctor wants to have seen a patient before the first talk from afar. */
const SEEN_IN_PERSON = ["Dermatologia", "Okulistyka"];

const findPersonId = (user: Account, userId = user.profile.id) => {
  if (!profilesOf(user).some(({ id }) => id === userId)) throw new Refusal(403, "To nie jest Twoje konto.");
  return userId;
};

/** The visit at a facility that has to come first, if there is one. */
const findFirstVisit = (backend: Backend, user: Account, service: Service, personId: number) => {
  if (!isRemote(service) || !SEEN_IN_PERSON.includes(service.speciality)) return undefined;
  const inPerson = services.filter((other) => other.speciality === service.speciality && !isRemote(other));
  const wasSeen = bookingsOf(backend, user).some(
    (booking) =>
      booking.person.id === personId &&
      booking.archivalType === "Realized" &&
      booking.services.some(({ id }) => inPerson.some((other) => other.id === id)),
  );
  return wasSeen
    ? undefined
    : inPerson.find(({ serviceMethod, isActive }) => serviceMethod === "Consultations" && isActive);
};

export const inPersonRequirementCalls = [
  patientCall("GET", "/Bookings/InPersonRequirement/Check", ({ backend, user, query }) => {
    const { serviceId, userId } = query({ serviceId: integerText, userId: optional(integerText) });
    const service = findService(serviceId);
    const firstVisit = service && findFirstVisit(backend, user, service, findPersonId(user, userId));
    if (!firstVisit) return { isRequiredInPerson: false };
    return {
      isRequiredInPerson: true,
      message: "Pierwsza wizyta u tego specjalisty powinna odbyć się w placówce. Lekarz musi Cię zbadać.",
      confirmButtonText: "Mimo to umów zdalnie",
      switchButtonText: "Umów w placówce",
      navigation: { screen: "FiltersSearch", params: { serviceId: firstVisit.id } },
    };
  }),

  /** Keeps count of patients who book from afar all the same. */
  patientCall("POST", "/Bookings/InPersonRequirement/Log", ({ user, body }) => {
    const { userId } = body({ serviceId: integer, userId: optional(integer) });
    findPersonId(user, userId);
    return nothing();
  }),
];
