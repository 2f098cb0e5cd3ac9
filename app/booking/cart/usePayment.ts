import { findOutcomes } from "app/booking/cart/findOutcomes";
import { tellOfGone } from "app/booking/cart/tellOfGone";
import type { Invoice } from "app/booking/cart/useInvoice";
import { findChange } from "app/booking/lookAgain";
import { awaitVisit } from "app/booking/payment/awaitVisit";
import type { StartedPayment } from "app/booking/payment/PaymentReturn";
import { useNextScreen } from "app/booking/useNextScreen";
import { FormattedTextVariant } from "app/core/AlertModalConfig";
import { trackEvent } from "app/core/analytics";
import { STARTED_PAYMENT_STORAGE_KEY } from "app/core/constants";
import type { Booking, InvoiceData } from "app/core/entities/booking";
import { saveHandover } from "app/core/handover";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { goToPage } from "app/platform/page";

type Explanation = { titleTx: TxKey; descriptionTx?: TxKey; bookings: Booking[] };

const hasLink = ({ linkToPay }: Booking) => Boolean(linkToPay);

/** The operator's page may get its address later than the visit its place in the cart. */
const withLinks = (bookings: Booking[]) =>
  Promise.all(
    bookings.map(async (booking) =>
      hasLink(booking) ? booking : ((await awaitVisit(booking.id, hasLink)) ?? booking),
    ),
  );

/** The ways to pay for what the cart holds, of which one is under way at a time. */
export const usePayment = (
  withInvoice: Invoice["withInvoice"],
  navigation: ScreenProps<"ScheduleCart">["navigation"],
) => {
  const { stores } = useStores();
  const { accountStore, authStore, bookingStore, modalStore } = stores;
  const goOn = useNextScreen(navigation);
  const { paying, setPaying } = bookingStore;

  const whilePaying = async (way: typeof paying, pay: () => Promise<unknown>) => {
    setPaying(way);
    await pay().finally(() => setPaying());
  };

  /** Some of the visits can be booked all the same, be paid for elsewhere, or no longer be held. */
  const explainFailure = async (bookings: Booking[]) => {
    const outcomes = await findOutcomes(bookings, bookingStore.bookingsCart).catch(() => undefined);
    /** Of those that are still to be paid, one each. */
    const changes = bookingStore.bookingsToPay.flatMap((now) =>
      bookings.filter(({ id }) => id === now.id).map((shown) => findChange(shown, now)),
    );
    if (outcomes?.includes("expired") || outcomes?.includes("removed")) {
      tellOfGone(stores, bookings, outcomes);
    } else if (outcomes && changes.length === 0) {
      modalStore.openSimpleInfoModal("schedule.nothingLeftToPay");
    } else {
      const failureTx = outcomes?.length ? "schedule.othersAreBooked" : "alerts.tryAgain";
      modalStore.openFailureModal(translate(changes.find(Boolean) ?? failureTx));
    }
  };

  /** Nothing is paid before the backend knows what stands on the invoice. */
  const saveInvoice = async (bookings: Booking[], invoice: InvoiceData) => {
    const isSaved = await bookingStore.updateBookingWithInvoice(bookings, invoice);
    if (!isSaved) await explainFailure(bookings);
    return isSaved;
  };

  /** To the payment operator: in the web version's own tab, on the phone within the app. */
  const handOver = async (bookings: Booking[]) => {
    if (!navigation.isFocused()) return;
    const [{ id: bookingId, linkToPay = "" }] = bookings;
    if (!bookings.every(hasLink)) modalStore.openFailureModal(translate("alerts.tryAgain"));
    else if (isWeb) {
      await saveHandover(STARTED_PAYMENT_STORAGE_KEY, { bookingId } satisfies StartedPayment, authStore.lastUserId);
      goToPage(linkToPay);
    } else {
      bookingStore.setBookingsUnpaid(bookings);
      navigation.navigate("PayU");
    }
  };

  /** Who has left pays nothing now, but what can only be paid at the facility is booked with its invoice. */
  const tellOfRest = async () => {
    await bookingStore.refreshUpcoming();
    modalStore.openSimpleInfoModal("schedule.restIsBooked");
  };

  /** Patients often don't know which of their visits can be paid in which way. */
  const explain = ({ titleTx, descriptionTx, bookings }: Explanation, next: () => unknown) =>
    modalStore.openAlert({
      title: translate(titleTx),
      description: translate(descriptionTx),
      descriptionList: bookings.map(({ service }) => service.name),
      formattedTextVariant: FormattedTextVariant.BulletListText,
      buttonsVertical: true,
      buttons: [{ title: translate("alerts.ok"), onPress: () => modalStore.hideThen(next) }],
    });

  const payOnline = withInvoice((invoice) => {
    trackEvent("pay_online");
    const { bookingsToPay, bookingsInCartOnlinePaymentCombined: payable } = bookingStore;
    const start = () =>
      whilePaying("online", async () => {
        if (!(await saveInvoice(bookingsToPay, invoice))) return;
        const ready = await withLinks(payable);
        if (navigation.isFocused() || payable.length === bookingsToPay.length) await handOver(ready);
        else await tellOfRest();
      });
    if (bookingStore.bookingsInCartOnlineOrStationaryPayment.length <= 1) return start();
    const descriptionTx = payable.length < bookingsToPay.length ? "alerts.payOnlineForRestLater" : undefined;
    return explain({ titleTx: "alerts.payOnlineOnlyFor", descriptionTx, bookings: payable }, start);
  });

  const payOnlineFromListItem = (booking: Booking) =>
    withInvoice((invoice) =>
      whilePaying(booking.id, async () => {
        if (!(await saveInvoice([booking], invoice))) return;
        trackEvent(isWeb ? "pay_online_single_web" : "pay_online_single_mobile");
        await handOver(await withLinks([booking]));
      }),
    )();

  const showBooked = () => {
    trackEvent("pay_cash");
    trackEvent("book_appointment_completed");
    goOn({ name: "ScheduleResult", params: { accountId: accountStore.chosenUserId, payOnPlace: true } });
  };

  const payCash = withInvoice((invoice) => {
    const {
      bookingsToPay,
      bookingsInCartStationaryPayment: onlyThere,
      bookingsInCartOnlineOrStationaryPayment: eitherWay,
    } = bookingStore;
    const start = () =>
      whilePaying("cash", async () => {
        if (!(await saveInvoice(bookingsToPay, invoice))) return;
        if (await bookingStore.payAtFacility(eitherWay, onlyThere)) showBooked();
        else explainFailure(bookingsToPay);
      });
    if (eitherWay.length === 0 || bookingsToPay.length === 1) return start();
    return explain({ titleTx: "alerts.payCashOnlyFor", bookings: [...onlyThere, ...eitherWay] }, start);
  });

  return { paying, payOnline, payOnlineFromListItem, payCash };
};
