import { act, screen, waitFor } from "@testing-library/react-native";
import { Filters } from "app/core/enums";
import { navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, pressText, shownRoute } from "app/core/navigation/testing";
import { occupationalScreens } from "app/occupational/screens";
import { startSessionTests } from "app/session/testing";

const renderStack = prepareStack({
  Home: nothing,
  ...occupationalScreens,
  FiltersSchedule: nothing,
});

const app = startSessionTests();
beforeEach(async () => {
  await app.signIn();
  await renderStack();
});

test("dates are looked up for the referral that was pressed, where the patient wants to go", async () => {
  const { filterStore } = app.stores;
  const [referral] = app.backend.data.occupationalReferrals;
  filterStore.selectFilter({ id: 1 }, Filters.DATE, { dontRefreshSchedule: true });
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "OccupationalReferralList" }));
  app.backend.faults.add({ path: "/Facilities", status: 500, times: 1 });
  await press(`Zaplanuj badanie: ${referral.referringCompany}`);
  await press("Spróbuj ponownie");
  await pressText("ZEL Toruń");
  await waitFor(() => expect(shownRoute()).toBe("FiltersSchedule"));
  expect(filterStore.isAnyOf(Filters.DATE)).toBe(true);
  const facility = filterStore.badgesOf(Filters.FACILITIES).find(({ title }) => title === "ZEL Toruń");
  expect(app.requestsTo("/OccupationalMedicine/GetScheduler").map(({ query }) => query)).toEqual([
    { referralId: String(referral.id), facilityId: String(facility?.id) },
  ]);
});

test("who has gone elsewhere meanwhile isn't asked for a facility there", async () => {
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "OccupationalReferralList" }));
  app.backend.faults.add({ path: "/Facilities", delayMs: 200 });
  await press(/^Zaplanuj badanie/);
  await act(async () => navigate("FiltersSchedule"));
  await act(async () => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(screen.queryByText("ZEL Toruń", { includeHiddenElements: true })).toBeNull();
});
