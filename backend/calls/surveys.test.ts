import { demoAccounts } from "../data/demoAccounts.ts";
import { startTestClient } from "../testClient.ts";

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.close());

test("the interview before a visit is asked for in both places until it has been answered once", async () => {
  const { accessToken } = await client.signIn(demoAccounts.full);
  const read = async (path: string) => (await client.send("GET", path, undefined, accessToken)).body.results;
  const findTask = async () => (await read("/ForYou/Items")).find(({ type }: { type: string }) => type === "Survey");
  const findSurvey = async () =>
    (await read("/Bookings?status=Planned")).find(({ id }: { id: number }) => id === originalId).survey;
  const { originalId, buttonLink } = await findTask();
  expect(await findSurvey()).toMatchObject({ url: buttonLink, buttonName: "Wypełnij wywiad" });
  expect((await findSurvey()).answerId).toBeUndefined();

  expect((await client.send("GET", buttonLink)).text).toContain("Z czym przychodzisz do lekarza?");
  const answer = () => client.send("POST", buttonLink, new URLSearchParams({ reason: "Znamię & swędzenie" }));
  expect((await answer()).status).toBe(200);
  expect((await findSurvey()).answerId).toEqual(expect.any(Number));
  expect(await findTask()).toBeUndefined();
  expect((await answer()).status).toBe(404);
});
