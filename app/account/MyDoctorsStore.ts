import { makeObservable, observable } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import type { Personnel } from "app/core/entities/search";
import type { RootStore } from "app/RootStore";

export class MyDoctorsStore extends BaseStore {
  visitedDoctors: Personnel[] = [];

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { visitedDoctors: observable });
    this.setInitialState();
  }
}
