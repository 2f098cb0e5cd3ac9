import { observer } from "mobx-react-lite";
import { VisitConfirmation } from "app/booking/confirmation/VisitConfirmation";
import { Page } from "app/components/screen/Page";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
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
    <Page endMatters titleTx={isChangeBooking ? "schedule.changeBookingAppointment" : "schedule.bookRegistration"}>
      {selectedSchedule && service?.serviceMethod && (
        <VisitConfirmation
          slot={selectedSchedule}
          service={service}
          isChangeBooking={isChangeBooking}
          navigation={navigation}
        />
      )}
    </Page>
  );
});
