import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { HealthProgramScreen } from "app/benefits/programs/HealthProgramScreen";
import type { ProgramButton } from "app/benefits/programs/programsApi";
import { getEnv } from "app/core/config/getEnv";
import { navigate, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, pressText, shownRoute } from "app/core/navigation/testing";
import { startSessionTests } from "app/session/testing";

const PATH = "/api/v1/Programs";

const renderStack = prepareStack({
  BottomTabs: nothing,
  UpdateEmail: nothing,
  HealthProgram: { screen: HealthProgramScreen },
});

const app = startSessionTests();
beforeEach(async () => {
  await app.signIn();
  app.backend.requests.clear();
});

/** While the patient is in the middle of something. */
const openMessage = async () => {
  await renderStack();
  await act(async () => navigate("UpdateEmail"));
  await act(async () => openBesides("HealthProgram"));
};

const callsAfterReport = () => {
  const calls = app.backend.requests.entries.map(({ method, path }) => `${method} ${path}`);
  return calls.slice(calls.indexOf(`POST ${PATH}/Analytics`) + 1);
};

const toPrescriptions = { screen: "Prescription", params: {}, screenId: 4 } as const;
/** Leads to the same backend, so that a call would be seen. */
const OTHER_HOST = getEnv("API_URL")?.replace("127.0.0.1", "localhost");
const FAILURE = "Ups, coś poszło nie tak...";
const REFUSAL = "Nie ma takiego adresu";

test.each<[string, Partial<ProgramButton>, string | undefined, string[]]>([
  ["only back", {}, undefined, []],
  ["to a screen", { navigation: toPrescriptions }, undefined, []],
  ["by a call", { endpointCall: { url: `${PATH}/7/Members`, method: "" } }, undefined, [`POST ${PATH}/7/Members`]],
  [
    "by a call that is refused",
    { endpointCall: { url: "/nowhere", method: "Put" }, navigation: toPrescriptions },
    REFUSAL,
    ["PUT /nowhere"],
  ],
  ["by a call of somebody else", { endpointCall: { url: `${OTHER_HOST}/x` } }, FAILURE, []],
  ["by a call of its own address", { endpointCall: { url: `${getEnv("API_URL")}/x` } }, REFUSAL, ["POST /x"]],
])("a program's button leads %s, to where a message had led away", async (_, button, alert, calls) => {
  const program = { id: 7, name: "Serce", description: "", buttons: [{ id: 71, name: "Dalej", ...button }] };
  app.backend.faults.add({ path: PATH, method: "GET", body: program });
  await openMessage();
  await fireEvent.press(await screen.findByText("Dalej"));
  await waitFor(() => expect(shownRoute()).toBe("UpdateEmail"));
  expect([app.requestsTo(`${PATH}/Analytics`)[0].body, app.stores.appStore.deeplinkForGuest]).toEqual([
    { programId: 7, programButtonId: 71, ...(button.navigation && { programScreenId: 4 }) },
    button.navigation ? { routeName: "Prescription", params: { accountId: app.stores.authStore.user?.id } } : null,
  ]);
  expect([app.shownAlert(), callsAfterReport()]).toEqual([alert, calls]);
});

test.each([
  ["there is none", { status: 404 }, "Brak dostępnych programów"],
  ["it can't be loaded", { status: 500 }, "Nie udało się wczytać programu."],
  ["it has no buttons", { body: { id: 7, name: "Serce", description: "" } }, "Serce"],
])("the way home stands below a program, and the way back above it: %s", async (_, answer, text) => {
  app.backend.faults.add({ path: PATH, ...answer });
  await openMessage();
  await screen.findByText(text);
  await press("Wróć");
  expect(shownRoute()).toBe("UpdateEmail");
  await act(async () => openBesides("HealthProgram"));
  await pressText("Powrót do strony głównej");
  expect(shownRoute()).toBe("BottomTabs");
});

test("whoever may have joined though the answer got lost isn't told that it went wrong", async () => {
  app.backend.faults.add({ path: `${PATH}/7/Members`, cut: true, afterwards: true });
  await openMessage();
  await pressText("Dołącz i umów badanie krwi");
  await waitFor(() => expect(app.stores.modalStore.alertModal?.description).toMatch(/^Nie wiemy/));
});

test("nobody has to wait for a program", async () => {
  const letGo = app.holdAnswers(PATH);
  await openMessage();
  await press("Wróć");
  expect(shownRoute()).toBe("UpdateEmail");
  await act(letGo);
});

test("only the first press counts, and whoever has gone back meanwhile isn't led on", async () => {
  const buttons = ["Dalej", "Inaczej"].map((name, id) => ({ id, name, navigation: toPrescriptions }));
  app.backend.faults.add({ path: PATH, method: "GET", body: { id: 7, name: "Serce", description: "", buttons } });
  const letGo = app.holdAnswers(`${PATH}/Analytics`);
  await openMessage();
  for (const { name } of buttons) await pressText(name);
  await press("Wróć");
  await act(letGo);
  expect([app.requestsTo(`${PATH}/Analytics`).length, app.stores.appStore.deeplinkForGuest]).toEqual([1, null]);
});
