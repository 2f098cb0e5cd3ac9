import { type Booking, totalOf } from "../data/bookings.ts";
import { escapeHtml, page, WHERE_SHOWN } from "./page.ts";

const price = (booking: Booking) => `${totalOf(booking).toFixed(2).replace(".", ",")} zł`;

/** Stands for the payment operator: pay, pay in a way that takes a while, be refused, or give up. */
export const paymentPage = (address: string, booking: Booking) =>
  page(
    "Płatność online",
    `<p>${escapeHtml(booking.services.map(({ name }) => name).join(", "))}<br><strong>${price(booking)}</strong></p>
<form action="${escapeHtml(address)}" method="get">
${WHERE_SHOWN}
<button name="decision" value="pay">Płacę kartą</button>
<button name="decision" value="transfer">Płacę przelewem (potrwa chwilę)</button>
<button class="quiet" name="decision" value="refuse">Bank odrzuca płatność</button>
<button class="quiet" name="decision" value="giveUp">Rezygnuję</button>
</form>`,
  );
