import { useNavigation } from "@react-navigation/native";
import { Button } from "app/components/buttons/Button";
import type { Booking } from "app/core/entities/booking";
import { isPaidOrFree, shouldShowJoinToVideoCallButton } from "app/core/helpers/bookingStatus";
import { useStores } from "app/core/useStores";

/** Leads to the doctor while a video visit is about to begin or has begun. */
export const JoinVideoCall = ({ booking }: { booking: Booking }) => {
  const { isVideoCallAllowed } = useStores().stores.bookingStore;
  const navigation = useNavigation();
  const join = async () => {
    if (await isVideoCallAllowed()) navigation.navigate("Video", { booking });
  };
  return isPaidOrFree(booking) && shouldShowJoinToVideoCallButton(booking) ? (
    <Button preset="secondary" tx="bookings.joinTheVideoCall" onPress={join} />
  ) : null;
};
