import type { Api } from "app/api/api";
import { DEFAULT_API_CONFIG } from "app/api/apiConfig";
import { ApiNoAuth } from "app/api/apiNoAuth";
import { Cancellation } from "app/api/Cancellation";
import { asIs, change, get, getFirst, getList, orMessage, post, raw } from "app/api/calls";
import { showErrorAlert } from "app/api/showErrorAlert";
import { connect } from "app/api/testing";
import { type RunningBackend, startBackend } from "backend/startBackend";

jest.mock("app/api/showErrorAlert");

let server: RunningBackend;
let api: Api;

beforeAll(async () => {
  server = await startBackend();
});
afterAll(() => server.close());
beforeEach(() => {
  server.backend.reset();
  ({ api } = connect(server));
});

const connectNoAuth = () => new ApiNoAuth({ ...DEFAULT_API_CONFIG, url: server.address });
const answerWith = (fault: object) => server.backend.faults.add({ path: "/Reminders", ...fault });
const page = { body: "<!doctype html><title>Przerwa techniczna</title>", contentType: "text/html" };

test.each([
  ["400", { status: 400 }, "bad-request"],
  ["401", { status: 401 }, "unauthorized"],
  ["403", { status: 403 }, "forbidden"],
  ["404", { status: 404 }, "not-found"],
  ["409", { status: 409 }, "conflict"],
  ["429", { status: 429 }, "too-many-requests"],
  ["422", { status: 422 }, "rejected"],
  ["503 with a page", { status: 503, ...page }, "server"],
  ["an unknown status", { status: 304 }, "unknown"],
  ["a cut connection", { cut: true }, "cannot-connect"],
  ["no answer in time", { delayMs: 500 }, "timeout"],
  ["a maintenance page", page, "bad-data"],
  ["half a record", { body: '{"results": [{"id"' }, "bad-data"],
  ["a plain word", { body: "OK", contentType: "" }, "bad-data"],
  ["a record without a list", { body: { total: 3 } }, "bad-data"],
])("a list call fails with the kind of its problem: %s", async (_, fault, kind) => {
  if ("delayMs" in fault) ({ api } = connect(server, 100));
  answerWith(fault);
  await expect(getList(api.mainClient, "/Reminders", asIs)).rejects.toThrow(new Error(kind));
});

test("a list comes converted, with the count of all matches", async () => {
  answerWith({ body: { results: [{ drug: "Ibuprofen" }], total: 40 } });
  const list = await getList(api.mainClient, "/Reminders", ({ drug }: { drug: string }) => drug);
  expect(list).toMatchObject({ kind: "ok", data: ["Ibuprofen"], total: 40 });
  expect((await getFirst(api.mainClient, "/Reminders", asIs)).data).toEqual({ drug: "Ibuprofen" });

  answerWith({ body: { results: ["Ibuprofen", "Bisoprolol"] } });
  expect((await getList(api.mainClient, "/Reminders", asIs)).total).toBe(2);
  answerWith({ body: { results: [], total: 0 } });
  await expect(getFirst(api.mainClient, "/Reminders", asIs)).rejects.toThrow("bad-data");
});

test.each([
  ["no body", { status: 204 }],
  ["null", { body: null }],
  ["null in its place", { body: { results: null, total: 0 } }],
  ["a count alone", { body: { total: 0 } }],
  ["one that isn't found", { status: 404, body: { results: [], total: 0 } }],
])("an empty list may come as %s", async (_, fault) => {
  answerWith(fault);
  expect(await getList(api.mainClient, "/Reminders", asIs)).toMatchObject({ data: [], total: 0 });
});

test.each([
  [
    "until all are there, each once though others have moved on",
    [
      [1, 2, 3],
      [3, 4],
      [5, 6],
    ],
    [1, 2, 3, 4, 5, 6],
  ],
  ["until nothing comes, whatever the count says", [[1, 2, 3], []], [1, 2, 3]],
])("where fewer records come than asked for, the list is asked on %s", async (_, pages, ids) => {
  for (const page of pages.toReversed()) {
    answerWith({ body: { results: page.map((id) => ({ id })), total: 6 }, times: 1 });
  }
  const { data } = await getList(api.mainClient, "/Reminders", ({ id }: { id: number }) => id, {
    limit: 10,
    offset: 0,
  });
  expect(data).toEqual(ids);
  const asked = server.backend.requests.entries.map(({ query }) => [query.limit, query.offset]);
  expect(asked).toEqual(
    [
      ["10", "0"],
      ["7", "3"],
      ["6", "4"],
    ].slice(0, pages.length),
  );
});

test("null is the same as nothing there", async () => {
  const drug = { id: 1, name: null, doses: [null, { at: 8, note: null }] };
  answerWith({ body: { results: [null, drug], total: null } });
  const { data, total } = await getList(api.mainClient, "/Reminders", asIs);
  expect([data, total]).toEqual([[{ id: 1, doses: [{ at: 8 }] }], 1]);
});

test("a record that can't be read costs no other, and none is taken for an empty list", async () => {
  const readName = ({ drug }: { drug: { name: string } }) => drug.name;
  answerWith({ body: { results: [{ id: 1 }, { drug: { name: "Ibuprofen" } }], total: 2 } });
  expect(await getList(api.mainClient, "/Reminders", readName)).toMatchObject({ data: ["Ibuprofen"], total: 2 });
  expect(showErrorAlert).toHaveBeenLastCalledWith(expect.stringMatching(/^1 of 2 records left out: TypeError/));
  answerWith({ body: { results: [{ id: 1 }] } });
  await expect(getList(api.mainClient, "/Reminders", readName)).rejects.toThrow("bad-data");
});

test.each([
  ["no body", { status: 204 }, true],
  ["a plain word", { body: "OK", contentType: "" }, true],
  ["a word that claims to be a page", { body: "OK", contentType: "text/html" }, true],
  ["a PDF", { body: "%PDF-1.7", contentType: "application/pdf" }, true],
  ["a maintenance page", page, false],
  ["half a record", { body: '{"id"' }, false],
])("a call that reads nothing, answered with %s", async (_, fault, isSuccess) => {
  answerWith(fault);
  const isDone = await post(api.mainClient, "/Reminders").then(
    () => true,
    () => false,
  );
  expect(isDone).toBe(isSuccess);
});

test("each form hands a refusal back in its own way", async () => {
  answerWith({ status: 409, body: { message: "Termin zajęty" } });
  const read = asIs<{ message?: string }>;
  expect(await orMessage.post(api.mainClient, "/Reminders", {}, read)).toEqual({
    error: true,
    errorMessage: "Termin zajęty",
    status: 409,
  });
  expect(await raw.post(api.mainClient, "/Reminders", {}, read)).toMatchObject({
    ok: false,
    problem: "conflict",
    data: { message: "Termin zajęty" },
  });

  answerWith({ status: 400, body: "Wizyta już się odbyła", contentType: "text/plain" });
  expect((await raw.patch(api.mainClient, "/Reminders")).text).toBe("Wizyta już się odbyła");
});

test.each([
  ["no body", { status: 204 }, { kind: "done" }],
  ["a refusal with words", { status: 409, body: { message: "Zajęte" } }, { kind: "refused", message: "Zajęte" }],
  [
    "words in other text",
    { status: 400, body: 'Error {"message":"Za późno"}' },
    { kind: "refused", message: "Za późno" },
  ],
  [
    "words in text that is quoted itself",
    { status: 400, body: JSON.stringify('Error {"message":"Za późno"}') },
    { kind: "refused", message: "Za późno" },
  ],
  [
    "words in other text of a failing server",
    { status: 500, body: 'Error: {"message":"Za późno"}' },
    { kind: "refused", message: "Za późno" },
  ],
  ["a refusal without words", { status: 422 }, { kind: "refused" }],
  ["a refusal as a success", { body: { error: true, message: "Limit" } }, { kind: "refused", message: "Limit" }],
  [
    "a refusal by a failing server",
    { status: 500, body: { error: true, message: "Limit" } },
    { kind: "refused", message: "Limit" },
  ],
  ["no success after all", { body: { success: false } }, { kind: "refused" }],
  ["a failing server", { status: 500, body: { message: "Null reference" } }, { kind: "unknown" }],
  ["a maintenance page", page, { kind: "unknown" }],
  ["a gateway's loss of patience", { status: 408 }, { kind: "unknown" }],
  ["a cut connection", { cut: true }, { kind: "unknown" }],
])("a change that is answered with %s", async (_, fault, { kind, message }: { kind: string; message?: string }) => {
  answerWith(fault);
  const outcome = await change.post(api.mainClient, "/Reminders");
  expect([outcome.kind, "message" in outcome ? outcome.message : undefined]).toEqual([kind, message]);
});

test.each([
  ["a failing server", 500, () => api, null],
  ["a session that is refused", 401, () => api, null],
  ["a sign-in that is refused", 401, connectNoAuth, "Unauthorized"],
])("%s says to patients", async (_, status, connectTo, errorMessage) => {
  const { mainClient } = connectTo();
  answerWith({ status, body: { message: "Unauthorized" } });
  expect(await orMessage.post(mainClient, "/Reminders")).toEqual({ error: true, errorMessage, status });
  expect((await raw.post(mainClient, "/Reminders", {}, asIs)).data).toEqual(
    errorMessage ? { message: errorMessage } : undefined,
  );
});

test("words that a server has wrapped reach the patient through every form of call", async () => {
  answerWith({ status: 502, body: 'Error: {"message":"Limit wyczerpany"}' });
  expect(await orMessage.post(api.mainClient, "/Reminders")).toMatchObject({ errorMessage: "Limit wyczerpany" });
  expect((await raw.post(api.mainClient, "/Reminders", {}, asIs)).data).toEqual({ message: "Limit wyczerpany" });
});

test.each([
  ["a problem record", { title: "Conflict" }, "Conflict"],
  ["a message", { message: "Server Error" }, "Server Error"],
])("developers are told of a refusal with %s", async (_, body, words) => {
  answerWith({ status: 500, body });
  await expect(post(api.mainClient, "/Reminders")).rejects.toThrow("server");
  expect(showErrorAlert).toHaveBeenLastCalledWith(words, 500);
});

test("a superseded search is canceled, the new one is not", async () => {
  answerWith({ body: [], delayMs: 50 });
  const searches = new Cancellation();
  const search = () => raw.get(api.mainClient, "/Reminders", asIs, {}, { cancellation: searches });
  const first = search();
  searches.cancel();
  const second = search();
  expect([(await first).problem, (await second).problem]).toEqual(["canceled", null]);
});

test("queries and bodies arrive as they were meant", async () => {
  answerWith({ body: {} });
  const query = {
    facilityId: [5, 7],
    city: { name: "Łódź & co" },
    name: "",
    until: null,
    userId: undefined,
    funds: [],
  };
  await get(api.mainClient, "Reminders", asIs, query);
  await post(api.mainClient, "/Reminders", { drug: "Żelazo", userId: undefined });

  const [read, sent] = server.backend.requests.entries;
  expect(read?.path).toBe("/Reminders");
  expect(read?.query).toEqual({
    "facilityId[0]": "5",
    "facilityId[1]": "7",
    "city[name]": "Łódź & co",
    name: "",
    until: "",
  });
  expect(sent).toMatchObject({ body: { drug: "Żelazo" }, headers: { "content-type": "application/json" } });
});

test("a PDF comes as bytes, and a page in its place is no PDF", async () => {
  const read = asIs<ArrayBuffer>;
  answerWith({ body: "%PDF-1.7", contentType: "application/pdf" });
  expect((await post(api.pdfClient, "/Reminders", {}, read)).data.byteLength).toBe(8);
  answerWith(page);
  await expect(post(api.pdfClient, "/Reminders", {}, read)).rejects.toThrow("bad-data");
});

test("a look-up without a session gives its data, or one plain error", async () => {
  const apiNoAuth = connectNoAuth();
  answerWith({ body: { code: "00-123" }, times: 1 });
  expect(await apiNoAuth.getData("Reminders")).toEqual({ data: { code: "00-123" } });
  answerWith({ status: 404 });
  await expect(apiNoAuth.getData("/Reminders")).rejects.toThrow("Bad-data");
});

test("a browser is told to keep no private answer, until the backend tells it for that address", async () => {
  const send = jest.spyOn(globalThis, "fetch");
  const keeping = async (path: string) => {
    await raw.get(api.mainClient, path, asIs);
    return send.mock.lastCall?.[1]?.cache;
  };
  answerWith({ status: 503 });
  expect([await keeping("/Reminders"), await keeping("/Reminders")]).toEqual(["no-store", "no-store"]);
  answerWith({ body: [] });
  await keeping("/Reminders");
  expect([await keeping("/Reminders"), await keeping("/Referrals")]).toEqual(["default", "no-store"]);
});

test("a phone neither keeps a backend's cookies nor sends them with the next patient's calls", async () => {
  const send = jest.spyOn(globalThis, "fetch");
  await raw.get(api.mainClient, "/Reminders", asIs);
  expect(send.mock.lastCall?.[1]?.credentials).toBe("omit");
});
