import type { NavigationState } from "@react-navigation/native";
import { renderHook, waitFor } from "@testing-library/react-native";
import { useNavigationPersistence } from "app/core/navigation/useNavigationPersistence";
import { MMKVStorage, storageOpened } from "app/platform/storage";

jest.mock("app/core/config/appConfig", () => ({ appConfig: { persistNavigation: "always" } }));

const start = async () => {
  const { result } = await renderHook(() => useNavigationPersistence("screens"));
  await waitFor(() => expect(result.current.isRestored).toBe(true));
  return result.current;
};

const openedByLink = {
  index: 1,
  routes: [
    { name: "Search", params: { city: "Łódź" } },
    {
      name: "ResetPassword",
      path: "/changePassword?resetToken=first-secret",
      params: { resetToken: "first-secret", verifyToken: "second-secret" },
    },
  ],
} as unknown as NavigationState;

test("the next start finds the last screens, but nobody finds the tokens of the link that opened one", async () => {
  const { onNavigationStateChange, initialNavigationState } = await start();
  expect(initialNavigationState).toBeUndefined();
  onNavigationStateChange(openedByLink);
  expect(MMKVStorage.getString("screens")).not.toContain("secret");
  expect((await start()).initialNavigationState).toEqual({
    index: 1,
    routes: [openedByLink.routes[0], { name: "ResetPassword", params: {} }],
  });
});

test("an unreadable state keeps nobody from starting", async () => {
  await storageOpened;
  MMKVStorage.set("screens", "{");
  expect((await start()).initialNavigationState).toBeUndefined();
});
