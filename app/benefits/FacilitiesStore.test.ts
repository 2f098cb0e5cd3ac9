import { startTestApp } from "app/startTestApp";

const app = startTestApp();

test.each([
  [1, ""],
  [2, "Ta placówka wchodzi w skład: ZEL Północ, będziesz mieć dostęp do 2 placówek ZEL w ramach NFZ."],
])("a company is named only for what else it gives access to: %i", async (count, words) => {
  const body = { companyName: "ZEL Północ", subordinateFacilities: Array(count).fill({}) };
  app.backend.faults.add({ path: "/Facilities/GetCompanySubordinateFacitilyInfoByFacilityId", body });
  expect(await app.stores.facilitiesStore.getFacilityCompanyInfo(1)).toBe(words);
});
