import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { View } from "react-native";
import { Page } from "app/components/screen/Page";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { BookingPlannedStatus } from "app/components/visits/BookingPlannedStatus";
import { CalendarReminder } from "app/components/visits/CalendarReminder";
import { useEveryMinute } from "app/components/visits/useEveryMinute";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus, Fund } from "app/core/enums";
import { fullAddressText } from "app/core/helpers/addresses";
import { getReservationInfoText, isPaymentMade } from "app/core/helpers/bookingStatus";
import { addMinutesToDate, formatDay } from "app/core/helpers/dates";
import { isRemoteService } from "app/core/helpers/serviceMethod";
import { useWhileSeen } from "app/core/helpers/useWhileSeen";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { useReservationEnd } from "app/home/visits/useReservationEnd";
import { useVisit } from "app/home/visits/useVisit";
import { VisitButtons } from "app/home/visits/VisitButtons";
import { VisitHead } from "app/home/visits/VisitHead";
import { VisitPlanSection } from "app/home/visits/VisitPlanSection";
import { VisitPreparation } from "app/home/visits/VisitPreparation";
import { VisitProblem } from "app/home/visits/VisitProblem";
import { addCalendarEvent } from "app/platform/calendar";

/** Minutes that a visit takes in the device's calendar. */
const EVENT_SESSION_LENGTH = 60;

const addToCalendar = ({ facility, service, startTime }: Booking) =>
  addCalendarEvent({
    title: service.name,
    startDate: startTime,
    endDate: addMinutesToDate(startTime, EVENT_SESSION_LENGTH),
    location: facility && !isRemoteService(service) ? fullAddressText(facility) : "",
  });

/** A visit to come, or one that still waits in the cart, with all that can be done with it. */
export const HomeBookingFuture = observer(function HomeBookingFuture({
  navigation,
  route,
}: ScreenProps<"HomeBookingFuture">) {
  const { item, changePhoneVisibility } = route.params;
  const { visit, follow, problem, expired, load, isRefreshing, refresh } = useVisit(item.id, item);
  const { bookingStore, modalStore } = useStores().stores;
  useEveryMinute();
  // One that is gone stays so.
  useWhileSeen(() => visit && load());
  useReservationEnd(item, expired);

  const isOver = visit?.bookingStatus === BookingStatus.ARCHIVED;
  useEffect(() => {
    if (isOver) navigation.replace("HomeBookingArchival", { bookingId: item.id });
  }, [isOver, item.id, navigation]);

  const changePhone = async (phoneToContact: string) => {
    const isChanged = await bookingStore.setPhoneContactToBooking(item.id, phoneToContact);
    if (isChanged) follow({ phoneToContact });
    else {
      modalStore.openFailureModal(translate("alerts.tryAgain"));
      load();
    }
    return isChanged;
  };
  return (
    <Page titleTx="bookings.oneUpcomingVisitTitleCase" refreshing={isRefreshing} onRefresh={refresh}>
      {!visit && problem && <VisitProblem problem={problem} onRetry={refresh} />}
      {visit && (
        <>
          <VisitHead booking={visit} />
          <VisitStatus booking={visit} />
          <VisitPlanSection booking={visit} isPhoneOpened={changePhoneVisibility} onChangePhone={changePhone} />
          <VisitPreparation info={visit.service.info} />
          <CancellationRules type={visit.contract.type} />
          {formatDay(visit.startTime) !== "" && (
            <CalendarReminder subTx="bookings.reminderInfo" onPress={() => addToCalendar(visit)} />
          )}
          <VisitButtons booking={visit} />
        </>
      )}
    </Page>
  );
});

const VisitStatus = ({ booking }: { booking: Booking }) => {
  if (booking.bookingStatus !== BookingStatus.CART) return <BookingPlannedStatus booking={booking} />;
  const text = isPaymentMade(booking)
    ? translate("bookings.paymentProcessingMessage")
    : getReservationInfoText(booking);
  return text ? <Text preset="smallTighter" text={text} /> : null;
};

const CancellationRules = ({ type }: Pick<Booking["contract"], "type">) => (
  <View>
    <Heading preset="smallBold" tx="bookings.cancellationRulesTitle" />
    <Text
      preset="smallTighter"
      tx={
        type === Fund.PRV
          ? "bookings.cancellationRulesDescriptionPaid"
          : "bookings.cancellationRulesDescriptionNfzContract"
      }
    />
  </View>
);
