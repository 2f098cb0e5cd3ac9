import { NavigationContainer, type NavigationState } from "@react-navigation/native";
import { act, render } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { createScreenStack, innerStack } from "app/components/screen/createScreenStack";
import {
  finishWith,
  getActiveRouteName,
  getPreviousRoute,
  goBack,
  navigate,
  navigationRef,
  openAsTold,
  openBesides,
  resetRoute,
  returnTo,
} from "app/core/navigation/navigationService";
import { nothing } from "app/core/navigation/testing";
import { useBackButtonHandler } from "app/core/navigation/useBackButtonHandler";
import { startTestApp } from "app/startTestApp";

startTestApp();

/** The inner stack knows a route of the one around it, so that a reset could end there by mistake. */
const Stack = createScreenStack({
  HomeMenu: nothing,
  FiltersSearch: nothing,
  MyDocumentsNavigator: innerStack({ MyDocuments: nothing, HomeMenu: nothing }),
});

const App = ({ exitRoute }: { exitRoute?: string }) => {
  useBackButtonHandler((routeName) => routeName === exitRoute);
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack />
    </NavigationContainer>
  );
};

const nobody = { accountId: undefined };
const rootState = () => navigationRef.getRootState() as NavigationState;
const routes = () => rootState().routes.map(({ name }) => name);
const shown = () => getActiveRouteName(rootState());

test("what is asked before there are screens is dropped", async () => {
  const complain = jest.spyOn(console, "error");
  navigate("FiltersSearch", nobody);
  goBack();
  resetRoute(0, [{ name: "FiltersSearch", params: nobody }]);
  expect(getPreviousRoute()).toBeNull();
  await render(<App />);
  expect(routes()).toEqual(["HomeMenu"]);
  expect(complain).not.toHaveBeenCalled();
});

test("leads through the tree and back to where it began", async () => {
  await render(<App />);
  await act(async () => navigate("FiltersSearch", { ...nobody, name: "okulista" }));
  await act(async () => navigate("MyDocumentsNavigator"));
  expect([shown(), getPreviousRoute()]).toMatchObject([
    "MyDocuments",
    { name: "FiltersSearch", params: { name: "okulista" } },
  ]);
  await act(async () => navigate("FiltersSearch", nobody));
  expect(routes()).toEqual(["HomeMenu", "FiltersSearch"]);
  await act(async () => goBack());
  await act(async () => goBack());
  expect([routes(), getPreviousRoute()]).toEqual([["HomeMenu"], null]);
});

test("work that has ended leads back only to where the patient still is", async () => {
  await render(<App />);
  await act(async () => navigate("FiltersSearch", { ...nobody, name: "okulista" }));
  await act(async () => navigate("MyDocumentsNavigator"));
  await act(async () => returnTo("FiltersSearch"));
  expect(rootState().routes.at(-1)).toMatchObject({ name: "FiltersSearch", params: { name: "okulista" } });
  await act(async () => goBack());
  await act(async () => returnTo("FiltersSearch"));
  expect(routes()).toEqual(["HomeMenu"]);
});

describe("what a message or a link opens", () => {
  const begun = (count: number) =>
    Array.from({ length: count }, (_, serviceId) => ({ name: "FiltersSearch", params: { ...nobody, serviceId } }));
  /** Each search is begun above the documents that a link has opened above the last one. */
  const beginSearches = async (count: number) => {
    await render(<App />);
    for (const { name, params } of begun(count)) {
      await act(async () => navigate(name as "FiltersSearch", params));
      await act(async () => openBesides("MyDocumentsNavigator", { screen: "MyDocuments" }));
    }
  };

  test("leaves what is begun below as it is, ten times above each other", async () => {
    await beginSearches(10);
    const searches = () => rootState().routes.filter(({ name }) => name === "FiltersSearch");
    expect(searches()).toMatchObject(begun(10));
    await act(async () => returnTo("FiltersSearch"));
    expect(shown()).toBe("MyDocuments");
    for (let left = 10; left > 0; left -= 1) {
      await act(async () => goBack());
      expect(searches()).toMatchObject(begun(left));
      await act(async () => goBack());
    }
    expect(routes()).toEqual(["HomeMenu"]);
  });

  test.each<Parameters<typeof openBesides>>([
    ["FiltersSearch", nobody],
    ["MyDocumentsNavigator", { screen: "MyDocuments" }],
    ["MyDocumentsNavigator"],
  ])("opens once when it is followed twice: %s", async (...target) => {
    await render(<App />);
    for (const _ of ["first", "second"]) await act(async () => openBesides(...target));
    expect(routes()).toEqual(["HomeMenu", target[0]]);
  });

  test("ends with what takes its place, and home is gone back to from everywhere", async () => {
    await beginSearches(2);
    await act(async () => navigate("FiltersSearch", { ...nobody, name: "okulista" }));
    await act(async () => finishWith(navigationRef, "FiltersSearch", { ...nobody, name: "dermatolog" }));
    await act(async () => navigate("MyDocumentsNavigator"));
    await act(async () => navigate("FiltersSearch", { ...nobody, name: "internista" }));
    expect(rootState().routes.slice(-2)).toMatchObject([begun(2)[1], { params: { name: "internista" } }]);
    await act(async () => openAsTold({ screen: "FiltersSearch", params: { name: "chirurg" } }, nobody, 1));
    expect(rootState().routes.slice(-2)).toMatchObject([begun(2)[1], { params: { name: "chirurg" } }]);
    await act(async () => navigate("HomeMenu"));
    expect(routes()).toEqual(["HomeMenu"]);
  });
});

test("a flow rebuilds the outermost stack, whichever screen is open", async () => {
  await render(<App />);
  await act(async () => navigate("MyDocumentsNavigator"));
  await act(async () => resetRoute(0, [{ name: "HomeMenu" }]));
  expect(routes()).toEqual(["HomeMenu"]);
  await act(async () => resetRoute(1, [{ name: "HomeMenu" }, { name: "FiltersSearch", params: nobody }]));
  expect(routes()).toEqual(["HomeMenu", "FiltersSearch"]);
});

describe("the hardware back button", () => {
  const press = async () => {
    const [, handle] = jest.mocked(BackHandler.addEventListener).mock.lastCall ?? [];
    let isHandled: unknown;
    await act(async () => {
      isHandled = (handle as () => boolean)();
    });
    return isHandled;
  };

  beforeEach(() => {
    jest.spyOn(BackHandler, "addEventListener").mockReturnValue({ remove: () => {} });
    jest.spyOn(BackHandler, "exitApp").mockImplementation(() => {});
  });

  test("goes back while it can, and is left to the system on the first screen", async () => {
    await render(<App />);
    await act(async () => navigate("FiltersSearch", nobody));
    expect(await press()).toBe(true);
    expect([routes(), await press()]).toEqual([["HomeMenu"], false]);
    expect(BackHandler.exitApp).not.toHaveBeenCalled();
  });

  test("closes the app on the screens named for it", async () => {
    const { rerender } = await render(<App />);
    await act(async () => navigate("FiltersSearch", nobody));
    await rerender(<App exitRoute="FiltersSearch" />);
    expect([await press(), shown()]).toEqual([true, "FiltersSearch"]);
    expect(BackHandler.exitApp).toHaveBeenCalledTimes(1);
  });
});
