import { startTestApp } from "app/startTestApp";
import { facilities } from "backend/data/catalogue/facilities";
import { personnel } from "backend/data/catalogue/personnel";

const app = startTestApp();

test("shows no other facility while the one that was asked for is on its way", async () => {
  const { detailsStore } = app.stores;
  const [first, second] = facilities;
  await detailsStore.getFacilitiesDetails(first.id);
  expect(detailsStore.facilityDetails?.id).toBe(first.id);
  const load = detailsStore.getFacilitiesDetails(second.id);
  expect(detailsStore.facilityDetails).toBeNull();
  await load;
  expect(detailsStore.facilityDetails?.id).toBe(second.id);
});

test("shows no other doctor than the one who was asked for last", async () => {
  const { detailsStore } = app.stores;
  const [first, second] = personnel;
  await detailsStore.getPersonnelDetails(first.id);
  expect(detailsStore.personnelDetails).toMatchObject({ id: first.id, education: first.education });

  app.backend.faults.add({ path: "/Personnel", delayMs: 100, times: 1 });
  const late = detailsStore.getPersonnelDetails(first.id);
  await detailsStore.getPersonnelDetails(second.id);
  await late;
  expect(detailsStore.personnelDetails?.id).toBe(second.id);

  app.backend.faults.add({ path: "/Personnel", status: 500, times: 1 });
  await detailsStore.getPersonnelDetails(first.id);
  expect(detailsStore.personnelDetails).toBeNull();
  expect(detailsStore.isPersonnelLoading).toBe(false);
});
