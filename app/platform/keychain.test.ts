import * as Keychain from "react-native-keychain";
import { readPinEntry, savePinEntry } from "app/platform/keychain";

test("a PIN counts only if the key store has taken it", async () => {
  jest.spyOn(Keychain, "setInternetCredentials").mockResolvedValueOnce(false);
  await expect(savePinEntry("anna@example.com", "2580")).rejects.toThrow();
});

test.each([
  ["for a moment is found again", 1, "2580"],
  ["any more counts as none", 3, null],
])("a PIN that the key store can't give %s", async (_, failures, found) => {
  await savePinEntry("anna@example.com", "2580");
  const read = jest.spyOn(Keychain, "getInternetCredentials");
  for (let times = 0; times < failures; times++) read.mockRejectedValueOnce(new Error("The key is gone"));
  expect(await readPinEntry("anna@example.com")).toBe(found);
});
