import { getPaymentOutcome } from "app/booking/payment/getPaymentOutcome";

const OPERATOR = "https://platnosci.test/koniec";
const PORTAL = "https://portal.zel.test";

test.each([
  ["refused", `${OPERATOR}?order=1&status=Fail`, "refused"],
  ["refused on the way back to the portal", `${PORTAL}/?status=Fail`, "refused"],
  ["refused, in other words", `${OPERATOR}?payment_status=Failed`, "refused"],
  ["refused after all", `${OPERATOR}?status=Pending&status=Fail`, "refused"],
  ["waiting for the bank", `${OPERATOR}?status=Pending#top`, "paid"],
  ["back at the portal without a word", `${PORTAL}/`, "unclear"],
  ["back at the portal with an error", `${PORTAL}/?error=501`, "unclear"],
  ["still at the operator, who knows the way back", `${OPERATOR}?next=${PORTAL}/?status=Pending`, undefined],
  [
    "still at the operator, who knows where a refusal would lead",
    `${OPERATOR}?back=${PORTAL}/?status=Fail&id=1`,
    undefined,
  ],
  ["at an address that only begins like the portal's", `${PORTAL}.elsewhere.test/`, undefined],
  ["given up", `${OPERATOR}?status=GivenUp`, undefined],
])("%s", (_, url, expected) => expect(getPaymentOutcome({ url, canGoBack: true })).toBe(expected));

test("the first page tells nothing", () =>
  expect(getPaymentOutcome({ url: `${OPERATOR}?status=Pending`, canGoBack: false })).toBeUndefined());
