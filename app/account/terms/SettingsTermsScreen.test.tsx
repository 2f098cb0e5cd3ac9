import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { SettingsTermsScreen } from "app/account/terms/SettingsTermsScreen";
import { deployment } from "app/core/config/deployment";
import { navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, shownRoute } from "app/core/navigation/testing";
import { startSessionTests } from "app/session/testing";

const renderStack = prepareStack({
  SettingsHome: nothing,
  SettingsTerms: { screen: SettingsTermsScreen },
  TestResults: nothing,
});

const app = startSessionTests();
beforeEach(async () => {
  await app.signIn();
  await renderStack();
  await act(async () => navigate("SettingsTerms"));
});

const box = (name: string | RegExp) => screen.queryByRole("checkbox", { name });
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole("checkbox", { name }));
const accept = () => screen.getByRole("button", { name: "Zaakceptuj" });
const given = () => app.backend.data.accounts[0].profile.consentTypes.filter(({ agree }) => agree).map(({ id }) => id);

test("who withdraws the consent to be contacted withdraws every way of it", async () => {
  expect(accept()).toBeDisabled();
  expect(box("E-mail")).toBeChecked();
  await press(/^Chcę otrzymywać/);
  expect(box("E-mail")).toBeNull();
  await fireEvent.press(accept());
  await waitFor(() => expect(shownRoute()).toBe("SettingsHome"));
  expect(given()).toEqual([]);

  await act(async () => navigate("SettingsTerms"));
  await press("Zaznacz wszystkie zgody");
  await press("SMS");
  expect(box("Zaznacz wszystkie zgody")).not.toBeChecked();
  await fireEvent.press(accept());
  await waitFor(() => expect(shownRoute()).toBe("SettingsHome"));
  expect(given()).toEqual([1, 2, 3, 5]);
});

test("a record without consents isn't taken for one that couldn't be loaded", async () => {
  app.backend.faults.add({ method: "GET", path: "/Users", body: { results: [{ id: 10401, consentTypes: null }] } });
  await act(() => app.stores.authStore.profile.getUserData());
  expect([screen.queryByText("Spróbuj ponownie"), box("Zaznacz wszystkie zgody")]).toEqual([null, null]);
});

test("each document opens", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  for (const link of screen.getAllByRole("link")) await fireEvent.press(link);
  const { patientInformationPage, privacyPolicyPage, portalTermsPage } = deployment;
  const pages = [patientInformationPage, privacyPolicyPage, portalTermsPage];
  await waitFor(() => expect(openURL.mock.calls.flat()).toEqual(pages));
});

test("what is being saved can't be changed, and who presses back is neither asked about it nor led further than back", async () => {
  await press("SMS");
  const letGo = app.holdAnswers("/Users");
  await fireEvent.press(accept());
  await press("Telefon");
  expect(box("Telefon")).not.toBeChecked();
  await fireEvent.press(screen.getByRole("button", { name: "Wróć" }));
  expect(app.shownAlert()).toBeUndefined();
  await act(async () => navigate("TestResults"));
  await act(letGo);
  expect([shownRoute(), given()]).toEqual(["TestResults", [1, 3, 4]]);
});

test("changes are neither dropped unasked nor taken for saved", async () => {
  const goBack = async (answer: number) => {
    await fireEvent.press(screen.getByRole("button", { name: "Wróć" }));
    expect(app.shownAlert()).toBe("Czy chcesz zapisać wprowadzone zmiany?");
    await act(async () => app.pressAlertButton(answer));
  };
  await press("SMS");
  app.backend.faults.add({ method: "PUT", path: "/Users", status: 500, times: 1 });
  await goBack(1);
  await waitFor(() => expect(app.shownAlert()).toMatch(/^Wystąpił błąd podczas zapisywania/));
  expect(box("SMS")).toBeChecked();

  await goBack(0);
  expect(shownRoute()).toBe("SettingsHome");
  expect(given()).toEqual([1, 3]);
});
