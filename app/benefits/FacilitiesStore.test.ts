import { startTestApp } from "app/startTestApp";

const app = startTestApp();

const PATH = "/Facilities/GetCompanySubordinateFacitilyInfoByFacilityId";
const answerWith = (count: number, delayMs = 0) => {
  const body = { companyName: "ZEL Północ", subordinateFacilities: Array(count).fill({}) };
  app.backend.faults.add({ path: PATH, body, delayMs, times: 1 });
};

test.each([
  [1, ""],
  [2, "Ta placówka wchodzi w skład: ZEL Północ, będziesz mieć dostęp do 2 placówek ZEL w ramach NFZ."],
])("a company is named only for what else it gives access to: %i", async (count, words) => {
  const { facilitiesStore } = app.stores;
  answerWith(count);
  await facilitiesStore.getFacilityCompanyInfo(1);
  expect(facilitiesStore.facilityCompanyInfoText).toBe(words);
});

test("what is said of one facility stands neither under the next one nor after the end", async () => {
  const { facilitiesStore } = app.stores;
  answerWith(2);
  await facilitiesStore.getFacilityCompanyInfo(1);
  answerWith(2, 100);
  const next = facilitiesStore.getFacilityCompanyInfo(2);
  expect(facilitiesStore.facilityCompanyInfoText).toBe("");
  facilitiesStore.reset();
  await next;
  expect(facilitiesStore.facilityCompanyInfoText).toBe("");
});
