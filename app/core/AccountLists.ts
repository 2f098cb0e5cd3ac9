import { PagedList, type PagedListSettings } from "app/core/PagedList";
import type { SharedRoot } from "app/RootStore";

type Owned = { userId?: number };
export type AccountStore = SharedRoot["stores"]["accountStore"];

/**
 * The records of each account, in a list of its own: none may stand under another person's name, whoever is chosen while
 * an answer is on its way.
 */
export class AccountLists<Item extends object, Query extends Owned = Owned> {
  readonly #lists = new Map<number | undefined, PagedList<Item, Omit<Query, keyof Owned>>>();

  constructor(
    private readonly rootStore: SharedRoot,
    private readonly getSettings: () => PagedListSettings<Item, Query>,
  ) {}

  /** The list of whoever an account store shows, be it the one of a screen or the one of home and the lists. */
  of({ chosenUserId }: AccountStore) {
    return this.find(chosenUserId);
  }

  /** The whole family's and each member's, also before they are looked at. */
  get all() {
    const { allRealAccounts } = this.rootStore.stores.accountStore;
    return [undefined, ...allRealAccounts.map(({ id }) => id)].map((id) => this.find(id));
  }

  /** Gives the lists of these accounts. What the others hold has grown old, so it is asked for anew once it is looked at. */
  keepOnly(...accounts: AccountStore[]) {
    const kept = new Set(accounts.map((account) => this.of(account)));
    for (const list of this.#lists.values()) if (!kept.has(list)) list.reset();
    return [...kept];
  }

  reset() {
    for (const list of this.#lists.values()) list.reset();
    this.#lists.clear();
  }

  private find(userId: number | undefined) {
    const known = this.#lists.get(userId);
    if (known) return known;
    const { fetchPage, ...settings } = this.getSettings();
    const list = new PagedList<Item, Omit<Query, keyof Owned>>({
      ...settings,
      fetchPage: (question, range) => fetchPage({ ...question, userId } as Query, range),
    });
    this.#lists.set(userId, list);
    return list;
  }
}
