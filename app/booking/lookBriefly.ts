import { bookingsApi } from "app/api/bookingsApi";
import { within } from "app/core/helpers/timing";
import { whileHere } from "app/core/helpers/whileHere";

/** Nobody waits longer to read what has become of a visit. */
const PATIENCE = 4000;

/** As `lookUpBooking`, for a visit that has just been booked or moved. */
export const lookBriefly = (id: number) => whileHere(within(PATIENCE, bookingsApi.lookUpBooking(id)));
