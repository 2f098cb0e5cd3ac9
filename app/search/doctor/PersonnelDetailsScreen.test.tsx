import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { searchScreens } from "app/search/screens";
import { startSessionTests } from "app/session/testing";

const { PersonnelBookings, PersonnelDetails } = searchScreens;
const renderStack = prepareStack({ HomeMenu: nothing, PersonnelDetails, PersonnelBookings, TestResults: nothing });

const app = startSessionTests();

const openProfile = async (personnelId: number) => {
  await renderStack();
  await act(async () => navigate("PersonnelDetails", { accountId: undefined, personnelId }));
};
const pastVisits = () => app.backend.data.bookings.filter(({ bookingStatus }) => bookingStatus === "Archived");
const showHistory = () => screen.findByRole("button", { name: "Zobacz Twoją historię wizyt u tego lekarza" });

test("a doctor's profile leads to the patient's past visits there", async () => {
  const [visit] = pastVisits();
  await app.signIn();
  await openProfile(visit.personnel.id);
  await waitFor(async () => expect(await showHistory()).toBeEnabled());
  await fireEvent.press(await showHistory());
  const visits = pastVisits().filter(({ personnel }) => personnel.id === visit.personnel.id);
  expect(await screen.findAllByText(visit.services[0].name)).toHaveLength(visits.length);

  // A message leads to the records of a child, who has never been there.
  const { allRealAccounts, chooseAccount, findAccount } = app.stores.accountStore;
  await act(async () => navigate("TestResults"));
  await act(async () => chooseAccount(allRealAccounts[1]));
  await act(async () => goBack());
  expect(await screen.findAllByText(visit.services[0].name)).toHaveLength(visits.length);
  screen.getAllByText(findAccount(visit.person.id)?.firstName ?? "nobody");

  // The doctor of somebody else than the lists show.
  await act(async () => navigate("PersonnelDetails", { accountId: visit.person.id, personnelId: visit.personnel.id }));
  await waitFor(async () => expect(await showHistory()).toBeEnabled());
  await fireEvent.press(await showHistory());
  await screen.findByText(findAccount(visit.person.id)?.label ?? "nobody");
});

test("another doctor's profile opens above one, and back leads to the first, as to the first one's visits", async () => {
  const [visit, other] = [...new Map(pastVisits().map((past) => [past.personnel.id, past])).values()];
  await app.signIn();
  await openProfile(visit.personnel.id);
  const see = (lastName?: string) => screen.findAllByText(new RegExp(lastName ?? "nobody"));
  await see(visit.personnel.lastName);
  await fireEvent.press(await showHistory());
  await screen.findAllByText(visit.services[0].name);
  await act(async () => navigate("PersonnelDetails", { accountId: undefined, personnelId: other.personnel.id }));
  await see(other.personnel.lastName);
  await act(async () => goBack());
  await screen.findAllByText(visit.services[0].name);
  await act(async () => goBack());
  await see(visit.personnel.lastName);
  expect(screen.queryByText(new RegExp(other.personnel.lastName))).toBeNull();
});

test("the history is that of the child for whom the doctor is looked at, not of the family", async () => {
  const [{ personnel }] = pastVisits();
  await app.signIn();
  const { chooseAccount, subAccounts } = app.stores.accountStore;
  chooseAccount(subAccounts[0]);
  const letGo = app.holdAnswers("/Bookings", 1);
  await openProfile(personnel.id);
  await act(letGo);
  expect(await showHistory()).toBeDisabled();
});

test("a guest has no history anywhere, and a profile that didn't come can be asked for again", async () => {
  const [{ personnel }] = pastVisits();
  app.stores.authStore.setGuestAccount(true);
  app.backend.faults.add({ path: "/Personnel", status: 500, times: 1 });
  await openProfile(personnel.id);
  await fireEvent.press(await screen.findByText("Spróbuj ponownie"));
  expect(await showHistory()).toBeDisabled();
  expect(app.requestsTo("/Bookings")).toEqual([]);
});
