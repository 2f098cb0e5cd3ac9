import "app/insideParts";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { GuestHint } from "app/components/texts/GuestHint";
import { CreateAccountByGuestPath } from "app/core/enums";
import { rootStore } from "app/rootStoreInstance";

test.each([
  ["Załóż konto", { isGuestToRegister: true, isGuestToLogin: false }],
  ["Zaloguj się", { isGuestToRegister: false, isGuestToLogin: true }],
])("a guest who presses “%s” comes to it", async (name, expected) => {
  const { authStore } = rootStore.stores;
  authStore.setIsGuestToRegister(false);
  authStore.setIsGuestToLogin(false);
  authStore.setGuestAccount(true);
  await render(<GuestHint tx="guest.resultsInfo" path={CreateAccountByGuestPath.MENU_TEST_RESULTS} />);
  await fireEvent.press(screen.getByRole("button", { name }));
  expect(authStore).toMatchObject({ isGuestAccount: false, ...expected });
});
