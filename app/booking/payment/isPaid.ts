import { bookingsApi } from "app/api/bookingsApi";
import { isPaymentMade } from "app/core/helpers/bookingStatus";
import { delay } from "app/core/helpers/timing";

/** The operator's word can reach the patient before it reaches the backend. */
const TRIES = 5;
const PAUSE = 1000;

/** Whether a visit is paid by the backend's word, which no address can stand for. */
export const isPaid = async (bookingId: number, triesLeft = TRIES): Promise<boolean> => {
  const booking = await bookingsApi.lookUpBooking(bookingId);
  if (booking && isPaymentMade(booking)) return true;
  if (triesLeft === 1) return false;
  await delay(PAUSE);
  return isPaid(bookingId, triesLeft - 1);
};
