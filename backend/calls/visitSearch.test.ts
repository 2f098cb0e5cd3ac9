import { services } from "../data/catalogue/services.ts";
import { containsWords } from "../data/containsWords.ts";
import { demoAccounts } from "../data/demoAccounts.ts";
import { createRandom } from "../data/random.ts";
import { findStatement, triageOf } from "../data/triage.ts";
import { startTestClient } from "../testClient.ts";

const PEDIATRICIAN = 5135;
const DAY = 24 * 3600 * 1000;
const PUBLIC_FUND = 1;
const SELF_PAYMENT = 0;

let client: Awaited<ReturnType<typeof startTestClient>>;
let token: string;
beforeAll(async () => {
  client = await startTestClient();
  token = (await client.signIn(demoAccounts.full)).accessToken;
});
afterAll(() => client.close());

/** So far ahead that no slot begins while a test runs. */
const tomorrow = new Date(Date.now() + DAY).toISOString();

type Item = { id: number };
type Slot = { slotStart: string; facility: Item; personnel: Item; contracts: Item[] };
type Choices = Record<string, number[] | string[]>;

const list = async (path: string, serviceId: number, choices: Choices): Promise<number[]> => {
  const query = new URLSearchParams({ serviceId: String(serviceId), pozOnly: "false" });
  for (const [name, values] of Object.entries(choices)) {
    for (const [index, value] of values.entries()) query.append(`${name}[${index}]`, String(value));
  }
  return (await client.send("GET", `${path}?${query}`, undefined, token)).body.results.map(({ id }: Item) => id);
};

const search = async (
  serviceId: number,
  choices: object,
  bearer = token,
): Promise<{ results: Slot[]; total: number }> =>
  (
    await client.send(
      "POST",
      "/GetScheduler",
      {
        startDate: tomorrow,
        countOnly: false,
        pozOnly: false,
        limit: 20,
        offset: 0,
        serviceId,
        ...choices,
      },
      bearer,
    )
  ).body;

const LISTS = { localizationId: "/Localizations", facilityId: "/Facilities", personnelId: "/Personnel" };

/** What a Polish clock and calendar on the wall say. */
const inPoland = (time: string) =>
  new Date(time).toLocaleString("en-GB", {
    timeZone: "Europe/Warsaw",
    weekday: "long",
    hour: "2-digit",
    hourCycle: "h23",
  });

test("every choice shrinks the other lists, and the count is what the list of slots then shows", async () => {
  const random = createRandom(11);
  const bookable = services.filter(({ isActive }) => isActive);
  for (let round = 0; round < 25; round += 1) {
    const { id } = random.pick(bookable);
    const choices: Record<string, number[]> = {};
    const kinds = (Object.keys(LISTS) as (keyof typeof LISTS)[]).sort(() => random.below(3) - 1);
    for (const kind of kinds.slice(0, 1 + random.below(3))) {
      const others = kinds.filter((other) => other !== kind && !choices[other]);
      const before = await Promise.all(others.map((other) => list(LISTS[other], id, choices)));
      const offered = await list(LISTS[kind], id, choices);
      choices[kind] = [random.pick(offered)];
      const after = await Promise.all(others.map((other) => list(LISTS[other], id, choices)));
      for (const [index, remaining] of after.entries()) {
        expect(remaining.length).toBeGreaterThan(0);
        expect(before[index]).toEqual(expect.arrayContaining(remaining));
      }
    }
    const times = {
      weekDays: random.below(2) ? ["monday", "thursday"] : [],
      timeRanges: random.below(2) ? [{ start: "2020-02-02T08:00:00.000Z", end: "2020-02-02T12:00:00.000Z" }] : [],
    };
    const { results, total } = await search(id, { ...choices, ...times, limit: 10_000 });
    expect(results).toHaveLength(total);
    expect(await search(id, { ...choices, ...times, countOnly: true })).toEqual({ total });
    for (const slot of results) {
      expect(choices.facilityId ?? [slot.facility.id]).toContain(slot.facility.id);
      expect(choices.personnelId ?? [slot.personnel.id]).toContain(slot.personnel.id);
      expect(slot.contracts.length).toBeGreaterThan(0);
      if (times.weekDays.length > 0) expect(inPoland(slot.slotStart)).toMatch(/Monday|Thursday/);
      if (times.timeRanges.length > 0) expect(inPoland(slot.slotStart)).toMatch(/08|09|10|11/);
    }
  }
});

test("pages of slots follow each other without gaps, earliest first", async () => {
  const whole = (await search(PEDIATRICIAN, { limit: 50 })).results;
  const pages = [await search(PEDIATRICIAN, { limit: 25 }), await search(PEDIATRICIAN, { limit: 25, offset: 25 })];
  expect(pages.flatMap(({ results }) => results)).toEqual(whole);
  const starts = whole.map(({ slotStart }) => slotStart);
  expect(starts).toEqual([...starts].sort());
});

test("the public fund pays for primary care only after a declaration, and nobody searches with a stranger's contract", async () => {
  const [withDeclaration, without] = [10402, 10403];
  const find = async (userId: number) =>
    (await search(PEDIATRICIAN, { userId, contractIds: [PUBLIC_FUND], funds: ["Nfz"], pozOnly: true })).total;
  expect(await find(withDeclaration)).toBeGreaterThan(0);
  expect(await find(without)).toBe(0);
  const { total, results } = await search(PEDIATRICIAN, { contractIds: [PUBLIC_FUND, SELF_PAYMENT] }, "");
  expect(total).toBeGreaterThan(0);
  expect(results.flatMap(({ contracts }) => contracts.map(({ id }) => id))).not.toContain(PUBLIC_FUND);
});

test.each([
  ["Anna Kowalska", true],
  ["kowalska  anna", true],
  ["kowal", true],
  ["Anna Nowak", false],
  ["", true],
])("the typed name %p finds Anna Kowalska: %p", (typed, isFound) => {
  expect(containsWords("Anna Kowalska", typed)).toBe(isFound);
});

test("names are found with and without Polish marks", () => {
  expect(containsWords("Łucja Żółć", "lucja zolc")).toBe(true);
  expect(containsWords("Łucja Żółć", "ŻÓŁĆ")).toBe(true);
});

test.each(["pediatra", "Okulista", "teleporada internista"])("%p finds a service, whatever its case", async (name) => {
  const { body } = await client.send("GET", `/Services?limit=40&offset=0&name=${name}`);
  expect(body.total).toBeGreaterThan(0);
});

test("every service that asks questions first has some, and each way through them ends at a service that can be booked", () => {
  type Node = { id: number; children?: Node[]; checkUrl?: string };
  const endsOf = ({ id, children }: Node): number[] => (children ? children.flatMap(endsOf) : [id]);
  for (const { id } of services.filter(({ requiresTriage }) => requiresTriage)) {
    for (const end of (triageOf(id) as Node[]).flatMap(endsOf)) {
      const { advice, goTo } = findStatement(end) ?? {};
      const { serviceId, triageApprovedServiceIds } = (goTo?.params ?? {}) as Record<string, unknown>;
      const next = [serviceId ?? triageApprovedServiceIds ?? []].flat();
      expect(advice ?? goTo).toBeTruthy();
      expect(services.filter((service) => service.isActive && next.includes(service.id))).toHaveLength(next.length);
    }
  }
});
