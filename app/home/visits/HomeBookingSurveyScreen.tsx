import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { bookingsApi } from "app/api/bookingsApi";
import { Loading } from "app/components/screen/Loading";
import { OutsidePage } from "app/components/screen/OutsidePage";
import type { Booking } from "app/core/entities/booking";
import { within } from "app/core/helpers/timing";
import { openBesides } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { useTokenRefresh } from "app/core/useTokenRefresh";
import { readSurveyAddress } from "app/home/visits/readSurveyAddress";
import { isWeb } from "app/platform/flags";

/** Nobody is kept here by a slow connection. */
const LONGEST_WAIT = 3000;

/** The questions about a visit, on the page of those who ask them. */
export const HomeBookingSurveyScreen = observer(function HomeBookingSurveyScreen({
  navigation,
  route,
}: ScreenProps<"HomeBookingSurvey">) {
  const { source } = route.params;
  const { accountStore, authStore, bookingStore, dashboardStore, modalStore } = useStores().stores;
  const [isLeaving, setIsLeaving] = useState(false);
  const asked = useRef<Booking>(undefined);
  useTokenRefresh(authStore.refreshToken, authStore.signIn.updateToken);

  const isAnswered = () => Boolean(asked.current?.survey?.answerId);
  const isAsked = ({ survey }: Booking) => survey?.url === source;
  /** A card at home can ask about a visit of somebody in the family whose visits aren't listed now. */
  const findElsewhere = async () => (await bookingsApi.getUpcoming().catch(() => [])).find(isAsked);

  const refreshVisit = async () => {
    const listed = bookingStore.findBooking(isAsked);
    const fresh = await (listed ? bookingsApi.lookUpBooking(listed.id) : findElsewhere());
    if (!fresh) return;
    bookingStore.updateBooking(fresh);
    asked.current = fresh;
    if (isAnswered()) dashboardStore.dropSurvey(source);
  };
  /** The visits behind this screen must not ask for what has just been answered. */
  const leave = async () => {
    if (isLeaving) return;
    setIsLeaving(true);
    const lists = bookingStore.getBookingsAll();
    await within(LONGEST_WAIT, Promise.all([lists, refreshVisit()]));
    navigation.goBack();
  };
  /** Only the visit tells whether the page has taken the answers. A browser's "back" would bring the questions again. */
  const followPage = () => (isWeb && isAnswered() ? leave() : refreshVisit());
  const askToLeave = () => {
    if (isAnswered()) {
      leave();
      return;
    }
    modalStore.openAlert({
      onlyTitle: true,
      title: translate("bookings.survey.exitConfirmationMessage"),
      noCloseButton: true,
      buttonsVertical: true,
      buttons: [
        { title: translate("bookings.survey.leave"), preset: "border", onPress: () => modalStore.hideThen(leave) },
        { title: translate("bookings.survey.stay"), preset: "border" },
      ],
    });
  };

  const decide = (address: string) => {
    const next = readSurveyAddress(address);
    if (next?.kind === "end") leave();
    if (next?.kind === "search") {
      const accountId = asked.current?.person.id ?? accountStore.chosenUserId;
      navigation.goBack();
      openBesides("FiltersSearch", { ...next.params, accountId, fromAddService: false });
    }
    return next === undefined;
  };
  return (
    <>
      <OutsidePage
        titleTx="bookings.survey.close"
        nameTx="bookings.survey.page"
        uri={source}
        shouldLoad={({ url }) => decide(url)}
        onLoadEnd={followPage}
        onLeave={askToLeave}
        testID="survey"
      />
      <Loading isLoading={isLeaving} />
    </>
  );
});
