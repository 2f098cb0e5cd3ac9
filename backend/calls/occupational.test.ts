import { demoAccounts } from "../data/demoAccounts.ts";
import { startTestClient } from "../testClient.ts";

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.close());

test("an examination takes its referral along, and gives it back when it is cancelled", async () => {
  const call = await client.enter(demoAccounts.full);
  const referrals = async () => (await call("GET", "/OccupationalMedicine/Referrals")).body.results;
  const [{ id }] = await referrals();
  const { results } = (await call("GET", `/OccupationalMedicine/GetScheduler?referralId=${id}`)).body;
  const booking = { referralId: id, uuid: results[0].uuid };
  expect((await call("POST", "/OccupationalMedicine/Bookings", booking)).status).toBe(204);
  expect(await referrals()).toEqual([]);
  expect((await call("POST", "/OccupationalMedicine/Bookings", booking)).body).toMatchObject({ error: true });

  const [examination] = (await call("GET", "/Bookings?status=Cart")).body.results;
  expect(examination.services.map(({ name }: { name: string }) => name)).toEqual([
    "Badanie medycyny pracy",
    "Spirometria",
  ]);
  await call("DELETE", `/booking/v1/bookings?id=${examination.id}`);
  expect(await referrals()).toMatchObject([{ id }]);
});
