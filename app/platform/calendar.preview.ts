import { CALENDAR_APP_ADDRESSES } from "app/platform/allowedAddress";
import { addCalendarEvent as addToBrowser } from "app/platform/calendar.web";
import { openAddress } from "app/platform/links";
import { isDenied } from "app/platform/simulated/deviceSettings";

type Calendar = typeof import("./calendar");

export type { CalendarEvent } from "./calendar";

export const openCalendarApp: Calendar["openCalendarApp"] = () => openAddress(CALENDAR_APP_ADDRESSES.android);

export const addCalendarEvent: Calendar["addCalendarEvent"] = async (event) =>
  !isDenied("calendar") && addToBrowser(event);
