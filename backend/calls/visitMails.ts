import type { Backend } from "../Backend.ts";
import { type Booking, isRemote } from "../data/bookings.ts";
import { titledName } from "../data/catalogue/personnel.ts";
import { findByPerson } from "../data/findAccounts.ts";

const SUBJECTS = {
  visitBooked: "Wizyta umówiona",
  visitMoved: "Nowy termin wizyty",
  visitCancelled: "Wizyta odwołana",
};

const polishTime = new Intl.DateTimeFormat("pl", { dateStyle: "full", timeStyle: "short", timeZone: "Europe/Warsaw" });

const placeOf = ({ services: [service], facility: { name, address }, phoneToContact }: Booking) => {
  if (service && isRemote(service)) return phoneToContact ? `Lekarz zadzwoni: ${phoneToContact}` : "Wizyta zdalna";
  return `${name}, ${address.street} ${address.local1}, ${address.city}`;
};

/** Confirms to the owner of the account what has become of a visit; `remark` says what follows from it. */
export const mailVisit = (
  { data, mailbox }: Backend,
  booking: Booking,
  kind: keyof typeof SUBJECTS,
  remark?: string,
) => {
  const owner = findByPerson(data, booking.person.id);
  if (!owner) return;
  const invoice = data.invoices.get(booking.id);
  mailbox.send({
    channel: "email",
    kind,
    to: owner.profile.email,
    subject: SUBJECTS[kind],
    text: [
      `Dzień dobry, ${owner.profile.firstName}!`,
      booking.services.map(({ name }) => name).join(", "),
      polishTime.format(new Date(booking.startTime)),
      titledName(booking.personnel),
      placeOf(booking),
      remark,
      invoice && `Faktura: ${invoice.name || `${invoice.firstName} ${invoice.lastName}`}`,
    ]
      .filter(Boolean)
      .join("\n"),
  });
};
