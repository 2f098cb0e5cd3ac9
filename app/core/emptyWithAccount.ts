import { reaction } from "mobx";
import type { SharedRoot } from "app/RootStore";

/** No record may stand under another person's name, not even until the next answer. */
export const emptyWithAccount = ({ stores }: SharedRoot, lists: { reset: () => void }[]) =>
  reaction(
    () => stores.accountStore.singledOutId,
    () => {
      for (const list of lists) list.reset();
    },
  );
