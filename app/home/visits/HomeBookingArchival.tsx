import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent } from "react";
import { Screen } from "app/components/screen/Screen";
import { Spinner } from "app/components/screen/Spinner";
import { BookingArchivedStatus } from "app/components/visits/BookingArchivedStatus";
import { BookingRequests } from "app/components/visits/BookingRequests";
import { CalendarReminder } from "app/components/visits/CalendarReminder";
import { RecordOwner } from "app/components/visits/RecordOwner";
import { useEveryMinute } from "app/components/visits/useEveryMinute";
import { ArchivalType } from "app/core/enums";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { Advice } from "app/home/visits/Advice";
import { IssuedRecords } from "app/home/visits/IssuedRecords";
import { JoinVideoCall } from "app/home/visits/JoinVideoCall";
import { useVisit } from "app/home/visits/useVisit";
import { VisitPlanSection } from "app/home/visits/VisitPlanSection";
import { VisitProblem } from "app/home/visits/VisitProblem";
import { visitStyles } from "app/home/visits/visitStyles";

const getTitle = (archivalType?: ArchivalType) => {
  if (archivalType === ArchivalType.REALIZED) return translate("bookings.archivalVisitRealized");
  return archivalType === ArchivalType.UNREALIZED ? translate("bookings.archivalVisitUnrealized") : "";
};

/** Nothing of one visit may stand under another. */
export const HomeBookingArchival = ({ route: { params } }: ScreenProps<"HomeBookingArchival">) => (
  <PastVisit key={params.bookingId} bookingId={params.bookingId} />
);

/** A past visit with what has come of it. */
const PastVisit = observer(function PastVisit({ bookingId }: { bookingId: number }) {
  const { visit, problem, load, isRefreshing, refresh } = useVisit(bookingId);
  useEveryMinute();
  const loadFirst = useEffectEvent(() => load());
  useEffect(() => {
    loadFirst();
  }, []);
  return (
    <Screen
      preset="scroll"
      unsafe
      safeAreaEdges={["bottom"]}
      headerOptions={{ headerText: getTitle(visit?.archivalType), fixed: true, onLeftPress: goBack }}
      refreshing={isRefreshing}
      onRefresh={refresh}
      childContainerStyle={visitStyles.content}
    >
      {visit ? (
        <>
          <RecordOwner accountId={visit.person.id} />
          <BookingRequests booking={visit} style={visitStyles.strips} />
          <JoinVideoCall booking={visit} />
          <BookingArchivedStatus showOnly booking={visit} />
          <VisitPlanSection isAfterConsultation booking={visit} />
          <Advice {...visit} />
          <CalendarReminder subTx="testResults.reminderInfo" />
          <IssuedRecords bookingId={bookingId} />
        </>
      ) : problem ? (
        <VisitProblem problem={problem} onRetry={load} />
      ) : (
        <Spinner />
      )}
    </Screen>
  );
});
