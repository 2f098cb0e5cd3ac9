import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { isFacilityAddressFilled, localAddressText } from "app/core/helpers/addresses";
import { matchIconToServiceMethod, translateServiceMethod } from "app/core/helpers/serviceMethod";
import { Icons } from "app/core/icons/Icons";

/** Where a visit takes place, with the room as long as the patient has to find it, or how the doctor calls. */
export const getBottomButtonContent = ({ bookingStatus, consultingRoom, facility, service }: Booking) => {
  const icon = matchIconToServiceMethod(service.serviceGroup);
  if (icon) return { icon, title: translateServiceMethod(service.serviceGroup) };
  if (!facility?.name) return undefined;
  const { name, address } = facility;
  const place =
    isFacilityAddressFilled(address) && `${address.street} ${localAddressText(address.local1, address.local2)}`;
  const isOver = bookingStatus === BookingStatus.ARCHIVED;
  return {
    icon: Icons.HOME,
    title: name,
    details: isOver ? undefined : [place, consultingRoom?.replace(" ", "\u00a0")].filter(Boolean).join(", "),
  };
};
