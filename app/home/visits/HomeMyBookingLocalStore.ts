import { makeAutoObservable } from "mobx";
import { ArchivalType } from "app/core/enums";
import type { TxKey } from "app/core/translate";
import { type BookingsArchivalType, bookingsArchivalTypes, myBookingsTypes } from "app/home/visits/myBookingsTypes";

/** Which of the patient's visits are listed. */
export class HomeMyBookingLocalStore {
  selectedArchivalType: BookingsArchivalType = bookingsArchivalTypes[0];

  constructor(public typeIndex = 0) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isUpcoming() {
    return myBookingsTypes[this.typeIndex]?.value === "Upcoming Appointments";
  }

  getEmptyTx(isChild: boolean): TxKey | undefined {
    if (this.isUpcoming) return isChild ? "bookings.noUpcomingVisitsOfOne" : "bookings.noUpcomingVisits";
    if (this.selectedArchivalType.type !== ArchivalType.NONE) return undefined;
    return isChild ? "bookings.noPastVisitsOfOne" : "bookings.noPastVisits";
  }

  setTypeIndex(index: number) {
    this.typeIndex = index;
  }

  setSelectedArchivalType(archivalType: BookingsArchivalType) {
    this.selectedArchivalType = archivalType;
  }
}
