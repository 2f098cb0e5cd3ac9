import { awaitVisit } from "app/booking/payment/awaitVisit";
import { isPaymentMade } from "app/core/helpers/bookingStatus";

/** Whether a visit is paid by the backend's word, which no address can stand for. */
export const isPaid = async (bookingId: number) => (await awaitVisit(bookingId, isPaymentMade)) !== undefined;
