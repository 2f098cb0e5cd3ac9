import { observer } from "mobx-react-lite";
import type { ReactNode, Ref } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import type { PagedList } from "app/core/PagedList";
import { spacing } from "app/core/theme/spacing";
import { ListItemFilterEmpty } from "app/search/components/ListItemFilterEmpty";
import { ListItemFilterFooter } from "app/search/components/ListItemFilterFooter";

/** What a picker sees of the list that its searches fill. */
export type Found<Item extends object> = Pick<
  PagedList<Item, never>,
  "items" | "isLoading" | "isReady" | "hasMore" | "error" | "loadMore" | "reset"
>;

type FoundListProps<Row> = Pick<
  FlatListProps<Row>,
  "data" | "renderItem" | "keyExtractor" | "ListHeaderComponent" | "ItemSeparatorComponent"
> & {
  ref?: Ref<FlatList<Row>>;
  /** Where the rows come from. */
  list: Found<object>;
  search: () => unknown;
  /** Other ways to find something, below the rows. */
  children?: ReactNode;
};

/** More than fits a screen, and little enough to be drawn between two keystrokes. */
const ROWS_AT_ONCE = 12;

/** What a search has found, page by page as the patient scrolls. */
export const FoundList = observer(function FoundList({
  ref,
  list,
  search,
  children,
  ...rows
}: FoundListProps<unknown>) {
  const { isLoading, isReady, hasMore, error, loadMore } = list;
  const isEmpty = isReady && !isLoading && !hasMore;
  return (
    <FlatList
      {...rows}
      ref={ref}
      initialNumToRender={ROWS_AT_ONCE}
      maxToRenderPerBatch={ROWS_AT_ONCE}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={1}
      // After a failure only the patient asks again.
      onEndReached={error ? undefined : () => loadMore()}
      ListEmptyComponent={isEmpty ? ListItemFilterEmpty : undefined}
      ListFooterComponent={
        <>
          {error !== undefined && <FailedLoad onRetry={isReady && hasMore ? () => loadMore() : search} />}
          {isLoading && <ListItemFilterFooter showSpinner />}
          {children}
        </>
      }
      contentContainerStyle={styles.content}
    />
  );
}) as <Row>(props: FoundListProps<Row>) => ReactNode;

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.xl, paddingBottom: spacing.l },
});
