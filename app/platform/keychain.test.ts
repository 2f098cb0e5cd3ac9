import * as Keychain from "react-native-keychain";
import { readPinEntry, savePinEntry } from "app/platform/keychain";

test("a PIN counts only if the key store has taken it and gives it back", async () => {
  jest.spyOn(Keychain, "setInternetCredentials").mockResolvedValueOnce(false);
  await expect(savePinEntry("anna@example.com", "2580")).rejects.toThrow();
  await savePinEntry("anna@example.com", "2580");
  jest.spyOn(Keychain, "getInternetCredentials").mockRejectedValueOnce(new Error("The key is gone"));
  expect(await readPinEntry("anna@example.com")).toBeNull();
  expect(await readPinEntry("anna@example.com")).toBe("2580");
});
