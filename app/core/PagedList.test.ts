import { when } from "mobx";
import { PagedList } from "app/core/PagedList";

type Entry = { id: number; of: string };

/** A list over a backend of 25 entries, whose answers come when the test says so. */
const startList = (settings: { keepsLastAnswer?: boolean } = {}) => {
  const calls: { asked: unknown[]; answer: (ids?: number[]) => void; fail: () => void }[] = [];
  const list = new PagedList<Entry, string>({
    pageSize: 10,
    fetchPage: (question, { limit, offset }) =>
      new Promise((resolve, reject) => {
        const ids = Array.from({ length: Math.min(limit, 25 - offset) }, (_, index) => offset + index);
        const answer = (given = ids) => resolve({ data: given.map((id) => ({ id, of: question })), total: 25 });
        calls.push({ asked: [question, limit, offset], answer, fail: () => reject(new Error("server")) });
      }),
    ...settings,
  });
  const ids = () => list.items.map(({ id }) => id);
  return { list, calls, ids };
};

const range = (end: number) => Array.from({ length: end }, (_, index) => index);

test("pages on to the end, with each entry once", async () => {
  const { list, calls, ids } = startList();
  const first = list.load("a");
  expect(list).toMatchObject({ isReady: false, isLoading: true, isLoadingMore: false });
  calls[0].answer();
  expect(await first).toBe("done");

  const second = list.loadMore();
  expect(await list.loadMore()).toBeUndefined();
  expect(list.isLoadingMore).toBe(true);
  // An entry that came in meanwhile has moved the others on.
  calls[1].answer([9, 10, 11]);
  await second;
  expect(ids()).toEqual(range(12));

  const last = list.loadMore();
  calls[2].answer();
  await last;
  expect(await list.loadMore()).toBeUndefined();
  expect(calls.map(({ asked }) => asked)).toEqual([
    ["a", 10, 0],
    ["a", 10, 10],
    ["a", 10, 20],
  ]);
});

test("the next page begins where a shorter one than asked for has ended", async () => {
  const fetchPage = jest.fn(async (_: string, { offset }) => ({ data: [{ id: offset }], total: 12, count: 6 }));
  const list = new PagedList({ pageSize: 10, fetchPage });
  await list.load("a");
  await list.loadMore();
  expect(fetchPage.mock.calls.map(([, { offset }]) => offset)).toEqual([0, 6]);
  expect(list.hasMore).toBe(false);
});

test("an overtaken answer never shows, neither a first page nor a later one", async () => {
  const { list, calls } = startList();
  const outcomes = [list.load("a"), list.load("b")];
  calls[1].answer();
  calls[0].answer();
  expect(await Promise.all(outcomes)).toEqual(["overtaken", "done"]);
  const more = list.loadMore();
  const next = list.load("c");
  calls[2].fail();
  await more;
  expect(list).toMatchObject({ items: [], isLoading: true, isLoadingMore: false, error: undefined });
  calls[3].answer();
  await next;
  expect(list.items).toHaveLength(10);
  expect(list.items[0].of).toBe("c");

  const left = list.load("d");
  list.reset();
  calls[4].answer();
  expect(await left).toBe("overtaken");
  expect(list).toMatchObject({ items: [], isReady: false, isLoading: false });
});

test("a later page or a refresh that fails leaves the list, and can be asked for again", async () => {
  const { list, calls, ids } = startList();
  const finish = async (work: Promise<unknown>, end: "answer" | "fail") => {
    calls[calls.length - 1][end]();
    await work;
  };
  await finish(list.load("a"), "answer");
  await finish(list.loadMore(), "fail");
  expect(list).toMatchObject({ isLoading: false, isReady: true, error: new Error("server") });
  await finish(list.tryAgain(), "answer");
  expect(ids()).toEqual(range(20));
  expect(list.error).toBeUndefined();
  await finish(list.load("a"), "fail");
  expect(ids()).toEqual(range(20));
  await finish(list.tryAgain(), "answer");
  expect(calls.map(({ asked }) => asked)).toEqual([
    ["a", 10, 0],
    ["a", 10, 10],
    ["a", 10, 10],
    ["a", 10, 0],
    ["a", 10, 0],
  ]);
});

test.each([
  ["goes when the next question is asked", undefined, 0],
  ["stands until the next one is answered, if told so", true, 10],
])("an answer %s", async (_, keepsLastAnswer, shown) => {
  const { list, calls } = startList({ keepsLastAnswer });
  const first = list.load("a");
  calls[0].answer();
  await first;
  const second = list.load("b");
  expect(list.items).toHaveLength(shown);
  expect(list.isReady).toBe(false);
  calls[1].fail();
  await second;
  expect(list.items).toHaveLength(shown);
  expect(list).toMatchObject({ isReady: false, isOutdated: shown > 0, state: shown ? "ready" : "failed" });
});

test("an entry that was taken away stays away, also when a page was on its way", async () => {
  const { list, calls, ids } = startList();
  list.load("a");
  calls[0].answer();
  await when(() => list.isReady);
  const without = (id: number) => list.edit((items) => items.filter((item) => item.id !== id));
  const refresh = list.load("a");
  without(3);
  calls[1].answer();
  expect(await refresh).toBe("overtaken");
  expect(ids()).toEqual([0, 1, 2, 4, 5, 6, 7, 8, 9]);
  expect(list.total).toBe(24);

  calls[2].answer([0, 1, 2, 4]);
  await when(() => !list.isLoading);
  list.loadMore();
  without(4);
  expect(calls[4].asked).toEqual(["a", 10, 9]);
});
