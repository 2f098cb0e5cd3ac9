import { translate } from "app/core/translate";
import { openAddress } from "app/platform/links";

/** For what can't be booked in the app. */
export const callReservations = () => openAddress(`tel:${translate("contact.reservationPhoneContact")}`);
