import { Text } from "app/components/texts/Text";
import type { Booking } from "app/core/entities/booking";
import { translate } from "app/core/translate";

/** Where to go for the visit. */
export const BookingPresentText = ({ consultingRoom }: Pick<Booking, "consultingRoom">) => (
  <Text preset="smallTighter">
    {translate(consultingRoom ? "bookings.goTo" : "bookings.go")}
    <Text preset="smallBold" text={consultingRoom || translate("bookings.reception")} />
  </Text>
);
