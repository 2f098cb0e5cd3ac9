import { makeObservable, observable } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import type { RootStore } from "app/RootStore";

export class DocumentStore extends BaseStore {
  downloadCounter = 0;

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { downloadCounter: observable });
    this.setInitialState();
  }
}
