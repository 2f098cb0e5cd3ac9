import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from "expo-calendar/legacy";
import { type DateValue, toDate } from "app/core/helpers/dates";
import { CALENDAR_APP_ADDRESSES } from "app/platform/allowedAddress";
import { isIOS } from "app/platform/flags";
import { openAddress } from "app/platform/links";

export type CalendarEvent = { title: string; location?: string; startDate: DateValue; endDate: DateValue };

export const openCalendarApp = (): Promise<boolean> =>
  openAddress(isIOS ? CALENDAR_APP_ADDRESSES.ios : CALENDAR_APP_ADDRESSES.android);

/** Opens the system's editor with the event filled in; what the patient does there isn't waited for. */
export const addCalendarEvent = async ({ title, location, startDate, endDate }: CalendarEvent): Promise<boolean> => {
  try {
    if (!(await requestCalendarPermissionsAsync()).granted) return false;
    createEventInCalendarAsync({
      title,
      location,
      startDate: toDate(startDate),
      endDate: toDate(endDate),
    }).catch(() => undefined);
    return true;
  } catch {
    return false;
  }
};
