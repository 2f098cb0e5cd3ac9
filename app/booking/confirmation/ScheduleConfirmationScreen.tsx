import { VisitConfirmation } from "app/booking/confirmation/VisitConfirmation";
import { Page } from "app/components/screen/Page";
import type { ScreenProps } from "app/core/navigation/ScreenTable";

/** The last step before a visit is booked, or moved to another date. */
export const ScheduleConfirmationScreen = (props: ScreenProps<"ScheduleConfirmation">) => (
  <Page
    endMatters
    titleTx={props.route.params.booking ? "schedule.changeBookingAppointment" : "schedule.bookRegistration"}
  >
    <VisitConfirmation {...props} />
  </Page>
);
