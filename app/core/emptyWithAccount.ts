import { reaction } from "mobx";
import type { RootStore } from "app/RootStore";

/** No record may stand under another person's name, not even until the next answer. */
export const emptyWithAccount = ({ stores }: RootStore, lists: { reset: () => void }[]) =>
  reaction(
    () => stores.accountStore.chosenUserId,
    () => {
      for (const list of lists) list.reset();
    },
  );
