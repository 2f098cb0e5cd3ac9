import { OnceOnly } from "app/api/OnceOnly";
import type { ChangeOutcome } from "app/api/results";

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
  const entries = [
    { id: 1, request: "old", child: "Zofia" },
    { id: 2, request: "old", child: "Jan" },
  ];
  const outcomes: Answer[] = [];
  for (const { request = "a", child = "Zofia", arrives, answer = "done", ...reads } of tries) {
    const { isReadBefore = true, isReadAfter = true } = reads;
    let isReadable = isReadBefore;
    const post = async (): Promise<ChangeOutcome<{ id: number }>> => {
      const entry = { id: entries.length + 1, request, child };
      if (arrives) entries.push(entry);
      isReadable = isReadAfter;
      return answer === "done" ? { kind: "done", data: entry } : { kind: answer };
    };
    const list = async () => {
      if (!isReadable) throw new Error("cannot-connect");
      return entries.filter((entry) => entry.child === child);
    };
    outcomes.push((await once.send(request, post, list, child)).kind);
  }
  expect([outcomes, entries.slice(2).map(({ request }) => request)]).toEqual([told, added]);
});
