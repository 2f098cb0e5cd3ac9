import type { ChangeOutcome } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";

const refusal = { kind: "refused", message: "Za późno", status: 409 } as const;
const lost = { kind: "unknown" } as const;

test.each<[string, ChangeOutcome, { isThere?: boolean; mayComeLate?: boolean }, ChangeOutcome]>([
  ["a lost answer to a change that has come about", lost, { isThere: true }, { kind: "done", data: true }],
  ["a lost answer to one that hasn't", lost, { isThere: false }, { kind: "refused" }],
  ["a lost answer to one that hasn't yet", lost, { isThere: false, mayComeLate: true }, lost],
  ["a refusal", refusal, { isThere: false }, refusal],
  [
    "a second try that is refused as the first one has arrived",
    refusal,
    { isThere: true },
    { kind: "done", data: true },
  ],
  ["a refusal that may be such a one", refusal, {}, lost],
])("the record itself tells what has come of %s", async (_, outcome, { isThere, ...options }, told) => {
  const find = async () => {
    if (isThere === undefined) throw new Error("cannot-connect");
    return isThere || undefined;
  };
  expect(await verifyChange(Promise.resolve(outcome), find, options)).toEqual(told);
});
