import {
  LOGIN_DEPARTURE_STORAGE_KEY,
  SIGNING_DOCUMENTS_STORAGE_KEY,
  STARTED_PAYMENT_STORAGE_KEY,
  USER_DATA_STORAGE_KEY,
} from "app/core/constants";
import { backendNow } from "app/core/helpers/backendTime";
import { getPageAddress, getTabId } from "app/platform/page";
import { protectedStorage } from "app/platform/protectedStorage";

/** The addresses with which somebody else's page leads back to what waits for it. */
const RETURN_PATHS = {
  [LOGIN_DEPARTURE_STORAGE_KEY]: "/wklogin",
  [USER_DATA_STORAGE_KEY]: "/verifyAccountCreation",
  [SIGNING_DOCUMENTS_STORAGE_KEY]: "/verifyDocumentSignature",
  [STARTED_PAYMENT_STORAGE_KEY]: "/ScheduleResult",
};

type HandoverKey = keyof typeof RETURN_PATHS;
/** Those of earlier versions had none of these members: they are too old. */
type Handover = { value: object; at: number; tab: string; userId?: number | null };

const KEYS = Object.keys(RETURN_PATHS) as HandoverKey[];

/** Longer than anybody needs there. */
const LONGEST_ABSENCE = 60 * 60 * 1000;

const isInTime = ({ at }: Handover) => backendNow().getTime() - at < LONGEST_ABSENCE;

const read = async (key: HandoverKey) => {
  const text = await protectedStorage.getItem(key);
  return text ? (JSON.parse(text) as Handover) : null;
};

const dropAll = (isOver: (handover: Handover, key: HandoverKey) => boolean) =>
  Promise.all(
    KEYS.map(async (key) => {
      const handover = await read(key);
      if (handover && isOver(handover, key)) await protectedStorage.removeItem(key);
    }),
  );

/**
 * The web version leaves its tab to the login node and the payment operator. What will be needed at the end of that
 * journey waits encrypted, for the person who has set out and nobody else.
 */
export const saveHandover = (key: HandoverKey, value: object, userId?: number | null): Promise<void> =>
  protectedStorage.setItem(
    key,
    JSON.stringify({ value, at: backendNow().getTime(), tab: getTabId(), userId } satisfies Handover),
  );

/** Hands it out once: whatever becomes of it, nothing stays behind. */
export const takeHandover = async <Value extends object>(key: HandoverKey, userId?: number | null) => {
  const handover = await read(key);
  await protectedStorage.removeItem(key);
  return handover && isInTime(handover) && handover.userId === userId ? (handover.value as Value) : null;
};

/** For a sign-in, which ends the journeys of everybody else. */
export const keepHandoversOf = (person: number) => dropAll(({ userId }) => userId !== person);

/** For the start of the app: a tab that comes back to any other address has given its journey up. */
export const dropAbandonedHandovers = () => {
  const address = getPageAddress();
  const path = address && new URL(address).pathname;
  return dropAll((handover, key) => !isInTime(handover) || (handover.tab === getTabId() && path !== RETURN_PATHS[key]));
};
