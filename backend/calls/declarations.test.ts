import { startTestClient } from "../testClient.ts";

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.close());

test("every centre with primary care has a doctor, a nurse and a midwife, for adults and for children", async () => {
  const places = (await client.send("GET", "/Facilities?HasPozClinic=true&limit=5000")).body.results;
  const lacking: string[] = [];
  for (const { id } of places) {
    for (const question of ["Doctor", "Nurse", "Midwife", "Doctor&subAccount=true"]) {
      const path = `/Personnel/GetPozPersonnelInFacilityByRole?facilityId=${id}&role=${question}`;
      if ((await client.send("GET", path)).body.total === 0) lacking.push(path);
    }
  }
  expect([places.length > 20, lacking]).toEqual([true, []]);
});
