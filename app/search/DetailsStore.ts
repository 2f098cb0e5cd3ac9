import { bookingsApi } from "app/booking/bookingsApi";
import { BaseStore, type OnFailure } from "app/core/BaseStore";
import type { Booking } from "app/core/entities/booking";
import { Loadings } from "app/core/enums";

export class DetailsStore extends BaseStore {
  *getBookingDetails(id: number, onSuccess?: (booking?: Booking) => void, onFailure?: OnFailure) {
    const answer = yield* this.request(bookingsApi.getBookingsById(id), {
      log: "Get booking details",
      loading: Loadings.BOOKING,
      onFailure,
    });
    if (answer) onSuccess?.(answer.data[0]);
  }
}
