import { observer } from "mobx-react-lite";
import { Page } from "app/components/screen/Page";
import { Spinner } from "app/components/screen/Spinner";
import { BookingArchivedStatus } from "app/components/visits/BookingArchivedStatus";
import { CalendarReminder } from "app/components/visits/CalendarReminder";
import { useEveryMinute } from "app/components/visits/useEveryMinute";
import { ArchivalType } from "app/core/enums";
import { wasCancelled } from "app/core/helpers/bookingStatus";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { Advice } from "app/home/visits/Advice";
import { IssuedRecords } from "app/home/visits/IssuedRecords";
import { useVisit } from "app/home/visits/useVisit";
import { VisitHead } from "app/home/visits/VisitHead";
import { VisitPlanSection } from "app/home/visits/VisitPlanSection";
import { VisitProblem } from "app/home/visits/VisitProblem";

const getTitle = (archivalType?: ArchivalType) => {
  if (archivalType === ArchivalType.REALIZED) return "bookings.archivalVisitRealized";
  return archivalType === ArchivalType.UNREALIZED ? "bookings.archivalVisitUnrealized" : undefined;
};

/** A past visit with what has come of it. */
export const HomeBookingArchival = observer(function HomeBookingArchival({
  route,
}: ScreenProps<"HomeBookingArchival">) {
  const { bookingId } = route.params;
  const { visit, problem, load, isRefreshing, refresh } = useVisit(bookingId);
  useEveryMinute();
  return (
    <Page titleTx={getTitle(visit?.archivalType)} refreshing={isRefreshing} onRefresh={refresh}>
      {visit ? (
        <>
          <VisitHead booking={visit} />
          <BookingArchivedStatus showOnly booking={visit} />
          <VisitPlanSection isAfterConsultation booking={visit} />
          {!wasCancelled(visit) && (
            <>
              <Advice {...visit} />
              <CalendarReminder subTx="testResults.reminderInfo" />
            </>
          )}
          <IssuedRecords bookingId={bookingId} />
        </>
      ) : problem ? (
        <VisitProblem problem={problem} onRetry={load} />
      ) : (
        <Spinner />
      )}
    </Page>
  );
});
