import { openAddress } from "app/platform/links";

/** Lets the system offer its map and navigation apps for a place. */
export const startNavigation = (latitude: number | string, longitude: number | string, label: string) =>
  openAddress(`geo:0,0?q=${latitude},${longitude}(${label})`);
