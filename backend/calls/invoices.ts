import type { Booking } from "../data/bookings.ts";
import { findCompany, isNipValid } from "../data/companies.ts";
import { invoiceShape } from "../data/payments.ts";
import { nothing } from "../http/answers.ts";
import { dateTime, integer, oneOf, optional, record, text } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { findUpcoming } from "./ownBookings.ts";
import { payAtFacility } from "./planBooking.ts";

const checkNip = (nip: string) => {
  if (!isNipValid(nip)) throw new Refusal(400, "Ten numer NIP jest nieprawidłowy. Sprawdź, czy nie ma w nim pomyłki.");
};

type VisitDetails = { startTime: Date; subClinicId?: number; serviceId: number; personnelId?: number };

/**
 * Whoever saves an invoice sends the visit along, which the real backend would take over. What its record never told
 * can't come back.
 */
const isSameVisit = ({ startTime, subClinic, services, personnel, unnoted = [] }: Booking, visit: VisitDetails) =>
  visit.startTime.getTime() === Date.parse(startTime) &&
  (unnoted.includes("subClinic") || visit.subClinicId === subClinic.id) &&
  visit.serviceId === services[0]?.id &&
  (unnoted.includes("personnel") || visit.personnelId === personnel.id);

export const invoiceCalls = [
  /** The register of companies. */
  patientCall("GET", "/GUS", ({ query }) => {
    const { nip } = query({ nip: text });
    checkNip(nip);
    const company = findCompany(nip);
    return company ?? { message: "Nie znaleźliśmy firmy o tym numerze NIP." };
  }),

  /** Keeps what stands on the invoice; a visit that can only be paid at the facility needs nothing more. */
  patientCall("PUT", "/Bookings", ({ backend, user, body }) => {
    const { id, pamentMethod, invoice, ...visit } = body({
      id: integer,
      startTime: dateTime,
      endTime: dateTime,
      subClinicId: optional(integer),
      phoneToContact: optional(text),
      pamentMethod: oneOf("Free", "Online", "OnlineOrStationary", "Stationary"),
      invoice: record(invoiceShape),
      serviceId: integer,
      personnelId: optional(integer),
    });
    const booking = findUpcoming(backend, user, id);
    if (!isSameVisit(booking, visit)) throw new Refusal(400, "Te dane nie pasują do wizyty.");
    if (invoice.nip) checkNip(invoice.nip);
    backend.data.invoices.set(id, invoice);
    if (booking.bookingStatus === "Cart" && booking.paymentMethod === "Stationary" && pamentMethod === "Stationary") {
      payAtFacility(backend, booking);
    }
    return nothing();
  }),
];
