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

  get emptyTx(): TxKey | undefined {
    if (this.isUpcoming) return "bookings.noUpcomingVisits";
    return this.selectedArchivalType.type === ArchivalType.NONE ? "bookings.noPastVisits" : undefined;
  }

  setTypeIndex(index: number) {
    this.typeIndex = index;
  }

  setSelectedArchivalType(archivalType: BookingsArchivalType) {
    this.selectedArchivalType = archivalType;
  }
}
