import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { CartEmpty } from "app/booking/cart/CartEmpty";
import { CartNotEmpty } from "app/booking/cart/CartNotEmpty";
import { leaveCart } from "app/booking/cart/leaveCart";
import { useCartRefresh } from "app/booking/cart/useCartRefresh";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Loading } from "app/components/screen/Loading";
import { Screen } from "app/components/screen/Screen";
import { BookingStatus } from "app/core/enums";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** The visits that are reserved and wait to be paid. */
export const ScheduleCartScreen = observer(function ScheduleCartScreen(props: ScreenProps<"ScheduleCart">) {
  const { navigation } = props;
  const { stores } = useStores();
  const isKnown = useCartRefresh(navigation);
  return (
    <Screen
      preset="scroll"
      endMatters
      isSending={stores.bookingStore.paying !== undefined || stores.appStore.appLoading}
      unsafe
      headerOptions={{
        headerTx: "schedule.payForVisit",
        fixed: true,
        onLeftPress: () => leaveCart(stores, navigation),
      }}
      style={styles.page}
      childContainerStyle={styles.content}
    >
      <Cart {...props} isKnown={isKnown} />
    </Screen>
  );
});

type CartProps = ScreenProps<"ScheduleCart"> & { isKnown: boolean };

const Cart = observer(function Cart({ isKnown, ...screen }: CartProps) {
  const { authStore, bookingStore } = useStores().stores;
  const { cart, getBookings, isCartNotEmpty, paying } = bookingStore;
  if (authStore.isGuestAccount) return <CartEmpty />;
  if (isCartNotEmpty) return <CartNotEmpty {...screen} isArriving={cart.isLoading && !isKnown} />;
  // Visits that are to be paid at the facility leave the cart before it is known what has come of them all.
  if (paying || (cart.isLoading && !(isKnown && cart.isReady))) return <Loading isLoading />;
  if (cart.error) return <FailedLoad tx="schedule.cartFailed" onRetry={() => getBookings(BookingStatus.CART)} />;
  return cart.isReady && <CartEmpty />;
});

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  content: { flexGrow: 1, padding: spacing.s },
});
