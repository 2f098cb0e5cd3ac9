import { readSurveyAddress } from "app/home/visits/readSurveyAddress";

const SURVEY = "https://ankieta.test/wizyta/7";
const PORTAL = "https://portal.zel.test";

test.each([
  ["ends at the portal", `${PORTAL}/`, { kind: "end" }],
  ["goes on while its own address names the portal", `${SURVEY}?next=${PORTAL}/FiltersSearch`, undefined],
  [
    "leads to the search from any host",
    "https://ankieta.test/FiltersSearch?serviceId=123&name=a%20b",
    { kind: "search", params: { serviceId: 123, name: "a%20b" } },
  ],
  ["leads to the portal's search", `${PORTAL}/FiltersSearch`, { kind: "search", params: {} }],
])("a survey %s", (_, address, expected) => expect(readSurveyAddress(address)).toEqual(expected));
