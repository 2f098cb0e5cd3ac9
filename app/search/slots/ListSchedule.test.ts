/*
 * Checks how visits are grouped under day headings and which price a visit gets for the chosen
 * payers.
 */
import type { ScheduleSlot } from "app/core/entities/search";
import { Fund } from "app/core/enums";
import { groupByDay, priceOf } from "app/search/slots/ListSchedule";

const visitOn = (slotStart: string) => ({ slotStart, localId: slotStart }) as ScheduleSlot;

// The labels "dzisiaj" and "jutro" hold only while the clock reads 26 March 2027. Tomorrow comes
// after May on purpose: groups aren't sorted by date.
test("groups the visits by day, in the order of each day's first visit", () => {
  const [today, tomorrow] = ["2027-03-26T10:00:00.000Z", "2027-03-27T10:00:00.000Z"].map(visitOn);
  const [morning, noon] = ["2027-05-12T06:00:00.000Z", "2027-05-12T10:00:00.000Z"].map(visitOn);
  expect(groupByDay([today, morning, tomorrow, noon])).toEqual([
    { title: "dzisiaj", data: [today] },
    { title: "12.05.2027", data: [morning, noon] },
    { title: "jutro", data: [tomorrow] },
  ]);
});

const contract = (id: number, price?: number) => ({ id, name: "", type: Fund.ABO, price });

test.each([
  ["the first payer's", [contract(7, 120), contract(0, 200)], 120],
  ["nothing to pay with the first payer", [contract(7, 0)], 0],
  ["the patient's own without a price of the payer", [contract(7)], 200],
  ["the patient's own without a payer", [], 200],
])("price of a visit: %s", (_, payers, expected) => {
  // In the third case payer 7 has no price, so 200 is expected although the slot lists 120 for
  // that contract.
  const slot = { contracts: [contract(0, 200), contract(7, 120)] } as ScheduleSlot;
  expect(priceOf(slot, payers)).toBe(expected);
});
