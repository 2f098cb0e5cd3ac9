import type { ChangeOutcome } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";
import { consoleDev } from "app/core/helpers/consoleDev";
import { areEqual } from "app/core/helpers/json";
import type { Page, PageRange } from "app/core/PagedList";
import { readAll } from "app/core/readAll";

type Id = number | string;
type Entry = { id?: Id };

/** What was asked for, and what was there before it. */
type Request<Thing> = { thing: Thing; known: Entry["id"][] };

type Addition<Thing, Data, Item extends Entry> = {
  /** Whose list it joins: what is asked for by or for one person says nothing of another. */
  owner: Id | undefined;
  /** Each becomes an entry of its own. */
  things: Thing[];
  post: (things: Thing[]) => Promise<ChangeOutcome<Data>>;
  list: (range: PageRange) => Promise<Page<Item>>;
  /** Which entry a thing has become, where that can be told. Otherwise any new one may be it. */
  isIt?: (item: Item, thing: Thing) => boolean;
};

/** Of several things some may have arrived. These are missing, or nobody knows of them. */
type Added<Thing, Data> = ChangeOutcome<Data> & { missing: Thing[] };

/**
 * Adds what would be there twice if it was sent twice, such as an order. If the answer gets lost, the backend's list
 * tells what is new in it. More may still come after that, so another try begins with the same question.
 */
export class OnceOnly {
  /** For each owner, what hasn't been seen to arrive. */
  readonly #open = new Map<Id | undefined, Request<unknown>[]>();

  async send<Thing, Data, Item extends Entry>(
    addition: Addition<Thing, Data, Item>,
  ): Promise<Added<Thing, Data | Item>> {
    const { owner, things, post, list, isIt = () => true } = addition;
    const before = await readAll(list).catch((error) => consoleDev("Look for what is there", error));
    const open = (this.#open.get(owner) ?? []) as Request<Thing>[];
    const findEarlier = (thing: Thing) => open.find((request) => areEqual(request.thing, thing));
    // Nothing has been sent now, but perhaps before.
    if (!before) return { kind: things.some(findEarlier) ? "unknown" : "refused", missing: things };

    const known = before.map(({ id }) => id);
    const requests = things.map((thing) => ({ thing, known: findEarlier(thing)?.known ?? known }));
    // Of those that haven't arrived by now, nobody could tell later whether they have, or only these.
    const isOther = (one: Request<Thing>) => things.every((thing) => findEarlier(thing) !== one);
    const others = open.filter((one) => isOther(one) && pair([one], before, isIt).arrived.length > 0);
    const leaveOpen = (left: Request<Thing>[]) => this.#open.set(owner, [...others, ...left]);

    let { arrived, missing } = pair(requests, before, isIt);
    // Also while they are under way: the patient may sign out, and ask for the same once more.
    leaveOpen(missing);
    if (missing.length === 0) return { kind: "done", data: arrived[0], missing: [] };

    const outcome = await verifyChange(post(missing.map(({ thing }) => thing)), async () => {
      ({ arrived, missing } = pair(missing, await readAll(list), isIt));
      return missing.length === 0 && arrived[0];
    });
    if (outcome.kind === "done") missing = [];
    // What the backend itself refuses at the first try won't come.
    const isAnswered = outcome.kind === "refused" && outcome.status !== undefined;
    leaveOpen(isAnswered ? missing.filter(({ thing }) => findEarlier(thing)) : missing);
    return { ...outcome, missing: missing.map(({ thing }) => thing) };
  }

  /** For whoever has seen the list since, and means each further thing. */
  forget(owner: Id | undefined) {
    if (owner === undefined) this.#open.clear();
    else this.#open.delete(owner);
  }
}

/** No entry is taken for two things. */
const pair = <Thing, Item extends Entry>(
  requests: Request<Thing>[],
  items: Item[],
  isIt: (item: Item, thing: Thing) => boolean,
) => {
  const arrived: Item[] = [];
  const missing = requests.filter(({ thing, known }) => {
    const item = items.find((one) => !known.includes(one.id) && !arrived.includes(one) && isIt(one, thing));
    if (item) arrived.push(item);
    return !item;
  });
  const taken = arrived.map(({ id }) => id);
  return { arrived, missing: missing.map(({ thing, known }) => ({ thing, known: [...known, ...taken] })) };
};
