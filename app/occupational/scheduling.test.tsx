import { act, screen, waitFor } from "@testing-library/react-native";
import type { Facility } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { delay } from "app/core/helpers/timing";
import { navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, pressText, shownRoute } from "app/core/navigation/testing";
import { occupationalScreens } from "app/occupational/screens";
import { logEvent } from "app/platform/analytics";
import { startSessionTests } from "app/session/testing";

jest.mock("app/platform/analytics", () => ({ ...jest.requireActual("app/platform/analytics"), logEvent: jest.fn() }));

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
  filterStore.pressFilter({ id: 1 }, Filters.DATE);
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "OccupationalReferralList" }));
  app.backend.faults.add({ path: "/Facilities", status: 500, times: 1 });
  await press(`Zaplanuj badanie: ${referral.referringCompany}`);
  await press("Spróbuj ponownie");
  await pressText("ZEL Toruń");
  await waitFor(() => expect(shownRoute()).toBe("FiltersSchedule"));
  expect(logEvent).toHaveBeenLastCalledWith("filters_press", expect.objectContaining({ type: Filters.FACILITIES }));
  expect(filterStore.isAnyOf(Filters.DATE)).toBe(true);
  const facility = filterStore.badgesOf(Filters.FACILITIES).find(({ title }) => title === "ZEL Toruń");
  expect(app.requestsTo("/OccupationalMedicine/GetScheduler").map(({ query }) => query)).toEqual([
    { referralId: String(referral.id), facilityId: String(facility?.id) },
  ]);
});

test("who has gone elsewhere meanwhile isn't asked for a facility there", async () => {
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "OccupationalReferralList" }));
  const letGo = app.holdAnswers("/Facilities");
  await press(/^Zaplanuj badanie/);
  await act(async () => navigate("FiltersSchedule"));
  await act(letGo);
  expect(screen.queryByText("ZEL Toruń", { includeHiddenElements: true })).toBeNull();
});

test("the facilities of the last search aren't offered while those for another referral are on their way", async () => {
  const { occupationalReferrals } = app.backend.data;
  const [referral] = occupationalReferrals;
  occupationalReferrals.push({ ...referral, id: referral.id + 1, referringCompany: "Druga firma" });
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "OccupationalReferralList" }));
  await screen.findByRole("header", { name: "Druga firma" });
  const known = { id: 1, name: "ZEL Dawny", title: "ZEL Dawny" } as Facility;
  await act(async () => app.stores.filterStore.setFilters(Filters.FACILITIES, [known]));
  for (const [company, delayMs] of [[referral.referringCompany, 100] as const, ["Druga firma", 3000] as const]) {
    app.backend.faults.add({ path: "/Facilities", delayMs, times: 1 });
    await press(`Zaplanuj badanie: ${company}`);
  }
  await act(() => delay(300));
  expect(screen.queryByText("ZEL Dawny", { includeHiddenElements: true })).toBeNull();
});
