import type { ChangeOutcome } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";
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
    const before = await list().catch((error) => consoleDev("Look for what is there", error));
    // Nothing has been sent now, but perhaps before.
    if (!before) return { kind: earlier ? "unknown" : "refused" };
    const isSecondTry = areEqual(earlier?.request, request);
    const known = (isSecondTry && earlier?.known) || before;
    this.#unanswered.delete(listKey);
    const arrived = findNew(before, known);
    if (arrived) return { kind: "done", data: arrived };

    const outcome = await post();
    // A refusal of a second try may be due to the first one, which has arrived only now.
    if (outcome.kind === "refused" && !isSecondTry) return outcome;
    const verified = await verifyChange(Promise.resolve(outcome), async () => findNew(await list(), known));
    if (verified.kind !== "done") this.#unanswered.set(listKey, { request, known });
    return verified;
  }

  /** For the next patient: a store does so with all its fields. */
  reset() {
    this.#unanswered.clear();
  }
}

const findNew = <Item extends Entry>(items: Item[], known: Entry[]) =>
  items.find((item) => !known.some(({ id }) => id === item.id));
