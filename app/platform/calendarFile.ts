import { type DateValue, toDate } from "app/core/helpers/dates";
import type { CalendarEvent } from "app/platform/calendar";

const toStamp = (date: DateValue) => `${toDate(date).toISOString().replace(/[-:]/g, "").slice(0, 15)}Z`;

const escapeText = (text: string) => text.replace(/[\\;,]/g, "\\$&").replace(/\r?\n/g, "\\n");

/** One event in the format that every calendar program reads (RFC 5545). */
export const toCalendarFile = ({ title, location, startDate, endDate }: CalendarEvent) =>
  [
    "BEGIN:VCALENDAR",
    "VERSION:2.0",
    "PRODID:-//ZEL//Strefa Pacjenta//PL",
    "BEGIN:VEVENT",
    `UID:${toStamp(startDate)}-${encodeURIComponent(title)}@zel`,
    `DTSTAMP:${toStamp(new Date())}`,
    `DTSTART:${toStamp(startDate)}`,
    `DTEND:${toStamp(endDate)}`,
    `SUMMARY:${escapeText(title)}`,
    ...(location ? [`LOCATION:${escapeText(location)}`] : []),
    "END:VEVENT",
    "END:VCALENDAR",
    "",
  ].join("\r\n");
