import { act, waitFor } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import * as constants from "app/core/constants";
import { delay } from "app/core/helpers/timing";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { useHomeLoads } from "app/home/useHomeLoads";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

let home: ReturnType<typeof useHomeLoads>;
const Home = observer(() => {
  home = useHomeLoads();
  return null;
});
const renderStack = prepareStack({ Home: { screen: Home }, HomeMyBooking: nothing });

afterEach(() => jest.restoreAllMocks());

const app = startSessionTests();

test("home knows at once what has come of a cancellation without an answer", async () => {
  const { bookingStore } = app.stores;
  await app.signIn();
  await renderStack();
  await waitFor(() => expect(bookingStore.bookingsPlanned.length).toBeGreaterThan(0));
  const [{ id }] = bookingStore.bookingsPlanned;
  const isShown = () => bookingStore.bookingsPlanned.some((booking) => booking.id === id);

  await act(async () => navigate("HomeMyBooking"));
  app.backend.faults.add({ method: "DELETE", path: "/booking/v1/bookings", cut: true, afterwards: true });
  app.backend.faults.add({ path: "/Bookings", cut: true });
  await act(() => bookingStore.deleteBooking(id));
  await waitFor(() => expect(bookingStore.planned.isLoading).toBe(false));
  expect(isShown()).toBe(true);

  app.backend.faults.clear();
  await act(async () => goBack());
  expect(isShown()).toBe(true);
  await act(async () => app.pressAlertButton());
  await waitFor(() => expect(isShown()).toBe(false));
});

test("a profile that couldn't be read comes after the outage, whatever screen is looked at", async () => {
  jest.replaceProperty(constants, "PROFILE_INTERVAL", 50);
  const { authStore } = app.stores;
  await app.signIn();
  const { email, id } = authStore.user ?? {};
  runInAction(() => Object.assign(authStore, { user: { email, id }, isProfileKnown: false }));
  app.backend.faults.add({ path: "/Users", status: 503 });
  await renderStack();
  await waitFor(() => expect(authStore.isUserDataPackageReady).toBe(true));
  await act(async () => navigate("HomeMyBooking"));
  app.backend.faults.clear();
  await waitFor(() => expect(authStore.user?.firstName).toBe("Anna"));
});

const isPlanned = ({ query }: { query: Record<string, string> }) => query.status === "Planned";
const askedForPlanned = () => app.requestsTo("/Bookings").filter(isPlanned);

test.each(["full", "basic"] as const)("at a start the visits come without the profile, and once: %s", async (name) => {
  const { authStore, bookingStore } = app.stores;
  await app.signIn(demoAccounts[name]);
  const { email, id } = authStore.user ?? {};
  runInAction(() => Object.assign(authStore, { user: { email, id }, isProfileKnown: false }));
  const release = app.holdAnswers("/Users");
  await renderStack();
  await waitFor(() => expect(bookingStore.bookingsPlanned.length).toBeGreaterThan(0));
  await act(release);
  await waitFor(() => expect(authStore.isUserDataPackageReady).toBe(true));
  expect(bookingStore.planned.isReady).toBe(true);
  expect(askedForPlanned()).toHaveLength(1);
});

test("for whoever is chosen on another screen, home loads nothing before it is seen again", async () => {
  const { accountStore, bookingStore } = app.stores;
  await app.signIn();
  await renderStack();
  await waitFor(() => expect(bookingStore.bookingsPlanned.length).toBeGreaterThan(0));
  await act(async () => navigate("HomeMyBooking"));
  const [child] = accountStore.subAccounts;
  await act(async () => accountStore.chooseAccount(child));
  await act(() => delay(50));
  expect(app.requestsTo("/Bookings").filter(({ query }) => query.userId === String(child.id))).toEqual([]);

  await act(async () => goBack());
  await waitFor(() => expect(bookingStore.bookingsPlanned).toMatchObject([{ person: { id: child.id } }]));
});

test("home has its visits again after somebody else was chosen on another screen for a while", async () => {
  const { accountStore, bookingStore } = app.stores;
  await app.signIn();
  await renderStack();
  await waitFor(() => expect(bookingStore.bookingsPlanned.length).toBeGreaterThan(1));
  await act(async () => navigate("HomeMyBooking"));
  await act(async () => accountStore.chooseAccount(accountStore.subAccounts[0]));
  // As after each visit that is booked or moved.
  await act(() => bookingStore.refreshUpcoming());
  await act(async () => accountStore.chooseAccount(constants.ALL_ACCOUNTS));
  await act(async () => goBack());
  await waitFor(() => expect(bookingStore.bookingsPlanned.length).toBeGreaterThan(1));
});

test("a guest's refresh waits for no profile", async () => {
  app.stores.authStore.setGuestAccount(true);
  await renderStack();
  await act(async () => {
    home.refresh();
  });
  expect(home.isRefreshing).toBe(true);
  await waitFor(() => expect(home.isRefreshing).toBe(false));
});
