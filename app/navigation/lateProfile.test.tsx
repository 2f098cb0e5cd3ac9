import { act, screen } from "@testing-library/react-native";
import { navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { translate } from "app/core/translate";
import { insidePlaces, insideScreens } from "app/navigation/insideScreens";
import { forgetProfile, startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";
import { type NeedsParams, paramsWithGaps } from "../../e2e/screenParams";

jest.mock("app/platform/webView", () => ({ WebView: "WebView" }));

const renderStack = prepareStack({ ...insideScreens, BottomTabs: nothing });

const app = startSessionTests();

const toRoute = ([name, ...inner]: string[], params?: object): { name: string; params?: object } => {
  if (!inner.length) return { name, params };
  const route = toRoute(inner, params);
  return { name, params: { screen: route.name, params: route.params } };
};

test("each screen is drawn before the profile has come, and after it, also for a patient whose records have gaps", async () => {
  const { authStore } = app.stores;
  await app.signIn(demoAccounts.withGaps);
  await renderStack();
  const failed: string[] = [];
  for (const { path } of insidePlaces.filter(({ row }) => row.onlyOn !== "web")) {
    const name = path[path.length - 1];
    const note = (when: string) => {
      if (screen.queryByText(translate("overlays.screenFailed"))) failed.push(`${name} ${when}`);
    };
    await forgetProfile(authStore);
    await act(async () =>
      navigationRef.reset({ index: 0, routes: [toRoute(path, paramsWithGaps[name as NeedsParams])] }),
    );
    note("before");
    await act(() => authStore.profile.getMissingUserData());
    note("after");
  }
  expect(failed).toEqual([]);
});
