import { Button } from "app/components/buttons/Button";
import type { Booking } from "app/core/entities/booking";
import { isPaidOrFree, shouldShowJoinToVideoCallButton } from "app/core/helpers/bookingStatus";
import { useStores } from "app/core/useStores";

/** Leads to the doctor while a video visit is about to begin or has begun. */
export const JoinVideoCall = ({ booking }: { booking: Booking }) => {
  const { startVideoCall } = useStores().stores.bookingStore;
  return isPaidOrFree(booking) && shouldShowJoinToVideoCallButton(booking) ? (
    <Button preset="secondary" tx="bookings.joinTheVideoCall" onPress={() => startVideoCall(booking)} />
  ) : null;
};
