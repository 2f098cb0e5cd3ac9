import { convertQueryStringToObject } from "app/core/helpers/links";

const LINK = 'zel://FiltersSearch?id=5&code=007&name=a%20b+c&ids=[1,2]&last=x&last=true&__proto__={"a":1}';

test.each([
  ["as they stand on the phone", true, "a%20b+c"],
  ["decoded on the web", false, "a b c"],
])("reads a link's parameters %s", (_, isPhone, name) => {
  const parameters = convertQueryStringToObject(LINK, isPhone);
  expect(parameters).toMatchObject({ id: 5, code: "007", name, ids: [1, 2], last: true });
  expect(parameters.a).toBeUndefined();
});

test.each(["zel://Home", "zel://Home?", ""])("%p has no parameters", (link) => {
  expect([convertQueryStringToObject(link, true), convertQueryStringToObject(link)]).toEqual([{}, {}]);
});

test("a broken escape is kept", () => expect(convertQueryStringToObject("a?b=100%")).toEqual({ b: "100%" }));
