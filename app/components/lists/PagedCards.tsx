import { observer } from "mobx-react-lite";
import { type ReactElement, useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import type { PagedList } from "app/core/PagedList";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type ListState<Item extends object> = Pick<
  PagedList<Item, unknown>,
  "items" | "isReady" | "isLoading" | "isOutdated" | "error" | "loadMore" | "tryAgain"
>;

type PagedCardsProps<Item extends object> = {
  list: ListState<Item>;
  /** Stays while the cards below change. */
  header?: ReactElement;
  renderCard: (item: Item) => ReactElement;
  /** Asks for the first page again. */
  onRefresh: () => Promise<unknown>;
  emptyTx: TxKey;
};

/** Records as cards, page after page. It says whether there are none, more on their way, or some that didn't come. */
export const PagedCards = observer(function PagedCards<Item extends { id: number }>({
  list,
  header,
  renderCard,
  onRefresh,
  emptyTx,
}: PagedCardsProps<Item>) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    await onRefresh();
    setIsRefreshing(false);
  };
  const { items, isReady, isLoading, isOutdated, error, loadMore, tryAgain } = list;
  const hasFailed = error !== undefined;
  return (
    <FlatList
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderCard(item)}
      ListHeaderComponent={
        <>
          {header}
          {isOutdated && <FailedLoad tx="search.refreshFailed" onRetry={tryAgain} />}
        </>
      }
      ListEmptyComponent={
        isReady ? <Text role="status" preset="description" tx={emptyTx} style={styles.empty} /> : undefined
      }
      ListFooterComponent={
        <>
          {hasFailed && !isOutdated && <FailedLoad onRetry={tryAgain} />}
          {isLoading && !isRefreshing && <Spinner />}
        </>
      }
      // After a failure only the patient asks again.
      onEndReached={hasFailed ? undefined : () => loadMore()}
      refreshing={isRefreshing}
      onRefresh={refresh}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  content: {
    gap: spacing.s,
    width: "100%",
    maxWidth: 600,
    alignSelf: "center",
    padding: spacing.s,
    paddingBottom: spacing.xl,
  },
  empty: { textAlign: "center" },
});
