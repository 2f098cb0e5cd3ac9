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
  /** For each owner, what may have arrived unnoticed. What was asked for together stays until all of it has. */
  readonly #open = new Map<Id | undefined, Request<unknown>[]>();

  async send<Thing, Data, Item extends Entry>(
    addition: Addition<Thing, Data, Item>,
  ): Promise<Added<Thing, Data | Item>> {
    const { owner, things, post, list, isIt = () => true } = addition;
    const before = await readAll(list).catch((error) => consoleDev("Look for what is there", error));
    const open = (this.#open.get(owner) ?? []) as Request<Thing>[];
    const findEarlier = (thing: Thing) => open.find((request) => areEqual(request.thing, thing));
    const isRepeated = things.some(findEarlier);
    // Nothing has been sent now, but perhaps before.
    if (!before) return { kind: isRepeated ? "unknown" : "refused", missing: things };

    const known = before.map(({ id }) => id);
    const requests = things.map((thing) => ({ thing, known: findEarlier(thing)?.known ?? known }));
    const isOther = (one: Request<Thing>) => things.every((thing) => findEarlier(thing) !== one);
    // Of those that haven't arrived by now, nobody could tell later whether they have, or only these.
    const others = [...match(open.filter(isOther), before, isIt).keys()];
    const leaveOpen = (left: Request<Thing>[]) => this.#open.set(owner, [...others, ...left]);
    const look = (items: Item[]) => {
      const entries = match([...others, ...requests], items, isIt);
      const missing = requests.filter((request) => !entries.has(request)).map(({ thing }) => thing);
      return { missing, entry: missing.length === 0 ? entries.get(requests[0]) : undefined };
    };

    let { missing, entry } = look(before);
    // Also while they are under way: the patient may sign out, and ask for the same once more.
    leaveOpen(entry ? [] : requests);
    if (entry) return { kind: "done", data: entry, missing };

    const outcome = await verifyChange(post(missing), async () => {
      ({ missing, entry } = look(await readAll(list)));
      return entry;
    });
    // What the backend itself refuses at the first try won't come. Of several things it may have refused only one.
    const isRefused = outcome.kind === "refused" && outcome.status !== undefined && !isRepeated && things.length === 1;
    if (outcome.kind === "done" || isRefused) leaveOpen([]);
    return { ...outcome, missing: outcome.kind === "done" ? [] : missing };
  }

  /** For whoever has seen the list since, and means each further thing. */
  forget(owner: Id | undefined) {
    if (owner === undefined) this.#open.clear();
    else this.#open.delete(owner);
  }
}

/** Which entry each has become. None is taken for two. */
const match = <Thing, Item extends Entry>(
  requests: Request<Thing>[],
  items: Item[],
  isIt: (item: Item, thing: Thing) => boolean,
) => {
  const entries = new Map<Request<Thing>, Item>();
  for (const request of requests) {
    const free = items.filter((item) => !request.known.includes(item.id) && ![...entries.values()].includes(item));
    const entry = free.find((item) => isIt(item, request.thing));
    if (entry) entries.set(request, entry);
  }
  return entries;
};
