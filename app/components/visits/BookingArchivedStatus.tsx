import { Text } from "app/components/texts/Text";
import { StatusLine } from "app/components/visits/StatusLine";
import type { Booking } from "app/core/entities/booking";
import { ArchivalType } from "app/core/enums";
import { wasCancelled } from "app/core/helpers/bookingStatus";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { translate } from "app/core/translate";

type BookingArchivedStatusProps = {
  booking: Booking;
  /** On the visit's own screen, to which nothing has to lead. */
  showOnly?: boolean;
};

/** Whether a past visit took place. A card says by its strip that it didn't. */
export const BookingArchivedStatus = ({ booking, showOnly = false }: BookingArchivedStatusProps) => {
  const { archivalType } = booking;
  if (archivalType === ArchivalType.UNREALIZED && showOnly) {
    const text = translate(wasCancelled(booking) ? "bookings.bookingCanceled" : "bookings.visitUnrealized");
    return <StatusLine icon={Icons.FAILED_CIRCLE} color={color.error} text={text} />;
  }
  if (archivalType !== ArchivalType.REALIZED) return null;
  const text = translate("bookings.visitFinished");
  if (showOnly) return <StatusLine icon={Icons.CHECK_CIRCLE} color={color.success} text={text} />;
  return (
    <StatusLine isPast icon={Icons.CHECK_CIRCLE} color={palette.lightGrey} text={`${text} - `}>
      {/* The whole card takes the press, and has a button for those who don't point at it. */}
      <Text preset="linkSmallColored" tx="bookings.see" />
    </StatusLine>
  );
};
