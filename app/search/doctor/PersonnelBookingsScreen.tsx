import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Screen } from "app/components/screen/Screen";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { AddressBooking } from "app/components/visits/AddressBooking";
import { DateBooking } from "app/components/visits/DateBooking";
import type { Booking } from "app/core/entities/booking";
import { goBack } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ListItemFilterEmpty } from "app/search/components/ListItemFilterEmpty";

/** The patient's past visits at the doctor whose profile lies below. */
export const PersonnelBookingsScreen = observer(function PersonnelBookingsScreen() {
  const { bookingStore, detailsStore } = useStores().stores;
  const { personnelDetails } = detailsStore;
  const { items, isLoading, isReady, error } = bookingStore.bookingsByPersonnelId;
  const [refreshing, setRefreshing] = useState(false);

  const load = async (loadMore = false) => {
    if (personnelDetails) await bookingStore.getBookingsByPersonnelId(personnelDetails.id, loadMore);
  };
  const refresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };
  return (
    <Screen
      preset="fixed"
      unsafe
      headerOptions={{ headerText: personnelDetails?.title, fixed: true, onLeftPress: goBack }}
    >
      <FlatList
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <PastVisit visit={item} />}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={isReady ? ListItemFilterEmpty : undefined}
        ListFooterComponent={
          <>
            {error !== undefined && <FailedLoad onRetry={() => load(isReady)} />}
            {isLoading && !refreshing && (
              <ActivityIndicator
                size="large"
                color={color.primary}
                accessibilityLabel={translate("overlays.loading")}
              />
            )}
          </>
        }
        // After a failure only the patient asks again.
        onEndReached={error === undefined ? () => load(true) : undefined}
        refreshing={refreshing}
        onRefresh={refresh}
        contentContainerStyle={styles.content}
      />
    </Screen>
  );
});

const PastVisit = ({ visit }: { visit: Booking }) => (
  <View style={styles.visit}>
    <Text preset="regularBoldTighter" text={visit.service.name} />
    <DateBooking date={visit.startTime} isEnded />
    <AddressBooking facility={visit.facility} />
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.s, paddingBottom: spacing.xl },
  visit: { gap: spacing.xs, paddingVertical: spacing.s },
});
