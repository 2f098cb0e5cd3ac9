import {
  EXTENSION_STORAGE_KEY,
  SIGNING_DOCUMENTS_STORAGE_KEY,
  STARTED_PAYMENT_STORAGE_KEY,
  USER_DATA_STORAGE_KEY,
} from "app/core/constants";
import { backendNow } from "app/core/helpers/backendTime";
import { LONGEST_LOAN } from "app/platform/longestLoan";
import { getTabId } from "app/platform/page";
import { protectedStorage } from "app/platform/protectedStorage";

const KEYS = [
  USER_DATA_STORAGE_KEY,
  EXTENSION_STORAGE_KEY,
  SIGNING_DOCUMENTS_STORAGE_KEY,
  STARTED_PAYMENT_STORAGE_KEY,
] as const;

export type HandoverKey = (typeof KEYS)[number];
/** Those of earlier versions had none of these members: they are too old. */
type Handover = { value: object; at: number; tab: string; userId: number | null };

const isInTime = ({ at }: Handover) => backendNow().getTime() - at < LONGEST_LOAN;

/** Each tab can be on a journey of its own. */
const readAll = async (key: HandoverKey) => {
  const text = await protectedStorage.getItem(key);
  const kept: unknown = text ? JSON.parse(text) : [];
  return Array.isArray(kept) ? (kept as Handover[]) : [];
};

const keep = (key: HandoverKey, handovers: Handover[]) =>
  handovers.length > 0 ? protectedStorage.setItem(key, JSON.stringify(handovers)) : protectedStorage.removeItem(key);

const keepAll = (isWanted: (handover: Handover) => boolean) =>
  Promise.all(
    KEYS.map(async (key) => {
      const all = await readAll(key);
      const rest = all.filter(isWanted);
      if (rest.length < all.length) await keep(key, rest);
    }),
  );

/**
 * The web version leaves its tab to the login node and the payment operator. What will be needed at the end of that
 * journey waits encrypted, for the person who has set out and nobody else; who isn't signed in has no id.
 */
export const saveHandover = async (key: HandoverKey, value: object, userId: number | null) => {
  const handover: Handover = { value, at: backendNow().getTime(), tab: getTabId(), userId };
  const others = (await readAll(key)).filter(({ tab }) => tab !== handover.tab);
  await keep(key, [...others, handover]);
};

/**
 * What leads back is a mere address, which anybody could send in a link, so it counts only in the tab that has set out;
 * but a bank's app may end a payment in another one.
 */
const findOwn = (key: HandoverKey, all: Handover[]) => {
  const here = getTabId();
  return all.find(({ tab }) => tab === here) ?? (key === STARTED_PAYMENT_STORAGE_KEY ? all.at(-1) : undefined);
};

/** It waits on until it is dropped: whoever loads the page anew before there is an answer asks for it again. */
export const readHandover = async <Value extends object>(key: HandoverKey, userId: number | null) => {
  const handover = findOwn(key, await readAll(key));
  return handover && isInTime(handover) && handover.userId === userId ? (handover.value as Value) : null;
};

/** For the end of the journey, whatever has come of it. */
export const dropHandover = async (key: HandoverKey) => {
  const all = await readAll(key);
  const own = findOwn(key, all);
  if (own) {
    await keep(
      key,
      all.filter((one) => one !== own),
    );
  }
};

/** For a sign-in, which ends the journeys of everybody else. */
export const keepHandoversOf = (person: number) => keepAll(({ userId }) => userId === person);

/** For the start of the app. Until then the browser's buttons can lead back to where a journey was broken off. */
export const dropOldHandovers = () => keepAll(isInTime);
