import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { finishBooking } from "app/booking/finishBooking";
import { PaymentReturn } from "app/booking/payment/PaymentReturn";
import { LookAgainButton } from "app/booking/result/LookAgainButton";
import { WelcomePicture } from "app/booking/WelcomePicture";
import { Button } from "app/components/buttons/Button";
import { usePressOnce } from "app/components/buttons/usePressOnce";
import { Screen } from "app/components/screen/Screen";
import { Heading } from "app/components/texts/Heading";
import { Text, type TextProps } from "app/components/texts/Text";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus, PaymentStatus } from "app/core/enums";
import { isPaymentBegun, isPaymentMade } from "app/core/helpers/bookingStatus";
import type { ForWhom, RouteParams } from "app/core/navigation/RouteParams";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { fontSize } from "app/core/theme/fontSize";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { getStores, useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { keepWordsWhole } from "app/platform/wholeWords";

type Result = Omit<RouteParams["ScheduleResult"], keyof ForWhom>;

const getPaymentTx = (
  { payOnPlace, payOnline, isChangeBooking }: Result,
  isAwaited: boolean,
  isAtHome: boolean,
): TxKey | undefined => {
  if (payOnPlace) return "schedule.payBeforeOnPlace";
  if (payOnline) return isAwaited ? "schedule.paymentAwaited" : "schedule.paymentConfirmation";
  if (isChangeBooking) return undefined;
  return isAtHome ? "schedule.youCanFindBookingOnHomeScreen" : "schedule.youCanFindBookingOfOther";
};

const getTitleTx = ({ isChangeBooking, unclearId }: Result): TxKey => {
  if (isChangeBooking) return "schedule.bookingChanged";
  return unclearId === undefined ? "schedule.confirmationMessage" : "schedule.visitReserved";
};

/** What is left to do for a visit that has been moved, or may have to be paid. */
const getToDoTx = ({
  unclearId,
  isToPay,
  isChangeBooking,
  onlinePayStatus,
  servicePrice,
}: Result): TxKey | undefined => {
  if (unclearId !== undefined) return "schedule.mayBeToPay";
  const wasPaid = onlinePayStatus === PaymentStatus.PAID && servicePrice !== 0;
  if (wasPaid && isToPay !== false) return "schedule.changeAppointmentInfo";
  if (isToPay) return "schedule.newDateToPay";
  const isUnpaid = onlinePayStatus === PaymentStatus.UNPAID || (!isPaymentMade({ onlinePayStatus }) && servicePrice);
  return isChangeBooking && isUnpaid ? "schedule.rememberToSelectPaymentMethod" : undefined;
};

const getClosingTx = ({ payOnPlace, payOnline }: Result): TxKey | undefined => {
  if (payOnPlace) return "schedule.register10minBefore";
  return payOnline ? "schedule.saveYourTime" : undefined;
};

/** Tells that a visit is booked, paid or moved, and what comes next. */
export const ScheduleResultScreen = ({ navigation, route: { params } }: ScreenProps<"ScheduleResult">) => {
  const [isPaid, setIsPaid] = useState(false);
  const isOwnResult = params.payOnPlace || params.isChangeBooking !== undefined;
  if (isWeb && !isOwnResult && !isPaid) {
    const openCart = () => navigation.replace("ScheduleCart", { accountId: undefined });
    return <PaymentReturn navigation={navigation} onPaid={() => setIsPaid(true)} onUnpaid={openCart} />;
  }
  return <BookingResult navigation={navigation} result={isPaid ? { payOnline: true } : params} />;
};

/** The operator's word can reach the patient before it reaches the backend. */
const isPaymentAwaited = (booking: Booking) => isPaymentMade(booking) || isPaymentBegun(booking);

/** Of the longest word in a title. */
const WORD_WIDTH = 5 * fontSize.huge;

type BookingResultProps = Pick<ScreenProps<"ScheduleResult">, "navigation"> & { result: Result };

const BookingResult = observer(function BookingResult({ navigation, result }: BookingResultProps) {
  const { stores } = useStores();
  const { accountStore, bookingStore } = stores;
  const { isChangeBooking, payOnline, unclearId } = result;
  const { currentAccount: patient } = accountStore;
  // Where home shows the whole family, this visit is among them.
  const { chosenUserId: shownAtHome = patient?.id } = getStores().accountStore;
  const { width } = useWindowDimensions();
  const { press: goHome, isWorking: isGoingHome } = usePressOnce(() =>
    finishBooking(stores, navigation, isChangeBooking),
  );

  // A bank can take days over a transfer, for which the visit waits in the cart.
  const [isPaymentKnown, setIsPaymentKnown] = useState(!payOnline);
  useEffect(() => {
    if (payOnline) bookingStore.getBookings(BookingStatus.CART).then(() => setIsPaymentKnown(true));
  }, [bookingStore, payOnline]);

  const openCart = () => {
    bookingStore.getBookings(BookingStatus.PLANNED);
    navigation.replace("ScheduleCart", { accountId: accountStore.chosenUserId });
  };
  // What isn't known has to be looked up first.
  const preset = unclearId === undefined ? "primary" : "border";
  return (
    <Screen preset="scroll" endMatters style={styles.page} childContainerStyle={styles.content}>
      <Heading
        level={1}
        preset={isChangeBooking ? "headerBig" : "huge"}
        tx={getTitleTx(result)}
        // Large letters grow as long as a word fits into a line.
        maxFontSizeMultiplier={Math.max(1, (width - 2 * spacing.xl) / WORD_WIDTH)}
        style={[styles.centred, styles.title]}
        onLayout={keepWordsWhole}
      />
      {isPaymentKnown && (
        <Line
          tx={getPaymentTx(result, bookingStore.bookingsCart.some(isPaymentAwaited), shownAtHome === patient?.id)}
          txOptions={{ name: patient?.label }}
        />
      )}
      <Line tx={getToDoTx(result)} />
      <WelcomePicture />
      <Line tx={getClosingTx(result)} />
      {unclearId !== undefined && (
        <LookAgainButton visitId={unclearId} isMoved={isChangeBooking} navigation={navigation} style={styles.button} />
      )}
      {bookingStore.bookingsToPay.length > 0 && !isChangeBooking && !payOnline ? (
        <Button
          testID="confirm"
          preset={preset}
          tx="schedule.continueBooking"
          style={styles.button}
          onPress={openCart}
        />
      ) : (
        <Button
          testID="confirm"
          preset={preset}
          tx="schedule.backToHomeScreen"
          isLoading={isGoingHome}
          style={styles.button}
          onPress={goHome}
        />
      )}
    </Screen>
  );
});

const Line = ({ tx, txOptions }: Pick<TextProps, "tx" | "txOptions">) =>
  tx ? <Text preset="regularTighter" tx={tx} txOptions={txOptions} style={styles.centred} /> : null;

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: "center" },
  content: {
    width: "100%",
    maxWidth: 440,
    alignSelf: "center",
    alignItems: "center",
    gap: spacing.l,
    paddingVertical: spacing.l,
    paddingHorizontal: spacing.xl,
  },
  centred: { textAlign: "center" },
  title: { maxWidth: "100%" },
  button: { alignSelf: "stretch" },
});
