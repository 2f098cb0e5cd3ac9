import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { VisitConfirmation } from "app/booking/confirmation/VisitConfirmation";
import { Screen } from "app/components/screen/Screen";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** The last step before a visit is booked, or moved to another date. */
export const ScheduleConfirmationScreen = observer(function ScheduleConfirmationScreen({
  navigation,
  route,
}: ScreenProps<"ScheduleConfirmation">) {
  const { bookingToChange, selectedSchedule, selectedService } = useStores().stores.scheduleStore;
  const isChangeBooking = route.params?.isChangeBooking === true;
  const service = isChangeBooking ? bookingToChange?.service : selectedService;
  return (
    <Screen
      preset="scroll"
      unsafe
      safeAreaEdges={["bottom"]}
      headerOptions={{
        headerTx: isChangeBooking ? "schedule.changeBookingAppointment" : "schedule.bookRegistration",
        fixed: true,
        onLeftPress: goBack,
      }}
      childContainerStyle={styles.content}
    >
      {selectedSchedule && service?.serviceMethod && (
        <VisitConfirmation
          slot={selectedSchedule}
          service={service}
          isChangeBooking={isChangeBooking}
          navigation={navigation}
        />
      )}
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: {
    width: "100%",
    maxWidth: 600,
    alignSelf: "center",
    gap: spacing.s,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.xl,
  },
});
