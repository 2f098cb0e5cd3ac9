import type { ChangeOutcome } from "app/api/results";
import { consoleDev } from "app/core/helpers/consoleDev";
import { areEqual } from "app/core/helpers/json";

type Entry = { id: number | string };

/**
 * Adds what would be there twice if it was sent twice, such as an order. If the answer gets lost, the backend's list
 * tells whether there is a new entry. One may still come after that, so another try begins with the same question.
 */
export class OnceOnly {
  /** For each list, the request that got no answer, and what was there before it. */
  #unanswered = new Map<unknown, { request: unknown; known: Entry[] }>();

  /** `listKey` tells the lists apart where there are several, such as each child's. */
  async send<Data, Item extends Entry>(
    request: unknown,
    post: () => Promise<ChangeOutcome<Data>>,
    list: () => Promise<Item[]>,
    listKey?: number | string,
  ): Promise<ChangeOutcome<Data | Item>> {
    const earlier = this.#unanswered.get(listKey);
    const before = await read(list);
    // Nothing has been sent now, but perhaps before.
    if (!before) return { kind: earlier ? "unknown" : "refused" };
    const isSecondTry = areEqual(earlier?.request, request);
    const known = (isSecondTry && earlier?.known) || before;
    this.#unanswered.delete(listKey);
    const arrived = findNew(before, known);
    if (arrived) return { kind: "done", data: arrived };

    const outcome = await post();
    // A refusal may be due to the first try, which has arrived only now.
    if (outcome.kind === "done" || (outcome.kind === "refused" && !isSecondTry)) return outcome;
    const after = await read(list);
    const made = after && findNew(after, known);
    if (made) return { kind: "done", data: made };
    this.#unanswered.set(listKey, { request, known });
    if (!after) return { kind: "unknown" };
    return outcome.kind === "unknown" ? { kind: "refused" } : outcome;
  }

  /** For the next patient. */
  reset() {
    this.#unanswered.clear();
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
