import { startDownload } from "app/platform/browser/startDownload";
import { toCalendarFile } from "app/platform/calendarFile";

type Calendar = typeof import("./calendar");

export type { CalendarEvent } from "./calendar";

export const openCalendarApp: Calendar["openCalendarApp"] = async () => false;

export const addCalendarEvent: Calendar["addCalendarEvent"] = async (event) => {
  startDownload(new Blob([toCalendarFile(event)], { type: "text/calendar" }), "wizyta.ics");
  return true;
};
