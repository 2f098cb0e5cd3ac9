import type { ReactElement, ReactNode, Ref } from "react";
import { FlatList, type FlatListProps, type ListRenderItemInfo, StyleSheet, View } from "react-native";
import { EmptyNotice } from "app/components/lists/EmptyNotice";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { GuardedRow } from "app/components/lists/GuardedRow";
import { useSeenEnd } from "app/components/lists/useSeenEnd";
import { PullToRefresh } from "app/components/screen/PullToRefresh";
import { wideColumn } from "app/components/screen/pageContent";
import { Spinner } from "app/components/screen/Spinner";
import { twoColumns } from "app/components/screen/TwoColumns";
import type { LoadState } from "app/core/LoadedValue";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

export type LoadedListProps<Item> = Omit<
  FlatListProps<Item>,
  "data" | "refreshControl" | "onRefresh" | "ListHeaderComponent" | "ListEmptyComponent" | "ListFooterComponent"
> & {
  data: readonly Item[];
  ref?: Ref<FlatList<Item>>;
  /** Asks for the next page; not there while none can be asked for. */
  onEndReached?: () => unknown;
  /** Whether the rows are all there is, more of them are on their way, or couldn't be loaded. */
  state: LoadState;
  /** The rows stand, but couldn't be refreshed. */
  isOutdated?: boolean;
  onRetry: () => unknown;
  /** For a pull, whose sign shows until the promise has ended or, where it is given, as `refreshing` says. */
  onRefresh?: () => unknown;
  refreshing?: boolean;
  /** Null where an empty list says nothing. */
  emptyTx?: TxKey | null;
  /** Where more is to be said of an empty list. */
  ListEmptyComponent?: ReactElement;
  failedTx?: TxKey;
  ListHeaderComponent?: ReactElement;
  /** For a wide window: two rows stand side by side. */
  isInTwoColumns?: boolean;
  /** Below the rows and what the list says of itself. */
  children?: ReactNode;
};

/** A list that says whether it is empty, on its way, or couldn't be loaded. */
export const LoadedList = <Item,>({
  state,
  isOutdated = false,
  onRetry,
  onRefresh,
  refreshing,
  emptyTx = "dashboard.noData",
  ListEmptyComponent = emptyTx ? <EmptyNotice tx={emptyTx} /> : undefined,
  failedTx,
  ListHeaderComponent,
  isInTwoColumns = false,
  children,
  ...list
}: LoadedListProps<Item>) => {
  const hasRows = list.data.length > 0;
  const onViewableItemsChanged = useSeenEnd(list.data, list.onEndReached);
  const shownState = isOutdated && !hasRows ? "failed" : state;
  return (
    <FlatList
      // A list can't change its columns.
      key={String(isInTwoColumns)}
      {...list}
      renderItem={(row) => <GuardedRow row={row} renderItem={list.renderItem} />}
      {...(isInTwoColumns && inTwoColumns(list))}
      onEndReachedThreshold={1}
      onViewableItemsChanged={onViewableItemsChanged}
      refreshControl={onRefresh && <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
      ListHeaderComponent={
        isOutdated && hasRows ? (
          <>
            {ListHeaderComponent}
            <FailedLoad tx="search.refreshFailed" onRetry={onRetry} />
          </>
        ) : (
          ListHeaderComponent
        )
      }
      ListFooterComponent={
        <>
          {shownState === "ready" && !hasRows && ListEmptyComponent}
          {shownState === "loading" && <Spinner style={styles.spinner} />}
          {shownState === "failed" && <FailedLoad tx={failedTx} onRetry={onRetry} />}
          {children}
        </>
      }
    />
  );
};

const inTwoColumns = <Item,>({
  renderItem,
  contentContainerStyle,
}: Pick<FlatListProps<Item>, "renderItem" | "contentContainerStyle">) => ({
  numColumns: 2,
  columnWrapperStyle: twoColumns.row,
  contentContainerStyle: [contentContainerStyle, wideColumn],
  renderItem: (row: ListRenderItemInfo<Item>) => (
    <View style={twoColumns.half}>
      <GuardedRow row={row} renderItem={renderItem} />
    </View>
  ),
});

const styles = StyleSheet.create({
  spinner: { padding: spacing.s },
});
