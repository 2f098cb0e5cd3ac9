import { observer } from "mobx-react-lite";
import { cardColumn } from "app/components/lists/cardColumn";
import { LoadedList } from "app/components/lists/LoadedList";
import { Screen } from "app/components/screen/Screen";
import type { LoadState } from "app/core/LoadedValue";
import { goBack } from "app/core/navigation/navigationService";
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
        contentContainerStyle={cardColumn}
      />
    </Screen>
  );
});
