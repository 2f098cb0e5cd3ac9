import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { type ContextType, createRef } from "react";
import { Text } from "react-native";
import { BottomSheetModal, type BottomSheetModalHandle } from "app/components/sheets/BottomSheetModal";
import { getHighestSnapPoint } from "app/components/sheets/getHighestSnapPoint";
import { delay } from "app/core/helpers/timing";

jest.mock("react-native-safe-area-context", () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0, left: 0, right: 0 }),
}));

test.each([
  [["75%"], 600],
  [[200, "50%"], 400],
])("the highest of %j on a screen of 800 points is %d", (snapPoints, expected) => {
  expect(getHighestSnapPoint(snapPoints, 800)).toBe(expected);
});

const content = () => screen.queryByText("Treść");

test("a press beside the sheet closes it only where that is allowed; leaving the screen always does", async () => {
  const sheet = createRef<BottomSheetModalHandle>();
  const listeners = { focus: new Set<() => void>(), blur: new Set<() => void>() };
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (event: keyof typeof listeners, listener: () => void) => {
      listeners[event].add(listener);
      return () => listeners[event].delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const draw = (closeOnBackgroundPress: boolean) => (
    <NavigationContext.Provider value={navigation}>
      <BottomSheetModal ref={sheet} label="Arkusz" closeOnBackgroundPress={closeOnBackgroundPress}>
        <Text>Treść</Text>
      </BottomSheetModal>
    </NavigationContext.Provider>
  );
  const { rerender } = await render(draw(true));
  expect(content()).toBeNull();

  await act(() => sheet.current?.present());
  await fireEvent(screen.getByTestId("backdrop", { includeHiddenElements: true }), "responderRelease");
  await waitFor(() => expect(content()).toBeNull());

  await rerender(draw(false));
  await act(() => sheet.current?.present());
  await fireEvent(screen.getByTestId("backdrop", { includeHiddenElements: true }), "responderRelease");
  await act(() => delay(800));
  expect(content()).toBeTruthy();
  for (const event of ["blur", "focus"] as const) {
    isFocused = event === "focus";
    await act(() => {
      for (const listener of listeners[event]) listener();
    });
    await waitFor(() => expect(content()).toBeNull());
  }
});
