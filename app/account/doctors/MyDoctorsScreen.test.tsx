import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { accountScreens } from "app/account/screens";
import { SELF_PAYMENT_ID } from "app/core/constants";
import { Filters } from "app/core/enums";
import { goBack, navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { forgetProfile, startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const renderStack = prepareStack({
  MyDoctors: accountScreens.MyDoctors,
  FiltersSearch: { ...nothing, hasOwnAccount: true },
  PersonnelDetails: nothing,
});

const app = startSessionTests();

const pastVisits = (personId: number) => {
  const visits = app.backend.data.bookings.filter(
    ({ person, archivalType }) => person.id === personId && archivalType === "Realized",
  );
  return visits.sort((one, other) => other.startTime.localeCompare(one.startTime));
};
const lastVisit = (personId: number) => pastVisits(personId)[0];
const nameOf = ({ personnel }: ReturnType<typeof lastVisit>) => `${personnel.lastName} ${personnel.firstName}`;
const bookAgain = (visit: ReturnType<typeof lastVisit>) =>
  screen.findByRole("button", { name: new RegExp(`^Umów wizytę: .*${nameOf(visit)}`) });
const choose = async (personId: number) => {
  await press(/^Wybierz konto: /);
  await fireEvent.press(screen.getByRole("radio", { name: app.stores.accountStore.findAccount(personId)?.label }));
};

test.each([
  ["the patient", 10401],
  ["a child", 10402],
])("another visit is looked for as the last one to that doctor was, for %s", async (_, personId) => {
  await app.signIn();
  await renderStack();
  if (personId !== 10401) await choose(personId);
  const [newest, ...earlier] = pastVisits(personId);
  const visit = earlier.find(({ personnel }) => personnel.id !== newest.personnel.id) ?? newest;
  await act(() => app.stores.filterStore.pressFilter({ id: 2 }, Filters.DATE));
  await fireEvent.press(await bookAgain(visit));
  await waitFor(() => expect(shownRoute()).toBe("FiltersSearch"));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    fromAddService: false,
    accountId: personId,
    serviceId: visit.services[0].id,
    personnelId: visit.personnel.id,
    payerId: visit.contract.id,
  });
  expect(Object.values(app.stores.filterStore.currentFilters).flat()).toEqual([]);
  expect(app.stores.accountStore.isAllAccount).toBe(true);
});

test("who pays for another visit is the payer of the last one, also while the profile is late", async () => {
  await app.signIn();
  await renderStack();
  const visit = lastVisit(10401);
  const button = await bookAgain(visit);
  await forgetProfile(app.stores.authStore);
  app.backend.faults.add({ path: "/Users", status: 500 });
  await fireEvent.press(button);
  await waitFor(() => expect(app.shownAlert()).toContain("coś poszło nie tak"));
  expect(shownRoute()).toBe("MyDoctors");
  app.backend.faults.clear();
  await fireEvent.press(button);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ payerId: visit.contract.id }));
});

const SUBSCRIPTION = { id: 2150, name: "Abonament Rodzinny Komfort" };

test.each([
  ["the contract that has got another number", { id: 99_999, name: SUBSCRIPTION.name.toUpperCase() }, SUBSCRIPTION.id],
  ["the patient once the contract has ended", { id: 99_999, name: "Dawny pakiet" }, SELF_PAYMENT_ID],
])("the next visit is paid for by %s", async (_, contract, payerId) => {
  await app.signIn();
  await renderStack();
  const visit = lastVisit(10401);
  Object.assign(visit, { contract: { ...visit.contract, ...contract } });
  await fireEvent.press(await bookAgain(visit));
  await waitFor(() => expect(shownRoute()).toBe("FiltersSearch"));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ payerId });
});

test("a doctor without a visit to go by leads to an empty search, but fetches nobody back from elsewhere", async () => {
  const visit = { ...lastVisit(10401) };
  await app.signIn();
  await renderStack();
  const book = await bookAgain(visit);
  app.backend.faults.add({ path: "/Bookings", body: { results: [], total: 0 }, delayMs: 200 });
  await fireEvent.press(book);
  await fireEvent.press(screen.getByRole("header", { name: new RegExp(`${nameOf(visit)}$`) }));
  expect(shownRoute()).toBe("PersonnelDetails");
  await waitFor(() => expect(app.stores.appStore.appLoading).toBe(false));
  expect(shownRoute()).toBe("PersonnelDetails");

  await act(async () => goBack());
  await fireEvent.press(book);
  await waitFor(() => expect(shownRoute()).toBe("FiltersSearch"));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ accountId: 10401 });
});

test("nobody sees the doctors of an account that isn't chosen any more", async () => {
  const doctorOf = (personId: number) => screen.queryByText(new RegExp(nameOf(lastVisit(personId))));
  await app.signIn();
  await renderStack();
  await bookAgain(lastVisit(10401));
  const letGo = app.holdAnswers("/Personnel", 1);
  await choose(10402);
  expect(doctorOf(10401)).toBeNull();
  await choose(10401);
  await bookAgain(lastVisit(10401));
  await act(letGo);
  expect(doctorOf(10401)).toBeOnTheScreen();
  expect(doctorOf(10402)).toBeNull();
});

test("only a patient without visits is told so, or one whose doctors have left", async () => {
  app.backend.faults.add({ path: "/Personnel", status: 500, times: 1 });
  await app.signIn(demoAccounts.undeclared);
  await renderStack();
  const none = /^Brak wcześniejszych wizyt/;
  await screen.findByText("Spróbuj ponownie");
  expect(screen.queryByText(none)).toBeNull();
  const gone = { id: 1, firstName: "Ewa", lastName: "Dawna", isActive: false };
  app.backend.faults.add({ path: "/Personnel", body: { results: [gone] }, times: 1 });
  await fireEvent.press(screen.getByText("Spróbuj ponownie"));
  await screen.findByText(none);
});
