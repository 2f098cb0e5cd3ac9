import { Linking } from "react-native";
import { openAddress } from "app/platform/links";
import { openTextLink } from "app/platform/openTextLink";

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

test.each([
  ["www.zel.test/kontakt", "https://www.zel.test/kontakt"],
  ["zel.test", "https://zel.test"],
  ["tel:+48220000000", "tel:+48220000000"],
  ["geo:0,0?q=52.2,21.0(ZEL)", undefined],
])("a link in a text, %s, opens %s", async (link, address) => {
  const openURL = jest
    .spyOn(Linking, "openURL")
    .mockClear()
    .mockResolvedValue(undefined as never);
  expect(await openTextLink(link)).toBe(address !== undefined);
  expect(openURL.mock.calls).toEqual(address ? [[address]] : []);
});
