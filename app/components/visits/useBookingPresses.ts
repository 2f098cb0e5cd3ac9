/*
 * Builds the handlers for one booking's card: they record analytics events, open screens or
 * alerts, or pass the booking back to the card's owner. The owner's callbacks may be absent, and a
 * press that relies on one then passes nothing on. The handlers hold the booking of the render
 * that created them and are made anew each time, so they have no stable identity.
 */
import type { RefObject } from "react";
import type { BottomSheetModalHandle } from "app/components/sheets/BottomSheetModal";
import type { BookingCardActions } from "app/components/visits/ListItemBooking";
import { navigateToFacility } from "app/components/visits/navigateToFacility";
import { FormattedTextVariant } from "app/core/AlertModalConfig";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { navigate, openBesides } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** A formatted text scrolls inside its page; most fit into this. */
const PAGE_HEIGHT = 320;

/** What the presses on a visit's card do. */
export const useBookingPresses = (
  booking: Booking,
  preparation: RefObject<BottomSheetModalHandle | null>,
  { onPressCancelBookingIcon, onPressChangeBookingIcon, onPressRemoveOutdatedBooking }: BookingCardActions,
) => {
  const { modalStore } = useStores().stores;
  const { bookingStatus, facility, id, person, service } = booking;
  return {
    onPressCard: () => {
      // An archived visit is opened by its id alone. Any other status sends the whole booking
      // along, so that screen starts from the same record as this card.
      if (bookingStatus === BookingStatus.ARCHIVED) {
        trackEvent("dashboard_archival_visit");
        navigate("HomeBookingArchival", { bookingId: id });
      } else {
        trackEvent("dashboard_upcoming_visit");
        navigate("HomeBookingFuture", { item: booking });
      }
    },
    onPressPay: () => {
      trackEvent("dashboard_press_pay");
      // The account is that of the visit's person, not whichever one is chosen at the moment.
      navigate("ScheduleCart", { accountId: person.id });
    },
    onPressSearchNewVisit: () => {
      trackEvent("search_new_visit");
      openBesides("FiltersSearch", { accountId: person.id });
      onPressRemoveOutdatedBooking?.(id);
    },
    onPressRemoveOutdated: () => onPressRemoveOutdatedBooking?.(id),
    onPressChangeDateIcon: () => {
      onPressChangeBookingIcon?.(booking);
      trackEvent("change_dates_of_visit");
    },
    onPressDeleteBookingIcon: () => onPressCancelBookingIcon?.(booking),
    onPressHowToPrepare: () => {
      trackEvent("dashboard_prepare_to_visit");
      // Outside the web the text opens in the sheet behind the ref, and an empty ref makes the
      // press do nothing more.
      if (!isWeb) {
        preparation.current?.present();
        return;
      }
      // The button names no `onPress`, so `openAlert` gives it the one that closes the alert.
      modalStore.openAlert({
        title: translate("bookings.prepareForYourVisit"),
        description: service.info,
        descriptionHtmlFormatting: true,
        webviewStyle: { minHeight: PAGE_HEIGHT },
        buttons: [{ title: translate("alerts.ok") }],
      });
    },
    onPressVideoManual: () => {
      trackEvent("how_to_start_video_call_press");
      modalStore.openAlert({
        title: translate("bookings.howToPrepareToVideoCall"),
        descriptionList: [
          translate("bookings.prepareToVideoCall_1"),
          translate("bookings.prepareToVideoCall_2"),
          translate("bookings.prepareToVideoCall_3"),
        ],
        formattedTextVariant: FormattedTextVariant.BulletListText,
        buttons: [{ title: translate("alerts.ok") }],
      });
    },
    handlePhoneChangeAndNavigate: () => navigate("HomeBookingFuture", { item: booking, changePhoneVisibility: true }),
    // A visit without a facility records no event and opens nothing.
    trackAndNavigateToFacility: () => facility && navigateToFacility(facility),
    onPressJoin: () => navigate("Video", { booking }),
  };
};
