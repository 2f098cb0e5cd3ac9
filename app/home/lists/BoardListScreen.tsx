import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { LoadedList } from "app/components/lists/LoadedList";
import { Screen } from "app/components/screen/Screen";
import type { LoadState } from "app/core/LoadedValue";
import { goBack } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";
import type { DashboardItem } from "app/home/DashboardItem";
import { ListItemDashboardVertical } from "app/home/lists/ListItemDashboardVertical";

type BoardListScreenProps = {
  titleTx: TxKey;
  items: DashboardItem[];
  state: LoadState;
  onRetry: () => unknown;
  onRefresh?: () => unknown;
};

/** All cards of one kind, the closed ones too. */
export const BoardListScreen = observer(function BoardListScreen({ titleTx, items, ...list }: BoardListScreenProps) {
  const { onPressItemFromDetailsList } = useStores().stores.dashboardStore;
  return (
    <Screen preset="fixed" unsafe headerOptions={{ headerTx: titleTx, fixed: true, onLeftPress: goBack }}>
      <LoadedList
        {...list}
        data={items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ListItemDashboardVertical item={item} onPressItem={onPressItemFromDetailsList} />}
        contentContainerStyle={styles.cards}
      />
    </Screen>
  );
});

const styles = StyleSheet.create({ cards: { gap: spacing.s, padding: spacing.s, paddingBottom: spacing.xl } });
