import { useEffect, useEffectEvent } from "react";
import { findPayment } from "app/booking/payment/findPayment";
import { Loading } from "app/components/screen/Loading";
import { HOME_DEFAULT_PATH, STARTED_PAYMENT_STORAGE_KEY } from "app/core/constants";
import { dropHandover, readHandover } from "app/core/handover";
import type { OwnNavigation } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/** The visit for which the web version has given its tab to the payment operator. */
export type StartedPayment = { bookingId: number };

type PaymentReturnProps = { navigation: OwnNavigation; onPaid: () => void; onUnpaid: () => void };

/** Where the operator leads back to. Anybody can open that address, so the backend is asked what was paid. */
export const PaymentReturn = ({ navigation, ...outcomes }: PaymentReturnProps) => {
  const { authStore } = useStores().stores;
  const check = useEffectEvent(async () => {
    const payment = await readHandover<StartedPayment>(STARTED_PAYMENT_STORAGE_KEY, authStore.lastUserId);
    if (!payment) navigation.navigate(HOME_DEFAULT_PATH);
    else findPayment(payment.bookingId, outcomes);
  });
  useEffect(() => {
    check();
    return () => {
      dropHandover(STARTED_PAYMENT_STORAGE_KEY);
    };
  }, []);
  return <Loading isLoading />;
};
