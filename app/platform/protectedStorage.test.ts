import * as Keychain from "react-native-keychain";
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
    await new Promise((resolve) => setTimeout(resolve, text === "old" ? 20 : 0));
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

test("a key store that never answers keeps nobody waiting for ever", async () => {
  jest.useFakeTimers();
  jest.mocked(Keychain.getGenericPassword).mockReturnValueOnce(new Promise(() => {}));
  const reads = Promise.all([protectedStorage.getItem("session"), protectedStorage.getItem("session")]);
  await jest.runAllTimersAsync();
  expect(await reads).toEqual([null, null]);
  jest.useRealTimers();
});
