import { saveHandover, takeHandover } from "app/platform/handover";

const KEY = "zelLoginNodeDeparture";

/** Longer than anybody needs at the node. */
const LONGEST_ABSENCE = 60 * 60 * 1000;

/** The web version leaves its tab to the node. What leads back is a mere address, which anybody could send in a link. */
export const rememberDeparture = () => saveHandover(KEY, { at: Date.now() });

/** Whether this browser has set out to sign in, and comes back for the first time. */
export const isReturn = async () => {
  const departure = await takeHandover<{ at: number }>(KEY);
  return departure !== null && Date.now() - departure.at < LONGEST_ABSENCE;
};
