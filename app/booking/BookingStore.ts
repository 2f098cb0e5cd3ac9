import { makeObservable, observable } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import type { Booking } from "app/core/entities/booking";
import type { RootStore } from "app/core/RootStore";

export class BookingStore extends BaseStore {
  bookingsCart: Booking[] = [];

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { bookingsCart: observable });
    this.setInitialState();
  }
}
