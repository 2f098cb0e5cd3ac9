import { OnceOnly } from "app/api/OnceOnly";
import { type ChangeOutcome, DONE } from "app/api/results";
import type { PageRange } from "app/core/PagedList";

type Answer = ChangeOutcome<{ id: number }>["kind"];

/** What becomes of a try: whether the request arrives, what is heard of it, and whether the list can be read then. */
type Try = {
  request?: string;
  child?: string;
  arrives?: boolean;
  answer?: Answer;
  isReadBefore?: boolean;
  isReadAfter?: boolean;
};

const LOST: Try = { answer: "unknown" };
const LOST_AFTERWARDS: Try = { arrives: true, answer: "unknown" };
const ANSWERED: Try = { arrives: true, answer: "done" };

test.each<[string, Try[], Answer[], string[]]>([
  ["an answer", [ANSWERED], ["done"], ["a"]],
  ["the same again after an answer", [ANSWERED, ANSWERED], ["done", "done"], ["a", "a"]],
  ["an answer lost on the way back", [LOST_AFTERWARDS], ["done"], ["a"]],
  ["a request lost on the way", [LOST, ANSWERED], ["refused", "done"], ["a"]],
  [
    "a second try while nobody knows of the first",
    [{ ...LOST_AFTERWARDS, isReadAfter: false }, { ...ANSWERED, isReadBefore: false }, ANSWERED],
    ["unknown", "unknown", "done"],
    ["a"],
  ],
  [
    "something else after a request that has arrived unnoticed",
    [
      { ...LOST_AFTERWARDS, isReadAfter: false },
      { ...ANSWERED, request: "b" },
    ],
    ["unknown", "done"],
    ["a", "b"],
  ],
  [
    "a second try for one child after something for the other",
    [{ ...LOST_AFTERWARDS, isReadAfter: false }, { ...ANSWERED, request: "b", child: "Jan" }, ANSWERED],
    ["unknown", "done", "done"],
    ["a", "b"],
  ],
  [
    "a second try after something else in the same list",
    [{ ...LOST_AFTERWARDS, isReadAfter: false }, { ...ANSWERED, request: "b" }, ANSWERED],
    ["unknown", "done", "done"],
    ["a", "b"],
  ],
  [
    "a second try of what hadn't arrived before something else did",
    [{ ...LOST, isReadAfter: false }, { ...ANSWERED, request: "b" }, ANSWERED],
    ["unknown", "done", "done"],
    ["b", "a"],
  ],
  ["a refusal", [{ answer: "refused" }, ANSWERED], ["refused", "done"], ["a"]],
  [
    "a refusal because the first try arrives just before the second",
    [LOST, { arrives: true, answer: "refused" }],
    ["refused", "done"],
    ["a"],
  ],
  ["no look at what is there", [{ ...ANSWERED, isReadBefore: false }], ["refused"], []],
])("nothing is added twice, nor called added when it isn't: %s", async (_, tries, told, added) => {
  const once = new OnceOnly();
  // What is new comes at the end of the second page.
  const entries = Array.from({ length: 120 }, (_, id) => ({ id, request: "old", child: "Zofia" }));
  const outcomes: Answer[] = [];
  for (const { request = "a", child = "Zofia", arrives, answer = "done", ...reads } of tries) {
    const { isReadBefore = true, isReadAfter = true } = reads;
    let isReadable = isReadBefore;
    const post = async (): Promise<ChangeOutcome<{ id: number }>> => {
      const entry = { id: entries.length, request, child };
      if (arrives) entries.push(entry);
      isReadable = isReadAfter;
      return answer === "done" ? { kind: "done", data: entry } : { kind: answer };
    };
    const list = async ({ limit, offset }: PageRange) => {
      if (!isReadable) throw new Error("cannot-connect");
      const all = entries.filter((entry) => entry.child === child);
      return { data: all.slice(offset, offset + limit), total: all.length };
    };
    outcomes.push((await once.send({ owner: child, things: [request], post, list })).kind);
  }
  expect([outcomes, entries.slice(120).map(({ request }) => request)]).toEqual([told, added]);
});

const lost: ChangeOutcome = { kind: "unknown" };
const refusal: ChangeOutcome = { kind: "refused", status: 413 };

test.each([
  ["it is asked for alone", true, lost, ["refused", ["b"]], ["b"]],
  ["all are asked for again", true, lost, ["refused", ["b"]], ["a", "b", "c"]],
  ["it was refused", true, refusal, ["refused", ["b"]], ["a", "b", "c"]],
  ["nobody knows which it is", false, lost, ["unknown", ["a", "b", "c"]], ["a", "b", "c"]],
])("of three things only the one that hasn't arrived is sent again: %s", async (_, isReadable, answer, told, next) => {
  const once = new OnceOnly();
  const entries: { id: number; name: string }[] = [];
  const posted: string[][] = [];
  const send = async (things: string[], arriving = things) => {
    let hasAnswer = true;
    const post = async (names: string[]): Promise<ChangeOutcome> => {
      posted.push(names);
      for (const name of arriving) entries.push({ id: entries.length, name });
      hasAnswer = arriving === things;
      return hasAnswer ? DONE : answer;
    };
    const list = async () => {
      if (!hasAnswer && !isReadable) throw new Error("cannot-connect");
      return { data: [...entries], total: entries.length };
    };
    const isIt = (entry: { name: string }, name: string) => entry.name === name;
    return once.send({ owner: 1, things, post, list, isIt });
  };
  const { kind, missing } = await send(["a", "b", "c"], ["c", "a"]);
  expect([kind, missing]).toEqual(told);
  expect(await send(next)).toMatchObject({ kind: "done", missing: [] });
  expect(posted).toEqual([["a", "b", "c"], ["b"]]);
});
