import { NavigationContext } from "@react-navigation/native";
import { render } from "@testing-library/react-native";
import type { ContextType } from "react";
import { Screen } from "app/components/screen/Screen";

jest.mock("app/platform/flags", () => ({ ...jest.requireActual("app/platform/flags"), isAndroid: false, isIOS: true }));

test("an iPhone's clock can be read on a dark screen, and on the light one that follows", async () => {
  const setOptions = jest.fn();
  const navigation = { setOptions } as unknown as ContextType<typeof NavigationContext>;
  const draw = (isDark: boolean) => (
    <NavigationContext.Provider value={navigation}>
      <Screen isDark={isDark} />
    </NavigationContext.Provider>
  );
  const { rerender } = await render(draw(true));
  expect(setOptions).toHaveBeenLastCalledWith({ statusBarStyle: "light" });
  await rerender(draw(false));
  expect(setOptions).toHaveBeenLastCalledWith({ statusBarStyle: "auto" });
});
