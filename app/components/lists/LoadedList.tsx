import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import type { LoadState } from "app/core/LoadedValue";
import { spacing } from "app/core/theme/spacing";

type LoadedListProps<Item> = FlatListProps<Item> & { state: LoadState; onRetry: () => unknown };

/** A list that says whether it is empty, on its way, or couldn't be loaded. */
export const LoadedList = <Item,>({ state, onRetry, refreshing, ...list }: LoadedListProps<Item>) => (
  <FlatList
    {...list}
    // Until there is something to refresh, the spinner in its place is enough.
    refreshing={Boolean(refreshing && list.data?.length)}
    ListEmptyComponent={
      <>
        {state === "loading" && <Spinner />}
        {state === "failed" && <FailedLoad onRetry={onRetry} />}
        {state === "ready" && <Text role="status" preset="description" tx="dashboard.noData" style={styles.empty} />}
      </>
    }
  />
);

const styles = StyleSheet.create({ empty: { padding: spacing.s, textAlign: "center" } });
