import { waitFor } from "@testing-library/react-native";
import { autorun, runInAction, when } from "mobx";
import { dermatologist, fluVaccination, SUBSCRIPTION_ID, startBookingTests } from "app/booking/testing";
import { LAB_SERVICE_ID, OCCUPATIONAL_SERVICE_ID } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus, CancelBookingRoute, PaymentStatus } from "app/core/enums";
import { navigate } from "app/core/navigation/navigationService";
import { logEvent } from "app/platform/analytics";
import { openAppSettings, requestCameraPermission, requestMicrophonePermission } from "app/platform/permissions";

jest.mock("app/platform/analytics");
jest.mock("app/platform/permissions");
jest.mock("app/core/navigation/navigationService", () => ({
  ...jest.requireActual("app/core/navigation/navigationService"),
  navigate: jest.fn(),
}));

const PATH = "/booking/v1/bookings";
const { CART, PLANNED } = BookingStatus;

const app = startBookingTests();
beforeEach(() => {
  jest.mocked(logEvent).mockClear();
  jest.mocked(navigate).mockClear();
  jest.mocked(openAppSettings).mockClear();
});

const lose = (method: string, fault = {}) =>
  app.backend.faults.add({ method, path: PATH, cut: true, times: 1, ...fault });
const load = async (id: number) => {
  const { bookingStore } = app.stores;
  await bookingStore.getBookingsAll();
  return bookingStore.bookingsAll.find((booking) => booking.id === id) as Booking;
};

const PAID = { bookingStatus: PLANNED, onlinePayStatus: PaymentStatus.PAID };

const myPlanned = () => app.stores.bookingStore.getMyList(app.stores.accountStore, PLANNED);

describe("lists", () => {
  test("never show one person's visits under another's name", async () => {
    const { accountStore, bookingStore } = app.stores;
    const [child] = accountStore.subAccounts;
    app.backend.faults.add({ path: "/Bookings", delayMs: 50 });
    const late = bookingStore.getBookings(PLANNED);
    accountStore.chooseAccount(child);
    await late;
    expect(bookingStore.planned).toMatchObject({ items: [], isReady: false });

    await bookingStore.getBookings(PLANNED);
    expect(bookingStore.bookingsPlanned).toMatchObject([{ person: { id: child.id } }]);
  });

  test("outlast a refresh that fails, and tell a failure from an empty list", async () => {
    const { bookingStore } = app.stores;
    app.backend.faults.add({ path: "/Bookings", status: 500, times: 1 });
    await bookingStore.getBookings(PLANNED);
    expect(bookingStore.planned).toMatchObject({ items: [], hasFailed: true });

    await bookingStore.getBookings(PLANNED);
    const { bookingsPlanned } = bookingStore;
    expect(bookingsPlanned).not.toEqual([]);
    app.backend.faults.add({ path: "/Bookings", status: 500 });
    await bookingStore.getBookingsAll();
    expect(bookingStore.planned).toMatchObject({ items: bookingsPlanned, hasFailed: false });
  });

  test("ask for past visits only once the patient has proved who they are", async () => {
    const { authStore, bookingStore } = app.stores;
    const ask = async () => {
      app.backend.requests.clear();
      await bookingStore.getBookingsAll();
      return app.requestsTo("/Bookings").map(({ query }) => query.status);
    };
    expect(await ask()).toEqual([CART, PLANNED, BookingStatus.ARCHIVED]);
    authStore.setUser({ level: "Incomplete" });
    expect(await ask()).toEqual([CART, PLANNED]);
  });

  test("show a visit among the planned ones as soon as it has left the cart by itself", async () => {
    const { bookingStore } = app.stores;
    const id = await app.book();
    await load(id);
    Object.assign(app.held(id) ?? {}, { bookingStatus: PLANNED, onlinePayStatus: PaymentStatus.PAID });
    await bookingStore.getBookings(CART);
    await when(() => bookingStore.bookingsPlanned.some((booking) => booking.id === id));
  });

  test("show a visit once while only one of them knows that it has to be paid for anew", async () => {
    const { bookingStore } = app.stores;
    const id = await app.book();
    const visit = app.held(id) ?? {};
    const waiting = { ...visit };
    Object.assign(visit, PAID);
    await myPlanned().load({ status: PLANNED });
    await load(id);
    Object.assign(visit, waiting);
    await bookingStore.getBookings(CART);
    for (const shown of [bookingStore.bookingsAll, bookingStore.withCart(myPlanned().items)]) {
      expect(shown.filter((booking) => booking.id === id)).toMatchObject([{ bookingStatus: CART }]);
    }
  });

  test.each([
    ["which nobody has paid for", {}, 1],
    ["which nobody has paid for, and which the backend has forgotten,", undefined, 1],
    ["which has been paid for elsewhere", PAID, 0],
  ])("call a visit cancelled only when it is: one %s in time", async (_, change, count) => {
    const { bookingStore } = app.stores;
    const id = await app.book();
    await load(id);
    const overdue = { bookingTime: visitIn(-0.4).startTime };
    bookingStore.cart.edit((cart) => cart.map((booking) => ({ ...booking, ...overdue })));
    const { data } = app.backend;
    if (change) Object.assign(app.held(id) ?? {}, overdue, change);
    else data.bookings = data.bookings.filter((booking) => booking.id !== id);
    await bookingStore.getBookings(CART);
    const expired = () => bookingStore.bookingsAll.filter(({ isExpired }) => isExpired);
    expect([expired().length, bookingStore.bookingsCartTotalCount]).toEqual([count, 0]);
    bookingStore.forgetExpired([id]);
    expect([expired(), bookingStore.isCartNotEmpty]).toEqual([[], false]);
    // Nor does it come back with the next start.
    await waitFor(() => expect(data.bookings.some((booking) => booking.id === id)).toBe(change === PAID));
  });

  test("keep a visit a while for the payment that was begun before its time ran out", async () => {
    const { bookingStore } = app.stores;
    const ids = [await app.book(), await app.book(), await app.book()];
    const [begun, other, abandoned] = ids.map(app.held);
    const overdue = { bookingTime: visitIn(-0.4).startTime };
    Object.assign(begun ?? {}, overdue, { onlinePayStatus: PaymentStatus.INITIATED });
    Object.assign(other ?? {}, overdue);
    Object.assign(abandoned ?? {}, { bookingTime: visitIn(-2).startTime, onlinePayStatus: PaymentStatus.INITIATED });
    await bookingStore.getBookings(CART);
    bookingStore.forgetExpired(ids);
    for (const visit of [other, abandoned]) {
      await waitFor(() => expect(app.backend.data.bookings).not.toContain(visit));
    }
    expect(app.backend.data.bookings).toContain(begun);

    Object.assign(begun ?? {}, PAID);
    await bookingStore.getBookings(CART);
    await waitFor(() => expect(bookingStore.bookingsPlanned.map(({ id }) => id)).toContain(ids[0]));
  });

  test("know of a new visit as soon as it is booked", async () => {
    const { bookingStore } = app.stores;
    await myPlanned().load({ status: PLANNED });
    const bookedId = await app.book(dermatologist, SUBSCRIPTION_ID);
    const isThere = (booking: Booking) => booking.id === bookedId;
    await when(() => [bookingStore.planned, myPlanned()].every(({ items }) => items.some(isThere)));
  });

  test("find a visit that only a list knows which came about later", async () => {
    const { accountStore, bookingStore } = app.stores;
    const [child] = accountStore.subAccounts;
    const findOne = () => bookingStore.findBooking(({ person }) => person.id === child.id);
    const found = jest.fn();
    const stop = autorun(() => found(findOne()?.person.id));
    accountStore.chooseAccount(child);
    await myPlanned().load({ status: PLANNED });
    expect([found.mock.calls[0], found.mock.lastCall]).toEqual([[undefined], [child.id]]);
    stop();
  });

  test("tell analytics each new number of past visits", async () => {
    const { bookingStore } = app.stores;
    await bookingStore.getBookingsArchivalRealized();
    await bookingStore.getBookingsArchivalRealized();
    const { bookingsArchivalRealizedTotal } = bookingStore;
    expect(bookingsArchivalRealizedTotal).toBeGreaterThan(0);
    expect(jest.mocked(logEvent).mock.calls).toEqual([
      ["total_bookings_realized", expect.objectContaining({ value: String(bookingsArchivalRealizedTotal) })],
    ]);
  });

  test.each([
    [0, ""],
    [1, "1 nadchodząca wizyta"],
    [4, "4 nadchodzące wizyty"],
    [5, "5 nadchodzących wizyt"],
    [12, "12 nadchodzących wizyt"],
    [22, "22 nadchodzące wizyty"],
  ])("count %i visits to come in words", (total, text) => {
    const { bookingStore } = app.stores;
    runInAction(() => {
      bookingStore.cart.total = Math.min(total, 1);
      bookingStore.planned.total = total - bookingStore.cart.total;
    });
    expect(bookingStore.upcomingVisitsText).toBe(text);
  });
});

/** A planned and paid visit, so many hours before its start. */
const visitIn = (hours: number, change: object = {}) =>
  ({
    id: 1,
    bookingStatus: PLANNED,
    onlinePayStatus: PaymentStatus.PAID,
    startTime: new Date(Date.now() + hours * 3_600_000 + 1000).toISOString(),
    service: { price: 200, isActive: true },
    ...change,
  }) as Booking;

const hint = expect.stringContaining("nie możemy zwrócić opłaty");
const unpaidInCart = { bookingStatus: CART, autoCancelTime: 0, onlinePayStatus: PaymentStatus.NOT_INITIATED };

test.each([
  ["paid, a day ahead", 24, {}, { isPaid: true, isTooLateForRefund: false, hintText: false }],
  ["paid, less than a day ahead", 23.9, {}, { isPaid: true, isTooLateForRefund: true, hintText: hint }],
  ["free, soon", 1, { service: { price: 0 } }, { isBookingServiceFree: true, hintText: false }],
  ["not paid, in the cart without end", 1, unpaidInCart, { isPaid: false, hintText: false }],
])("the question before cancelling knows of the refund: %s", (_, hours, change, question) => {
  const { bookingStore, modalStore } = app.stores;
  bookingStore.onPressCancelBooking(visitIn(hours, change), CancelBookingRoute.DETAILS);
  expect(modalStore.cancelBookingModal).toMatchObject(question);
});

test.each([
  ["paid", {}, "nie zwrócimy wtedy opłaty."],
  ["not paid", { onlinePayStatus: PaymentStatus.UNPAID }, "Możesz ją tylko anulować."],
])("less than 6 hours ahead a visit can only be cancelled: %s", (_, change, words) => {
  const { bookingStore, modalStore } = app.stores;
  bookingStore.onPressChangeBooking(visitIn(5.9, change));
  expect(modalStore.cancelBookingModal?.hintText).toContain(words);
  expect(navigate).not.toHaveBeenCalled();
});

test("changing a date leads to the doctor's other slots, or to the infoline", async () => {
  const { bookingStore } = app.stores;
  const booking = { ...(await load(await app.book())), startTime: visitIn(6).startTime };
  bookingStore.onPressChangeBooking({ ...booking, service: { ...booking.service, isActive: false } });
  expect(app.shownAlert()).toContain("prosimy o kontakt z naszą infolinią");
  expect(navigate).not.toHaveBeenCalled();

  bookingStore.onPressChangeBooking(booking);
  expect(navigate).toHaveBeenCalledWith("FiltersSchedule", { booking });
});

test("a question that promised a refund is asked anew once there is none any more", async () => {
  const { bookingStore, modalStore } = app.stores;
  const id = await app.book();
  Object.assign(app.held(id) ?? {}, PAID, { startTime: visitIn(24).startTime });
  bookingStore.onPressCancelBooking(await load(id), CancelBookingRoute.DETAILS);
  expect(modalStore.cancelBookingModal).toMatchObject({ isTooLateForRefund: false });
  const later = Date.now() + 60_000;
  jest.spyOn(Date, "now").mockReturnValue(later);
  await modalStore.cancelBookingModal?.onPressYes();
  expect(app.held(id)).toBeDefined();
  expect(modalStore.cancelBookingModal).toMatchObject({ isTooLateForRefund: true, hintText: hint });
  await modalStore.cancelBookingModal?.onPressYes();
  expect(app.held(id)).toBeUndefined();
});

describe("cancelling", () => {
  test("takes the visit out of every list, and says so", async () => {
    const { bookingStore, modalStore } = app.stores;
    const id = await app.book(dermatologist, SUBSCRIPTION_ID);
    await myPlanned().load({ status: PLANNED });
    const { total, offset } = myPlanned();
    bookingStore.onPressCancelBooking(await load(id), CancelBookingRoute.MY_BOOKINGS);
    await modalStore.cancelBookingModal?.onPressYes();
    expect(modalStore).toMatchObject({ isVisibleCancelBookingModal: false, isVisibleNotice: true });
    expect(app.held(id)).toBeUndefined();
    expect(myPlanned()).toMatchObject({ total: total - 1, offset: offset - 1 });
    expect(JSON.stringify([bookingStore.bookingsAll, bookingStore.withCart(myPlanned().items)])).not.toContain(
      `"id":${id},`,
    );
    expect(logEvent).toHaveBeenCalledWith(
      "cancel_visit_my_bookings",
      expect.objectContaining({ value: expect.any(String) }),
    );
  });

  test("frees a visit that is only held for a while, once the patient says so", async () => {
    const { bookingStore } = app.stores;
    const id = await app.book();
    bookingStore.onPressCancelBooking(await load(id), CancelBookingRoute.DASHBOARD);
    expect(app.held(id)).toBeDefined();
    app.pressAlertButton();
    await when(() => !bookingStore.isCartNotEmpty);
    expect(app.held(id)).toBeUndefined();
  });

  test.each([
    ["a refusal with words", { status: 400, body: { message: "Zadzwoń do nas" } }, false, "Zadzwoń do nas"],
    ["a refusal without words", { status: 403 }, false, "Ups, coś poszło nie tak..."],
    ["a lost connection", { cut: true }, false, expect.stringContaining("Nie wiemy, czy wizyta jest już anulowana")],
    ["a refusal in disguise", { status: 200, body: { error: true, message: "Za późno" } }, false, "Za późno"],
    ["an answer that got lost", { cut: true, afterwards: true }, true, undefined],
    ["a visit that was gone", { status: 404, afterwards: true }, true, undefined],
  ])("tells what became of it: %s", async (_, fault, isGone, alert) => {
    const { appStore, bookingStore } = app.stores;
    const id = await app.book();
    await load(id);
    app.backend.faults.add({ method: "DELETE", path: PATH, ...fault });
    expect(await bookingStore.deleteBooking(id)).toBe(isGone);
    expect(app.shownAlert()).toEqual(alert);
    expect(bookingStore.bookingsCart).toHaveLength(isGone ? 0 : 1);
    expect(appStore.bookingModalLoading).toBe(false);
  });

  test.each([
    ["paid for elsewhere", () => PAID, "Ta wizyta jest już umówiona"],
    ["being paid for", () => ({ onlinePayStatus: PaymentStatus.VERIFICATION }), "Czekamy na potwierdzenie płatności"],
    ["moved to another day", () => ({ startTime: visitIn(90).startTime }), "Ta wizyta zmieniła się w międzyczasie"],
    [
      "of which nobody knows",
      () => {
        app.backend.faults.add({ path: "/Bookings", cut: true });
        return {};
      },
      "teraz jej nie anulujemy",
    ],
    [
      "of which only somebody in between says that it is gone",
      () => {
        app.backend.faults.add({
          path: "/Bookings",
          status: 404,
          body: "<h1>Not Found</h1>",
          contentType: "text/html",
        });
        return {};
      },
      "teraz jej nie anulujemy",
    ],
  ])("an old list removes no visit from the cart that is %s", async (_, change, words) => {
    const { bookingStore } = app.stores;
    const id = await app.book();
    const shown = await load(id);
    Object.assign(app.held(id) ?? {}, change());
    expect(await bookingStore.removeBookingFromCart(shown)).toBe(false);
    expect(app.held(id)).toBeDefined();
    expect(app.shownAlert()).toContain(words);
  });

  test("goes on though a payment has been begun on another device, and not ended", async () => {
    const { bookingStore } = app.stores;
    const id = await app.book();
    const shown = await load(id);
    Object.assign(app.held(id) ?? {}, { onlinePayStatus: PaymentStatus.INITIATED });
    expect(await bookingStore.removeBookingFromCart(shown)).toBe(true);
    expect(app.held(id)).toBeUndefined();
  });

  test("goes no further than the question that was asked", async () => {
    const { bookingStore, modalStore } = app.stores;
    const id = await app.book(dermatologist, SUBSCRIPTION_ID);
    bookingStore.onPressCancelBooking(await load(id), CancelBookingRoute.DETAILS);
    Object.assign(app.held(id) ?? {}, { startTime: visitIn(5).startTime });
    await modalStore.cancelBookingModal?.onPressYes();
    expect(app.held(id)).toBeDefined();
    expect(app.shownAlert()).toContain("Ta wizyta zmieniła się w międzyczasie");
    expect(modalStore.isVisibleNotice).toBe(false);
    await when(() => bookingStore.bookingsPlanned.some(({ startTime }) => startTime === app.held(id)?.startTime));
  });

  test("everything in the cart succeeds only when nothing is left", async () => {
    const { bookingStore } = app.stores;
    const ids = [await app.book(), await app.book()];
    await bookingStore.getBookings(CART);
    const removeAll = () => bookingStore.removeAllFromCart(bookingStore.bookingsCart);
    lose("DELETE");
    expect(await removeAll()).toBe(false);
    expect(ids.filter(app.held)).toHaveLength(1);
    expect(await removeAll()).toBe(true);
    expect(bookingStore.isCartNotEmpty).toBe(false);
  });
});

test.each([
  ["that the patient gives up", (tests: Booking) => app.stores.bookingStore.removeBookingFromCart(tests)],
  [
    "for which nobody has paid in time",
    async ({ id }: Booking) => {
      const { bookingStore } = app.stores;
      const overdue = { bookingTime: visitIn(-0.4).startTime };
      bookingStore.cart.edit((cart) => cart.map((booking) => ({ ...booking, ...overdue })));
      Object.assign(app.held(id) ?? {}, overdue);
      await bookingStore.getBookings(CART);
      bookingStore.forgetExpired([id]);
    },
  ],
])("an employer's examination isn't left without its tests unnoticed: those %s", async (_, lose) => {
  const [tests, examination] = [app.held(await app.book()), app.held(await app.book())];
  for (const [visit, serviceId, hours, autoCancelTime] of [
    [tests, LAB_SERVICE_ID, 50, 15],
    [examination, OCCUPATIONAL_SERVICE_ID, 90, 0],
  ] as const) {
    const { startTime } = visitIn(hours);
    Object.assign(visit ?? {}, { startTime, autoCancelTime, facility: tests?.facility });
    Object.assign(visit?.services[0] ?? {}, { id: serviceId });
  }
  await lose(await load(Number(tests?.id)));
  await waitFor(() => expect(app.shownAlert()).toBe("Drugi termin jest nadal umówiony"));
  app.pressAlertButton();
  await waitFor(() => expect(app.held(Number(examination?.id))).toBeUndefined());
});

describe("moving a visit", () => {
  const move = async (prepare: () => void) => {
    const { bookingStore } = app.stores;
    const id = await app.book();
    const shown = await load(id);
    const slots = await app.findSlots(dermatologist);
    const { startTime, ...slot } = app.toRequest(slots[5], dermatologist);
    prepare();
    const press = () => bookingStore.changeBooking({ startTime, ...slot }, shown);
    const [isDone, isDoneAgain] = await Promise.all([press(), press()]);
    expect(isDoneAgain).toBe(false);
    await when(() => !bookingStore.cart.isLoading);
    return {
      isDone,
      isMoved: bookingStore.bookingsCart[0].startTime === startTime,
      isHeld: app.held(id)?.startTime === startTime,
    };
  };

  test.each([
    ["done", () => {}, true],
    ["done, though the answer got lost", () => lose("PATCH", { afterwards: true }), true],
    [
      "refused in words",
      () => {
        app.backend.data.rivals = 1;
      },
      false,
    ],
    ["refused by a record", () => lose("PATCH", { cut: false, status: 409, body: { title: "Conflict" } }), false],
    ["not answered", () => lose("PATCH"), false],
    [
      "not even asked for, as others may have changed the visit",
      () => app.backend.faults.add({ path: "/Bookings", status: 500 }),
      false,
    ],
  ])("is told once, and as it is: %s", async (_, prepare, isDone) => {
    expect(await move(prepare)).toEqual({ isDone, isMoved: isDone, isHeld: isDone });
  });

  test("that nothing is known of can be tried again, and turns out to be done", async () => {
    const { bookingStore, modalStore } = app.stores;
    const id = await app.book();
    const shown = await load(id);
    const [slot] = await app.findSlots(dermatologist);
    const wanted = app.toRequest(slot, dermatologist);
    const tryToMove = (phoneToContact = "501200301") =>
      bookingStore.changeBooking({ ...wanted, phoneToContact }, shown);
    lose("PATCH", { afterwards: true });
    app.backend.faults.add({ path: "/Bookings", cut: true });
    app.backend.faults.add({ path: "/Bookings?id", delayMs: 1, times: 1 });
    expect(await tryToMove()).toBe(false);
    expect(modalStore.alertModal?.description).toContain("Nie wiemy, czy termin wizyty jest już zmieniony");
    app.backend.faults.clear();
    // The patient may have changed the number since.
    expect(await tryToMove("600700800")).toBe(true);
    expect(app.held(id)).toMatchObject({ startTime: wanted.startTime, phoneToContact: "600700800" });
  });

  test("that has been cancelled elsewhere takes it off the lists", async () => {
    const { bookingStore } = app.stores;
    const id = await app.book();
    const shown = await load(id);
    const [slot] = await app.findSlots(dermatologist);
    app.backend.data.bookings = app.backend.data.bookings.filter((booking) => booking.id !== id);
    await bookingStore.changeBooking(app.toRequest(slot, dermatologist), shown);
    expect(app.shownAlert()).toBeDefined();
    await when(() => !bookingStore.isCartNotEmpty);
  });

  test.each([
    ["paid for, and would have to be paid for anew", PAID],
    ["moved to a day that the patient doesn't know of", { startTime: visitIn(90).startTime }],
  ])("stops when it has been %s elsewhere", async (_, change) => {
    const { bookingStore, modalStore } = app.stores;
    const id = await app.book();
    const shown = await load(id);
    const now = Object.assign(app.held(id) ?? {}, change);
    const [slot] = await app.findSlots(dermatologist);
    expect(await bookingStore.changeBooking(app.toRequest(slot, dermatologist), shown)).toBe(false);
    expect(modalStore.alertModal?.description).toContain("Ta wizyta zmieniła się w międzyczasie");
    expect(app.held(id)).toEqual(now);
  });
});

test("another phone number shows only when the backend has it", async () => {
  const { bookingStore } = app.stores;
  const id = await app.book();
  await load(id);
  const change = () => bookingStore.setPhoneContactToBooking(id, "600700800");
  lose("PATCH", { cut: false, status: 400, body: {} });
  expect(await change()).toBe(false);
  expect(bookingStore.bookingsCart[0].phoneToContact).not.toBe("600700800");
  expect(await change()).toBe(true);
  expect(bookingStore.bookingsCart[0].phoneToContact).toBe("600700800");
});

describe("paying for the cart", () => {
  const invoice = {
    ...{ nip: "", name: "", firstName: "Anna", lastName: "Kowalska" },
    ...{ street: "Polna", propertyNumber: "1", city: "Warszawa", postal: "00-001" },
  };

  test("at the facility settles what can be paid there, and leaves what couldn't be switched", async () => {
    const { bookingStore } = app.stores;
    const ids = [await app.book(), await app.book(), await app.book(fluVaccination)];
    await bookingStore.getBookings(CART);
    expect(await bookingStore.updateBookingWithInvoice(bookingStore.bookingsToPay, invoice)).toBe(true);
    lose("PATCH", { cut: false, status: 500 });
    const payThere = () => bookingStore.payAtFacility(bookingStore.bookingsInCartOnlineOrStationaryPayment);
    expect(await payThere()).toBe(false);
    const [left] = bookingStore.bookingsCart;
    expect(bookingStore.bookingsCart).toHaveLength(1);
    expect(ids.filter((id) => app.held(id)?.bookingStatus === "Cart")).toEqual([left.id]);
    // With nothing left, nobody waits for the lists.
    const release = app.holdAnswers("/Bookings");
    expect(await payThere()).toBe(true);
    expect(bookingStore.isCartNotEmpty).toBe(false);
    await release();
  });

  test.each([
    ["at the facility", 0, () => app.stores.bookingStore.payAtFacility(app.stores.bookingStore.bookingsCart)],
    [
      "with its invoice",
      1,
      () => app.stores.bookingStore.updateBookingWithInvoice(app.stores.bookingStore.bookingsCart, invoice),
    ],
  ])("leaves home to find out what a lost answer has changed: %s", async (_, looksBefore, pay) => {
    const { bookingStore } = app.stores;
    await load(await app.book());
    lose("PATCH", { afterwards: true });
    app.backend.faults.add({ method: "PUT", path: "/Bookings", cut: true, afterwards: true });
    app.backend.faults.add({ path: "/Bookings?status", cut: true });
    app.backend.faults.add({ path: "/Bookings?id", cut: true });
    app.backend.faults.add({ path: "/Bookings?id", delayMs: 1, times: looksBefore });
    await pay();
    expect(bookingStore.isLastChangeUnclear).toBe(true);
  });

  test("doesn't start with an invoice that wasn't saved, nor fail twice for a visit whose time has run out", async () => {
    const { bookingStore } = app.stores;
    const expired = await app.book();
    const kept = await app.book();
    await bookingStore.getBookings(CART);
    app.backend.data.bookings = app.backend.data.bookings.filter(({ id }) => id !== expired);
    expect(await bookingStore.updateBookingWithInvoice(bookingStore.bookingsToPay, invoice)).toBe(false);
    expect(bookingStore.bookingsToPay).toMatchObject([{ id: kept }]);
    // Who comes straight back from the operator's page may press before the cart knows of it.
    Object.assign(app.held(kept) ?? {}, { onlinePayStatus: PaymentStatus.INITIATED });
    expect(await bookingStore.updateBookingWithInvoice(bookingStore.bookingsToPay, invoice)).toBe(true);
  });

  test("asks for no visit whose payment is on its way", async () => {
    const { bookingStore } = app.stores;
    const [paid, open] = [await app.book(), await app.book()];
    Object.assign(app.held(paid) ?? {}, { onlinePayStatus: "Verification" });
    await bookingStore.getBookings(CART);
    expect(bookingStore.bookingsCart).toHaveLength(2);
    expect(bookingStore.bookingsInCartOnlinePaymentCombined).toMatchObject([{ id: open }]);
    expect(bookingStore).toMatchObject({ numberOfItemsToPayInCart: 1, totalAmountInCart: dermatologist.price });
  });
});

test.each([
  ["the camera", [false, true], "kamery"],
  ["the microphone", [true, false], "mikrofonu"],
  ["nothing", [true, true], undefined],
])("a video visit opens only with all that it needs: without %s", async (_, [camera, microphone], missing) => {
  const { bookingStore, modalStore } = app.stores;
  modalStore.setVisibleModal(false);
  jest.mocked(requestCameraPermission).mockResolvedValue(camera);
  jest.mocked(requestMicrophonePermission).mockResolvedValue(microphone);
  expect(await bookingStore.isVideoCallAllowed()).toBe(!missing);
  expect(modalStore.isVisibleModal).toBe(Boolean(missing));
  if (missing) {
    expect(modalStore.alertModal?.description).toContain(missing);
    app.pressAlertButton();
    await waitFor(() => expect(openAppSettings).toHaveBeenCalled());
  }
});
