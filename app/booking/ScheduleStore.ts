import { BaseStore } from "app/core/BaseStore";
import type { RootStore } from "app/RootStore";

export class ScheduleStore extends BaseStore {
  constructor(rootStore: RootStore) {
    super(rootStore);
    this.setInitialState();
  }
}
