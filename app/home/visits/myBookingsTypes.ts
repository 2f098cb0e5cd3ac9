import { ArchivalType } from "app/core/enums";
import { translate } from "app/core/translate";

/** The tabs of the list of visits. */
export const myBookingsTypes = [
  { label: "Historia Leczenia", value: "Treatment History" },
  { label: "Nadchodzące", value: "Upcoming Appointments" },
] as const;

/** The kinds of past visits. */
export const bookingsArchivalTypes = [
  { id: 1, value: 1, label: translate("bookings.allBookings"), type: ArchivalType.NONE },
  { id: 2, value: 2, label: translate("bookings.realized"), type: ArchivalType.REALIZED },
  { id: 3, value: 3, label: translate("bookings.notRealized"), type: ArchivalType.UNREALIZED },
];

export type BookingsArchivalType = (typeof bookingsArchivalTypes)[number];
