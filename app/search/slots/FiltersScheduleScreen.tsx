/*
 * Shows the free visits, either for a new booking or for moving an existing one, depending on the
 * route's params. For a move, OtherDates first resets the shared filters and starts a search for
 * the booking's patient, then both ways end in FreeVisits. That one draws the header with the
 * cart, the list and the filters' popup, which work on the same stores.
 */
import { observer } from "mobx-react-lite";
import { useLayoutEffect } from "react";
import { BegunAnew } from "app/components/screen/BegunAnew";
import { Screen } from "app/components/screen/Screen";
import { IconBasket } from "app/components/visits/IconBasket";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { goBack, navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { FiltersListSchedule } from "app/search/slots/FiltersListSchedule";
import { FiltersPopup } from "app/search/slots/FiltersPopup";
import type { SlotListParams } from "app/search/slots/SlotListParams";

/** Where patients choose one of the free visits. */
export const FiltersScheduleScreen = ({ route: { params } }: ScreenProps<"FiltersSchedule">) => {
  // The screen can be opened without params, which then means an ordinary search. A booking takes
  // precedence: the occupational params are ignored beside it.
  const { booking, occupationalReferralMode = false, occupationalStep = null } = params ?? {};
  if (!booking) return <FreeVisits {...{ occupationalReferralMode, occupationalStep }} />;
  return (
    <BegunAnew>
      <OtherDates booking={booking} />
    </BegunAnew>
  );
};

const OtherDates = ({ booking }: { booking: Booking }) => {
  const { filterStore, slotStore } = useStores().stores;
  // A layout effect runs before the screen is painted, so the filters of the last search aren't
  // shown first. Clearing comes before the other two calls, or it could undo what they set.
  // Another booking object starts it all again.
  useLayoutEffect(() => {
    filterStore.clearFilters();
    filterStore.searchFor(booking.person.id);
    slotStore.move(booking);
  }, [booking, filterStore, slotStore]);
  return <FreeVisits occupationalReferralMode={false} occupationalStep={null} />;
};

const FreeVisits = observer(function FreeVisits(params: SlotListParams) {
  const { occupationalReferralMode, occupationalStep } = params;
  const { bookingStore, filterStore } = useStores().stores;
  const { bookingsCart, isCartNotEmpty } = bookingStore;
  // An employee's examination is chosen without the cart, even if something waits in it.
  const hasCart = isCartNotEmpty && !occupationalReferralMode;
  const openCart = () => {
    trackEvent("schedule_cart");
    // The cart is opened for the patient being searched for, who may be a child and not the
    // signed-in user.
    navigate("ScheduleCart", { accountId: filterStore.patientId });
  };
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
      <FiltersListSchedule {...params} />
      <FiltersPopup isOccupationalConsultationStep={occupationalReferralMode && occupationalStep === "consultation"} />
    </Screen>
  );
});
