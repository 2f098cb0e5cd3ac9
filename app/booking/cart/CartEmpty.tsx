import { useNavigation } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { isCartAboveHome } from "app/booking/cart/leaveCart";
import { finishBooking } from "app/booking/finishBooking";
import { WelcomePicture } from "app/booking/WelcomePicture";
import { Button } from "app/components/buttons/Button";
import { usePressOnce } from "app/components/buttons/usePressOnce";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** Nothing waits to be paid: the way on to a visit, or home. */
export const CartEmpty = observer(function CartEmpty() {
  const { stores } = useStores();
  const { accountStore, authStore } = stores;
  const { isGuestAccount, setGuestAccount } = authStore;
  const navigation = useNavigation();

  const searchVisit = () => {
    trackEvent("empty_cart_book_appointment");
    navigate("FiltersSearch", { accountId: accountStore.chosenUserId });
  };
  const { press: goHome, isWorking: isGoingHome } = usePressOnce(() =>
    isCartAboveHome() ? goBack() : finishBooking(stores, navigation),
  );
  return (
    <View style={styles.content}>
      <View style={styles.message}>
        <WelcomePicture />
        <Text preset="big" tx="schedule.nothingToPay" />
      </View>
      {isGuestAccount ? (
        <Button
          testID="cancelBooking"
          tx="schedule.createAccountAndBookService"
          onPress={() => setGuestAccount(false, true)}
        />
      ) : (
        <>
          <Button testID="cancelBooking" tx="schedule.bookRegistration" onPress={searchVisit} />
          <Button
            testID="backToHome"
            preset="border"
            tx="schedule.backToHomeScreen"
            isLoading={isGoingHome}
            onPress={goHome}
          />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: spacing.xs },
  message: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: spacing.l },
});
