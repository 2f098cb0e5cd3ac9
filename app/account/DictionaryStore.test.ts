import { flowResult } from "mobx";
import { startTestApp } from "app/startTestApp";

const app = startTestApp();

test("streets of the last town aren't offered for one whose streets can't be loaded", async () => {
  const { dictionaryStore } = app.stores;
  const place = { id: 1, name: "Lesznowola" };
  dictionaryStore.setStreets([{ id: 2, name: "Marszałkowska" }]);
  app.backend.faults.add({ path: "/Dictionary/Streets", status: 500 });
  const town = { voivodeship: place, county: place, municipality: place, city: place };
  await flowResult(dictionaryStore.getStreets({ code: "05-506", ...town }));
  expect(dictionaryStore.postalCodeStreets).toEqual([]);
});
