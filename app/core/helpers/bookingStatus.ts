import { IS_DEV_APP } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import type { Contract } from "app/core/entities/search";
import {
  ArchivalType,
  BookingPaymentMethod,
  BookingStatus,
  ConsultationGroupValue,
  FormatDateType,
  Fund,
  PaymentStatus,
} from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { addMinutesToDate, type DateValue, formatDate, isDateAfter, toDate } from "app/core/helpers/dates";
import { isRemoteService } from "app/core/helpers/serviceMethod";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";

/** Minutes that a booking stays in the cart when it brings no time of its own. */
const CART_RESERVATION_TIME = 15;
/** Minutes before the start from which a video visit can be joined. */
const JOIN_VIDEO_CHAT_TIME = IS_DEV_APP ? 10_000 : 10;
/** Minutes after the start until which it can be joined. */
const JOIN_VIDEO_CHAT_TIME_ARCHIVAL = 30;
/** Minutes before the start from which the arrival can be confirmed. */
const CONFIRM_TIME = IS_DEV_APP ? 2880 : 35;
/** Minutes after the end of a reservation in which a payment that was begun before may still arrive. */
const LATEST_PAYMENT = 60;

const MINUTE = 60_000;

export type PayStatusLabel = { text: string; color: string };

/** Whole minutes from now, cut towards zero: the last half minute and the first one after both count as 0. */
const minutesUntil = (date: DateValue) => Math.trunc((toDate(date).getTime() - backendNow().getTime()) / MINUTE);

const isWithin = (minutes: number, limit: number) => minutes >= 0 && minutes <= limit;

const waitingForConfirmation = (): PayStatusLabel => ({
  text: translate("bookings.waitingForPayConfirmation"),
  color: color.palette.orange,
});
const paymentError = (): PayStatusLabel => ({
  text: translate("bookings.paymentError"),
  color: color.palette.angry,
});
const EMPTY_LABEL: PayStatusLabel = { text: "", color: "" };

/** Paid, or waiting for the bank's word on it: nobody may be asked to pay again. */
export const isPaymentMade = ({ onlinePayStatus }: Pick<Booking, "onlinePayStatus">) =>
  onlinePayStatus === PaymentStatus.PAID ||
  onlinePayStatus === PaymentStatus.PENDING ||
  onlinePayStatus === PaymentStatus.VERIFICATION;

export const isPaidOrFree = ({ onlinePayStatus, paymentMethod }: Booking) =>
  onlinePayStatus === PaymentStatus.PAID || paymentMethod === BookingPaymentMethod.FREE;

/** How the payment of a planned visit stands. */
export const getPayStatus = (status: PaymentStatus | undefined, paidByText: string): PayStatusLabel | undefined => {
  switch (status) {
    case PaymentStatus.NOT_INITIATED:
      return undefined;
    case PaymentStatus.INITIATED:
    case PaymentStatus.PENDING:
    case PaymentStatus.VERIFICATION:
      return waitingForConfirmation();
    case PaymentStatus.PAID:
      return { text: paidByText, color: color.success };
    case PaymentStatus.REJECTED:
      return paymentError();
    default:
      return EMPTY_LABEL;
  }
};

/** How the payment of a visit in the cart stands. */
export const getPayStatusCart = (status?: PaymentStatus): PayStatusLabel | undefined => {
  switch (status) {
    case PaymentStatus.NOT_INITIATED:
    case PaymentStatus.PAID:
      return undefined;
    case PaymentStatus.INITIATED:
      return { text: translate("bookings.initiatedPayment"), color: color.palette.orange };
    case PaymentStatus.PENDING:
    case PaymentStatus.VERIFICATION:
      return waitingForConfirmation();
    case PaymentStatus.REJECTED:
      return paymentError();
    default:
      return EMPTY_LABEL;
  }
};

export const getPaidByText = ({ type, name = "" }: Partial<Contract>) => {
  if (type === Fund.PRV) return translate("bookings.paidVisit");
  const isPaidByPayer = type === Fund.NFZ || type === Fund.ABO || type === Fund.PRVPER;
  if (!isPaidByPayer) return "";
  return name ? `${translate("bookings.visitPaidBy")} ${name.toUpperCase()}` : translate("bookings.paidVisit");
};

/** Reservations end on the minute. */
const reservationEnd = (bookingTime: string, minutes: number) =>
  new Date(Math.ceil(addMinutesToDate(bookingTime, minutes).getTime() / MINUTE) * MINUTE);

type Reservation = Partial<Pick<Booking, "autoCancelTime" | "bookingTime" | "startTime">>;

/**
 * Until when the cart holds a visit, at most until it begins; nothing where it does so without end. What needs no
 * appointment, such as the analysis of a photo, may have the time of its order.
 */
export const getReservationEnd = ({ autoCancelTime, bookingTime = "", startTime }: Reservation) => {
  if (autoCancelTime === 0) return undefined;
  const end = reservationEnd(bookingTime, autoCancelTime ?? CART_RESERVATION_TIME);
  const isAppointment = startTime && toDate(startTime) > addMinutesToDate(bookingTime, 1);
  return isAppointment && toDate(startTime) < end ? toDate(startTime) : end;
};

export const getReservationInfoText = (booking: Reservation) => {
  const end = formatDate(getReservationEnd(booking), FormatDateType.HOURS_AND_MINUTES);
  return end ? `${translate("bookings.visitBookedUntil")} ${end}, ${translate("bookings.absenceOfPayment")}` : "";
};

/**
 * The backend doesn't know yet what has come of it, so the money may have gone already. Long after the time to pay, the
 * patient has given up.
 */
export const isPaymentBegun = (booking: Reservation & Pick<Booking, "onlinePayStatus">) => {
  const end = getReservationEnd(booking);
  const isLongOver = end !== undefined && minutesUntil(end) < -LATEST_PAYMENT;
  return booking.onlinePayStatus === PaymentStatus.INITIATED && !isLongOver;
};

/** For a visit that is gone: whether nobody has paid in time. The last minute counts, as the backend may be that early. */
export const hasReservationTimeEnded = (booking: Reservation) => {
  const end = getReservationEnd(booking);
  return end !== undefined && minutesUntil(end) <= 0;
};

/** To the second: in its last minute a visit can still be paid for. */
export const isReservationOver = (booking: Reservation) => {
  const end = getReservationEnd(booking);
  return end !== undefined && end <= backendNow();
};

/** In the cart, and nobody has paid for it. */
export const isWaitingInCart = (booking: Pick<Booking, "bookingStatus" | "onlinePayStatus">) =>
  booking.bookingStatus === BookingStatus.CART && !isPaymentMade(booking);

/** Nobody has missed it: the archive has it before its time. Some visits are over by then, too. */
export const wasCancelled = ({ archivalType, bookingStatus, startTime }: Booking) =>
  bookingStatus === BookingStatus.ARCHIVED &&
  archivalType !== ArchivalType.REALIZED &&
  isDateAfter(startTime, backendNow());

/**
 * It won't take place, or hasn't: nobody has paid for it in time, or it was cancelled. Some backends forget such a visit,
 * others keep it in the cart or among the past ones.
 */
export const isCalledOff = (booking: Booking) =>
  Boolean(booking.isExpired) || booking.archivalType === ArchivalType.UNREALIZED || wasCancelled(booking);

/** Only for visits to which the patient comes, soon or since. */
export const canConfirmPresence = ({ service, startTime }: Booking) =>
  !isRemoteService(service) && minutesUntil(startTime) <= CONFIRM_TIME;

export const shouldShowJoinToVideoCallButton = ({ service, startTime }: Booking) =>
  service.serviceGroup === ConsultationGroupValue.VideoCall &&
  (isWithin(minutesUntil(startTime), JOIN_VIDEO_CHAT_TIME) ||
    isWithin(minutesUntil(addMinutesToDate(startTime, JOIN_VIDEO_CHAT_TIME_ARCHIVAL)), JOIN_VIDEO_CHAT_TIME_ARCHIVAL));

/** Not yet answered, and the visit is over or close enough for its questions. */
export const shouldShowSurvey = ({ bookingStatus, startTime, survey }: Booking) => {
  if (!survey?.url || survey.answerId) return false;
  const { showMinutesBeforeStartTime: limit } = survey;
  return bookingStatus === BookingStatus.ARCHIVED || (limit !== undefined && minutesUntil(startTime) <= limit);
};
