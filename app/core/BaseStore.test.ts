/*
 * Checks with a small store that `build` covers inherited members and binds methods, so that they
 * work detached, and that `reset` brings back the first state.
 */
import { autorun, isObservable } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import { rootStore } from "app/rootStoreInstance";

class ReminderStore extends BaseStore {
  drugs: string[] = [];

  get count() {
    return this.drugs.length;
  }

  async load() {
    await this.request(Promise.resolve(["Ibuprofen", "Paracetamol"]), {}, (drugs) => {
      this.drugs = drugs;
    });
  }

  add(drug: string) {
    this.drugs = [...this.drugs, drug];
  }
}

test("a store says each member once, and its descendants none again", async () => {
  const store = new (class extends ReminderStore {})(rootStore).build();
  const counts: number[] = [];
  autorun(() => counts.push(store.count));
  const { add, load } = store;
  add("Aspirin");
  await load();
  store.reset();
  // Zero on the first run, one after `add`, two once `load` replaces the list, zero after the
  // reset.
  expect(counts).toEqual([0, 1, 2, 0]);
  expect(isObservable(store.drugs)).toBe(false);
});
