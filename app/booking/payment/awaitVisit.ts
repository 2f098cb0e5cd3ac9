import { bookingsApi } from "app/api/bookingsApi";
import type { Booking } from "app/core/entities/booking";
import { delay } from "app/core/helpers/timing";

const TRIES = 5;
const PAUSE = 1000;

/** The visit once it is ready: what the payment operator knows reaches the backend a moment later. */
export const awaitVisit = async (
  id: number,
  isReady: (visit: Booking) => boolean,
  triesLeft = TRIES,
): Promise<Booking | undefined> => {
  const visit = await bookingsApi.lookUpBooking(id);
  if (visit && isReady(visit)) return visit;
  if (triesLeft === 1) return undefined;
  await delay(PAUSE);
  return awaitVisit(id, isReady, triesLeft - 1);
};
