import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { BookingInvoice } from "app/booking/cart/BookingInvoice";
import { CartPriceTotal } from "app/booking/cart/CartPriceTotal";
import { CartVoucherCode } from "app/booking/cart/CartVoucherCode";
import { ListCart } from "app/booking/cart/ListCart";
import { PayButton } from "app/booking/cart/PayButton";
import { askToRemoveAll, askToRemoveOne } from "app/booking/cart/removeFromCart";
import { useInvoice } from "app/booking/cart/useInvoice";
import { usePayment } from "app/booking/cart/usePayment";
import { Button } from "app/components/buttons/Button";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { TextHint } from "app/components/texts/TextHint";
import { trackEvent } from "app/core/analytics";
import { openBesides } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

type CartNotEmptyProps = ScreenProps<"ScheduleCart"> & {
  /** A visit that has just been booked may be on its way, and will move the buttons. */
  isArriving: boolean;
};

/** The visits in the cart, and the ways to pay for them. */
export const CartNotEmpty = observer(function CartNotEmpty({ navigation, isArriving }: CartNotEmptyProps) {
  const { stores } = useStores();
  const { accountStore, authStore, bookingStore } = stores;
  const { bookingsCart, bookingsInCartOnlinePaymentCombined: payableOnline } = bookingStore;
  const invoice = useInvoice();
  const { paying, payOnline, payOnlineFromListItem, payCash } = usePayment(invoice.withInvoice, navigation);

  const payableThere = [
    ...bookingStore.bookingsInCartStationaryPayment,
    ...bookingStore.bookingsInCartOnlineOrStationaryPayment,
  ];
  const timeToPayTx = payableThere.length > 0 ? "schedule.payWithin15min" : "schedule.payOnlineWithin15min";
  const howToPayTx = payableOnline.length > 0 ? timeToPayTx : "schedule.choosePayThere";
  // An employer's examination waits without end for the tests that belong to it.
  const isHurried = bookingStore.bookingsToPay.some(({ autoCancelTime }) => autoCancelTime !== 0);
  const multiplePayOnlineServices = payableOnline.length > 1;
  // After a reload of the web version the cart can be there before the patient's own data.
  const isPreparing = isArriving || !authStore.isProfileKnown;
  const isBusy = isPreparing || paying !== undefined;

  const addService = () => {
    trackEvent("cart_add_item_press", { value: String(bookingsCart.length) });
    openBesides("FiltersSearch", { accountId: accountStore.chosenUserId, fromAddService: true });
  };
  return (
    <View style={styles.sections}>
      {bookingStore.cart.isOutdated && <FailedLoad tx="schedule.cartOutdated" onRetry={bookingStore.cart.tryAgain} />}
      <ListCart
        bookingsCart={bookingsCart}
        isCartLoading={bookingStore.cart.isLoading}
        multiplePayOnlineServices={multiplePayOnlineServices}
        isBusy={isBusy}
        payingId={paying}
        onPayOnlineFromListItem={payOnlineFromListItem}
        onPressDelete={(booking) => askToRemoveOne(stores, navigation, booking)}
      />
      <Button testID="addService" preset="border" text={`+ ${translate("schedule.addService")}`} onPress={addService} />
      {bookingStore.bookingsToPay.length > 0 && (
        <>
          {isHurried && <TextHint iconOnTop={!isWeb} title={translate(howToPayTx)} />}
          <CartVoucherCode />
          <BookingInvoice {...invoice} />
          <CartPriceTotal
            arePaidSeparately={payableOnline.length > 0 && bookingStore.numberOfItemsToPayInCart > 1}
            priceTotal={bookingStore.totalAmountInCart}
          />
          <View style={styles.buttons}>
            {authStore.isProfileMissing ? (
              <FailedLoad tx="myData.failed" onRetry={authStore.profile.getMissingUserData} />
            ) : (
              <>
                {/* The web version gives its tab to the operator, who takes one payment at a time. */}
                {!(isWeb && multiplePayOnlineServices) && (
                  <PayButton
                    tx="schedule.payOnline"
                    isPossible={payableOnline.length > 0}
                    hintTx="alerts.cashOnly"
                    disabled={isBusy}
                    isLoading={isPreparing || paying === "online"}
                    onPress={payOnline}
                  />
                )}
                <PayButton
                  tx="schedule.payCash"
                  isPossible={payableThere.length > 0}
                  hintTx="alerts.onlineOnly"
                  disabled={isBusy}
                  isLoading={isPreparing || paying === "cash"}
                  onPress={payCash}
                />
              </>
            )}
            <Button
              testID="cancelBooking"
              preset="border"
              tx="schedule.cancelAllAppointmentsFromList"
              disabled={isArriving || paying !== undefined}
              onPress={() => askToRemoveAll(stores, navigation)}
            />
          </View>
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ sections: { gap: spacing.l }, buttons: { gap: spacing.xs } });
