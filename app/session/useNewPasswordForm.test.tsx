import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { press } from "app/core/navigation/testing";
import { ResetPasswordScreen } from "app/session/passwordReset/ResetPasswordScreen";
import { startSessionTests } from "app/session/testing";

const app = startSessionTests();

test.each([
  ["a weak password", "anna@example.com", "spokojnie", "spokojnie", /^Hasło nie spełnia wymagań/],
  ["another one repeated", "anna@example.com", "Spokojnie.2027", "Spokojnie.2028", /^Hasła nie zgadzają się/],
  ["none repeated", "anna@example.com", "Spokojnie.2027", "", /^Hasła nie zgadzają się/],
  ["half an address", "anna@", "Spokojnie.2027", "Spokojnie.2027", /e-?mail/i],
])("a new password is refused for what is wrong: %s", async (_, email, password, repeated, words) => {
  await render(<ResetPasswordScreen {...({ route: {} } as ScreenProps<"ResetPassword">)} />);
  await fireEvent.changeText(screen.getByLabelText("Adres email"), email);
  await fireEvent.changeText(screen.getByLabelText("Nowe hasło"), password);
  await fireEvent.changeText(screen.getByLabelText("Powtórz nowe hasło"), repeated);
  await press("Zresetuj hasło");
  await waitFor(() => expect(app.shownAlert()).toMatch(words));
});
