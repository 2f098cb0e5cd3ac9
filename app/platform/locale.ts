import { getLocales } from "expo-localization";

export type PreferredLocale = { languageTag?: string; textDirection?: "ltr" | "rtl" | null };

/** The languages that the device's owner prefers, the first one first. */
export const getPreferredLocales = (): PreferredLocale[] => getLocales();
