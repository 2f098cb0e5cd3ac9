import { Linking } from "react-native";
import { openAddress } from "app/platform/links";

test.each([
  ["tel:+48 22 000 00 00", "tel:+48220000000"],
  ["geo:0,0?q=52.2,21.0(ZEL Ursynów I)", "geo:0,0?q=52.2,21.0(ZEL Ursynów I)"],
])("%s reaches the system as %s", async (address, expected) => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined as never);
  expect(await openAddress(address)).toBe(true);
  expect(openURL).toHaveBeenCalledWith(expected);
});

test("an address that could reach into the phone opens nothing", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockClear();
  expect(await openAddress("file:///data/data/zel/databases")).toBe(false);
  expect(openURL).not.toHaveBeenCalled();
});
