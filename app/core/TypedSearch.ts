import { makeAutoObservable } from "mobx";
import { debounce } from "app/core/helpers/timing";

const TYPING_PAUSE = 500;

type Search = (name: string, isTyped: boolean) => unknown;

/** Shorter texts fit nearly everything. */
const SHORTEST_NAME = 2;

/** What a patient types to find something by its name. The search follows when the typing pauses. */
export class TypedSearch {
  inputText: string;
  readonly #search: Search;
  readonly #searchLater = debounce(() => this.#search(this.name, true), TYPING_PAUSE);

  constructor(search: Search, inputText = "") {
    this.#search = search;
    this.inputText = inputText;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Empty until there is enough to search for. */
  get name() {
    return this.inputText.length < SHORTEST_NAME ? "" : this.inputText;
  }

  setInputText(text: string) {
    this.inputText = text;
    this.#searchLater();
  }

  /** When something else than the text has changed. */
  searchNow() {
    this.drop();
    return this.#search(this.name, false);
  }

  clear() {
    this.inputText = "";
    return this.searchNow();
  }

  /** Forgets the search that waits for the typing to pause. */
  drop() {
    this.#searchLater.cancel();
  }
}
