import { Text } from "app/components/texts/Text";
import { BookingStrip } from "app/components/visits/BookingStrip";
import type { Booking } from "app/core/entities/booking";
import { wasCancelled } from "app/core/helpers/bookingStatus";
import { palette } from "app/core/theme/palette";

export const BookingArchivedNotRealized = ({ booking }: { booking: Booking }) => (
  <BookingStrip color={palette.redDark}>
    <Text
      preset="smallWhiteBold"
      tx={wasCancelled(booking) ? "bookings.bookingCanceled" : "bookings.bookingNotRealized"}
    />
  </BookingStrip>
);
