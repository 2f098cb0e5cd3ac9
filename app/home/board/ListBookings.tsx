import { observer } from "mobx-react-lite";
import { memo, useDeferredValue, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { ListWithArrows } from "app/components/lists/ListWithArrows";
import { Text } from "app/components/texts/Text";
import { ListItemBooking } from "app/components/visits/ListItemBooking";
import { useBookingWidth } from "app/components/visits/useBookingWidth";
import type { Booking } from "app/core/entities/booking";
import { CancelBookingRoute } from "app/core/enums";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { BoardLoading } from "app/home/board/BoardLoading";
import { getSortedBookings } from "app/home/board/getSortedBookings";
import { useNextVisitInView } from "app/home/board/useNextVisitInView";
import { useBookingCardActions } from "app/home/visits/useBookingCardActions";

const USUAL_HEIGHT = 600;

/** The patient's visits, the next one in view. They don't wait for the past ones, but for whose they are. */
export const ListBookings = observer(function ListBookings() {
  const { accountStore, authStore, bookingStore } = useStores().stores;
  const { cart, planned, onlyArchived } = bookingStore;
  const { isProfileSettled } = authStore;
  const upcoming = [cart, planned];
  const hasFailed = upcoming.some((list) => list.hasFailed);
  // A profile that has failed is asked for again while they stand there.
  const [wasProfileSettled, setProfileSettled] = useState(false);
  if (isProfileSettled && !wasProfileSettled) setProfileSettled(true);
  if (!wasProfileSettled || upcoming.some((list) => !list.isReady && !list.hasFailed)) {
    return <BoardLoading height={USUAL_HEIGHT} />;
  }

  const tryAgain = () => {
    // Without it nobody could tell whose visits they are.
    authStore.profile.getMissingUserData();
    bookingStore.getBookingsAll();
  };
  return (
    <>
      {hasFailed && <FailedLoad style={styles.notice} onRetry={tryAgain} />}
      {onlyArchived && !hasFailed && (
        <View style={styles.notice}>
          <Text
            preset="description"
            tx={accountStore.isChildChosen ? "bookings.noUpcomingVisitsOfOne" : "bookings.noUpcomingVisits"}
          />
        </View>
      )}
      {bookingStore.bookingsAll.length > 0 && <VisitCards />}
    </>
  );
});

/** Past visits, and what a refresh brings, are drawn when there is time for them. */
const VisitCards = observer(function VisitCards() {
  const bookings = useDeferredValue(useStores().stores.bookingStore.bookingsAll);
  return <Row bookings={bookings} />;
});

const Row = memo(function Row({ bookings }: { bookings: Booking[] }) {
  const actions = useBookingCardActions(CancelBookingRoute.DASHBOARD);
  const stride = useBookingWidth() + spacing.s;
  const sorted = getSortedBookings(bookings);
  const { flatListStyle, ...list } = useNextVisitInView(sorted, stride);
  return (
    <ListWithArrows
      {...list}
      data={sorted}
      keyExtractor={({ id }) => String(id)}
      getItemLayout={(_, index) => ({ length: stride, offset: index * stride, index })}
      renderItem={({ item }) => <ListItemBooking item={item} vertical={false} {...actions} />}
      flatListStyle={[styles.cards, flatListStyle]}
    />
  );
});

const styles = StyleSheet.create({
  cards: { paddingTop: spacing.s, paddingBottom: spacing.xl },
  notice: { paddingHorizontal: spacing.s, paddingBottom: spacing.s },
});
