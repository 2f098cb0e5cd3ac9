import { ArchivalType } from "app/core/enums";
import { translate } from "app/core/translate";

export const MyBookingsTypeLabel = {
  TreatmentHistory: "Historia Leczenia",
  UpcomingAppointments: "Nadchodzące",
} as const;

export const MyBookingsTypeValue = {
  TreatmentHistory: "Treatment History",
  UpcomingAppointments: "Upcoming Appointments",
} as const;

/** The tabs of the list of visits. */
export const myBookingsTypes = [
  { label: MyBookingsTypeLabel.TreatmentHistory, value: MyBookingsTypeValue.TreatmentHistory },
  { label: MyBookingsTypeLabel.UpcomingAppointments, value: MyBookingsTypeValue.UpcomingAppointments },
];

/** The kinds of past visits. */
export const bookingsArchivalTypes = [
  { id: 1, value: 1, label: translate("bookings.allBookings"), type: ArchivalType.NONE },
  { id: 2, value: 2, label: translate("bookings.realized"), type: ArchivalType.REALIZED },
  { id: 3, value: 3, label: translate("bookings.notRealized"), type: ArchivalType.UNREALIZED },
];

export type BookingsArchivalType = (typeof bookingsArchivalTypes)[number];
