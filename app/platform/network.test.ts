import { getNetworkStateAsync } from "expo-network";
import { isConnected } from "app/platform/network";

jest.mock("expo-network", () => ({ getNetworkStateAsync: jest.fn() }));

test.each([
  ["says so", async () => ({ isConnected: false }), false],
  ["doesn't know", async () => ({}), true],
  ["fails to tell", () => Promise.reject(new Error("No permission")), true],
])("a phone is offline only if it says so: one that %s", async (_, tell, expected) => {
  jest.mocked(getNetworkStateAsync).mockImplementationOnce(tell);
  expect(await isConnected()).toBe(expected);
});
