import { getEnv } from "app/core/config/getEnv";

export const CALENDAR_APP_ADDRESSES = { android: "content://com.android.calendar/time/", ios: "calshow:" };

/** Texts from outside may hold any address; only these kinds are harmless to hand to the system. */
const OPEN_TO_ALL = /^(https?:\/\/|mailto:|tel:)/i;

/** Some builds name their page in a store by an address that only the store's own app knows. */
const STORE_PAGES = [getEnv("PLAY_STORE_LINK"), getEnv("APP_STORE_LINK")].filter(Boolean);

/** Addresses that the app builds itself to reach another app of the phone. */
const OWN_STARTS = ["geo:0,0?q=", ...Object.values(CALENDAR_APP_ADDRESSES), ...STORE_PAGES];

/** The app's own links lead to its neighbours on the phone too, those in texts from outside don't. */
export const isAllowedInText = (address: string) => OPEN_TO_ALL.test(address);

/** Pages of others reach any other app, as in a browser, but nothing that the phone keeps. */
export const isAllowedInPage = (address: string) => !/^(file|content|data|javascript):/i.test(address);

export const isAllowedAddress = (address: string) =>
  isAllowedInText(address) || OWN_STARTS.some((start) => address.startsWith(start));
