import { demoAccounts } from "../data/demoAccounts.ts";
import { drawPicture } from "../papers/drawPicture.ts";
import { startTestClient } from "../testClient.ts";

const ANNA = 10401;
const ZOFIA = 10402;

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(() => client.send("POST", "/control/reset"));
afterAll(() => client.close());

const toForm = (...files: File[]) => {
  const form = new FormData();
  form.append("shareWithDoctor", "false");
  form.append("userId", String(ZOFIA));
  for (const [index, file] of files.entries()) form.append(`files[${index}]`, file);
  return form;
};
const letter = new File(["%PDF-1.7 żółć"], "Wypis.pdf", { type: "application/pdf" });

test("an uploaded file comes back unchanged, can be shared, and is gone when deleted", async () => {
  const anna = await client.enter(demoAccounts.full);
  const newest = async () => (await anna("GET", `/MyDocuments?userId=${ZOFIA}`)).body.results[0];
  expect((await anna("POST", "/MyDocuments", toForm(letter))).body).toEqual({});
  const { id, ...document } = await newest();
  expect(document).toMatchObject({ name: "Wypis.pdf", sharedWithDoctor: false, deleteAvailable: true });
  const [file] = (await anna("GET", `/MyDocuments/Files?id=${id}`)).body;
  expect(Buffer.from(file.b64Content, "base64").toString()).toBe("%PDF-1.7 żółć");

  await anna("PATCH", "/MyDocuments", { id, shareWithDoctor: true });
  expect(await newest()).toMatchObject({ id, sharedWithDoctor: true });
  expect((await anna("DELETE", `/MyDocuments?id=${id}&userId=${ANNA}`)).status).toBe(404);
  expect((await anna("DELETE", `/MyDocuments?id=${id}&userId=${ZOFIA}`)).status).toBe(200);
  expect((await newest()).id).not.toBe(id);
});

test.each([
  ["of another kind", new File(["GIF89a"], "kot.gif", { type: "image/gif" }), 415],
  ["above 5 MB", new File([new Uint8Array(5_100_001)], "film.pdf", { type: "application/pdf" }), 413],
])("takes none of the files when one is %s", async (_, file, status) => {
  const anna = await client.enter(demoAccounts.full);
  const count = async () => (await anna("GET", "/MyDocuments")).body.total;
  const before = await count();
  const refused = { status, body: { message: expect.stringContaining(file.name) } };
  expect(await anna("POST", "/MyDocuments", toForm(letter, file))).toMatchObject(refused);
  expect(await count()).toBe(before);
});

test("what doctors have worked with can't be deleted", async () => {
  const anna = await client.enter(demoAccounts.full);
  const [{ id, user }] = (await anna("GET", "/Surveys/Answers?type=medical")).body.results;
  expect((await anna("DELETE", `/Surveys/Answers/File?id=${id}&userId=${user.id}`)).status).toBe(403);
});

test("a photo of the skin is answered with a report; the next one has to be paid for", async () => {
  const anna = await client.enter(demoAccounts.full);
  const isEligible = async () =>
    (await anna("GET", `/DermaAnalysis/IsEligibleToRequest?userId=${ANNA}`)).body.isEligible;
  const reports = async () => (await anna("GET", `/DermaAnalysis?userId=${ANNA}`)).body;
  const base64File = drawPicture("mole", 1).toString("base64");
  const sendPhoto = () => anna("POST", "/DermaAnalysis", { base64File, filename: "plecy.png", userId: ANNA });
  const readCart = async () => (await anna("GET", "/Bookings?status=Cart")).body.results;
  const countInvoices = async () => (await anna("GET", "/Invoices")).body.total;

  const invoices = await countInvoices();
  const { total } = await reports();
  expect((await sendPhoto()).body).toEqual({});
  expect((await reports()).total).toBe(total);
  await client.send("POST", "/control/wait", { minutes: 1 });
  const [{ id }] = (await reports()).results;
  const [, photo] = (await anna("GET", `/DermaAnalysis/File?id=${id}`)).body;
  expect(photo).toEqual({ fileId: "plecy.png", mediaType: "image/png", b64Content: base64File });

  expect(await isEligible()).toBe(false);
  expect((await sendPhoto()).body.message).toBeTruthy();
  expect((await anna("POST", "/DermaAnalysis/PlaceInCart", { userId: ANNA })).body).toEqual({});
  // The payment's page isn't known at the first look.
  const [, [{ linkToPay }]] = [await readCart(), await readCart()];
  const page = await client.send("GET", linkToPay);
  await client.send("GET", `${/action="([^"]+)"/.exec(page.text)?.[1]}?decision=pay`);
  expect(await isEligible()).toBe(true);
  expect(await countInvoices()).toBe(invoices + 1);
});
