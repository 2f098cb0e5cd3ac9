import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { ValidateAccountButton } from "app/components/buttons/ValidateAccountButton";
import { useFreshList } from "app/components/lists/useFreshList";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { ListMyBookings } from "app/components/visits/ListMyBookings";
import { BookingStatus, CancelBookingRoute } from "app/core/enums";
import { useWhileSeen } from "app/core/helpers/useWhileSeen";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { HeaderMyBookings } from "app/home/visits/HeaderMyBookings";
import { HomeMyBookingLocalStore } from "app/home/visits/HomeMyBookingLocalStore";
import { useBookingCardActions } from "app/home/visits/useBookingCardActions";

/** All visits of the patient and of those they look after: the past ones, and those to come. */
export const HomeMyBookingScreen = observer(function HomeMyBookingScreen({
  route: { params },
}: ScreenProps<"HomeMyBooking">) {
  const { accountStore, authStore, bookingStore, layoutStore } = useStores().stores;
  const [local] = useState(() => new HomeMyBookingLocalStore(params?.archivalTypeKey));
  // A message may lead here while the screen is open.
  useEffect(() => local.setTypeIndex(params?.archivalTypeKey ?? 0), [local, params]);
  const actions = useBookingCardActions(CancelBookingRoute.MY_BOOKINGS);
  const { isUpcoming, selectedArchivalType } = local;
  const isBasic = !authStore.isFull(true);
  const isClosed = isBasic && !isUpcoming;

  const [status, archivalType] = isUpcoming
    ? ([BookingStatus.PLANNED] as const)
    : ([BookingStatus.ARCHIVED, selectedArchivalType.type] as const);
  const list = bookingStore.getMyList(accountStore, status, archivalType);
  const lists = isUpcoming ? [bookingStore.cart, list] : [list];
  const failed = lists.filter(({ error }) => error !== undefined);

  const load = useCallback(async () => {
    if (isClosed) return;
    await Promise.all([
      isUpcoming && bookingStore.getBookings(BookingStatus.CART),
      list.load({ status, archivalType }),
    ]);
  }, [bookingStore, list, isClosed, isUpcoming, status, archivalType]);
  useFreshList(list, load);
  useWhileSeen(() => isUpcoming && bookingStore.refreshUpcoming());

  return (
    <FeatureScreen titleTx="menu.myBookings" isFooterFirst footer={isBasic && <ValidateAccountButton />}>
      <ListMyBookings
        isInTwoColumns={layoutStore.isWebAndIsLargerScreen}
        bookings={isUpcoming ? bookingStore.withCart(list.items) : list.items}
        isRightSide={isUpcoming}
        footerLoader={!isClosed && lists.some(({ state }) => state === "loading")}
        isOutdated={lists.some(({ isOutdated }) => isOutdated)}
        onRetry={failed.length ? () => Promise.all(failed.map(({ tryAgain }) => tryAgain())) : undefined}
        emptyTx={isClosed ? null : local.getEmptyTx(accountStore.isChildChosen)}
        ListHeaderComponent={<HeaderMyBookings local={local} isHistoryClosed={isClosed} />}
        onEndReached={list.loadNext}
        onRefresh={load}
        {...actions}
      />
    </FeatureScreen>
  );
});
