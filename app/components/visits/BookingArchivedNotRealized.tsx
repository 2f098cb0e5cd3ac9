import { Text } from "app/components/texts/Text";
import { BookingStrip } from "app/components/visits/BookingStrip";
import { palette } from "app/core/theme/palette";

export const BookingArchivedNotRealized = () => (
  <BookingStrip color={palette.redDark}>
    <Text preset="smallWhiteBold" tx="bookings.bookingNotRealized" />
  </BookingStrip>
);
