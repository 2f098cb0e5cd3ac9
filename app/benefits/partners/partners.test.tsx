import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { benefitsScreens } from "app/benefits/screens";
import { navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press } from "app/core/navigation/testing";
import { copyText } from "app/platform/clipboard";
import { getApiLevel } from "app/platform/deviceInfo";
import { startPatientTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

jest.mock("app/platform/clipboard", () => ({ copyText: jest.fn(async () => true) }));
jest.mock("app/platform/deviceInfo", () => ({
  ...jest.requireActual("app/platform/deviceInfo"),
  getApiLevel: jest.fn(),
}));

const ANNA = 10401;
const CHECK = "/MedicalAssistance/hasValidCode";
const CODE = "/MedicalAssistance/generateCodeForMedicalAssistance";

const { MyBenefitsNavigator } = benefitsScreens;
const renderStack = prepareStack({ BottomTabs: nothing, MyBenefitsNavigator });

const app = startPatientTests();

const open = async (name: "MyBenefits" | "Mindoria" | "FitRytm") => {
  await renderStack();
  await act(async () => navigate("MyBenefitsNavigator", { screen: name }));
};
const bodies = (path: string) => app.requestsTo(path).map(({ body }) => body);

test.each([
  ["all", "full", ["Mindoria", "Fit Rytm"]],
  ["one", "someBenefits", ["Fit Rytm"]],
  ["none, though the child has one", "childBenefits", ["Nie masz teraz żadnych benefitów"]],
] as const)("programmes of the patient's own package: %s", async (_, account, shown) => {
  const { profile } = app.stores.authStore;
  await app.signIn(demoAccounts[account]);
  await profile.getUserDataPackage();
  // By its address, a programme opens only to those who have it.
  await open(account === "full" ? "MyBenefits" : "Mindoria");
  await screen.findByText(shown[0]);
  const all = ["Mindoria", "Fit Rytm", "Nie masz teraz żadnych benefitów"];
  expect(all.filter((text) => screen.queryByText(text))).toEqual(shown);
});

const chooseChildElsewhere = () => {
  const { allRealAccounts, chooseAccount } = app.stores.accountStore;
  chooseAccount(allRealAccounts[1]);
};

test("a code from before is shown as it came, to the patient and not to the child chosen elsewhere", async () => {
  chooseChildElsewhere();
  const expiresAt = Date.now() + 60_000;
  app.backend.data.benefitCodes.push({ personId: ANNA, type: "mind", code: "ZEL123456789", expiresAt });
  await open("Mindoria");
  await screen.findByText("ZEL123456789");
  screen.getByText(/upoważnia .*: Anna Kowalska/);
  expect(app.requestsTo(CHECK).map(({ query }) => query)).toEqual([{ type: "mind" }]);
  expect(bodies(CODE)).toEqual([{ type: "mind" }]);
});

test("each discount has a code of its own, and only a press gets it", async () => {
  chooseChildElsewhere();
  await open("FitRytm");
  app.backend.faults.add({ path: CODE, delayMs: 200, times: 1 });
  await press("Pobierz kod rabatowy 40%");
  await press("Pobierz kod rabatowy 20%");
  await screen.findByText(/^FIT40-/);
  await screen.findByText(/^FIT20-/);
  expect(app.requestsTo(CHECK)).toEqual([]);
  expect(bodies(CODE)).toEqual([
    { type: "fitrytm", discount: 40 },
    { type: "fitrytm", discount: 20 },
  ]);
});

test.each([
  ["told, where the system doesn't do so", 32, true, true],
  ["left to the system, which tells it", 33, true, false],
  ["not claimed when it has failed", 32, false, false],
])("a copied code is %s", async (_, apiLevel, isCopied, isTold) => {
  jest.mocked(getApiLevel).mockReturnValue(apiLevel);
  jest.mocked(copyText).mockResolvedValue(isCopied);
  await open("Mindoria");
  await press("Pobierz kod");
  await press(/Skopiuj kod/);
  await waitFor(() => expect(copyText).toHaveBeenLastCalledWith(expect.stringMatching(/^ZEL-\d+$/)));
  const notice = () => screen.queryByText("Kod został skopiowany do schowka") !== null;
  expect(notice()).toBe(isTold);
  if (isTold) await press("Zamknij");
  expect(notice()).toBe(false);
});

test("the notice of a copied code goes by itself", async () => {
  jest.mocked(getApiLevel).mockReturnValue(32);
  jest.mocked(copyText).mockResolvedValue(true);
  await open("Mindoria");
  await press("Pobierz kod");
  await screen.findByRole("button", { name: /Skopiuj kod/ });
  jest.useFakeTimers();
  await press(/Skopiuj kod/);
  const notice = () => screen.queryByText("Kod został skopiowany do schowka");
  expect(notice()).not.toBeNull();
  await act(async () => jest.advanceTimersByTime(7000));
  expect(notice()).toBeNull();
  jest.useRealTimers();
});

test("the partner's page opens from its address", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await open("Mindoria");
  await fireEvent.press(await screen.findByText("mindoria.test/rejestracja"));
  expect(openURL).toHaveBeenCalledWith("https://mindoria.test/rejestracja");
});
