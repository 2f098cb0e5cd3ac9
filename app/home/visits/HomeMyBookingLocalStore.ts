import { makeAutoObservable } from "mobx";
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

export const myBookingsTypes = [
  { label: MyBookingsTypeLabel.TreatmentHistory, value: MyBookingsTypeValue.TreatmentHistory },
  { label: MyBookingsTypeLabel.UpcomingAppointments, value: MyBookingsTypeValue.UpcomingAppointments },
];

export const bookingsArchivalTypes = [
  { id: 1, value: 1, label: translate("bookings.allBookings"), type: ArchivalType.NONE },
  { id: 2, value: 2, label: translate("bookings.realized"), type: ArchivalType.REALIZED },
  { id: 3, value: 3, label: translate("bookings.notRealized"), type: ArchivalType.UNREALIZED },
];

type TabChange = { nativeEvent: { selectedSegmentIndex: number } };

/** Which of the patient's visits are listed. */
export class HomeMyBookingLocalStore {
  selectedArchivalType = bookingsArchivalTypes[0];

  constructor(public typeIndex = 0) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isUpcoming() {
    return myBookingsTypes[this.typeIndex]?.value === MyBookingsTypeValue.UpcomingAppointments;
  }

  setTypeIndex({ nativeEvent }: TabChange) {
    this.typeIndex = nativeEvent.selectedSegmentIndex;
  }

  setSelectedArchivalType(archivalType: (typeof bookingsArchivalTypes)[number]) {
    this.selectedArchivalType = archivalType;
  }
}
