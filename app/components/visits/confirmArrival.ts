import { bookingsApi } from "app/api/bookingsApi";
import { finishChange } from "app/api/finishChange";
import { verifyChange } from "app/api/verifyChange";
import type { Booking } from "app/core/entities/booking";
import { Loadings } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { translate } from "app/core/translate";
import type { SharedRoot } from "app/RootStore";

const invite = async (visit: Booking, { bookingStore, modalStore }: SharedRoot["stores"]) => {
  // The arrival is confirmed, whether or not its visit can be read anew.
  const booking = (await bookingsApi.lookUpBooking(visit.id)) ?? visit;
  const { consultingRoom, startTime } = booking;
  const { degree, firstName, lastName } = booking.personnel;
  const doctor = firstName && `(${[degree, firstName, lastName].filter(Boolean).join(" ")})`;
  const close = () => modalStore.hideThen(() => bookingStore.updateBooking({ ...booking, present: true }));
  modalStore.openAlert({
    title: [
      translate("notification.confirmedVisit"),
      [doctor, translate("notification.youAreExpected")].filter(Boolean).join(" "),
    ].join("\n"),
    description: [
      ...(consultingRoom ? [`${translate("notification.weInviteYouToRoom")} ${consultingRoom}.`] : []),
      translate("notification.identityDocumentInstructions"),
      `${translate("notification.time")}: ${formatDate(startTime, "H:mm")}`,
    ].join("\n"),
    noCloseButton: true,
    backdropCloseDisabled: true,
    buttons: [{ title: translate("alerts.ok"), onPress: close }],
  });
};

/** The reception counts on it, so the patient is told of an arrival only when the backend has taken it. */
const markPresence = async (visit: Booking, rootStore: SharedRoot) => {
  const find = async () => (await bookingsApi.getBookingsById(visit.id)).data.find(({ present }) => present);
  const isMarked = await finishChange(rootStore, verifyChange(bookingsApi.markPresenceBooking(visit.id), find), {
    loading: Loadings.APP,
    unconfirmedTx: "notification.arrivalUnconfirmed",
  });
  if (isMarked) await invite(visit, rootStore.stores);
};

/** Asks whether the patient is at the facility, tells the reception, and then the patient where to go. */
export const confirmArrival = (visit: Booking, rootStore: SharedRoot) => {
  const { modalStore } = rootStore.stores;
  modalStore.openAlert({
    onlyTitle: true,
    title: translate("notification.confirmYourArrivalInTheApplicationAndSkip"),
    buttonsVertical: true,
    buttons: [
      {
        title: translate("notification.confirmMyArrival"),
        onPress: () => modalStore.hideThen(() => markPresence(visit, rootStore)),
      },
      { title: translate("notification.cancel"), preset: "border" },
    ],
  });
};
