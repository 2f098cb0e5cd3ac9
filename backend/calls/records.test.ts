import { PDFDocument } from "pdf-lib";
import { PNG } from "pngjs";
import { demoAccounts, demoSampleNumbers } from "../data/demoAccounts.ts";
import { patientsOnFile } from "../data/patientFiles.ts";
import { startTestClient } from "../testClient.ts";

const ANNA = 10401;
const PIOTR = 10410;

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(() => client.send("POST", "/control/reset"));
afterAll(() => client.close());

type Listed = { id: number; name: string; user: { id: number } };

test.each([
  ["/TestResults?", 40],
  ["/TestResults?category=LAB&", 24],
  ["/Prescriptions?", 24],
  ["/BundledDrugOrders?status[0]=Ready&status[1]=Rejected&", 12],
  ["/Referrals?", 12],
  ["/Surveys/Answers?type=medical&", 12],
  ["/Invoices?type=billing&", 24],
])("%s pages through the family's records, and keeps to one person when asked", async (path, atLeast) => {
  const anna = await client.enter(demoAccounts.full);
  const { total } = (await anna("GET", `${path}limit=12&offset=0`)).body;
  expect(total).toBeGreaterThan(atLeast);
  const ids = new Set<number>();
  for (let offset = 0; offset <= total; offset += 12) {
    const page: Listed[] = (await anna("GET", `${path}limit=12&offset=${offset}`)).body.results;
    for (const { id } of page) ids.add(id);
  }
  expect(ids.size).toBe(total);

  const own: Listed[] = (await anna("GET", `${path}userId=${ANNA}`)).body.results;
  expect(new Set(own.map(({ user }) => user.id))).toEqual(new Set([ANNA]));
  expect((await anna("GET", `${path}userId=${PIOTR}`)).status).toBe(403);
});

test("a result comes with its description and pictures, for nobody but the family", async () => {
  const anna = await client.enter(demoAccounts.full);
  const scans: Listed[] = (await anna("GET", "/TestResults?category=USG_RTG")).body.results;
  const address = `/Documents?kind=TestResults&id=${scans.find(({ name }) => name === "USG tarczycy")?.id}`;
  const [description, ...pictures] = (await anna("GET", address)).body;

  const pdf = await PDFDocument.load(description.b64Content);
  expect(pdf.getTitle()).toMatch(/^USG tarczycy \d\d\.\d\d\.\d{4}$/);
  expect(pictures).toMatchObject([{ mediaType: "image/png" }, { mediaType: "image/png" }]);
  expect(PNG.sync.read(Buffer.from(pictures[0].b64Content, "base64")).width).toBeGreaterThan(300);

  const piotr = await client.enter(demoAccounts.basic);
  expect((await piotr("GET", address)).status).toBe(404);
});

test("medical records stay closed until the patient has proved who they are", async () => {
  const piotr = await client.enter(demoAccounts.basic);
  for (const path of ["/TestResults", "/Prescriptions", "/Referrals"]) {
    expect((await piotr("GET", path)).body).toEqual({ results: [], total: 0 });
  }
});

test("a test that was ordered has its values once the laboratory is done", async () => {
  const anna = await client.enter(demoAccounts.full);
  const newest = async () => (await anna("GET", "/TestResults?limit=1")).body.results[0];
  expect(await newest()).toMatchObject({ status: "Ordered", availableForDownload: [] });
  expect((await newest()).parameters).toBeUndefined();
  await client.send("POST", "/control/wait", { minutes: 60 });
  expect(await newest()).toMatchObject({ status: "Done", parameters: expect.arrayContaining([expect.anything()]) });
});

test("without an account, the numbers on the slip tell where the results can be seen", async () => {
  const anna = await client.enter(demoAccounts.full);
  const { pesel } = (await anna("GET", `/Users?id=${ANNA}`)).body.results[0];
  const newcomer = patientsOnFile[0]?.pesel;
  const { ready, unfinished, withoutAccount } = demoSampleNumbers;
  const leadsTo = async (given: object) => {
    const { body } = await client.send("POST", "/CheckTestResults", given);
    expect(body).toMatchObject({ modal: true, modalMessage: expect.stringMatching(/\w/) });
    return body.redirect && body.redirectUrlButton;
  };
  expect(await leadsTo({ pesel, sampleNo: ready })).toBe("LoginNavigator/Login");
  expect(await leadsTo({ pesel: newcomer, sampleNo: withoutAccount })).toBe("RegisterNavigator/RegisterName");
  expect(await leadsTo({ pesel, sampleNo: unfinished })).toBe(false);
  expect(await leadsTo({ pesel: newcomer, sampleNo: ready })).toBe(false);
});
