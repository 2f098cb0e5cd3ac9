import { startTestClient } from "../testClient.ts";

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.close());

const region = (query: string) => client.send("GET", `/Dictionary/PostCodes?${query}`);

test("a postal code shared by two counties answers the places of the chosen one", async () => {
  const first = (await region("postcode=05-830")).body;
  expect(first.counties).toHaveLength(2);
  const second = (await region(`postcode=05-830&countyId=${first.counties[1].id}`)).body;
  expect(second.counties).toEqual(first.counties);
  expect(second.cities).not.toEqual(first.cities);
});

test.each([
  ["unknown", "99-999", 404],
  ["incomplete", "00-12", 400],
])("an %s postal code is refused", async (_, code, status) => {
  expect((await region(`postcode=${code}`)).status).toBe(status);
});

test("streets are found by the place, sent as nested query values", async () => {
  const { voivodeship, counties, municipalities, cities } = (await region("postcode=00-123")).body;
  const query = new URLSearchParams({ code: "00-123" });
  for (const [name, place] of Object.entries({
    voivodeship,
    county: counties[0],
    municipality: municipalities[0],
    city: cities[0],
  })) {
    query.set(`${name}[id]`, place.id);
    query.set(`${name}[name]`, place.name);
  }
  const streets = (await client.send("GET", `/Dictionary/Streets?${query}`)).body;
  expect(streets).toContainEqual({ id: expect.any(Number), name: "Marszałkowska" });
});

test("the content service wants its own key and serves the pictures that it names", async () => {
  const read = (key: string) => client.send("GET", "/strapi/api/start-graphics?populate=*", undefined, key);
  expect((await read("")).status).toBe(401);
  expect((await read("header.session.signature")).status).toBe(401);
  const { data } = (await read("content-key")).body;
  for (const { attributes } of data) {
    const picture = await client.send("GET", `/strapi${attributes.image.data.attributes.url}`);
    expect(picture).toMatchObject({ status: 200, headers: { "content-type": "image/webp" } });
  }
});
