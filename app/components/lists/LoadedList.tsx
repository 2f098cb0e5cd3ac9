import type { ReactElement, ReactNode, Ref } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { PullToRefresh } from "app/components/screen/PullToRefresh";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import type { LoadState } from "app/core/LoadedValue";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

export type LoadedListProps<Item> = Omit<
  FlatListProps<Item>,
  "refreshControl" | "onRefresh" | "ListHeaderComponent" | "ListEmptyComponent" | "ListFooterComponent"
> & {
  ref?: Ref<FlatList<Item>>;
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
  ListEmptyComponent = emptyTx ? (
    <Text role="status" preset="regularTighter" tx={emptyTx} style={styles.empty} />
  ) : undefined,
  failedTx,
  ListHeaderComponent,
  children,
  ...list
}: LoadedListProps<Item>) => {
  const hasRows = Boolean(list.data?.length);
  const shownState = isOutdated && !hasRows ? "failed" : state;
  return (
    <FlatList
      {...list}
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

const styles = StyleSheet.create({
  empty: { padding: spacing.s, textAlign: "center" },
  spinner: { padding: spacing.s },
});
