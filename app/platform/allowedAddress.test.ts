import { isAllowedAddress, isAllowedInPage } from "app/platform/allowedAddress";

test.each([
  ["a web page", "https://zel.test/kontakt", true],
  ["upper case", "HTTPS://ZEL.TEST", true],
  ["a phone number", "tel:+48220000000", true],
  ["a place on the map", "geo:0,0?q=52.2,21.0(ZEL)", true],
  ["a script", "javascript:alert(1)//https://zel.test", false],
  ["a file", "file:///data/data/zel/files", false],
  ["another app's content", "content://com.android.contacts/data", false],
  ["an intent", "intent://zel.test#Intent;scheme=https;end", false],
  ["no address", "", false],
])("%s is opened: %s", (_, address, expected) => expect(isAllowedAddress(address)).toBe(expected));

test.each([
  ["the identity app", "mobywatel://login?id=1", true],
  ["a file", "file:///data/data/zel/files", false],
  ["another app's content", "content://com.android.contacts/data", false],
])("a page of others opens %s: %s", (_, address, expected) => expect(isAllowedInPage(address)).toBe(expected));
