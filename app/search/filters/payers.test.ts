import type { Contract, Service } from "app/core/entities/search";
import { Fund } from "app/core/enums";
import { isPozOnly } from "app/search/filters/isPozOnly";
import { payersOf } from "app/search/filters/payers";
import { startingPayer } from "app/search/presets";

const { ABO, NFZ, OTHER, PRV, PRVPER } = Fund;
const contractsOf = (...types: Fund[]): Contract[] => types.map((type, id) => ({ id, type, name: "Firma" }));
const everybody = [PRV, NFZ];

test.each([
  [
    "in the order of the contracts",
    [ABO, PRVPER, NFZ, PRV],
    false,
    { funds: [PRV, NFZ, PRVPER, ABO] },
    "Firma, Pakiet indywidualny, NFZ, Płacę sam",
  ],
  ["none of a contract that pays for nothing", [OTHER, PRV], false, { funds: [PRV] }, "Płacę sam"],
  ["the fund in vain before a declaration", [NFZ, PRV], false, { poz: true, funds: everybody }, "Płacę sam, NFZ-"],
  ["the fund after a declaration", [NFZ, PRV], true, { poz: true, funds: everybody }, "NFZ, Płacę sam"],
  ["the fund in vain without a contract", [PRV], true, { funds: everybody }, "Płacę sam, NFZ-"],
  ["a package that doesn't cover it", [PRVPER, PRV], false, { funds: [PRV] }, "Płacę sam, Pakiet indywidualny-"],
])("payers: %s", (_, contracts, pozDek, service, expected) => {
  const payers = payersOf({ contracts: contractsOf(...contracts), pozDek }, service);
  expect(payers.map(({ title, isDisabled }) => title + (isDisabled ? "-" : "")).join(", ")).toBe(expected);
});

test("a guest pays alone, or can't have the service", () => {
  expect(payersOf(null, { funds: everybody }).map(({ title }) => title)).toEqual(["Płacę sam"]);
  expect(payersOf(null, { funds: [NFZ] })).toEqual([]);
});

const toPayers = (types: Fund[]) => types.map((payerType, id) => ({ id, title: "", payerType }));

test.each([
  ["the fund alone can pay", [NFZ], [], true],
  ["the fund is chosen", [NFZ, PRV], [NFZ], true],
  ["nobody is chosen yet", [NFZ, PRV], [], false],
  ["another one is chosen", [NFZ, PRV], [PRV], false],
  ["the fund is one of two", [NFZ, PRV], [NFZ, PRV], false],
  ["the fund needs a declaration first", [PRV], [NFZ], false],
])("a search for primary care only, when %s: %j %j", (_, available, chosen, expected) => {
  const services = [{ id: 1, poz: true } as Service];
  expect(isPozOnly({ services, payers: toPayers(chosen) }, toPayers(available))).toBe(expected);
});

test.each([
  ["whom it names", [ABO, PRV], 1, false, PRV],
  ["the first payer, when it names none", [ABO, PRV], null, false, ABO],
  ["the fund, when nobody else can pay", [NFZ], 1, true, NFZ],
  ["nobody, when the fund comes first and there is no declaration", [NFZ, PRV], null, false, undefined],
])("a link to the search begins with %s", (_, payers, payerId, hasDeclaration, expected) =>
  expect(startingPayer(toPayers(payers), { payerId }, hasDeclaration)?.payerType).toBe(expected),
);
