import type { StyleProp, ViewStyle } from "react-native";
import { bookingsApi } from "app/api/bookingsApi";
import { Button } from "app/components/buttons/Button";
import { usePressOnce } from "app/components/buttons/usePressOnce";
import { isWaitingInCart } from "app/core/helpers/bookingStatus";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type LookAgainButtonProps = Pick<ScreenProps<"ScheduleResult">, "navigation"> & {
  visitId: number;
  isMoved?: boolean;
  style: StyleProp<ViewStyle>;
};

/** Finds out whether a visit has to be paid, which nobody could tell when it was booked. */
export const LookAgainButton = ({ visitId, isMoved, navigation, style }: LookAgainButtonProps) => {
  const { accountStore, modalStore } = useStores().stores;
  const { press, isWorking } = usePressOnce(async () => {
    const visit = await bookingsApi.lookUpBooking(visitId);
    if (visit === undefined) return modalStore.openFailureModal(translate("alerts.tryAgain"));
    const isToPay = visit !== null && isWaitingInCart(visit);
    // From there the patient can also book another one in place of a visit that is gone.
    if (visit === null || (isToPay && !isMoved)) {
      navigation.replace("ScheduleCart", { accountId: accountStore.chosenUserId });
    } else navigation.setParams({ unclearId: undefined, isToPay });
    if (visit === null) modalStore.openSimpleInfoModal("bookings.visitGone");
  });
  return <Button tx="schedule.checkPayment" isLoading={isWorking} style={style} onPress={press} />;
};
