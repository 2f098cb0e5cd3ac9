import { useMemo } from "react";
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import { type BookingCardActions, ListItemBooking } from "app/components/visits/ListItemBooking";
import type { Booking } from "app/core/entities/booking";
import { toDate } from "app/core/helpers/dates";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type ListMyBookingsProps = BookingCardActions &
  Pick<FlatListProps<Booking>, "ListHeaderComponent" | "onEndReached" | "onRefresh" | "refreshing" | "onScroll"> & {
    bookings: Booking[];
    /** Visits to come: the next one stands first. Of past visits the last one does. */
    isRightSide?: boolean;
    /** A page is loading. */
    footerLoader: boolean;
    /** Only when a page couldn't be loaded. */
    onRetry?: () => unknown;
    /** Says that there is no visit; null where nobody has asked. */
    emptyTx?: TxKey | null;
    style?: StyleProp<ViewStyle>;
  };

const startOf = ({ startTime }: Booking) => toDate(startTime).getTime();

/** The patient's visits in their order, as cards. */
export const ListMyBookings = ({
  bookings,
  isRightSide = false,
  footerLoader,
  onRetry,
  emptyTx = "dashboard.noData",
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
    <FlatList
      {...list}
      data={sorted}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ListItemBooking item={item} {...actions} />}
      ListEmptyComponent={
        footerLoader || onRetry || !emptyTx ? undefined : (
          <Text role="status" preset="description" tx={emptyTx} style={styles.empty} />
        )
      }
      ListFooterComponent={
        <>
          {onRetry && <FailedLoad onRetry={onRetry} />}
          {footerLoader && <Spinner />}
        </>
      }
      contentContainerStyle={[styles.content, style]}
    />
  );
};

const styles = StyleSheet.create({
  content: {
    gap: spacing.s,
    width: "100%",
    maxWidth: 600,
    alignSelf: "center",
    padding: spacing.s,
    paddingBottom: spacing.xl,
  },
  empty: { textAlign: "center" },
});
