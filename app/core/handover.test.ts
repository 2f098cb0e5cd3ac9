/*
 * Checks who gets back a value that was saved before leaving the page, and when. The cases save
 * for one person, then vary the reader, the time, the sign-in or the tab. Reads are repeated after
 * a drop, because reading alone must remove nothing.
 */
import { SIGNING_DOCUMENTS_STORAGE_KEY as KEY, STARTED_PAYMENT_STORAGE_KEY } from "app/core/constants";
import { dropHandover, type HandoverKey, keepHandoversOf, readHandover, saveHandover } from "app/core/handover";
import { getTabId } from "app/platform/page";
import { protectedStorage } from "app/platform/protectedStorage";

jest.mock("app/platform/page", () => ({ getTabId: jest.fn(() => "first") }));

const MINUTE = 60_000;
const signing = { requestWideId: "1", uri: "https://node.test/1" };
const [anna, marek] = [1, 2];

afterEach(() => jest.restoreAllMocks());

type Case = { taker?: number; minutes?: number; signsIn?: number };

test.each<[string, Case, (object | null)[]]>([
  ["to whom it belongs, until it is dropped", {}, [signing, signing, null]],
  ["to nobody else", { taker: marek }, [null, signing, null]],
  ["to nobody after more than an hour", { minutes: 61 }, [null, null, null]],
  ["to the same person after another sign-in", { signsIn: anna }, [signing, signing, null]],
  ["to nobody once somebody else has signed in", { signsIn: marek }, [null, null, null]],
])("what waits for the way back is handed out %s", async (_, { taker = anna, minutes = 0, signsIn = anna }, given) => {
  await saveHandover(KEY, signing, anna);
  await keepHandoversOf(signsIn);
  // The spy still calls the real clock while its argument is worked out, so the time is moved on
  // from now.
  jest.spyOn(Date, "now").mockReturnValue(Date.now() + minutes * MINUTE);
  // The owner reads second, which shows that a stranger's attempt leaves the value in place.
  const found = [await readHandover(KEY, taker), await readHandover(KEY, anna)];
  await dropHandover(KEY);
  expect([...found, await readHandover(KEY, anna)]).toEqual(given);
});

test.each<[string, string, HandoverKey, (object | null)[]]>([
  ["the login node", "only in the tab that has set out", KEY, [null, signing]],
  ["a payment", "in another tab, too", STARTED_PAYMENT_STORAGE_KEY, [signing, null]],
])("the way back from %s counts %s", async (_, __, key, given) => {
  await saveHandover(key, signing, anna);
  // One value for the read and one for the drop, which each ask for the tab once; the last read is
  // outside "second" again.
  jest.mocked(getTabId).mockReturnValueOnce("second").mockReturnValueOnce("second");
  const found = await readHandover(key, anna);
  await dropHandover(key);
  expect([found, await readHandover(key, anna)]).toEqual(given);
});

test("what an earlier version has left, without a person or a time, is dropped", async () => {
  // A bare object instead of a list, which is read as no handovers at all.
  await protectedStorage.setItem(KEY, JSON.stringify(signing));
  // Null is also the id of somebody who isn't signed in, so the result doesn't hang on a wrong
  // person.
  expect(await readHandover(KEY, null)).toBeNull();
});
