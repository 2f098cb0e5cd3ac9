import { useMemo } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { cardColumn } from "app/components/lists/cardColumn";
import { cardsAtOnce } from "app/components/lists/cardsAtOnce";
import { LoadedList, type LoadedListProps } from "app/components/lists/LoadedList";
import { type BookingCardActions, ListItemBooking } from "app/components/visits/ListItemBooking";
import type { Booking } from "app/core/entities/booking";
import { toDate } from "app/core/helpers/dates";

type ListMyBookingsProps = BookingCardActions &
  Pick<
    LoadedListProps<Booking>,
    | "ListHeaderComponent"
    | "isInTwoColumns"
    | "onEndReached"
    | "onRefresh"
    | "refreshing"
    | "onScroll"
    | "isOutdated"
    | "emptyTx"
  > & {
    bookings: Booking[];
    /** Visits to come: the next one stands first. Of past visits the last one does. */
    isRightSide?: boolean;
    /** A page is loading. */
    footerLoader: boolean;
    /** Only when a page couldn't be loaded. */
    onRetry?: () => unknown;
    style?: StyleProp<ViewStyle>;
  };

const startOf = ({ startTime }: Booking) => toDate(startTime).getTime();

/** The patient's visits in their order, as cards. */
export const ListMyBookings = ({
  bookings,
  isRightSide = false,
  footerLoader,
  onRetry,
  isOutdated,
  style,
  onPressCancelBookingIcon,
  onPressChangeBookingIcon,
  onPressRemoveOutdatedBooking,
  ...list
}: ListMyBookingsProps) => {
  const actions = { onPressCancelBookingIcon, onPressChangeBookingIcon, onPressRemoveOutdatedBooking };
  const sorted = useMemo(
    () => [...bookings].sort((a, b) => (startOf(a) - startOf(b)) * (isRightSide ? 1 : -1)),
    [bookings, isRightSide],
  );
  return (
    <LoadedList
      {...cardsAtOnce}
      {...list}
      data={sorted}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ListItemBooking item={item} {...actions} />}
      state={footerLoader ? "loading" : onRetry && !isOutdated ? "failed" : "ready"}
      isOutdated={isOutdated}
      onRetry={() => onRetry?.()}
      contentContainerStyle={[cardColumn, style]}
    />
  );
};
