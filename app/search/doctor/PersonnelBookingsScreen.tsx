import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Screen } from "app/components/screen/Screen";
import { ListMyBookings } from "app/components/visits/ListMyBookings";
import { DATA_LIMIT_MEDIUM } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { PagedList } from "app/core/PagedList";
import { useStores } from "app/core/useStores";
import { getPastVisits } from "app/search/doctor/getPastVisits";

/** The patient's past visits at a doctor. */
export const PersonnelBookingsScreen = observer(function PersonnelBookingsScreen({
  route,
}: ScreenProps<"PersonnelBookings">) {
  const { personnel } = route.params;
  const { chosenUserId: userId } = useStores().stores.accountStore;
  const [visits] = useState(
    () =>
      new PagedList<Booking, object>({
        pageSize: DATA_LIMIT_MEDIUM,
        fetchPage: (_, range) => getPastVisits(personnel.id, userId, range),
      }),
  );
  const { items, state, isOutdated, error, loadNext, load, refresh, tryAgain } = visits;
  useEffect(() => {
    load({});
  }, [load]);
  return (
    <Screen
      preset="fixed"
      unsafe
      headerOptions={{ headerTx: "bookings.title", headerText: personnel.title, fixed: true, onLeftPress: goBack }}
    >
      <ListMyBookings
        ListHeaderComponent={userId ? <RecordOwner accountId={userId} /> : undefined}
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
