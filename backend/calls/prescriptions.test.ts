import { demoAccounts } from "../data/demoAccounts.ts";
import { startTestClient } from "../testClient.ts";

const ZOFIA = 10402;
const PIOTR = 10410;
const ANTIBIOTIC = 51110;

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(() => client.send("POST", "/control/reset"));
afterAll(() => client.close());

const wait = (minutes: number) => client.send("POST", "/control/wait", { minutes });

const startOrders = async () => {
  const anna = await client.enter(demoAccounts.full);
  const first = async (path: string) => (await anna("GET", `${path}?userId=${ZOFIA}`)).body.results[0];
  const drug = await first("/RecentDrugs");
  const order = (change: object = {}) =>
    anna("POST", "/DrugOrders", { userId: ZOFIA, comment: "", drugs: [{ drugId: drug.id, lag: 3 }], ...change });
  const cancel = ({ id }: { id: number }) => anna("PUT", "/BundledDrugOrders", { id: String(id) });
  return { drug, order, cancel, newestOrder: () => first("/BundledDrugOrders"), newest: () => first("/Prescriptions") };
};

test("a doctor turns an order into a prescription, unless it is for more than half a year", async () => {
  const { drug, order, newestOrder, newest } = await startOrders();
  expect((await order()).status).toBe(204);
  expect(await newestOrder()).toMatchObject({ status: "Ordered", drugs: [{ name: drug.name, lag: 3 }] });
  await wait(10);
  const { status, accessCode } = await newestOrder();
  expect([status, accessCode]).toEqual(["Ready", expect.stringMatching(/^\d{4}$/)]);
  expect(await newest()).toMatchObject({ accessCode, drugs: [{ id: drug.id, orderable: true }] });

  await order({ drugs: [{ drugId: drug.id, lag: 10 }] });
  await wait(10);
  expect(await newestOrder()).toMatchObject({ status: "Rejected", personnelComment: expect.any(String) });
});

test("an order can be cancelled until the doctor has answered", async () => {
  const { order, cancel, newestOrder } = await startOrders();
  await order();
  expect((await cancel(await newestOrder())).status).toBe(204);
  expect((await newestOrder()).status).toBe("Canceled");
  expect((await cancel(await newestOrder())).status).toBe(409);
});

test.each([
  ["a drug that needs a visit", { drugs: [{ drugId: ANTIBIOTIC, lag: 1 }] }, 400],
  ["no drug at all", { drugs: [] }, 400],
  ["another family's patient", { userId: PIOTR }, 403],
  ["what is ordered already", {}, 409],
])("refuses an order for %s", async (_, change, status) => {
  const { order } = await startOrders();
  await order();
  expect(await order(change)).toMatchObject({ status, body: { message: expect.any(String) } });
});

test("only a visit at a centre within the year gives the right to order", async () => {
  const anna = await client.enter(demoAccounts.full);
  expect((await anna("GET", `/Prescriptions/Eligibility?userId=${ZOFIA}`)).body).toEqual({ isEligible: true });
  const piotr = await client.enter(demoAccounts.basic);
  expect((await piotr("GET", `/Prescriptions/Eligibility?userId=${PIOTR}`)).body).toEqual({ isEligible: false });
});
