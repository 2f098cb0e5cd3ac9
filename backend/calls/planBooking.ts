import type { Backend } from "../Backend.ts";
import type { Booking } from "../data/bookings.ts";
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
};
