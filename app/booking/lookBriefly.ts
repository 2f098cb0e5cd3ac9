import { bookingsApi } from "app/api/bookingsApi";
import { within } from "app/core/helpers/timing";
import { whileHere } from "app/core/helpers/whileHere";

/** Nobody waits longer to read what has become of a visit. */
const PATIENCE = 4000;

/** The visit as the backend has it right after a change; nothing where that can't be found out soon. */
export const lookBriefly = async (id: number) =>
  (await whileHere(within(PATIENCE, bookingsApi.lookUpBooking(id)))) ?? undefined;
