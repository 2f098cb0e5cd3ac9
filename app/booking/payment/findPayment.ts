import { awaitVisit } from "app/booking/payment/awaitVisit";
import { PaymentStatus } from "app/core/enums";
import { isPaymentMade } from "app/core/helpers/bookingStatus";
import { watchLeaving } from "app/core/navigation/navigationService";
import { getStores } from "app/core/useStores";

type Outcomes = { onPaid: () => unknown; onUnpaid: () => void };

/**
 * For whoever comes back from the operator: goes on by the backend's word, which no address can stand for. Where it has
 * none yet, nobody should pay twice.
 */
export const findPayment = async (bookingId: number, { onPaid, onUnpaid }: Outcomes) => {
  const hasLeft = watchLeaving();
  // That is all the app knows until somebody answers.
  let status: PaymentStatus | undefined = PaymentStatus.INITIATED;
  const paid = await awaitVisit(bookingId, (visit) => {
    status = visit.onlinePayStatus;
    return isPaymentMade(visit);
  });
  if (paid) return onPaid();
  const isUnclear = status === PaymentStatus.INITIATED && !hasLeft();
  onUnpaid();
  if (isUnclear) getStores().modalStore.openSimpleInfoModal("schedule.paymentUnconfirmed");
};
