import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { findPayment } from "app/booking/payment/findPayment";
import { getPaymentOutcome, type PaymentOutcome } from "app/booking/payment/getPaymentOutcome";
import { OutsidePage } from "app/components/screen/OutsidePage";
import { ProgressBar } from "app/components/screen/ProgressBar";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { useIsMounted } from "app/core/helpers/useIsMounted";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import type { PageRequest, WebViewHandle } from "app/platform/webView";

/** Pays for the chosen visits on the payment operator's pages, one after the other. */
export const WebviewPayScreen = observer(function WebviewPayScreen({ navigation }: ScreenProps<"PayU">) {
  const { bookingStore, modalStore } = useStores().stores;
  const [bookings] = useState(bookingStore.bookingsUnpaid);
  const [selectedIndex, setSelectedIndex] = useState(0);
  const selectedBooking = bookings[selectedIndex] as Booking | undefined;

  // After a restart of the app nobody knows any more what was to be paid; the cart does.
  useEffect(() => {
    if (!selectedBooking) navigation.replace("ScheduleCart", { accountId: undefined });
  }, [selectedBooking, navigation]);

  const finish = (outcome: PaymentOutcome) => {
    if (outcome === "paid" && selectedIndex < bookings.length - 1) {
      setSelectedIndex(selectedIndex + 1);
      return;
    }
    bookingStore.setBookingsUnpaid([]);
    if (outcome === "paid") {
      trackEvent("successful_transaction");
      trackEvent("book_appointment_completed");
      navigation.replace("ScheduleResult", { accountId: undefined, payOnline: true });
    } else {
      trackEvent(selectedIndex === 1 ? "unsuccessful_transaction_after_first" : "unsuccessful_transaction");
      navigation.goBack();
      modalStore.openSimpleInfoModal("bookings.paymentError");
    }
  };
  return (
    selectedBooking && (
      <PaymentPage key={selectedBooking.id} booking={selectedBooking} onOutcome={finish} onUnpaid={navigation.goBack}>
        <View style={styles.progress}>
          <ProgressBar part={selectedIndex + 1} size={bookings.length} />
          <Text preset="smallTighter" style={styles.position}>
            {`${selectedIndex + 1}/${bookings.length} ${translate("search.service2")}: `}
            <Text preset="smallBold" text={selectedBooking.service.name} style={styles.service} />
          </Text>
        </View>
      </PaymentPage>
    )
  );
});

/** Parts of the addresses of pages that are only read, and from which the way back leads to the payment. */
const READING_PAGES = ["information-clause-payer", "terms-and-conditions-of-payments", "Confirmation"];

type PaymentPageProps = {
  booking: Booking;
  onOutcome: (outcome: PaymentOutcome) => void;
  /** As far as anybody knows. The cart tells what has come of it. */
  onUnpaid: () => void;
  children: ReactNode;
};

const PaymentPage = ({ booking, onOutcome, onUnpaid, children }: PaymentPageProps) => {
  const view = useRef<WebViewHandle>(null);
  const address = useRef("");
  const isDecided = useRef(false);
  const [isAsking, setIsAsking] = useState(false);
  const isMounted = useIsMounted();

  const ask = () => {
    address.current = "";
    setIsAsking(true);
    // Whoever has gone back to the cart learns of it there.
    findPayment(booking.id, { onPaid: () => isMounted() && onOutcome("paid"), onUnpaid });
  };
  const decide = (request: PageRequest) => {
    const outcome = getPaymentOutcome(request);
    if (!outcome) return true;
    if (isDecided.current) return false;
    isDecided.current = true;
    if (outcome === "unclear") ask();
    else onOutcome(outcome);
    return false;
  };
  const leave = () => {
    const isReading = READING_PAGES.some((name) => address.current.includes(name));
    address.current = "";
    if (isReading) view.current?.goBack();
    else goBack();
  };

  return (
    <OutsidePage
      titleTx="schedule.payOnline"
      backgroundColor={color.payUBackground}
      uri={isAsking ? undefined : booking.linkToPay}
      viewRef={view}
      shouldLoad={decide}
      onAddress={({ url }) => {
        address.current = url;
      }}
      onLeave={leave}
      testID="payment"
    >
      {children}
    </OutsidePage>
  );
};

const styles = StyleSheet.create({
  progress: { gap: spacing.xxs, paddingVertical: spacing.xs, paddingHorizontal: spacing.s },
  position: { textAlign: "center" },
  service: { lineHeight: 20 },
});
