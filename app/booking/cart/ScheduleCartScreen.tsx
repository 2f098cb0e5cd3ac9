import { observer } from "mobx-react-lite";
import { ActivityIndicator, StyleSheet } from "react-native";
import { CartEmpty } from "app/booking/cart/CartEmpty";
import { CartNotEmpty } from "app/booking/cart/CartNotEmpty";
import { leaveCart } from "app/booking/cart/leaveCart";
import { useCartRefresh } from "app/booking/cart/useCartRefresh";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Screen } from "app/components/screen/Screen";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** The visits that are reserved and wait to be paid. */
export const ScheduleCartScreen = observer(function ScheduleCartScreen({ navigation }: ScreenProps<"ScheduleCart">) {
  const { stores } = useStores();
  useCartRefresh(navigation);
  return (
    <Screen
      preset="scroll"
      unsafe
      safeAreaEdges={["bottom"]}
      headerOptions={{ headerTx: "schedule.payForVisit", fixed: true, onLeftPress: () => leaveCart(stores) }}
      style={styles.page}
      childContainerStyle={styles.content}
    >
      <Cart navigation={navigation} />
    </Screen>
  );
});

const Cart = observer(function Cart({ navigation }: Pick<ScreenProps<"ScheduleCart">, "navigation">) {
  const { appStore, authStore, bookingStore } = useStores().stores;
  const { cart, isCartNotEmpty } = bookingStore;
  if (authStore.isGuestAccount) return <CartEmpty />;
  if (isCartNotEmpty) return <CartNotEmpty navigation={navigation} />;
  if (cart.hasFailed) return <FailedLoad tx="schedule.cartFailed" onRetry={cart.tryAgain} />;
  // Visits that are to be paid at the facility leave the cart before it is known what has come of them all.
  if (cart.isReady && !appStore.payCashLoading) return <CartEmpty />;
  return <ActivityIndicator size="large" color={color.primary} accessibilityLabel={translate("overlays.loading")} />;
});

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  content: {
    flexGrow: 1,
    width: "100%",
    maxWidth: 600,
    alignSelf: "center",
    paddingVertical: spacing.l,
    paddingHorizontal: spacing.xl,
  },
});
