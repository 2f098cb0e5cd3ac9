import { isAndroid } from "app/platform/flags";
import { openAddress } from "app/platform/links";

const MAP_PAGE = "https://www.google.com/maps/search/?api=1&query=";

/** Android offers its map and navigation apps for a place; no other system knows such an address, so a map page opens. */
export const startNavigation = (latitude: number | string, longitude: number | string, label: string) =>
  openAddress(isAndroid ? `geo:0,0?q=${latitude},${longitude}(${label})` : `${MAP_PAGE}${latitude},${longitude}`);
