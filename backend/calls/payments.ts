import { randomUUID } from "node:crypto";
import { deployment } from "../../app/core/config/deployment.ts";
import type { Backend } from "../Backend.ts";
import { type Booking, isCalledOff, isPaymentMade } from "../data/bookings.ts";
import { placeOf, takeSlot } from "../data/takenSlots.ts";
import { html, redirect } from "../http/answers.ts";
import { oneOf, optional, text } from "../http/checks.ts";
import { openCall } from "../http/route.ts";
import { page } from "../pages/page.ts";
import { paymentPage } from "../pages/paymentPage.ts";
import { letTimePass } from "./ownBookings.ts";

const operatorAddress = ({ address }: Backend, id = "") => `${address}/payment-operator/${id}`;

/**
 * Gives a visit in the cart its page with the operator, whose address is told a moment after the visit itself. An earlier
 * page of the same visit no longer works.
 */
export const openPayment = (backend: Backend, booking: Booking) => {
  const { id: bookingId } = booking;
  const { payments } = backend.data;
  for (const [id, payment] of payments) if (payment.bookingId === bookingId) payments.delete(id);
  const id = randomUUID();
  payments.set(id, { bookingId, appAddress: "" });
  booking.linkToPay = operatorAddress(backend, id);
  booking.unnoted = ["linkToPay"];
};

const nothingToPay = () =>
  html(page("Nie ma za co płacić", "<p>Ta wizyta jest już opłacona albo jej rezerwacja wygasła.</p>"), 404);

/** The payment with its visit, as long as that can still be paid. */
const findOpen = (backend: Backend, id = "") => {
  letTimePass(backend);
  const payment = backend.data.payments.get(id);
  const booking = backend.data.bookings.find((candidate) => candidate.id === payment?.bookingId);
  return payment && booking?.bookingStatus === "Cart" && !isPaymentMade(booking) && !isCalledOff(booking)
    ? { payment, booking }
    : undefined;
};

/** What can come of a visit to the operator, and the marker by which the phone knows it from the next address. */
const outcomes = {
  pay: { marker: "Success", status: "Verification", confirmedAfter: 0 },
  transfer: { marker: "Pending", status: "Verification", confirmedAfter: 20_000 },
  refuse: { marker: "Failed", status: "Rejected" },
  giveUp: { marker: "GivenUp", status: "NotInitiated" },
} as const;

/** It leads back whoever has paid and whoever hasn't, and doesn't say which. Many banks take a form for it. */
const wayBack = (query = "") =>
  `<form action="https://${deployment.portalHost}/${query}" method="post"><button>Wróć do ZEL</button></form>`;

const endings = {
  Success: ["Zapłacono", wayBack()],
  Pending: ["Czekamy na bank", "<p>Damy znać, gdy płatność dotrze.</p>"],
  Failed: ["Płatność odrzucona", "<p>Wróć do aplikacji i spróbuj jeszcze raz.</p>"],
  GivenUp: ["Przerwano", `<p>Nic nie zapłacono.</p>${wayBack("?error=501")}`],
} as const;

export const paymentCalls = [
  openCall("GET", "/payment-operator/:id", ({ backend, params, cameFrom }) => {
    const open = findOpen(backend, params.id);
    if (!open) return nothingToPay();
    open.payment.appAddress = cameFrom;
    open.booking.onlinePayStatus = "Initiated";
    return html(paymentPage(`${operatorAddress(backend, params.id)}/decision`, open.booking));
  }),

  openCall("GET", "/payment-operator/:id/decision", ({ backend, params, query }) => {
    const { decision, framed } = query({
      decision: oneOf("pay", "transfer", "refuse", "giveUp"),
      framed: optional(text),
    });
    const open = findOpen(backend, params.id);
    if (!open) return nothingToPay();
    const { payment, booking } = open;
    const outcome = outcomes[decision];
    booking.onlinePayStatus = outcome.status;
    if ("confirmedAfter" in outcome) {
      takeSlot(backend.data, placeOf(booking));
      payment.confirmedAt = Date.now() + outcome.confirmedAfter;
      letTimePass(backend);
    }
    // The web version gave its own tab away and gets it back; a phone watches the addresses of a frame.
    if (framed || !payment.appAddress) {
      return redirect(`${operatorAddress(backend, params.id)}/end?payment_status=${outcome.marker}`);
    }
    const screen = "confirmedAfter" in outcome ? "ScheduleResult?payOnline=true" : "ScheduleCart";
    return redirect(`${payment.appAddress}/${screen}`);
  }),

  openCall("GET", "/payment-operator/:id/end", ({ query }) => {
    const { payment_status: status } = query({ payment_status: oneOf("Success", "Pending", "Failed", "GivenUp") });
    const [title, content] = endings[status];
    return html(page(title, content));
  }),
];
