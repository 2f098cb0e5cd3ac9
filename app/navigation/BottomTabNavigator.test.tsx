import { act } from "@testing-library/react-native";
import { navigationRef } from "app/core/navigation/navigationService";
import type { OwnNavigation } from "app/core/navigation/ScreenTable";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { BottomTabNavigator } from "app/navigation/BottomTabNavigator";
import { startPatientTests } from "app/session/testing";

const mockHome = jest.fn();
jest.mock("app/home/HomeScreen", () => ({
  HomeScreen: (screen: { navigation: object }) => mockHome(screen.navigation),
}));

startPatientTests();

test("home leads on above its bar, but nobody who has gone on to something else, and stays below it", async () => {
  await prepareStack({ BottomTabs: { screen: BottomTabNavigator }, Referrals: nothing, FaqMenu: nothing })();
  const home: OwnNavigation = mockHome.mock.lastCall?.[0];
  const listOpen = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
  for (const lead of [() => home.navigate("Referrals"), () => home.navigate("FaqMenu"), home.goBack]) {
    await act(async () => lead());
    expect(listOpen()).toEqual(["BottomTabs", "Referrals"]);
  }
});
