import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { benefitsScreens } from "app/benefits/screens";
import { HOME_DEFAULT_PATH, REFRESH_INTERVAL } from "app/core/constants";
import { FormatDateType } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { navigate } from "app/core/navigation/navigationService";
import type { MyPackageParams } from "app/core/navigation/RouteParams";
import { nothing, prepareStack, press, returnToApp, shownRoute } from "app/core/navigation/testing";
import { startPatientTests } from "app/session/testing";

const [ANNA, ZOFIA] = [10401, 10402];
const CHECK = "/MedicalAssistance/hasValidCode";
const CODE = "/MedicalAssistance/generateCodeForMedicalAssistance";
const UNKNOWN_FAILURE = "Ups, coś poszło nie tak...";
const TOMORROW = new Date(Date.now() + 24 * 3_600_000).toISOString();

const { MyPackageNavigator } = benefitsScreens;
const renderStack = prepareStack({ [HOME_DEFAULT_PATH]: nothing, MyPackageNavigator });

const app = startPatientTests();
beforeEach(() => renderStack());

const open = (name: keyof MyPackageParams) =>
  act(async () => navigate("MyPackageNavigator", { screen: name } as { screen: "MyPackage" }));
const choose = async (name: string) => fireEvent.press(await screen.findByRole("radio", { name }));
const checkedFor = () => app.requestsTo(CHECK).map(({ query }) => query);
const orders = () => app.requestsTo(CODE).map(({ body }) => body);
const giveCode = (userId: number, code: string, expiresAt = Date.parse(TOMORROW)) =>
  app.backend.data.benefitCodes.push({ personId: userId, type: "night", code, expiresAt });

test("a code belongs to the person it was asked for, and one press gets one", async () => {
  await open("NightMedicalAssistance");
  await choose("Zofia Kowalska");
  await press("Pobierz kod");
  await screen.findByText(/upoważnia .*: Zofia Kowalska/);
  expect(checkedFor()).toEqual([{ type: "night", userId: String(ZOFIA) }]);
  expect(orders()).toEqual([{ type: "night", userId: ZOFIA }]);

  await press("Wybierz konto: Zofia Kowalska");
  await choose("Anna Kowalska");
  await screen.findByRole("button", { name: "Pobierz kod", disabled: false });
  expect(checkedFor().slice(1)).toEqual([{ type: "night", userId: String(ANNA) }]);
  expect(orders()).toHaveLength(1);
});

test("whoever closes the question is meant, and sees the code from before without a press", async () => {
  giveCode(ANNA, "123456789");
  await open("NightMedicalAssistance");
  expect(checkedFor()).toEqual([]);
  await fireEvent(await screen.findByLabelText("Wybierz konto"), "requestClose");
  await screen.findByText("123 456 789");
  screen.getByText(formatDate(TOMORROW, FormatDateType.DATE_WITH_HOURS_AND_MINUTES));
  expect([checkedFor(), orders()]).toEqual([[{ type: "night" }], [{ type: "night" }]]);
});

test("a late answer for another person is dropped", async () => {
  giveCode(ZOFIA, "123456789");
  const letGo = app.holdAnswers(CODE);
  await open("NightMedicalAssistance");
  await choose("Zofia Kowalska");
  await waitFor(() => expect(app.requestsTo(CODE)).toHaveLength(1));
  await press("Wybierz konto: Zofia Kowalska");
  await choose("Jan Kowalski");
  await screen.findByRole("button", { name: "Pobierz kod", disabled: false });
  await act(letGo);
  expect(screen.queryByText("123 456 789")).toBeNull();
});

describe("a code that runs out", () => {
  // The backend takes real time.
  beforeEach(() => jest.useFakeTimers({ advanceTimers: true, doNotFake: ["setTimeout"] }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ["is shown", () => act(async () => jest.advanceTimersByTime(6 * REFRESH_INTERVAL))],
    [
      "lies in a sleeping phone",
      () => {
        jest.setSystemTime(Date.now() + 6 * REFRESH_INTERVAL);
        return returnToApp();
      },
    ],
  ])("while it %s gives way to a new one for the same person", async (_, pass) => {
    giveCode(ZOFIA, "123456789", Date.now() + 5 * REFRESH_INTERVAL);
    await open("NightMedicalAssistance");
    await choose("Zofia Kowalska");
    await screen.findByText("123 456 789");
    await pass();
    await screen.findByRole("button", { name: "Pobierz kod", disabled: false });
    expect(checkedFor().at(-1)).toEqual({ type: "night", userId: String(ZOFIA) });
  });

  test("is followed by the questions before the next one at the orthopaedic duty", async () => {
    const expiresAt = new Date(Date.now() + 5 * REFRESH_INTERVAL).toISOString();
    app.backend.faults.add({ path: CODE, body: { code: "123456789", expiresAt }, times: 1 });
    await open("OrthopedicMedicalAssistance");
    await choose("Anna Kowalska");
    const [injured, soon, inPain] = [0, 0, 1];
    for (const [position, name] of [
      [injured, "Tak"],
      [soon, "Do 3 dni"],
      [inPain, "Tak"],
    ] as const) {
      await fireEvent.press((await screen.findAllByRole("radio", { name }))[position]);
    }
    await press("Pobierz kod");
    await screen.findByText("123 456 789");
    await act(async () => jest.advanceTimersByTime(6 * REFRESH_INTERVAL));
    await screen.findByText("Kiedy został doznany uraz?");
  });
});

test("a code stays on a phone whose clock is fast", async () => {
  const expiresAt = new Date(Date.now() - REFRESH_INTERVAL).toISOString();
  await open("NightMedicalAssistance");
  await choose("Zofia Kowalska");
  app.backend.faults.add({ path: CODE, body: { code: "123456789", expiresAt } });
  await press("Pobierz kod");
  await screen.findByText("123 456 789");
  await returnToApp();
  expect(screen.getByText("123 456 789")).toBeOnTheScreen();
});

test("only who may call the doctor on duty finds the number", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const getNumber = () => screen.queryByText("+48 22 000 00 02");
  await open("NightMedicalAssistance");
  await choose("Anna Kowalska");
  await press("Pobierz kod");
  await screen.findByText(/upoważnia .*: Anna Kowalska/);
  expect(getNumber()).toBeNull();
  await open("NightTwMedicalAssistance");
  await press("Pobierz kod");
  await waitFor(() => expect(getNumber()).not.toBeNull());
  await fireEvent.press(screen.getByText("+48 22 000 00 02"));
  expect(openURL).toHaveBeenCalledWith("tel:+48220000002");
});

test.each([
  ["in the server's words", { status: 403, body: { message: "Pakiet wygasł" } }, "Pakiet wygasł"],
  ["in ours when it has none", { status: 500 }, UNKNOWN_FAILURE],
  ["in ours when there is no code in the answer", { status: 200, body: {} }, UNKNOWN_FAILURE],
  ["not at all after the end of the session", { status: 403, body: { message: "Unauthenticated." } }, undefined],
])("a failure is told %s, and the button is there again", async (_, fault, alert) => {
  await open("NightMedicalAssistance");
  await choose("Zofia Kowalska");
  app.backend.faults.add({ path: CODE, ...fault });
  await press("Pobierz kod");
  await waitFor(() => expect(app.requestsTo(CODE)).toHaveLength(1));
  await screen.findByRole("button", { name: "Pobierz kod", disabled: false });
  expect(app.shownAlert()).toBe(alert);
});

test.each([
  ["123456789012", "123 456 789012"],
  ["1234567", "1234567"],
])("the code %s is read as %s", async (code, shown) => {
  giveCode(ZOFIA, code);
  await open("NightMedicalAssistance");
  await choose("Zofia Kowalska");
  await screen.findByText(shown);
});

describe("the orthopaedic duty", () => {
  const isAsked = () => screen.queryByText("Kiedy został doznany uraz?") !== null;
  const answer = async (position: number, name: string) =>
    fireEvent.press((await screen.findAllByRole("radio", { name }))[position]);

  beforeEach(async () => {
    await open("OrthopedicMedicalAssistance");
  });

  test("gives a code once the answers are there, in whichever order, and asks each person anew", async () => {
    await choose("Anna Kowalska");
    await answer(1, "Tak");
    await answer(0, "Do 3 dni");
    await answer(0, "Powyżej 11 dni");
    await answer(0, "Tak");
    expect(isAsked()).toBe(false);
    expect(orders()).toEqual([]);
    await press("Pobierz kod");
    await screen.findByText(/upoważnia .*: Anna Kowalska/);

    await press("Wybierz konto: Anna Kowalska");
    await choose("Zofia Kowalska");
    await waitFor(() => expect(isAsked()).toBe(true));
    expect(screen.queryAllByRole("radio", { checked: true })).toEqual([]);
    await answer(0, "Tak");
    await answer(0, "Do 3 dni");
    expect(isAsked()).toBe(true);

    // Whoever has a code is spared the questions.
    await press("Wybierz konto: Zofia Kowalska");
    await choose("Anna Kowalska");
    await screen.findByText(/upoważnia .*: Anna Kowalska/);
  });

  test("doesn't ask before it knows whether there is a code", async () => {
    app.backend.faults.add({ path: CHECK, delayMs: 200, times: 1 });
    await choose("Anna Kowalska");
    await waitFor(() => expect(app.requestsTo(CHECK)).toHaveLength(1));
    expect(isAsked()).toBe(false);
    await waitFor(() => expect(isAsked()).toBe(true));
  });

  test("sends whoever has no fresh injury home with the ways to book a visit", async () => {
    await choose("Anna Kowalska");
    await answer(0, "Tak");
    await answer(1, "Nie");
    expect(app.shownAlert()).toBe("Szanowny Pacjencie,");
    await act(async () => app.pressAlertButton());
    expect(shownRoute()).toBe(HOME_DEFAULT_PATH);
  });
});
