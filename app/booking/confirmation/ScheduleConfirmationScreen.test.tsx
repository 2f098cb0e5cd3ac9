import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { ScheduleConfirmationScreen } from "app/booking/confirmation/ScheduleConfirmationScreen";
import { dermatologist, SUBSCRIPTION_ID, startBookingTests } from "app/booking/testing";
import { SELF_PAYMENT_ID } from "app/core/constants";
import type { NewBookingRequest } from "app/core/entities/booking";
import type { ScheduleSlot, Service } from "app/core/entities/search";
import { BookingStatus, PaymentStatus } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { goBack, navigate, navigationRef } from "app/core/navigation/navigationService";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { nothing, prepareStack, press } from "app/core/navigation/testing";
import { logEvent } from "app/platform/analytics";
import { FiltersScheduleScreen } from "app/search/slots/FiltersScheduleScreen";
import { forgetProfile } from "app/session/testing";
import { services } from "backend/data/catalogue/services";

jest.mock("app/platform/analytics");

const PATH = "/booking/v1/bookings";
const find = (name: string) => services.find((service) => service.name === name) as unknown as Service;
const byPhone = find("Teleporada endokrynologa");
const byVideo = find("Wideokonsultacja dermatologa");
const familyDoctor = find("Konsultacja lekarza rodzinnego");
const PUBLIC_FUND_ID = 1;

const CHECK = "/Bookings/InPersonRequirement/Check";

const renderStack = prepareStack({
  HomeMenu: nothing,
  FiltersSchedule: { screen: FiltersScheduleScreen },
  ScheduleConfirmation: { screen: ScheduleConfirmationScreen, hasOwnAccount: true },
  ScheduleResult: nothing,
  ScheduleCart: nothing,
  CompleteUserDataAddress: nothing,
  FiltersSearch: nothing,
});

const app = startBookingTests();
let slot: ScheduleSlot;

beforeEach(() => {
  jest.mocked(logEvent).mockClear();
});

const start = () => renderStack();
const open = async (service = dermatologist, payers = [SELF_PAYMENT_ID]) => {
  [slot] = await app.findSlots(service, ...payers);
  const offered = slot.contracts.filter(({ id }) => payers.includes(id));
  await start();
  await act(async () => navigate("ScheduleConfirmation", { accountId: undefined, slot, service, payers: offered }));
};
const route = () => navigationRef.getCurrentRoute();
const expectRoute = (name: string, params?: object) =>
  waitFor(() => expect(route()).toMatchObject(params ? { name, params } : { name }));
const sent = () => app.requestsTo(PATH).map(({ body }) => body as NewBookingRequest);
const events = () => jest.mocked(logEvent).mock.calls.map(([name]) => name);

test("a visit that costs nothing is booked with one press", async () => {
  await open(dermatologist, [SUBSCRIPTION_ID]);
  expect(screen.queryByText(/Cena/)).toBeNull();
  screen.getByText(formatDate(slot.slotStart, "H:mm"));
  const { city, street, local1 } = slot.facility.address;
  screen.getByText(`${city} ${street} ${local1}`, { exact: false });
  await press("Umów");
  await expectRoute("ScheduleResult", { isChangeBooking: false });
  expect(sent()).toEqual([
    { ...app.toRequest(slot, dermatologist, SUBSCRIPTION_ID), phoneToContact: app.stores.authStore.user?.phone },
  ]);
  expect(events()).toEqual(expect.arrayContaining(["book_appointment_completed", "schedule_confirm_booking"]));
});

const lapse = () => {
  app.backend.data.lapses = 1;
};
const loseLooks = () => app.backend.faults.add({ path: "/Bookings", cut: true });

test.each([
  ["whose price wasn't told", familyDoctor, PUBLIC_FUND_ID, () => {}, "ScheduleResult", { isToPay: false }],
  [
    "that can't be looked up",
    dermatologist,
    SUBSCRIPTION_ID,
    loseLooks,
    "ScheduleResult",
    { unclearId: expect.any(Number) },
  ],
  ["that needs no look, as the patient pays alone", dermatologist, SELF_PAYMENT_ID, loseLooks, "ScheduleCart", {}],
  ["whose contract covers less by then", dermatologist, SUBSCRIPTION_ID, lapse, "ScheduleCart", {}],
])("a visit is booked only if the backend says so: one %s", async (_, service, payerId, change, name, params) => {
  change();
  await open(service, [payerId]);
  await press("Umów");
  await expectRoute(name, params);
  const words = change === lapse ? expect.stringContaining("nie pokrywa już kosztu") : undefined;
  expect(app.shownAlert()).toEqual(words);
});

test("another payer can be chosen, with whom the visit waits in the cart", async () => {
  await open(dermatologist, [SUBSCRIPTION_ID, SELF_PAYMENT_ID]);
  await fireEvent.press(await screen.findByText("zmień"));
  await fireEvent.press(await screen.findByText(/^Płacę sam \d+\.00 zł$/));
  await screen.findByText(`${dermatologist.price}.00 zł`);
  await press("Umów");
  await expectRoute("ScheduleCart", { accountId: app.stores.authStore.user?.id });
  expect(sent()).toMatchObject([{ contractId: SELF_PAYMENT_ID }]);
  expect(events()).toContain("cart_add_item");
});

test.each([CHECK, PATH])(
  "the payer stays the one with whom the visit is being booked, while %s answers",
  async (path) => {
    const release = app.holdAnswers(path);
    await open(dermatologist, [SUBSCRIPTION_ID, SELF_PAYMENT_ID]);
    await press("Umów");
    await fireEvent.press(screen.getByText("zmień"));
    expect(screen.queryByText(/^Płacę sam/)).toBeNull();
    await act(release);
    await expectRoute("ScheduleResult");
  },
);

test("a visit that a lost request has booked for another payer isn't called booked before it is paid", async () => {
  await open(dermatologist, [SUBSCRIPTION_ID, SELF_PAYMENT_ID]);
  const choosePayer = async (name: RegExp) => {
    await fireEvent.press(await screen.findByText("zmień"));
    await fireEvent.press((await screen.findAllByText(name)).slice(-1)[0]);
  };
  await choosePayer(/^Płacę sam \d+\.00 zł$/);
  app.backend.faults.add({ path: "/Bookings", cut: true });
  app.backend.faults.add({ method: "POST", path: PATH, cut: true, afterwards: true });
  await press("Umów");
  await waitFor(() => expect(app.shownAlert()).toContain("Nie wiemy"));
  app.backend.faults.clear();
  await choosePayer(/^Abonament/);
  await press("Umów");
  await expectRoute("ScheduleCart");
  expect(app.stores.modalStore.alertModal?.description).toContain("Płatnik: PŁACĘ SAM");
});

test("a slot that was gone leaves the referral for the next one", async () => {
  const { filterStore } = app.stores;
  const [referral] = app.backend.data.internalReferrals;
  Object.assign(referral, { person: { id: 10401 }, bookingServiceId: dermatologist.id, usedFor: undefined });
  await filterStore.initialSelect({ serviceId: dermatologist.id, referralId: referral.id });
  app.backend.data.rivals = 1;
  await open();
  await press("Umów");
  await waitFor(() => expect(app.shownAlert()).toContain("w podanym terminie"));
  await open();
  await press("Umów");
  await expectRoute("ScheduleCart");
  expect(sent().map(({ referralInternalId }) => referralInternalId)).toEqual([referral.id, referral.id]);
  expect(filterStore.referralFor(dermatologist.id)).toBeUndefined();
});

test("nobody books before it is known who they are", async () => {
  const { authStore, filterStore } = app.stores;
  filterStore.searchFor(authStore.user?.id);
  await open();
  app.backend.faults.add({ path: "/Users", status: 500 });
  await forgetProfile(authStore);
  await press("Umów");
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  expect([route()?.name, sent()]).toEqual(["ScheduleConfirmation", []]);
});

test("a doctor's photo that doesn't come holds up nothing", async () => {
  app.backend.faults.add({ path: "/Personnel", status: 500 });
  await open();
  await screen.findByText(new RegExp(`${slot.personnel.lastName} ${slot.personnel.firstName}`));
  await press("Umów");
  await expectRoute("ScheduleCart");
});

describe("a visit by phone", () => {
  const changeTo = async (number: string) => {
    await fireEvent.changeText(screen.getByLabelText("Lekarz zadzwoni pod numer:"), number);
    await press("Zapisz zmiany");
  };

  test("is booked with the number that the patient gives for it", async () => {
    await open(byPhone);
    await fireEvent.press(await screen.findByText("Zmień numer"));
    await press("Umów");
    expect(app.shownAlert()).toBe("Najpierw zapisz zmianę numeru telefonu");
    await changeTo("6007008");
    await screen.findByText("Min. wymagana długość: 9");
    for (const typed of ["48600700", "48600700800"]) await changeTo(typed);
    await screen.findByText("Numer telefonu został zmieniony");
    await press("Umów");
    await expectRoute("ScheduleCart");
    expect(sent()).toMatchObject([{ phoneToContact: "600700800" }]);
  });

  test.each([false, true])("needs a number, also if the profile comes late: %s", async (isLate) => {
    const { authStore } = app.stores;
    for (const { profile } of app.backend.data.accounts) Object.assign(profile, { phone: undefined });
    await forgetProfile(authStore);
    if (!isLate) await authStore.profile.getUserData();
    await open(byPhone);
    await press("Umów");
    await waitFor(() => expect(app.shownAlert()).toMatch(/^Podaj numer telefonu/));
    expect(sent()).toEqual([]);
    await changeTo("600700800");
    await press("Umów");
    await expectRoute("ScheduleCart");
    expect(sent()).toMatchObject([{ phoneToContact: "600700800" }]);
  });
});

describe("a doctor who wants to have seen the patient", () => {
  beforeEach(() => {
    const { accountStore } = app.stores;
    accountStore.chooseAccount(accountStore.subAccounts[1]);
  });

  test("can be talked to from afar all the same", async () => {
    await open(byVideo);
    await press("Umów");
    await waitFor(() => expect(app.shownAlert()).toContain("powinna odbyć się w placówce"));
    expect(sent()).toEqual([]);
    await act(async () => app.pressAlertButton(0));
    await expectRoute("ScheduleCart");
    expect(app.requestsTo("/Bookings/InPersonRequirement/Log")).toMatchObject([{ body: { serviceId: byVideo.id } }]);
  });

  test("can be visited instead, with the same payer", async () => {
    await open(byVideo, [SUBSCRIPTION_ID]);
    await press("Umów");
    await waitFor(() => expect(app.shownAlert()).toBeDefined());
    await act(async () => app.pressAlertButton(1));
    await expectRoute("FiltersSearch", { serviceId: dermatologist.id, payerId: SUBSCRIPTION_ID });
    expect(sent()).toEqual([]);
  });

  test("is no obstacle when it can't be found out", async () => {
    app.backend.faults.add({ path: CHECK, cut: true });
    await open(byVideo);
    await press("Umów");
    await expectRoute("ScheduleCart");
  });

  test.each([
    ["while the patient reads, and not again", {}, 0, 1],
    ["again if that has failed", { status: 500, times: 1 }, 0, 2],
    ["again after a while", {}, 4, 2],
  ])("is asked about %s", async (_, fault, minutes, times) => {
    app.backend.faults.add({ path: CHECK, ...fault });
    await open(byVideo);
    await waitFor(() => expect(app.requestsTo(CHECK)).toHaveLength(1));
    const later = Date.now() + minutes * 60_000;
    const clock = jest.spyOn(Date, "now").mockImplementation(() => later);
    await press("Umów");
    await waitFor(() => expect(app.shownAlert()).toContain("powinna odbyć się w placówce"));
    clock.mockRestore();
    expect(app.requestsTo(CHECK)).toHaveLength(times);
  });
});

test.each([
  ["the child's own", [true, true], 1],
  ["then the parent's", [true, false], 0],
])("a child's visit needs two addresses: %s", async (_, [isParentIncomplete, isChildIncomplete], asked) => {
  const { accountStore, authStore } = app.stores;
  const [child] = accountStore.subAccounts;
  const withoutAddress = { territory: undefined };
  const linkedAccounts = authStore.user?.linkedAccounts?.map((one) => ({
    ...one,
    ...(isChildIncomplete && withoutAddress),
  }));
  authStore.setUser({ linkedAccounts, ...(isParentIncomplete && withoutAddress) });
  accountStore.chooseAccount(child);
  await open();
  await press("Umów");
  const person = { id: [authStore.user?.id, child.id][asked] };
  await expectRoute("CompleteUserDataAddress", { person, patientId: child.id });
  expect(sent()).toEqual([]);
});

test("a visit for a child whose account is deleted meanwhile isn't booked for the parent", async () => {
  const { accountStore, authStore } = app.stores;
  accountStore.chooseAccount(accountStore.subAccounts[0]);
  await open();
  await act(async () => authStore.setUser({ linkedAccounts: authStore.user?.linkedAccounts?.slice(1) }));
  await press("Umów");
  await waitFor(() => expect(app.shownAlert()).toMatch(/^Konto osoby.* zostało usunięte/));
  expect(sent()).toEqual([]);
});

test("who leaves while the visit is being booked learns what came of it", async () => {
  await open();
  app.backend.faults.add({ path: PATH, delayMs: 500 });
  await press("Umów");
  await waitFor(() => expect(app.stores.scheduleStore.isBooking).toBe(true));
  await act(async () => goBack());
  expect(route()?.name).toBe("HomeMenu");
  await expectRoute("ScheduleCart");
});

test("the result takes the confirmation's place, below what a message has opened meanwhile", async () => {
  await open();
  app.backend.faults.add({ path: PATH, delayMs: 100 });
  await press("Umów");
  await waitFor(() => expect(app.stores.scheduleStore.isBooking).toBe(true));
  await act(async () => navigate("FiltersSearch", { accountId: undefined }));
  await waitFor(() => expect(app.stores.scheduleStore.isBooking).toBe(false));
  const names = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(names).toEqual(["HomeMenu", "ScheduleCart", "FiltersSearch"]);
});

test("who leaves before that books nothing", async () => {
  const release = app.holdAnswers(CHECK);
  await open();
  await press("Umów");
  await act(async () => goBack());
  await act(release);
  await waitFor(() => expect(events()).toContain("schedule_confirm_booking"));
  await waitFor(() => expect(app.stores.scheduleStore.isBooking).toBe(false));
  expect(sent()).toEqual([]);
});

test.each([
  ["Załóż konto i umów wizytę", { isGuestToRegister: true, isGuestToLogin: false }],
  ["Zaloguj się i umów wizytę", { isGuestToRegister: false, isGuestToLogin: true }],
])("a guest needs an account: %s", async (button, state) => {
  const { appStore, authStore } = app.stores;
  runInAction(() =>
    Object.assign(authStore, {
      user: null,
      token: "",
      isGuestAccount: true,
      isGuestToRegister: false,
      isGuestToLogin: false,
    }),
  );
  await open(byPhone);
  await press(button);
  expect(authStore).toMatchObject({
    ...state,
    isGuestAccount: false,
    createAccountByGuestPath: "schedule_confirmation_screen",
  });
  expect(appStore.deeplinkForGuest).toEqual({
    routeName: "FiltersSearch",
    params: { serviceId: byPhone.id, personnelId: slot.personnel.id, payerId: null },
  });
  expect(sent()).toEqual([]);
});

describe("moving a visit", () => {
  const shownSlot = () => (route() as { params: RouteParams["ScheduleConfirmation"] }).params.slot;
  /** From a child's visit to the first of its other dates. */
  const chooseDate = async () => {
    const { accountStore, bookingStore } = app.stores;
    const id = await app.book();
    Object.assign(app.held(id) ?? {}, { onlinePayStatus: PaymentStatus.PAID, phoneToContact: "600700800" });
    await bookingStore.getBookings(BookingStatus.CART);
    const [booking] = bookingStore.bookingsCart;
    await start();
    await act(async () => bookingStore.onPressChangeBooking({ ...booking, person: accountStore.subAccounts[0] }));
    await fireEvent.press((await screen.findAllByRole("button", { name: /^Wybierz termin/ }))[0]);
    await screen.findByText("Zmiana terminu wizyty");
    return { id, slot: shownSlot() };
  };

  test("keeps its payer and its phone number", async () => {
    const { id, slot } = await chooseDate();
    expect(screen.queryByText(/Płatnik|Cena/)).toBeNull();
    screen.getByText("Zofia Kowalska");
    screen.getByText(/nowy termin trzeba opłacić w ciągu 15 minut/);
    await press("Zmień termin");
    const result = { isChangeBooking: true, onlinePayStatus: "Paid", servicePrice: dermatologist.price, isToPay: true };
    await expectRoute("ScheduleResult", result);
    expect(app.held(id)).toMatchObject({ startTime: slot.slotStart, phoneToContact: "600700800" });

    // Who goes back to move it once more has been refunded already.
    await act(async () => goBack());
    await waitFor(() => expect(app.stores.bookingStore.cart.isLoading).toBe(false));
    await fireEvent.press((await screen.findAllByRole("button", { name: /^Wybierz termin/ }))[0]);
    expect(shownSlot()).not.toEqual(slot);
    expect(screen.queryByText(/nowy termin trzeba opłacić/)).toBeNull();
  });

  test("to a slot that is gone leaves everything as it was", async () => {
    const { id } = await chooseDate();
    const before = { ...app.held(id) };
    app.backend.data.rivals = 1;
    await press("Zmień termin");
    await waitFor(() =>
      expect(app.stores.modalStore.alertModal?.description).toBe("Spróbuj umówić się na inny termin"),
    );
    expect(route()?.name).toBe("ScheduleConfirmation");
    expect(app.held(id)).toEqual(before);
  });
});
