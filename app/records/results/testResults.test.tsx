import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { getFacilityById } from "app/api/getFacilityById";
import { navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, pressText, returnToApp, shownRoute } from "app/core/navigation/testing";
import { openAddress } from "app/platform/links";
import { TestResultsDetailsScreen } from "app/records/results/TestResultsDetailsScreen";
import { TestResultsScreen } from "app/records/results/TestResultsScreen";
import { startPatientTests } from "app/session/testing";
import { passTime } from "backend/data/passTime";

jest.mock("app/components/media/GalleryPages", () => ({ GalleryPages: () => null }));
jest.mock("app/platform/links", () => ({ openAddress: jest.fn(async () => true) }));
jest.mock("app/core/helpers/timing", () => ({
  ...jest.requireActual("app/core/helpers/timing"),
  delay: async () => {},
}));

const renderStack = prepareStack({
  HomeMenu: nothing,
  TestResults: { screen: TestResultsScreen },
  TestResultsDetails: { screen: TestResultsDetailsScreen, hasOwnRecord: true },
  PdfView: nothing,
});

const app = startPatientTests();
beforeEach(async () => {
  await renderStack();
  await act(async () => navigate("TestResults"));
});

const find = (isWanted: (result: (typeof app.backend.data.testResults)[number]) => boolean) => {
  const result = app.backend.data.testResults.find((one) => one.status === "Done" && isWanted(one));
  if (!result) throw new Error("The backend has no such result");
  return result;
};
const list = () => app.stores.testResultsStore.lists.of(app.stores.accountStore);
const open = async (testResultId: number) => {
  await waitFor(() => expect(list().items).not.toEqual([]));
  await act(async () => navigate("TestResultsDetails", { accountId: undefined, testResultId }));
};

test("another account's results are gone as soon as it is chosen", async () => {
  const { accountStore } = app.stores;
  const [child] = accountStore.subAccounts;
  await waitFor(() => expect(list().items).toHaveLength(12));
  app.backend.faults.add({ path: "/TestResults", delayMs: 50, times: 1 });
  await act(async () => {
    accountStore.chooseAccount(child);
    // Before any screen asks anew, as one that is covered won't.
    expect(list().items).toEqual([]);
  });
  await waitFor(() => expect(list().items).not.toEqual([]));
  expect(new Set(list().items.map(({ user }) => user.id))).toEqual(new Set([child.id]));
  expect(app.requestsTo("/TestResults").map(({ query }) => query.userId)).toEqual([undefined, String(child.id)]);
  for (const [from, to, category] of [
    ["Wszystkie", "Badania laboratoryjne", "LAB"],
    ["Badania laboratoryjne", "USG i RTG", "USG_RTG"],
  ]) {
    await fireEvent.press(screen.getByText(from));
    await fireEvent.press(await screen.findByText(to));
    const question = { userId: String(child.id), category };
    await waitFor(() => expect(app.requestsTo("/TestResults").at(-1)?.query).toMatchObject(question));
  }
});

test.each([
  ["High", "powyżej normy"],
  ["Low", "poniżej normy"],
])("a value that is too %s reads as such", async (norm, words) => {
  const isBeyond = (parameter: { norm: string }) => parameter.norm === norm;
  const result = find(({ parameters }) => Boolean(parameters?.some(isBeyond)));
  await list().load({}, 100);
  await open(result.id);
  const readings = result.parameters
    ?.filter(isBeyond)
    .map(({ name, value, unit, reference }) => `${name}, ${value} ${unit}, ${reference} (zakres normy), ${words}`);
  const labels = (await screen.findAllByLabelText(new RegExp(words))).map(({ props }) => props.accessibilityLabel);
  expect(labels).toEqual(readings);
});

test("who takes up the phone again an hour later sees that a test is done", async () => {
  await screen.findByText("W trakcie");
  passTime(app.backend.data, 60);
  await returnToApp();
  await waitFor(() => expect(screen.queryByText("W trakcie")).toBeNull());
});

test("what has been found since the family's results were listed is read from the person's own list", async () => {
  const { allRealAccounts, chooseAccount } = app.stores.accountStore;
  await screen.findByText("W trakcie");
  passTime(app.backend.data, 60);
  await act(async () => chooseAccount(allRealAccounts[0]));
  await pressText("Próby wątrobowe");
  await screen.findByText("ALT");
});

test("a cancelled test isn't taken for one whose result is there", async () => {
  const { data } = app.backend;
  const cancelled = data.testResults.filter(({ status }) => status === "Canceled")[0];
  data.testResults = [cancelled, ...data.testResults.filter((one) => one !== cancelled)];
  await act(async () => list().load({}, 100));
  await screen.findByText("Anulowane");
  await open(find(() => true).id);
  await screen.findByText("gotowe");
  await open(cancelled.id);
  await screen.findByText("Anulowane");
  for (const text of ["gotowe", "Oceń placówkę ZEL w Google"]) expect(screen.queryByText(text)).toBeNull();
});

test("the picture that is pressed opens", async () => {
  const result = find(({ examination, isOnPaper }) => examination?.pictures.length === 2 && !isOnPaper);
  await list().load({}, 100);
  await open(result.id);
  const pictures = await screen.findAllByText(/\.png$/);
  await fireEvent.press(pictures[0]);
  await screen.findByText("1 z 2");
});

test("files that can't be loaded are asked for again, and one that exists only on paper says so", async () => {
  const { modalStore } = app.stores;
  const result = find(({ isOnPaper }) => isOnPaper);
  await list().load({}, 100);
  app.backend.faults.add({ path: "/Documents", status: 500, times: 1 });
  await open(result.id);
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  await act(async () => modalStore.setVisibleModal(false));
  await fireEvent.press(screen.getByText("Spróbuj ponownie"));
  await fireEvent.press(await screen.findByText(/\.pdf$/));
  expect(app.shownAlert()).toMatch(/^Dokument dostępny w wersji papierowej/);
  expect(shownRoute()).toBe("TestResultsDetails");
});

test("the review page is that of the facility that did the test, and is asked for until it has opened", async () => {
  const { accountStore, authStore } = app.stores;
  const result = find(({ user }) => user.id === accountStore.mainAccount?.id);
  await open(result.id);
  const { placeId } = (await getFacilityById(result.performingUnit.id)).data ?? {};

  jest.mocked(openAddress).mockResolvedValueOnce(false);
  await fireEvent.press(await screen.findByText("Oceń placówkę ZEL w Google"));
  await waitFor(() => expect(openAddress).toHaveBeenCalledTimes(1));
  await act(async () => {});
  await fireEvent.press(screen.getByText("Oceń placówkę ZEL w Google"));
  await waitFor(() => expect(screen.queryByText("Oceń placówkę ZEL w Google")).toBeNull());
  const page = [expect.stringMatching(new RegExp(`=${placeId}$`))];
  expect(jest.mocked(openAddress).mock.calls).toEqual([page, page]);
  expect(authStore.userStorage?.ratedFacilitiesOnGoogle).toEqual([result.performingUnit.id]);
});
