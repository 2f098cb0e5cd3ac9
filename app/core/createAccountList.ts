import { reaction } from "mobx";
import { PagedList, type PagedListSettings } from "app/core/PagedList";
import type { SharedRoot } from "app/RootStore";

type Owned = { userId?: number };

/**
 * A list of the chosen account's records, for whom it asks by itself. None may stand under another person's name, not
 * even until the next answer.
 */
export const createAccountList = <Item extends object, Query extends Owned = Owned>(
  { stores }: SharedRoot,
  { fetchPage, ...settings }: PagedListSettings<Item, Query>,
) => {
  const getOwner = () => stores.accountStore.chosenUserId;
  const list = new PagedList<Item, Omit<Query, keyof Owned>>({
    ...settings,
    fetchPage: (question, range) => fetchPage({ ...question, userId: getOwner() } as Query, range),
  });
  reaction(getOwner, list.reset);
  return list;
};
