import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { render } from "@testing-library/react-native";
import { trackEvent } from "app/core/analytics";
import { navigationRef } from "app/core/navigation/navigationService";
import { logEvent } from "app/platform/analytics";
import { rootStore } from "app/rootStoreInstance";

jest.mock("app/platform/analytics");

const { authStore } = rootStore.stores;
const Stack = createNativeStackNavigator();

const sentWith = (parameters?: { screenName: string }) => {
  trackEvent("save_file", parameters);
  return jest.mocked(logEvent).mock.lastCall;
};

test("an event tells who caused it, and on which screen", async () => {
  expect(sentWith()).toEqual(["save_file", { screenName: undefined, userId: "notLogged" }]);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Documents">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  authStore.setLastUserId(7);
  expect(sentWith()).toEqual(["save_file", { screenName: "Documents", userId: 7 }]);
  authStore.setGuestAccount(true);
  expect(sentWith({ screenName: "Gallery" })).toEqual(["save_file", { screenName: "Gallery", userId: "guest" }]);
});
