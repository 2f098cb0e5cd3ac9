import { compareStructural, makeAutoObservable } from "mobx";
import { uniqueArrayWithPrevious } from "app/core/helpers/lists";
import { LatestCall, type Outcome } from "app/core/LatestCall";
import type { LoadState } from "app/core/LoadedValue";

/** `total` counts all matches, `count` what the backend has given, where that may be less than was asked for. */
export type Page<Item> = { data: Item[]; total: number; count?: number };
export type PageRange = { limit: number; offset: number };

export type PagedListSettings<Item, Question> = {
  fetchPage: (question: Question, range: PageRange) => Promise<Page<Item>>;
  pageSize: number;
  /** Adds a later page to the list. Unless told otherwise it leaves out entries whose `id` is listed already. */
  join?: (items: Item[], page: Item[]) => Item[];
  /** For a search while typing: the last answer stands until the next one has come, also when that fails. */
  keepsLastAnswer?: boolean;
  /** Changes what else depends on the list, in the same moment. */
  onPage?: (page: Page<Item>) => void;
};

/**
 * A list that comes page by page. It never mixes the answers to two questions, and keeps what it has when a later page
 * or a refresh fails; either can then be asked for again.
 */
export class PagedList<Item extends object, Question> {
  items: Item[] = [];
  total = 0;
  /** Where the next page begins. */
  offset = 0;
  /** The question has been answered: an empty list means that there is nothing. */
  isReady = false;
  /** What the items answer, or will. */
  question?: Question = undefined;
  private asked: PageRange = { limit: 0, offset: 0 };
  private readonly call = new LatestCall();

  constructor(private readonly settings: PagedListSettings<Item, Question>) {
    makeAutoObservable<this, "settings" | "call">(
      this,
      { settings: false, call: false },
      { autoBind: true, deep: false },
    );
  }

  /** The first page or a later one. */
  get isLoading() {
    return this.call.isLoading;
  }

  get isLoadingMore() {
    return this.isLoading && this.asked.offset > 0;
  }

  /** Why the page that was asked for last didn't come. */
  get error() {
    return this.call.error;
  }

  /** There is no answer to the question, and none on its way. */
  get hasFailed() {
    return !this.isReady && !this.isLoading && this.error !== undefined;
  }

  /** The list is as it was before a refresh, or a search, that failed. */
  get isOutdated() {
    const stands = this.isReady || this.items.length > 0;
    return stands && this.error !== undefined && this.asked.offset === 0;
  }

  /** What follows the items: nothing more, a page on its way, or one that didn't come. */
  get state(): LoadState {
    if (this.error !== undefined && !this.isOutdated) return "failed";
    return (this.isReady || this.isOutdated) && !this.isLoadingMore ? "ready" : "loading";
  }

  get hasMore() {
    return this.offset < this.total;
  }

  /** Asks for the first page. The same question again is a refresh, during which the list stands. */
  load(question: Question, limit = this.settings.pageSize): Promise<Outcome> {
    const isRefresh = this.isReady && compareStructural(question, this.question);
    if (!isRefresh && !this.settings.keepsLastAnswer) this.empty();
    this.isReady = isRefresh;
    this.question = question;
    return this.ask({ limit, offset: 0 });
  }

  /** Asks again for all that has come so far, and for new entries before it, so that nobody loses their place. */
  async refresh(newCount = 0): Promise<Outcome | undefined> {
    if (this.question === undefined) return undefined;
    return this.load(this.question, Math.max(this.offset, this.settings.pageSize) + newCount);
  }

  /** What a list does at its end: asks for the next page, if there is one. After a failure only the patient asks again. */
  get loadNext() {
    const canLoad = this.isReady && !this.isLoading && this.hasMore && this.error === undefined;
    return canLoad ? () => this.loadMore() : undefined;
  }

  /** Asks the question of the first page again for the next one, whatever has been chosen since. */
  async loadMore(limit = this.settings.pageSize): Promise<Outcome | undefined> {
    if (!this.isReady || this.isLoading || !this.hasMore) return undefined;
    return this.ask({ limit, offset: this.offset });
  }

  /** Asks anew for the page that didn't come, be it the first or a later one. */
  async tryAgain(): Promise<Outcome | undefined> {
    return this.question === undefined ? undefined : this.askAgain();
  }

  /**
   * Follows what the patient has changed, by a list with other items or with fewer. A page on its way, which may not
   * know of it, is asked for anew.
   */
  edit(change: (items: Item[]) => Item[]) {
    const items = change(this.items);
    const removed = this.items.length - items.length;
    this.items = items;
    this.total -= removed;
    this.offset = Math.max(0, this.offset - removed);
    if (this.isLoading) this.askAgain();
  }

  /** Drops the page that is on its way. */
  stop() {
    this.call.reset();
  }

  reset() {
    this.stop();
    this.question = undefined;
    this.isReady = false;
    this.empty();
  }

  /** For the same page, which may have moved since. */
  private askAgain() {
    return this.ask({ ...this.asked, offset: this.asked.offset > 0 ? this.offset : 0 });
  }

  private ask(range: PageRange) {
    const question = this.question as Question;
    this.asked = range;
    return this.call.run(
      () => this.settings.fetchPage(question, range),
      (page) => this.take(page, range),
      () => {
        if (!this.isReady && !this.settings.keepsLastAnswer) this.empty();
      },
    );
  }

  private take(page: Page<Item>, { limit, offset }: PageRange) {
    const { data, total, count } = page;
    const { join = joinById, onPage } = this.settings;
    this.items = offset === 0 ? data : join(this.items, data);
    this.total = total;
    this.offset = offset + (count || limit);
    this.isReady = true;
    onPage?.(page);
  }

  private empty() {
    this.items = [];
    this.total = 0;
    this.offset = 0;
  }
}

const joinById = <Item extends object>(items: Item[], page: Item[]) =>
  uniqueArrayWithPrevious(page, items, "id" as keyof Item);
