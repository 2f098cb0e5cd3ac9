import { demoAccounts } from "../data/demoAccounts.ts";
import { startTestClient } from "../testClient.ts";
import { flagText, listOf, upload } from "./checks.ts";
import { readContent } from "./content.ts";
import { givenParts } from "./givenParts.ts";

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
afterAll(() => client.close());

test.each([
  ["an unknown parameter", "GET", "/Bookings?statuss=Planned", undefined, "statuss"],
  ["a parameter of a call that takes none", "GET", "/ForYou/Items?limit=5", undefined, "limit"],
  ["a parameter beside a body", "POST", "/Submissions?id=1", { message: "Dziękuję za pomoc" }, "id"],
  ["an unknown field", "POST", "/Submissions", { message: "Dziękuję za pomoc", mesage: "" }, "mesage"],
  ["an unknown field within", "PUT", "/Users", { id: 1, territory: { town: "" } }, "territory.town"],
  ["a missing field", "POST", "/Submissions", {}, "message"],
  [
    "a wrong value in a list",
    "PUT",
    "/Users",
    { id: 1, consentTypes: [{ id: 1, agree: "tak" }] },
    "consentTypes.0.agree",
  ],
  ["a body of a call that takes none", "DELETE", "/Users?id=1", { id: 1 }, "id"],
])("refuses %s and names it", async (_, method, path, body, name) => {
  const { accessToken } = await client.signIn(demoAccounts.full);
  const answer = await client.send(method, path, body, accessToken);
  expect(answer).toMatchObject({ status: 400, body: { message: expect.stringContaining(`: ${name}, `) } });
});

test("reads the fields and files of an upload", async () => {
  const form = new FormData();
  form.append("shareWithDoctor", "true");
  form.append("files[0]", new File(["%PDF-1.7"], "Wyniki krwi żelazo.pdf", { type: "application/pdf" }));
  form.append("files[1]", new File([new Uint8Array([0, 13, 10, 255])], "zdjęcie.png", { type: "image/png" }));
  const sent = new Response(form);
  const content = await readContent(Buffer.from(await sent.arrayBuffer()), sent.headers.get("Content-Type") ?? "");

  const { body } = givenParts(new URLSearchParams(), content);
  const { shareWithDoctor, files } = body({ shareWithDoctor: flagText, files: listOf(upload) });
  expect(shareWithDoctor).toBe(true);
  expect(files.map(({ name, type, bytes }) => [name, type, bytes.toString("latin1")])).toEqual([
    ["Wyniki krwi żelazo.pdf", "application/pdf", "%PDF-1.7"],
    ["zdjęcie.png", "image/png", "\0\r\n\xff"],
  ]);
  expect(() => body({ shareWithDoctor: flagText })).toThrow("files, nieznane pole");
});
