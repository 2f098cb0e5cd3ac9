import { StyleSheet } from "react-native";
import { Text } from "app/components/texts/Text";
import { BookingPresentText } from "app/components/visits/BookingPresentText";
import { BookingStrip } from "app/components/visits/BookingStrip";
import { BookingStripButton } from "app/components/visits/BookingStripButton";
import type { Booking } from "app/core/entities/booking";
import { color } from "app/core/theme/color";

type BookingConfirmationProps = Pick<Booking, "consultingRoom" | "markPresenceBlocked" | "present"> & {
  onPressConfirm: () => void;
};

/** Asks the patient to say that they have come, and then tells them where to go. */
export const BookingConfirmation = ({
  consultingRoom,
  markPresenceBlocked,
  present,
  onPressConfirm,
}: BookingConfirmationProps) => {
  if (markPresenceBlocked) {
    return (
      <BookingStrip color={color.confirmAppointment}>
        <Text preset="smallTighter" tx="bookings.receptionConfirmation" style={styles.text} />
      </BookingStrip>
    );
  }
  return (
    <BookingStrip color={color.secondary}>
      {present ? (
        <BookingPresentText consultingRoom={consultingRoom} />
      ) : (
        <>
          <Text preset="smallTighter" tx="bookings.confirmYourArrivalAtTheReception" style={styles.text} />
          <BookingStripButton tx="bookings.confirmYourArrivalInTheApp" onPress={onPressConfirm} />
        </>
      )}
    </BookingStrip>
  );
};

const styles = StyleSheet.create({ text: { textAlign: "center" } });
