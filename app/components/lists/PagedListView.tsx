import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { LoadedList, type LoadedListProps } from "app/components/lists/LoadedList";
import type { PagedList } from "app/core/PagedList";

export type PagedListViewProps<Item extends object, Row = Item> = Omit<
  LoadedListProps<Row>,
  "data" | "state" | "isOutdated" | "onRetry" | "onEndReached"
> & {
  list: Pick<PagedList<Item, never>, "items" | "state" | "isOutdated" | "hasMore" | "loadNext" | "tryAgain">;
  /** Made of the list's items, unless these are the rows themselves. */
  data?: readonly Row[];
};

/** A paged list, whose next page comes as the patient scrolls. */
export const PagedListView = observer(function PagedListView({
  list,
  data,
  ...rest
}: PagedListViewProps<object, unknown>) {
  const { items, state, isOutdated, hasMore, loadNext, tryAgain } = list;
  const rows = data ?? items;
  return (
    <LoadedList
      {...rest}
      data={rows}
      // The next page is asked for at once.
      state={state === "ready" && hasMore && rows.length === 0 ? "loading" : state}
      isOutdated={isOutdated}
      onRetry={tryAgain}
      onEndReached={loadNext}
    />
  );
}) as <Item extends object, Row = Item>(props: PagedListViewProps<Item, Row>) => ReactNode;
