import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { Button } from "app/components/buttons/Button";
import { Screen } from "app/components/screen/Screen";
import { ListMyBookings } from "app/components/visits/ListMyBookings";
import { BookingStatus, CancelBookingRoute, Level } from "app/core/enums";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { HeaderMyBookings } from "app/home/visits/HeaderMyBookings";
import { HomeMyBookingLocalStore } from "app/home/visits/HomeMyBookingLocalStore";

/** All visits of the patient and of those they look after: the past ones, and those to come. */
export const HomeMyBookingScreen = observer(function HomeMyBookingScreen({
  navigation,
  route,
}: ScreenProps<"HomeMyBooking">) {
  const { authStore, bookingStore, layoutStore } = useStores().stores;
  const [local] = useState(() => new HomeMyBookingLocalStore(route.params?.archivalTypeKey));
  const { isUpcoming, selectedArchivalType } = local;
  const { filterAccount, user } = authStore;
  const isBasic = user?.level === Level.INCOMPLETE;
  const isClosed = isBasic && !isUpcoming;

  const [status, archivalType] = isUpcoming
    ? ([BookingStatus.PLANNED] as const)
    : ([BookingStatus.ARCHIVED, selectedArchivalType.type] as const);
  const list = bookingStore.getMyList(status, archivalType);
  const lists = isUpcoming ? [bookingStore.cart, list] : [list];
  const failed = lists.filter(({ error }) => error !== undefined);

  const load = useCallback(async () => {
    if (!isClosed) await bookingStore.getBookingsMyListOnLoadMore(status, archivalType);
  }, [bookingStore, isClosed, status, archivalType]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has visits of its own
  useEffect(() => {
    load();
  }, [load, filterAccount]);

  return (
    <>
      <Screen
        preset="fixed"
        unsafe
        headerOptions={{
          headerTx: "menu.myBookings",
          fixed: true,
          hideBackIcon: layoutStore.isWebAndIsLargerScreen,
          onLeftPress: goBack,
        }}
      >
        <ListMyBookings
          bookings={isUpcoming ? bookingStore.bookingsMyListPlannedAndCart : list.items}
          isRightSide={isUpcoming}
          footerLoader={!isClosed && lists.some(({ state }) => state === "loading")}
          isOutdated={lists.some(({ isOutdated }) => isOutdated)}
          onRetry={failed.length ? () => Promise.all(failed.map(({ tryAgain }) => tryAgain())) : undefined}
          emptyTx={isClosed ? null : isUpcoming ? "bookings.noUpcomingVisits" : undefined}
          ListHeaderComponent={<HeaderMyBookings local={local} isHistoryClosed={isClosed} />}
          // After a failure only the patient asks again.
          onEndReached={list.error === undefined ? () => list.loadMore() : undefined}
          onRefresh={load}
          onPressCancelBookingIcon={(booking) =>
            bookingStore.onPressCancelBooking(booking, CancelBookingRoute.MY_BOOKINGS)
          }
          onPressChangeBookingIcon={(booking) => bookingStore.onPressChangeBooking(booking)}
          onPressRemoveOutdatedBooking={(id) => bookingStore.removeBookingFromCart(id)}
        />
      </Screen>
      {isBasic && (
        <Button
          preset="footer"
          tx="accountValidation.validateAccount"
          onPress={() => navigation.navigate("SettingsAccountValidation")}
        />
      )}
    </>
  );
});
