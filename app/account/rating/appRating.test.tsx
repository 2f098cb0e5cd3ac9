import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { AppRatingScreen } from "app/account/rating/AppRatingScreen";
import { HappyFeedbackScreen } from "app/account/rating/HappyFeedbackScreen";
import { ImprovementFeedbackScreen } from "app/account/rating/ImprovementFeedbackScreen";
import { innerStack } from "app/components/screen/createScreenStack";
import { findRatingInfo } from "app/core/helpers/findRatingInfo";
import { navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, shownRoute } from "app/core/navigation/testing";
import { openAddress } from "app/platform/links";
import { startSessionTests } from "app/session/testing";

jest.mock("app/platform/links", () => ({ openAddress: jest.fn() }));

const renderStack = prepareStack({
  BottomTabs: nothing,
  AppRatingNavigator: innerStack({
    AppRating: { screen: AppRatingScreen },
    HappyFeedback: { screen: HappyFeedbackScreen },
    ImprovementFeedback: { screen: ImprovementFeedbackScreen },
  }),
});

const app = startSessionTests();
beforeEach(async () => {
  await app.signIn();
  await renderStack();
  await act(async () => navigate("AppRatingNavigator"));
});

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
const isHome = () => waitFor(() => expect(shownRoute()).toBe("BottomTabs"));
const held = () => findRatingInfo(app.stores.authStore.user);
const sent = (path: string) => app.requestsTo(path).map(({ body }) => body);

test.each([
  ["closes the question", () => press("Zamknij"), []],
  [
    "praises the app, but not in the store",
    async () => {
      await press("Podoba mi się");
      await press("Nie teraz");
    },
    [],
  ],
  [
    "says what could be better",
    async () => {
      await press("Chcę zgłosić uwagi");
      await fireEvent.changeText(screen.getByLabelText("Podziel się swoją opinią"), "Za mało.");
      await press("Wyślij");
      await screen.findByText("Minimum 10 znaków");
      expect(sent("/Submissions")).toEqual([]);
      await fireEvent.changeText(screen.getByLabelText("Podziel się swoją opinią"), "Za mało kolorów.");
      await press("Wyślij");
    },
    [{ message: "Za mało kolorów." }],
  ],
  [
    "keeps to themselves what could be better",
    async () => {
      await press("Chcę zgłosić uwagi");
      await fireEvent.changeText(screen.getByLabelText("Podziel się swoją opinią"), "Za mało kolorów.");
      await press("Nie teraz");
    },
    [],
  ],
])("whoever %s isn't asked again for a while", async (_, leave, messages) => {
  const start = new Date().toISOString();
  await leave();
  await isHome();
  expect(held()).toMatchObject({ hasRatedApp: false, lastSeenRateModal: expect.any(String) });
  expect((held()?.lastSeenRateModal ?? "") >= start).toBe(true);
  await waitFor(() => expect(sent("/UserAppRating")).toEqual([{ platform: "android", hasRatedApp: false }]));
  expect(sent("/Submissions")).toEqual(messages);
});

test("whoever has rated the app before is never asked again", async () => {
  const { authStore } = app.stores;
  authStore.setUser({
    appRatingInfo: authStore.user?.appRatingInfo?.map((info) => ({ ...info, hasEverRatedApp: true })),
  });
  await press("Zamknij");
  await waitFor(() => expect(sent("/UserAppRating")).toEqual([{ platform: "android", hasRatedApp: true }]));
  expect(held()?.hasRatedApp).toBe(true);
});

test("the store opens for a rating that the backend knows of, and nobody is asked after it", async () => {
  await press("Podoba mi się");
  app.backend.faults.add({ path: "/UserAppRating", status: 400, body: { message: "Później" }, times: 1 });
  await press("Oceń aplikację w sklepie");
  await waitFor(() => expect(app.shownAlert()).toBe("Później"));
  expect(openAddress).not.toHaveBeenCalled();
  expect(held()?.hasRatedApp).toBe(false);
  await press("Oceń aplikację w sklepie");
  await isHome();
  await waitFor(() => expect(openAddress).toHaveBeenCalledWith("https://sklep-android.test/strefa-pacjenta"));
  expect(sent("/UserAppRating").at(-1)).toEqual({ platform: "android", hasRatedApp: true });
  expect(held()?.hasRatedApp).toBe(true);
});
