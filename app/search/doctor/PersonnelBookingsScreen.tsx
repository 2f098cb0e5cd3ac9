import { observer } from "mobx-react-lite";
import { Screen } from "app/components/screen/Screen";
import { ListMyBookings } from "app/components/visits/ListMyBookings";
import { goBack } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** The patient's past visits at the doctor whose profile lies below. */
export const PersonnelBookingsScreen = observer(function PersonnelBookingsScreen() {
  const { bookingStore, detailsStore } = useStores().stores;
  const { personnelDetails } = detailsStore;
  const { items, state, isOutdated, error, loadNext, tryAgain } = bookingStore.bookingsByPersonnelId;
  return (
    <Screen
      preset="fixed"
      unsafe
      headerOptions={{ headerText: personnelDetails?.title, fixed: true, onLeftPress: goBack }}
    >
      <ListMyBookings
        bookings={items}
        footerLoader={state === "loading"}
        isOutdated={isOutdated}
        onRetry={error === undefined ? undefined : tryAgain}
        onEndReached={loadNext}
        onRefresh={() => personnelDetails && bookingStore.getBookingsByPersonnelId(personnelDetails.id)}
      />
    </Screen>
  );
});
