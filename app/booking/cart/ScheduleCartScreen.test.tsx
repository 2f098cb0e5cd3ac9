import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { findCompanyOfCart, keepCompanyOfCart } from "app/booking/cart/companyOfCart";
import { ScheduleCartScreen } from "app/booking/cart/ScheduleCartScreen";
import { dermatologist, fluVaccination, startBookingTests } from "app/booking/testing";
import { REFRESH_INTERVAL } from "app/core/constants";
import type { Territory } from "app/core/entities/account";
import type { Booking, CompanyData } from "app/core/entities/booking";
import { BookingStatus, Filters } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { navigate, navigationRef, resetRoute } from "app/core/navigation/navigationService";
import type { InsideParams, Target } from "app/core/navigation/RouteParams";
import { fill, nothing, prepareStack, returnToApp, shownRoute } from "app/core/navigation/testing";
import { forgetProfile } from "app/session/testing";

const renderStack = prepareStack({
  BottomTabs: nothing,
  FiltersSearch: nothing,
  FiltersSchedule: nothing,
  HomeBookingFuture: nothing,
  ScheduleCart: { screen: ScheduleCartScreen, hasOwnAccount: true },
  ScheduleResult: nothing,
  PayU: nothing,
});

const app = startBookingTests();

const openCart = async (...below: (keyof InsideParams)[]) => {
  await renderStack();
  const routes = [...below, "ScheduleCart"].map((name) => ({ name }) as Target);
  await act(async () => resetRoute(routes.length - 1, routes));
};
const press = async (name: string | RegExp) => fireEvent.press((await screen.findAllByRole("button", { name }))[0]);
const saved = () => app.requestsTo("/Bookings").filter(({ method }) => method === "PUT");
const PAY_ONE = new RegExp(`^Zapłać online: ${dermatologist.name}`);

describe.each([PAY_ONE, "Zapłać online", "Zapłać w oddziale"])("%s", (way) => {
  beforeEach(async () => {
    await app.book();
    await app.book();
    await openCart("BottomTabs");
  });

  test("needs a company that the register knows, where the invoice is for one", async () => {
    await fireEvent.press(await screen.findByRole("radio", { name: "Firma" }));
    await fireEvent.changeText(screen.getByLabelText("NIP"), "9990001012");
    await press(way);
    expect(await screen.findAllByText("Pobierz dane z GUS")).toHaveLength(2);
    expect([saved(), app.shownAlert()]).toEqual([[], undefined]);
  });

  test("doesn't start when the invoice can't be saved", async () => {
    app.backend.faults.add({ method: "PUT", path: "/Bookings", status: 500 });
    await press(way);
    if (way !== PAY_ONE) await act(async () => app.pressAlertButton());
    await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
    expect([shownRoute(), app.requestsTo("/booking/v1/bookings").filter(({ method }) => method === "PATCH")]).toEqual([
      "ScheduleCart",
      [],
    ]);
  });
});

test("a cart that is on its way already isn't asked for again", async () => {
  await app.book();
  await waitFor(() => expect(app.stores.bookingStore.cart.isLoading).toBe(false));
  app.backend.requests.clear();
  const letGo = app.holdAnswers("/Bookings");
  app.stores.bookingStore.refreshUpcoming();
  await openCart("BottomTabs");
  await act(letGo);
  await screen.findByRole("button", { name: "Zapłać online" });
  expect(app.requestsTo("/Bookings").filter(({ query }) => query.status === "Cart")).toHaveLength(1);
});

test("who can't pay because their data couldn't be loaded is told so, and can try again", async () => {
  await app.book();
  await openCart("BottomTabs");
  await screen.findByRole("button", { name: "Zapłać online" });
  app.backend.faults.add({ path: "/Users", status: 500, times: 1 });
  await forgetProfile(app.stores.authStore);
  expect(screen.queryByRole("button", { name: "Zapłać online" })).toBeNull();
  await press("Spróbuj ponownie");
  await screen.findByText("Nie udało się wczytać danych.");
  await press("Spróbuj ponownie");
  await press("Zapłać online");
  await waitFor(() => expect(shownRoute()).toBe("PayU"));
});

const lookUpCompany = async (nip: string) => {
  await fireEvent.press(await screen.findByRole("radio", { name: "Firma" }));
  await fireEvent.changeText(screen.getByLabelText("NIP"), nip);
  await press("Pobierz dane z GUS");
};

test("what the register says of a number without a company is told, and is no company", async () => {
  await app.book();
  await openCart("BottomTabs");
  await lookUpCompany("9990001077");
  await waitFor(() => expect(app.shownAlert()).toBe("Nie znaleźliśmy firmy o tym numerze NIP."));
  expect(screen.queryByText("Zmień NIP")).toBeNull();
});

test("who comes back without having paid gets the same company's invoice at the next try", async () => {
  await app.book();
  await openCart("BottomTabs");
  await lookUpCompany("9990001025");
  await screen.findByText(/Tartak/);
  await press("Zapłać online");
  await waitFor(() => expect(shownRoute()).toBe("PayU"));

  // The web version starts anew then.
  await act(async () => resetRoute(0, [{ name: "BottomTabs" }]));
  await act(async () => resetRoute(0, [{ name: "ScheduleCart", params: { accountId: undefined } }]));
  await screen.findByText(/Tartak/);
  await press("Zapłać online");
  await waitFor(() => expect(saved()).toHaveLength(2));
  expect(saved()[1]).toMatchObject({ body: { invoice: { nip: "9990001025", street: "Leśna", postal: "05-500" } } });

  await act(async () => navigationRef.goBack());
  await fireEvent.press(await screen.findByRole("radio", { name: "Osoba prywatna" }));
  await press("Zapłać online");
  await waitFor(() => expect(saved()).toHaveLength(3));
  expect(saved()[2]).toMatchObject({ body: { invoice: { nip: "", lastName: "Kowalska" } } });
});

test.each([
  [
    "another company's, whose number has been corrected to",
    () => fireEvent.changeText(screen.getByLabelText("NIP"), "9990001025"),
    undefined,
  ],
  [
    "the patient's own, chosen since",
    () => fireEvent.press(screen.getByRole("radio", { name: "Osoba prywatna" })),
    { invoice: { nip: "", lastName: "Kowalska" } },
  ],
])("an invoice is %s while the register looked for a company", async (_, change, sent) => {
  await app.book();
  await openCart("BottomTabs");
  const letGo = app.holdAnswers("/GUS");
  await lookUpCompany("9990001019");
  await change();
  await act(letGo);
  if (!sent) {
    expect(screen.queryByText("Zmień NIP")).toBeNull();
    await press("Pobierz dane z GUS");
    await screen.findByText(/Tartak/);
  }
  await press("Zapłać online");
  await waitFor(() => expect(saved()).toMatchObject([{ body: sent ?? { invoice: { nip: "9990001025" } } }]));
  expect(findCompanyOfCart(app.stores.bookingStore.bookingsCart)?.nip).toBe(sent ? undefined : "9990001025");
});

test.each([
  ["a patient without a town", undefined, { street: { name: "Polna", local1: "3" } }, { street: "Polna", city: "" }],
  ["a patient without a street", undefined, { city: { name: "Rybno" } }, { street: "", propertyNumber: "" }],
  ["a company without a street", "9990001048", {}, { nip: "9990001048", street: "", apartmentNumber: "" }],
])("there is an invoice for %s", async (_, nip, territory, invoice) => {
  app.stores.authStore.setUser({ territory: territory as Territory });
  await app.book();
  await openCart("BottomTabs");
  if (nip) await lookUpCompany(nip);
  await screen.findByText(nip ? /Chwaszczyno/ : /Polna|Rybno/);
  await press("Zapłać online");
  await waitFor(() => expect(saved()).toMatchObject([{ body: { invoice } }]));
  await waitFor(() => expect(shownRoute()).toBe("PayU"));
});

test("a company is remembered for the cart that it pays for, and forgotten at the sign-out", () => {
  const company = { nip: "9990001025" } as CompanyData;
  const cartOf = (...ids: number[]) => ids.map((id) => ({ id }) as Booking);
  keepCompanyOfCart(cartOf(1, 2), company);
  expect([findCompanyOfCart(cartOf(2, 3)), findCompanyOfCart(cartOf(3))]).toEqual([company, undefined]);
  app.stores.authStore.logout();
  expect(findCompanyOfCart(cartOf(2, 3))).toBeUndefined();
});

test("the patient is told when the register doesn't know a company", async () => {
  await app.book();
  await openCart("BottomTabs");
  await lookUpCompany("9990001077");
  await waitFor(() => expect(app.shownAlert()).toMatch(/\w/));
});

test("nobody pays before the visit that has just been booked is there and the buttons have their place", async () => {
  await app.book();
  await app.stores.bookingStore.getBookings(BookingStatus.CART);
  const letGo = app.holdAnswers("/Bookings");
  await app.book();
  await openCart("BottomTabs");
  expect(screen.queryByRole("button", { name: "Zapłać online" })).toBeNull();
  await act(letGo);
  expect(screen.getByRole("button", { name: "Zapłać online" })).toBeEnabled();
  expect(screen.getAllByRole("button", { name: PAY_ONE })).toHaveLength(2);
});

test("a visit whose price isn't known doesn't count as a free one", async () => {
  const [id] = [await app.book(), await app.book()];
  Object.assign(app.held(id)?.services[0] ?? {}, { price: null });
  await openCart("BottomTabs");
  await screen.findByText(`${dermatologist.price}.00 zł`);
  // In its row and in the total.
  expect(screen.getAllByText("kwotę poznasz przed płatnością")).toHaveLength(2);
});

test("a payment waits for the address of its page", async () => {
  const visit = app.held(await app.book());
  const { linkToPay } = visit ?? {};
  Object.assign(visit ?? {}, { linkToPay: "" });
  await openCart("BottomTabs");
  await press("Zapłać online");
  await waitFor(() => expect(saved()).toHaveLength(1));
  Object.assign(visit ?? {}, { linkToPay });
  await waitFor(() => expect(shownRoute()).toBe("PayU"), { timeout: 5000 });
  expect(app.stores.bookingStore.bookingsUnpaid).toMatchObject([{ linkToPay }]);
});

test.each(["Zapłać online", "Zapłać w oddziale"])("%s is possible for a visit that has no doctor", async (way) => {
  const visit = app.held(await app.book());
  Object.assign(visit ?? {}, { unnoted: ["personnel", "subClinic", "contract", "person", "phoneToContact"] });
  await openCart("BottomTabs");
  await press(way);
  await waitFor(() => expect(shownRoute()).toBe(way === "Zapłać online" ? "PayU" : "ScheduleResult"));
});

test("what couldn't be switched to payment at the facility stays in the cart", async () => {
  const id = await app.book();
  await openCart("BottomTabs");
  app.backend.faults.add({ method: "PATCH", path: "/booking/v1/bookings", status: 500 });
  await press("Zapłać w oddziale");
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  const invoice = { lastName: "Kowalska", street: "Marszałkowska", propertyNumber: "104", apartmentNumber: "12" };
  expect(saved()).toMatchObject([{ body: { id, invoice } }]);
  expect(app.stores.bookingStore.bookingsCart).toMatchObject([{ id }]);
  expect(shownRoute()).toBe("ScheduleCart");
});

test("a visit that is booked for payment at the facility isn't called cancelled when no answer says so", async () => {
  await app.book(fluVaccination);
  await openCart("BottomTabs");
  await fireEvent.press(await screen.findByLabelText("Dlaczego ta opcja jest niedostępna?"));
  expect(app.shownAlert()).toBe("Za wybrane usługi musisz zapłacić w oddziale");
  screen.getByText("Wybierz płatność w oddziale, aby dokończyć umawianie.");
  app.backend.faults.add({ method: "PUT", path: "/Bookings", cut: true, afterwards: true });
  await press("Zapłać w oddziale");
  await waitFor(() => expect(shownRoute()).toBe("ScheduleResult"));
});

test("a visit that still stands in the cart isn't called booked", async () => {
  await app.book(fluVaccination);
  await openCart("BottomTabs");
  app.backend.faults.add({ method: "PUT", path: "/Bookings", status: 204 });
  await press("Zapłać w oddziale");
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  expect(shownRoute()).toBe("ScheduleCart");
});

test("when one visit couldn't be switched, the patient is told that the others are booked", async () => {
  await app.book();
  await app.book(fluVaccination);
  await openCart("BottomTabs");
  await screen.findByText(fluVaccination.name);
  app.backend.faults.add({ method: "PATCH", path: "/booking/v1/bookings", status: 500 });
  await press("Zapłać w oddziale");
  await act(async () => app.pressAlertButton());
  await waitFor(() =>
    expect(app.stores.modalStore.alertModal?.description).toBe(
      "Nie udało się umówić wizyt, które zostały na liście. Spróbuj ponownie. Pozostałe są już umówione.",
    ),
  );
  expect(app.stores.bookingStore.bookingsCart).toHaveLength(1);
});

test("a visit that is held for less than another minute can still be paid for", async () => {
  const id = await app.book();
  // It is held until it begins.
  Object.assign(app.held(id) ?? {}, { startTime: new Date(Date.now() + 50_000).toISOString() });
  await openCart("BottomTabs");
  await press("Zapłać online");
  await waitFor(() => expect(shownRoute()).toBe("PayU"));
});

const forget = (id: number) => {
  app.backend.data.bookings = app.backend.data.bookings.filter((booking) => booking.id !== id);
};
/** The time to pay for it is over, whichever of them is asked. */
const expire = (id: number) => {
  const { cart } = app.stores.bookingStore;
  const bookingTime = new Date(Date.now() - 3_600_000).toISOString();
  Object.assign(app.held(id) ?? {}, { bookingTime });
  cart.edit((items) => items.map((booking) => (booking.id === id ? { ...booking, bookingTime } : booking)));
};
const cancel = (id: number) =>
  Object.assign(app.held(id) ?? {}, { bookingStatus: "Archived", archivalType: "Unrealized" });

const begin = (id: number) => Object.assign(app.held(id) ?? {}, { onlinePayStatus: "Initiated" });

const UNPAID = "Wizyta została anulowana z powodu braku płatności";
const MAYBE_PAID =
  "Minął czas na opłacenie wizyty. Jeśli bank pobrał już pieniądze, zaczekaj kilka minut i nie płać drugi raz.";
const GONE = "Nie ma już takiej wizyty. Być może została anulowana.";

describe.each([
  ["whose time has run out", UNPAID, [expire]],
  ["whose time has run out, and which the backend has forgotten,", UNPAID, [expire, forget]],
  ["whose time has run out while it may have been paid for", MAYBE_PAID, [begin, expire]],
  ["given up on another device", GONE, [cancel]],
  ["given up on another device, and which the backend has forgotten,", GONE, [forget]],
])("a visit %s", (_, words, changes) => {
  test.each(["Zapłać online", "Zapłać w oddziale"])("isn't paid, and isn't the only one told of: %s", async (way) => {
    const id = await app.book();
    const otherId = await app.book(fluVaccination);
    await openCart("BottomTabs");
    await screen.findByText(fluVaccination.name);
    await act(async () => {
      for (const change of changes) change(id);
    });
    await press(way);
    if (way === "Zapłać w oddziale") await act(async () => app.pressAlertButton());
    await waitFor(() => expect(app.shownAlert()).toBe(words));
    expect(app.stores.modalStore.alertModal?.description).toContain("są już umówione");
    expect([shownRoute(), saved()]).toMatchObject(["ScheduleCart", [{ body: { id: otherId } }]]);
  });
});

test("nobody pays for a visit that has been moved on another device before they have read so", async () => {
  const visit = app.held(await app.book());
  await openCart("BottomTabs");
  await screen.findByText(dermatologist.name);
  Object.assign(visit ?? {}, { startTime: new Date(Date.now() + 90 * 3_600_000).toISOString() });
  await press("Zapłać online");
  await waitFor(() => expect(app.stores.modalStore.alertModal?.description).toContain("zmieniła się w międzyczasie"));
  screen.getByText(formatDate(visit?.startTime, "dd.MM.yyyy EEEE, 'godz.' HH:mm"));
  expect([shownRoute(), saved()]).toEqual(["ScheduleCart", []]);
});

test("what a payment changes is told once, at its end and in place of the cart, and nobody starts another one meanwhile", async () => {
  await app.book();
  await openCart("BottomTabs");
  await screen.findByText(dermatologist.name);
  const letGo = app.holdAnswers("/booking/v1/bookings");
  await press("Zapłać w oddziale");
  await waitFor(() => expect(app.requestsTo("/booking/v1/bookings").at(-1)).toMatchObject({ method: "PATCH" }));
  // The invoice is on its way.
  await fireEvent.press(screen.getByRole("radio", { name: "Firma" }));
  expect(screen.getByRole("radio", { name: "Osoba prywatna" })).toBeChecked();
  await returnToApp();
  await waitFor(() => expect(screen.queryByText("Zapłać w oddziale")).toBeNull());
  expect([shownRoute(), app.shownAlert()]).toEqual(["ScheduleCart", undefined]);
  await act(letGo);
  await waitFor(() => expect(shownRoute()).toBe("ScheduleResult"));
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: "BottomTabs" }, { name: "ScheduleResult" }]);
  expect(app.shownAlert()).toBeUndefined();
});

test("who has turned back from the operator learns that they have paid, however late the backend does", async () => {
  const id = await app.book();
  await openCart("BottomTabs");
  await press("Zapłać online");
  await waitFor(() => expect(shownRoute()).toBe("PayU"));
  await act(async () => navigationRef.goBack());
  await screen.findByRole("button", { name: "Zapłać online" });
  Object.assign(app.held(id) ?? {}, { bookingStatus: "Planned", onlinePayStatus: "Paid" });
  await returnToApp();
  await waitFor(() => expect(shownRoute()).toBe("ScheduleResult"));
});

test("visits that can only be paid at the facility don't leave the cart without a word", async () => {
  await app.book();
  await app.book(fluVaccination);
  await openCart("BottomTabs");
  await screen.findByText(fluVaccination.name);
  await press("Zapłać online");
  await waitFor(() => expect(shownRoute()).toBe("PayU"));
  expect(app.stores.bookingStore.bookingsUnpaid).toMatchObject([{ service: { name: dermatologist.name } }]);
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(app.shownAlert()).toBe("Wizyty, za które zapłacisz w oddziale, są już umówione."));
  expect(await screen.findAllByText(/^Cena/)).toHaveLength(1);
});

test("who leaves before the operator's page opens learns what is booked all the same", async () => {
  await app.book();
  await app.book(fluVaccination);
  await openCart("BottomTabs");
  await screen.findByText(fluVaccination.name);
  const letGo = app.holdAnswers("/Bookings");
  await press("Zapłać online");
  await act(async () => navigationRef.goBack());
  await act(letGo);
  await waitFor(() => expect(app.shownAlert()).toBe("Wizyty, za które zapłacisz w oddziale, są już umówione."));
  expect(app.stores.bookingStore.bookingsCart).toMatchObject([{ service: { name: dermatologist.name } }]);
  expect(shownRoute()).toBe("BottomTabs");
});

test("nobody who has left the cart is taken to the operator's page for one of its visits", async () => {
  await app.book();
  await app.book();
  await openCart("BottomTabs");
  const letGo = app.holdAnswers("/Bookings");
  await press(PAY_ONE);
  await act(async () => navigationRef.goBack());
  await act(letGo);
  await waitFor(() => expect(app.stores.bookingStore.paying).toBeUndefined());
  expect([shownRoute(), saved().length]).toEqual(["BottomTabs", 1]);
});

test("only what can be paid online is offered to be", async () => {
  for (const service of [dermatologist, dermatologist, fluVaccination]) await app.book(service);
  await openCart("BottomTabs");
  await screen.findByText(fluVaccination.name);
  expect(screen.getAllByRole("button", { name: /^Zapłać online: / })).toHaveLength(2);
});

test("who gives up the second payment is told that only the first visit is booked", async () => {
  const id = await app.book();
  await app.book();
  await openCart("BottomTabs");
  await press("Zapłać online");
  await act(async () => app.pressAlertButton());
  await waitFor(() => expect(shownRoute()).toBe("PayU"));
  Object.assign(app.held(id) ?? {}, { bookingStatus: "Planned", onlinePayStatus: "Paid" });
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(app.shownAlert()).toMatch("Zapłać jeszcze"));
  expect(shownRoute()).toBe("ScheduleCart");
});

describe("giving up a visit", () => {
  const giveUp = async () => {
    await fireEvent.press((await screen.findAllByText("Zrezygnuj"))[0]);
    await act(async () => app.pressAlertButton(1));
  };

  test.each([
    ["the free visits, when it was the last one", 1, ["BottomTabs", "FiltersSchedule"], "FiltersSchedule"],
    ["the cart, while it holds others", 2, ["BottomTabs", "FiltersSchedule"], "ScheduleCart"],
    ["home, not to its details", 1, ["BottomTabs", "HomeBookingFuture"], "BottomTabs"],
  ] as const)("leads to %s", async (_, count, below, expected) => {
    for (let visit = 0; visit < count; visit += 1) await app.book();
    app.stores.filterStore.setFilters(Filters.SERVICES, [{ ...dermatologist, isSelected: true }]);
    await openCart(...below);
    app.backend.requests.clear();
    await giveUp();
    await waitFor(() => expect(app.stores.bookingStore.bookingsCart).toHaveLength(count - 1));
    await waitFor(() => expect(shownRoute()).toBe(expected));
    // What was given up is free again.
    const searches = expected === "FiltersSchedule" ? 1 : 0;
    await waitFor(() => expect(app.requestsTo("/GetScheduler")).toHaveLength(searches));
  });

  test("goes for all of them at once, when the patient says so", async () => {
    const ids = [await app.book(), await app.book()];
    await openCart("BottomTabs", "FiltersSchedule");
    await waitFor(() => expect(screen.getAllByText(dermatologist.name)).toHaveLength(ids.length));
    await press("Anuluj wszystkie wizyty z listy");
    await act(async () => app.pressAlertButton());
    await waitFor(() => expect(shownRoute()).toBe("FiltersSchedule"));
    expect(ids.filter(app.held)).toEqual([]);
  });

  test("leads nowhere when the backend refuses, whose words stay until they are read", async () => {
    await app.book();
    await openCart("BottomTabs");
    const body = { message: "Tej wizyty nie można odwołać." };
    app.backend.faults.add({ method: "DELETE", path: "/booking/v1/bookings", status: 400, body });
    await giveUp();
    await waitFor(() => expect(app.shownAlert()).toBe(body.message));
    expect(shownRoute()).toBe("ScheduleCart");
  });
});

test("a guest's cart is empty without a call", async () => {
  app.stores.authStore.logout();
  app.stores.authStore.setGuestAccount(true);
  app.backend.requests.clear();
  await openCart("BottomTabs");
  await screen.findByText("Nie masz wizyt do opłacenia");
  expect(app.requestsTo("/Bookings")).toEqual([]);
});

test("a voucher is answered, though none can be used yet", async () => {
  await app.book();
  await openCart("BottomTabs");
  await fill("Użyj kodu z vouchera", "ABC123");
  await press("Dodaj");
  expect(app.shownAlert()).toBe("Kod jest nieprawidłowy");
});

test("the cart says for whom a visit is, when, and what it costs", async () => {
  const visit = app.held(await app.book());
  Object.assign(visit ?? {}, { person: app.stores.accountStore.subAccounts[0] });
  await openCart("BottomTabs");
  await screen.findByText("Zofia Kowalska");
  screen.getByText(formatDate(visit?.startTime, "dd.MM.yyyy EEEE, 'godz.' HH:mm"));
  expect(screen.getAllByText(`${dermatologist.price}.00 zł`)).toHaveLength(2);
});

test.each([
  [
    "within a minute",
    () =>
      act(async () => {
        for (const [pass, delay] of jest.mocked(setInterval).mock.calls) if (delay === REFRESH_INTERVAL) pass();
      }),
  ],
  ["on the way back to the app", returnToApp],
])("who looks at the cart learns that a visit is no longer held: %s", async (_, wait) => {
  jest.spyOn(global, "setInterval");
  const id = await app.book();
  await openCart("BottomTabs");
  await screen.findByText(dermatologist.name);
  await act(async () => expire(id));
  await wait();
  await waitFor(() => expect(app.shownAlert()).toContain("anulowana z powodu braku płatności"));
});

test.each([
  ["called empty", 0, "Nie udało się wczytać wizyt do opłacenia."],
  ["taken for whole", 1, "Nie udało się odświeżyć listy. Może na niej brakować ostatnich zmian."],
])("a cart that can't be loaded isn't %s", async (_, known, words) => {
  if (known) await app.book(fluVaccination);
  await app.stores.bookingStore.getBookings(BookingStatus.CART);
  app.backend.faults.add({ path: "/Bookings", status: 500 });
  await app.book();
  await openCart("BottomTabs");
  await screen.findByText(words);
  expect(screen.queryByText(dermatologist.name)).toBeNull();
  const retry = screen.getByText("Spróbuj ponownie");
  app.backend.faults.clear();
  await fireEvent.press(retry);
  await screen.findByText(dermatologist.name);
});

test("one more visit is for the last patient only on the way from their search", async () => {
  const [{ id: accountId }] = app.stores.accountStore.subAccounts;
  app.stores.filterStore.searchFor(accountId);
  await app.book();
  await openCart("BottomTabs");
  await press(/Dodaj kolejną usługę/);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ fromAddService: true });

  await act(async () => navigate("ScheduleCart", { accountId }));
  await press(/Dodaj kolejną usługę/);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ fromAddService: true, accountId });
});
