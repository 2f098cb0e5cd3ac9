import type { Booking } from "app/core/entities/booking";
import { ConsultationGroupValue, Fund, PaymentStatus } from "app/core/enums";
import {
  canConfirmPresence,
  getPaidByText,
  getPayStatus,
  getPayStatusCart,
  getReservationInfoText,
  hasReservationTimeEnded,
  isCalledOff,
  shouldShowJoinToVideoCallButton,
} from "app/core/helpers/bookingStatus";

const { Call, Stationary, VideoCall } = ConsultationGroupValue;

const at = (time: string) => `2027-01-15T${time}Z`;
const visit = (serviceGroup: Booking["service"]["serviceGroup"]) =>
  ({ service: { serviceGroup }, startTime: at("12:00:00") }) as Booking;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ["made on the full minute", { bookingTime: at("10:00:00") }, "11:15"],
  ["made after it", { bookingTime: at("10:00:20") }, "11:16"],
  ["with a time of its own", { bookingTime: at("10:00:00"), autoCancelTime: 30 }, "11:30"],
  ["that begins before", { bookingTime: at("10:00:00"), startTime: at("10:05:00") }, "11:05"],
  ["that begins with its order", { bookingTime: at("10:00:20"), startTime: at("10:00:21") }, "11:16"],
])("tells on the Polish clock until when a visit %s is held", (_, booking, end) => {
  expect(getReservationInfoText(booking)).toBe(
    `Rezerwacja jest ważna do ${end}, po tym czasie nieopłacona wizyta zostanie anulowana`,
  );
});

test.each([{}, { bookingTime: "jutro" }, { bookingTime: at("10:00:00"), autoCancelTime: 0 }])(
  "tells no end of the reservation %j",
  (booking) => expect(getReservationInfoText(booking)).toBe(""),
);

test.each([
  ["a whole minute left", null, "10:14:00", false],
  ["less than a minute left", null, "10:14:01", true],
  ["half an hour of its own", 30, "10:29:00", false],
  ["half an hour of its own, over", 30, "10:29:01", true],
  ["no end", 0, "23:00:00", false],
])("a reservation has ended: %s", (_, autoCancelTime, now, expected) => {
  jest.setSystemTime(new Date(at(now)));
  expect(hasReservationTimeEnded({ autoCancelTime, bookingTime: at("10:00:00") } as Booking)).toBe(expected);
});

test.each([
  ["36 minutes before", Stationary, "11:24:00", false],
  ["less than 36 minutes before", Stationary, "11:24:01", true],
  ["two hours after the start", Stationary, "14:00:00", true],
  ["a call", Call, "11:55:00", false],
  ["a video call", VideoCall, "11:55:00", false],
])("the arrival can be confirmed: %s", (_, group, now, expected) => {
  jest.setSystemTime(new Date(at(now)));
  expect(canConfirmPresence(visit(group))).toBe(expected);
});

test.each([
  ["11 minutes before", VideoCall, "11:49:00", false],
  ["less than 11 minutes before", VideoCall, "11:49:01", true],
  ["less than 31 minutes after the start", VideoCall, "12:30:59", true],
  ["31 minutes after it", VideoCall, "12:31:00", false],
  ["a visit at the facility", Stationary, "12:00:00", false],
])("a video visit can be joined: %s", (_, group, now, expected) => {
  jest.setSystemTime(new Date(at(now)));
  expect(shouldShowJoinToVideoCallButton(visit(group))).toBe(expected);
});

test.each([
  ["to come", { bookingStatus: "Planned" }, false],
  ["reserved, and not paid in time", { bookingStatus: "Cart", isExpired: true }, true],
  ["cancelled", { bookingStatus: "Archived", archivalType: "None" }, true],
  ["over before its time", { bookingStatus: "Archived", archivalType: "Realized" }, false],
  [
    "over, with nothing said of it",
    { bookingStatus: "Archived", archivalType: "None", startTime: at("09:00:00") },
    false,
  ],
  ["missed", { bookingStatus: "Archived", archivalType: "Unrealized", startTime: at("09:00:00") }, true],
] as const)("a visit is called off: %s", (_, change, expected) => {
  jest.setSystemTime(new Date(at("11:00:00")));
  expect(isCalledOff({ ...visit(Stationary), ...change })).toBe(expected);
});

const waiting = "Czekamy na potwierdzenie płatności";

test.each([
  [PaymentStatus.NOT_INITIATED, undefined, undefined],
  [PaymentStatus.INITIATED, waiting, "Płatność rozpoczęta"],
  [PaymentStatus.PENDING, waiting, waiting],
  [PaymentStatus.VERIFICATION, waiting, waiting],
  [PaymentStatus.PAID, "Wizyta opłacona", undefined],
  [PaymentStatus.REJECTED, "Płatność nie powiodła się", "Płatność nie powiodła się"],
  [PaymentStatus.UNPAID, "", ""],
])("%s reads on a planned visit and in the cart", (status, planned, inCart) => {
  expect(getPayStatus(status, "Wizyta opłacona")?.text).toBe(planned);
  expect(getPayStatusCart(status)?.text).toBe(inCart);
});

test.each([
  [Fund.PRVPER, "Wizyta opłacona: PAKIET ŁÓDŹ"],
  [Fund.PRV, "Wizyta opłacona"],
  [Fund.OTHER, ""],
])("names who pays by a contract of type %s", (type, text) =>
  expect(getPaidByText({ type, name: "Pakiet Łódź" })).toBe(text),
);
