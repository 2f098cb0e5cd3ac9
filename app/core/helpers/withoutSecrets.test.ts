import { withoutSecrets } from "app/core/helpers/withoutSecrets";

test.each([
  ["OPTIONS /Users?id=7&OldPassword=Stare1%21&NewPassword=Nowe2%21 failed", ["Stare1", "Nowe2"]],
  ['{"password":"Tajne haslo","password_confirmation":"Tajne haslo"}', ["Tajne", "haslo"]],
  ["Bearer eyJhbGciOiJI.eyJleHAiOjE3.c2lnbmF0dXJl is expired", ["eyJ", "c2ln"]],
  ["resetToken=abc123 is unknown", ["abc123"]],
])("hides the secrets of: %s", (text, secrets) => {
  const masked = withoutSecrets(text);
  for (const secret of secrets) expect(masked).not.toContain(secret);
});

test("leaves other words alone", () => {
  const text = "Brak wolnych terminów w przychodni zel.example.com. Zadzwoń: 22 000 00 00.";
  expect(withoutSecrets(text)).toBe(text);
});
