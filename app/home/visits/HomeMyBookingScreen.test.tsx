import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { navigate } from "app/core/navigation/navigationService";
import type { InsideParams } from "app/core/navigation/RouteParams";
import { nothing, prepareStack, pressText } from "app/core/navigation/testing";
import { HomeMyBookingScreen } from "app/home/visits/HomeMyBookingScreen";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const renderStack = prepareStack({
  HomeMenu: nothing,
  HomeMyBooking: { screen: HomeMyBookingScreen },
});

const app = startSessionTests();

const open = async (
  account: Parameters<typeof app.signIn>[0] = demoAccounts.full,
  params?: InsideParams["HomeMyBooking"],
) => {
  await app.signIn(account);
  await app.stores.authStore.profile.getUserDataPackage();
  app.backend.requests.clear();
  await renderStack();
  await act(async () => navigate("HomeMyBooking", params));
};
const asked = () => app.requestsTo("/Bookings").map(({ query }) => query);

test("past visits are listed by kind, those to come with the cart", async () => {
  await open();
  const [past] = await screen.findAllByText("Wizyta zakończona - ", { exact: false });
  await fireEvent(past, "endReached");
  await pressText("Wszystkie");
  await pressText("Odbyte");
  await pressText("Odbyte");
  await pressText("Nieodbyte");
  await waitFor(() => expect(screen.queryByText("Wizyta zakończona - ", { exact: false })).toBeNull());
  await pressText("Nadchodzące");
  await screen.findAllByText("Anuluj wizytę");
  expect(asked()).toMatchObject([
    { status: "Archived", archivalType: "None", limit: "12", offset: "0" },
    { status: "Archived", archivalType: "None", limit: "12", offset: "12" },
    { status: "Archived", archivalType: "Realized" },
    { status: "Archived", archivalType: "Unrealized" },
    { status: "Cart" },
    { status: "Planned", limit: "12" },
  ]);
  const { accountStore } = app.stores;
  const [child] = accountStore.subAccounts;
  await act(async () => accountStore.chooseAccount(child));
  await waitFor(() => expect(asked().at(-1)).toMatchObject({ status: "Planned", userId: String(child.id) }));
});

test("a list that didn't come says so, and can be asked for again", async () => {
  app.backend.faults.add({ path: "/Bookings?status=Planned", status: 500, times: 1 });
  await open(undefined, { archivalTypeKey: 1 });
  await screen.findByText("Nie udało się wczytać listy.");
  expect(screen.queryByText("Nie masz nadchodzących wizyt")).toBeNull();
  await pressText("Spróbuj ponownie");
  await screen.findAllByText("Anuluj wizytę");
});

test("a basic account has visits to come, but no history yet", async () => {
  await open(demoAccounts.basic);
  await screen.findByText("Musisz mieć konto rozszerzone", { exact: false });
  expect(screen.queryByText("Nie masz jeszcze odbytych wizyt", { exact: false })).toBeNull();
  expect(asked()).toEqual([]);
  await pressText("Nadchodzące");
  await screen.findByText("Konsultacja internisty");
  expect(screen.getByRole("button", { name: "Rozszerz konto" })).toBeTruthy();
});

test("a message about visits to come shows them, also to whoever was looking at the past ones", async () => {
  const params = { archivalTypeKey: 1 };
  await open(undefined, params);
  await pressText("Historia Leczenia");
  await screen.findAllByText("Wizyta zakończona - ", { exact: false });
  await act(async () => navigate("HomeMyBooking", { ...params }));
  await screen.findAllByText("Anuluj wizytę");
});
