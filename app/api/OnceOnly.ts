import type { ChangeOutcome } from "app/api/results";
import { consoleDev } from "app/core/helpers/consoleDev";
import { areEqual } from "app/core/helpers/json";

type Entry = { id: number | string };

/**
 * Adds what would be there twice if it was sent twice, such as an order. If the answer gets lost, the backend's list
 * tells whether there is a new entry. One may still come after that, so another try begins with the same question.
 */
export class OnceOnly {
  /** The request that got no answer, and what was there before it. */
  #unanswered?: { request: unknown; known: Entry[] };

  async send<Data, Item extends Entry>(
    request: unknown,
    post: () => Promise<ChangeOutcome<Data>>,
    list: () => Promise<Item[]>,
  ): Promise<ChangeOutcome<Data | Item>> {
    const earlier = this.#unanswered;
    const before = await read(list);
    // Nothing has been sent now, but perhaps before.
    if (!before) return { kind: earlier ? "unknown" : "refused" };
    const isSecondTry = areEqual(earlier?.request, request);
    const known = (isSecondTry && earlier?.known) || before;
    this.#unanswered = undefined;
    const arrived = findNew(before, known);
    if (arrived) return { kind: "done", data: arrived };

    const outcome = await post();
    // A refusal may be due to the first try, which has arrived only now.
    if (outcome.kind === "done" || (outcome.kind === "refused" && !isSecondTry)) return outcome;
    const after = await read(list);
    const made = after && findNew(after, known);
    if (made) return { kind: "done", data: made };
    this.#unanswered = { request, known };
    if (!after) return { kind: "unknown" };
    return outcome.kind === "unknown" ? { kind: "refused" } : outcome;
  }

  /** For the next person, whose list is another one. */
  reset() {
    this.#unanswered = undefined;
  }
}

const findNew = <Item extends Entry>(items: Item[], known: Entry[]) =>
  items.find((item) => !known.some(({ id }) => id === item.id));

/** Nothing when that can't be found out now. */
const read = async <Item>(list: () => Promise<Item[]>) => {
  try {
    return await list();
  } catch (error) {
    consoleDev("Look for a new entry", error);
    return undefined;
  }
};
