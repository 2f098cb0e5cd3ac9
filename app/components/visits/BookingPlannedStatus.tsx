import { Text } from "app/components/texts/Text";
import { StatusLine } from "app/components/visits/StatusLine";
import type { Booking } from "app/core/entities/booking";
import { ChoosenPaymentMethod, PaymentStatus } from "app/core/enums";
import { getPaidByText, getPayStatus, isPaidOrFree } from "app/core/helpers/bookingStatus";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";

/** Who pays for a planned visit, or what is still to be paid. */
export const BookingPlannedStatus = ({ booking }: { booking: Booking }) => {
  const { choosenPaymentMethod, contract, onlinePayStatus } = booking;
  const paidByText = getPaidByText(contract);
  if (isPaidOrFree(booking)) {
    return paidByText ? <StatusLine icon={Icons.CHECK_CIRCLE} color={color.success} text={paidByText} /> : null;
  }
  const status = getPayStatus(onlinePayStatus, paidByText);
  const isPaidAtReception =
    choosenPaymentMethod === ChoosenPaymentMethod.STATIONARY && onlinePayStatus === PaymentStatus.UNPAID;
  return (
    <>
      {status?.text && <StatusLine color={status.color} text={status.text} />}
      {isPaidAtReception && <Text preset="smallPrimary" tx="bookings.payForYourVisitAtTheReception" />}
    </>
  );
};
