import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { PagedListView, type PagedListViewProps } from "app/components/lists/PagedListView";
import { useResultCount } from "app/components/lists/useResultCount";
import { pageContent } from "app/components/screen/pageContent";
import type { PagedList } from "app/core/PagedList";
import type { TypedSearch } from "app/core/TypedSearch";
import { ListItemFilterEmpty } from "app/search/components/ListItemFilterEmpty";

/** What a picker sees of the list that its searches fill. */
export type Found<Item extends object> = PagedListViewProps<Item>["list"] &
  Pick<PagedList<Item, never>, "isReady" | "loadMore" | "reset" | "total">;

type FoundListProps<Item extends object, Row = Item> = Omit<
  PagedListViewProps<Item, Row>,
  "list" | "data" | "ListEmptyComponent" | "onRefresh"
> & {
  list: Found<Item>;
  typed: TypedSearch;
  /** Strings are headings. */
  data: readonly Row[];
};

/** More than fits a screen, and little enough to be drawn between two keystrokes. */
const ROWS_AT_ONCE = 12;

/** What a search has found, page by page as the patient scrolls; the children are other ways to find something. */
export const FoundList = observer(function FoundList({ typed, ...props }: FoundListProps<object, unknown>) {
  const { hasMore, isReady, total } = props.list;
  const results = props.data.filter((row) => typeof row !== "string");
  const isAnswered = typed.name !== "" && isReady && results.length > 0;
  useResultCount(isAnswered ? Math.max(results.length, hasMore ? total : 0) : 0, typed.name);
  return (
    <PagedListView
      {...props}
      ListEmptyComponent={<ListItemFilterEmpty />}
      initialNumToRender={ROWS_AT_ONCE}
      maxToRenderPerBatch={ROWS_AT_ONCE}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
}) as <Item extends object, Row = Item>(props: FoundListProps<Item, Row>) => ReactNode;

const styles = StyleSheet.create({
  content: { ...pageContent, gap: 0, paddingTop: 0 },
});
