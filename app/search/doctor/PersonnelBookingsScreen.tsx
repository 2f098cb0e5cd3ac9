import { observer } from "mobx-react-lite";
import { Screen } from "app/components/screen/Screen";
import { ListMyBookings } from "app/components/visits/ListMyBookings";
import { goBack } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** The patient's past visits at the doctor whose profile lies below. */
export const PersonnelBookingsScreen = observer(function PersonnelBookingsScreen() {
  const { personnelDetails, personnelVisits } = useStores().stores.detailsStore;
  const { items, state, isOutdated, error, loadNext, refresh, tryAgain } = personnelVisits;
  return (
    <Screen
      preset="fixed"
      unsafe
      headerOptions={{
        headerTx: "bookings.title",
        headerText: personnelDetails?.title,
        fixed: true,
        onLeftPress: goBack,
      }}
    >
      <ListMyBookings
        bookings={items}
        footerLoader={state === "loading"}
        isOutdated={isOutdated}
        onRetry={error === undefined ? undefined : tryAgain}
        onEndReached={loadNext}
        onRefresh={() => refresh()}
      />
    </Screen>
  );
});
