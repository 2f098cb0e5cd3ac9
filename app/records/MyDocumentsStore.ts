import { makeObservable, observable } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import type { RootStore } from "app/RootStore";

export class MyDocumentsStore extends BaseStore {
  myDocumentsDownloadCounter = 0;

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { myDocumentsDownloadCounter: observable });
    this.setInitialState();
  }
}
