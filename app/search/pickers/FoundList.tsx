import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { PagedListView, type PagedListViewProps } from "app/components/lists/PagedListView";
import { pageContent } from "app/components/screen/pageContent";
import type { PagedList } from "app/core/PagedList";
import { ListItemFilterEmpty } from "app/search/components/ListItemFilterEmpty";

/** What a picker sees of the list that its searches fill. */
export type Found<Item extends object> = PagedListViewProps<Item>["list"] &
  Pick<PagedList<Item, never>, "loadMore" | "reset">;

type FoundListProps<Item extends object, Row> = Omit<PagedListViewProps<Item, Row>, "ListEmptyComponent" | "onRefresh">;

/** More than fits a screen, and little enough to be drawn between two keystrokes. */
const ROWS_AT_ONCE = 12;

/** What a search has found, page by page as the patient scrolls; the children are other ways to find something. */
export const FoundList = <Item extends object, Row = Item>(props: FoundListProps<Item, Row>): ReactNode => (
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

const styles = StyleSheet.create({
  content: { ...pageContent, gap: 0, paddingTop: 0 },
});
