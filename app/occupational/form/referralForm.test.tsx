import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { HazardsLocalStore } from "app/occupational/form/HazardsLocalStore";
import { ReferralDetailsScreen } from "app/occupational/form/ReferralDetailsScreen";
import { ReferralEmployerDetailsScreen } from "app/occupational/form/ReferralEmployerDetailsScreen";
import { startSessionTests } from "app/session/testing";
import { companies } from "backend/data/companies";

const app = startSessionTests();
beforeEach(() => app.signIn());

const PATH = "/OccupationalMedicine/Employer/Validate";
const [baker, sawmill] = companies;

const navigation = { navigate: jest.fn(), isFocused: () => true };
const props = { navigation, route: {} } as never as ScreenProps<"ReferralDetails"> &
  ScreenProps<"ReferralEmployerDetails">;
const type = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
const next = () => screen.getByRole("button", { name: "Dalej" });

test("only the employer of the tax number that stands in the field counts", async () => {
  await render(<ReferralEmployerDetailsScreen {...props} />);
  const letGo = app.holdAnswers(PATH, 1);
  await type("Wpisz NIP", baker.nip);
  await type("Wpisz NIP", `PL ${sawmill.nip.slice(0, 3)}-${sawmill.nip.slice(3)}`);
  await screen.findByText(sawmill.name);
  await waitFor(() => expect(app.requestsTo(PATH)).toHaveLength(2));
  await act(letGo);
  expect(screen.queryByText(baker.name)).toBeNull();

  await type("Wpisz stanowisko", "Pilarz");
  await fireEvent.press(next());
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalledWith("ReferralDetails"));
  const { nip, workPosition } = app.stores.examinationStore.occupationalReferralForm;
  expect([nip, workPosition]).toEqual([sawmill.nip, "Pilarz"]);
  await type("Wpisz NIP", sawmill.nip.slice(1));
  expect(screen.queryByText(sawmill.name)).toBeNull();
});

test.each([
  ["refused", { body: { error: true, message: "Nie znamy tej firmy" } }, "Nie znamy tej firmy"],
  ["not answered", { cut: true }, "Nie udało się sprawdzić numeru NIP."],
])("a tax number that is %s holds the form up, however complete it is", async (_, fault, message) => {
  await render(<ReferralEmployerDetailsScreen {...props} />);
  await type("Wpisz NIP", baker.nip);
  await screen.findByText(baker.name);
  await type("Wpisz stanowisko", "Piekarz");
  expect(next()).toBeEnabled();
  app.backend.faults.add({ path: PATH, times: 1, ...fault });
  await type("Wpisz NIP", sawmill.nip);
  expect(next()).toBeDisabled();
  await screen.findByText(message);
  expect(next()).toBeDisabled();
  expect(screen.queryByText(baker.name)).toBeNull();
});

test("an employer whom the backend can't name is confirmed all the same", async () => {
  await render(<ReferralEmployerDetailsScreen {...props} />);
  app.backend.faults.add({ path: PATH, body: { employer: null } });
  await type("Wpisz NIP", sawmill.nip);
  await fireEvent.changeText(await screen.findByLabelText("Wpisz stanowisko"), "Piekarz");
  await waitFor(() => expect(next()).toBeEnabled());
});

test("who leaves the form is neither held up by the check of the tax number nor told of it", async () => {
  const { unmount } = await render(<ReferralEmployerDetailsScreen {...props} />);
  app.backend.faults.add({ path: PATH, body: { error: true, message: "Nie znamy" }, times: 1 });
  const letGo = app.holdAnswers(PATH);
  await type("Wpisz NIP", baker.nip);
  expect(app.stores.appStore.appLoading).toBe(true);
  await unmount();
  expect(app.stores.appStore.appLoading).toBe(false);
  await act(letGo);
  expect(app.shownAlert()).toBeUndefined();
});

test("each answer about the referral asks all that follow from it anew", async () => {
  await render(<ReferralDetailsScreen {...props} />);
  const answer = async (name: string, position = 0) =>
    fireEvent.press(screen.getAllByRole("radio", { name })[position]);
  await answer("Tak");
  await answer("Tak", 1);
  await answer("okresowe");
  await fireEvent.press(screen.getByRole("button", { name: /^6\. Podaj datę wystawienia/ }));
  await fireEvent.press(screen.getByRole("button", { name: /Dzisiaj$/ }));
  await fireEvent.press(screen.getByRole("button", { name: "Wybierz" }));
  // Whoever waited here for the next page could change the answers behind its back.
  app.backend.faults.add({ path: "/OccupationalMedicine/Dictionaries", delayMs: 200 });
  await fireEvent.press(next());
  expect(navigation.navigate).toHaveBeenCalledWith("ReferralHazards", { hasSanitaryReferral: true });
  expect(app.stores.examinationStore.occupationalReferralForm).toMatchObject({
    hasSanitaryExaminationReferral: true,
    hasStoolResultsForCarrier: true,
    type: "Periodic",
  });

  await answer("Nie", 1);
  expect(screen.getByText(/^Skontaktuj się z naszym Call Center/)).toBeTruthy();
  await answer("Nie");
  expect(next()).toBeDisabled();
  expect(screen.queryByText(/Podaj datę/)).toBeNull();
  await answer("wstępne");
  expect(screen.getByText("5. Podaj datę wystawienia skierowania")).toBeTruthy();
  await answer("kontrolne");
  expect(screen.queryByText(/Podaj datę/)).toBeNull();
  expect(screen.getByText(/^Skontaktuj się z naszym Call Center/)).toBeTruthy();
});

test("a referral may be three months old, and not a day older", async () => {
  jest.useFakeTimers({ now: new Date("2027-05-15T10:00:00Z") });
  await render(<ReferralDetailsScreen {...props} />);
  await fireEvent.press(screen.getByRole("radio", { name: "Nie" }));
  await fireEvent.press(screen.getByRole("radio", { name: "wstępne" }));
  await fireEvent.press(screen.getByRole("button", { name: /^5\. Podaj datę wystawienia/ }));
  for (const _ of ["April", "March", "February"]) {
    await fireEvent.press(screen.getByRole("button", { name: "Poprzedni miesiąc" }));
  }
  expect(screen.getByRole("button", { name: /15 lutego/ })).toBeEnabled();
  expect(screen.getByRole("button", { name: /14 lutego/ })).toBeDisabled();
  jest.useRealTimers();
});

test("harmful factors stay ticked while a search or a closed section hides them", () => {
  const noise = { id: 1, name: "HAŁAS" };
  const dust = { id: 2, name: "Pył drewna" };
  const local = new HazardsLocalStore({
    value: [
      { title: "Fizyczne", data: [noise] },
      { title: "Pyły", data: [dust] },
    ],
  });
  local.toggleSection("Fizyczne");
  local.handleCheckChange(noise.id);
  local.toggleSection("Fizyczne");
  local.setSearchQuery("pyl");
  local.toggleSection("Pyły");
  expect(local.filteredData).toEqual([{ title: "Pyły", data: [dust] }]);
  local.handleCheckChange(dust.id);
  local.setSearchQuery("");
  expect(local.filteredData.map(({ data }) => data)).toEqual([[], []]);
  expect(local.selectedHazards).toEqual([noise, dust]);
});
