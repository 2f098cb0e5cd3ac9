import * as Keychain from "react-native-keychain";
import { delay } from "app/core/helpers/timing";
import { protectedStorage } from "app/platform/protectedStorage";

jest.mock("react-native-keychain", () => ({
  ACCESSIBLE: {},
  STORAGE_TYPE: {},
  setGenericPassword: jest.fn(),
  getGenericPassword: jest.fn(async () => false),
}));

test("a slow write never overtakes the one after it", async () => {
  const written: string[] = [];
  jest.mocked(Keychain.setGenericPassword).mockImplementation(async (_, text) => {
    await delay(text === "old" ? 20 : 0);
    written.push(text);
    return { service: "", storage: Keychain.STORAGE_TYPE.AES_GCM_NO_AUTH };
  });
  await Promise.all([protectedStorage.setItem("session", "old"), protectedStorage.setItem("session", "new")]);
  expect(written).toEqual(["old", "new"]);
});

test("a write that the key store refuses is no success", async () => {
  jest.mocked(Keychain.setGenericPassword).mockResolvedValueOnce(false);
  await expect(protectedStorage.setItem("session", "text")).rejects.toThrow();
  jest
    .mocked(Keychain.setGenericPassword)
    .mockResolvedValueOnce({ service: "", storage: Keychain.STORAGE_TYPE.AES_GCM_NO_AUTH });
  await protectedStorage.setItem("session", "text");
});

test("a key store that doesn't answer keeps nobody waiting for each entry, and may still come to itself", async () => {
  jest.useFakeTimers();
  const { promise, resolve } = Promise.withResolvers<false>();
  jest.mocked(Keychain.getGenericPassword).mockReturnValueOnce(promise);
  const reads = Promise.all([protectedStorage.getItem("session"), protectedStorage.getItem("session")]);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await reads).toEqual([null, null]);
  resolve(false);
  await jest.advanceTimersByTimeAsync(0);
  jest.useRealTimers();
  const found = { username: "", password: "text", service: "", storage: Keychain.STORAGE_TYPE.AES_GCM_NO_AUTH };
  jest.mocked(Keychain.getGenericPassword).mockResolvedValueOnce(found);
  expect(await protectedStorage.getItem("session")).toBe("text");
});
