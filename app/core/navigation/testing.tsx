import { NavigationContainer } from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import { createScreenStack } from "app/components/screen/createScreenStack";
import { navigationRef } from "app/core/navigation/navigationService";
import type { InsideParams } from "app/core/navigation/RouteParams";
import type { ScreenRow } from "app/core/navigation/ScreenTable";

const Nothing = () => null;

/** For routes that a test only sees the patient led to. */
export const nothing = { screen: Nothing };

/** Gives what draws the app with these screens alone, the first one or another in front. */
export const prepareStack = (screens: Partial<Record<keyof InsideParams, ScreenRow>>) => {
  const Stack = createScreenStack(screens);
  return (initialRouteName?: keyof InsideParams) =>
    render(
      <NavigationContainer ref={navigationRef}>
        <Stack initialRouteName={initialRouteName} />
      </NavigationContainer>,
    );
};

export const shownRoute = () => navigationRef.getCurrentRoute()?.name;

/** Presses a button as soon as it is there and has nothing to wait for: until then a press would do nothing. */
export const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole("button", { name, busy: false, disabled: false }));

/** Types into a field as soon as it is there. */
export const fill = async (name: string | RegExp, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(name), text);

/** For what is pressed but is no button, such as a row of a list, or has more to its name. */
export const pressText = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));

/** The patient has looked at another app, and comes back. Screens that are gone don't hear of it. */
export const returnToApp = () => {
  const { calls, results } = jest.mocked(AppState.addEventListener).mock;
  const isListening = (position: number) => jest.mocked(results[position].value.remove).mock.calls.length === 0;
  const listeners = calls.filter((_, position) => isListening(position)).map(([, listener]) => listener);
  return act(async () => {
    for (const listener of listeners) listener("active");
  });
};
