import type { ChangeOutcome } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";
import { consoleDev } from "app/core/helpers/consoleDev";
import { areEqual } from "app/core/helpers/json";

type Entry = { id: number | string };

/** What was asked for, and what was there before it. */
type Unanswered = { request: unknown; known: Entry[] };

/**
 * Adds what would be there twice if it was sent twice, such as an order. If the answer gets lost, the backend's list
 * tells whether there is a new entry. One may still come after that, so another try begins with the same question.
 */
export class OnceOnly {
  /** For each list, the requests that got no answer. */
  #unanswered = new Map<unknown, Unanswered[]>();

  /** `listKey` tells the lists apart where there are several, such as each child's. */
  async send<Data, Item extends Entry>(
    request: unknown,
    post: () => Promise<ChangeOutcome<Data>>,
    list: () => Promise<Item[]>,
    listKey?: number | string,
  ): Promise<ChangeOutcome<Data | Item>> {
    const unanswered = this.#unanswered.get(listKey) ?? [];
    const earlier = unanswered.find((one) => areEqual(one.request, request));
    const before = await list().catch((error) => consoleDev("Look for what is there", error));
    // Nothing has been sent now, but perhaps before.
    if (!before) return { kind: earlier ? "unknown" : "refused" };
    const known = earlier?.known ?? before;
    // Of those that haven't arrived by now, nobody could tell later whether they have, or only this one.
    const others = unanswered.filter((one) => one !== earlier && findNew(before, one.known));
    this.#unanswered.set(listKey, others);
    const arrived = findNew(before, known);
    if (arrived) return { kind: "done", data: arrived };

    const outcome = await post();
    // A refusal of a second try may be due to the first one, which has arrived only now.
    if (outcome.kind === "refused" && !earlier) return outcome;
    const verified = await verifyChange(Promise.resolve(outcome), async () => findNew(await list(), known));
    if (verified.kind !== "done") this.#unanswered.set(listKey, [...others, { request, known }]);
    return verified;
  }

  /** For the next patient: a store does so with all its fields. Or for one list, once the patient has seen it. */
  reset(listKey?: number | string) {
    if (listKey === undefined) this.#unanswered.clear();
    else this.#unanswered.delete(listKey);
  }
}

const findNew = <Item extends Entry>(items: Item[], known: Entry[]) =>
  items.find((item) => !known.some(({ id }) => id === item.id));
