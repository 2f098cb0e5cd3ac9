import { within } from "app/core/helpers/timing";
import { whileHere } from "app/core/helpers/whileHere";

/** In milliseconds. */
const PATIENCE = 4000;

/** Nobody waits longer to read what has become of a visit. Gives nothing if the answer is late. */
export const waitBriefly = <Answer>(answer: Promise<Answer>) => whileHere(within(PATIENCE, answer));
