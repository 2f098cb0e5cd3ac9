import type { Backend } from "../Backend.ts";
import { type Booking, totalOf } from "../data/bookings.ts";
import { invoice } from "../data/records/documents.ts";
import { placeOf, takeSlot } from "../data/takenSlots.ts";
import { mailVisit } from "./visitMails.ts";

type PaymentChoice = Pick<Booking, "choosenPaymentMethod" | "onlinePayStatus">;

export const AT_FACILITY: PaymentChoice = { choosenPaymentMethod: "Stationary", onlinePayStatus: "Unpaid" };

/** Turns a visit from the cart into one that will take place. */
export const plan = ({ data }: Backend, booking: Booking, choice: PaymentChoice) => {
  Object.assign(booking, choice, { bookingStatus: "Planned", linkToPay: "" });
  takeSlot(data, placeOf(booking));
};

export const payAtFacility = (backend: Backend, booking: Booking) => {
  plan(backend, booking, AT_FACILITY);
  mailVisit(backend, booking, "visitBooked", "Zapłać za wizytę w recepcji, zanim się zacznie.");
};

export const confirmPayment = (backend: Backend, booking: Booking) => {
  plan(backend, booking, { choosenPaymentMethod: "Online", onlinePayStatus: "Paid" });
  mailVisit(backend, booking, "visitBooked", "Mamy już Twoją płatność.");
  const { data } = backend;
  const serial = data.nextId++;
  const sale = {
    personId: booking.person.id,
    date: new Date().toISOString(),
    what: booking.services[0]?.name ?? "",
    sum: totalOf(booking),
    serial,
    buyer: data.invoices.get(booking.id),
  };
  data.documents.push({ ...invoice(sale), id: serial });
};
