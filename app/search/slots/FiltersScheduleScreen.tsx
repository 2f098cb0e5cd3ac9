import { observer } from "mobx-react-lite";
import { Screen } from "app/components/screen/Screen";
import { IconBasket } from "app/components/visits/IconBasket";
import { trackEvent } from "app/core/analytics";
import { goBack, navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { FiltersListSchedule } from "app/search/slots/FiltersListSchedule";
import { FiltersPopup } from "app/search/slots/FiltersPopup";

const openCart = () => {
  trackEvent("schedule_cart");
  navigate("ScheduleCart");
};

/** Where patients choose one of the free visits. */
export const FiltersScheduleScreen = observer(function FiltersScheduleScreen({
  route: { params },
}: ScreenProps<"FiltersSchedule">) {
  const { isChangeBooking = false, occupationalReferralMode = false, occupationalStep = null } = params ?? {};
  const { bookingsCart, isCartNotEmpty } = useStores().stores.bookingStore;
  const hasCart = isCartNotEmpty && !occupationalReferralMode;
  return (
    <Screen
      isWide
      unsafe
      headerOptions={{
        headerTx: "search.availableAppointments",
        fixed: true,
        onLeftPress: goBack,
        customRightComponent: hasCart ? <IconBasket itemsInCart={bookingsCart.length} onPress={openCart} /> : undefined,
      }}
    >
      <FiltersListSchedule
        isChangeBooking={isChangeBooking}
        occupationalReferralMode={occupationalReferralMode}
        occupationalStep={occupationalStep}
      />
      <FiltersPopup
        isChangeBooking={isChangeBooking}
        isOccupationalConsultationStep={occupationalReferralMode && occupationalStep === "consultation"}
      />
    </Screen>
  );
});
