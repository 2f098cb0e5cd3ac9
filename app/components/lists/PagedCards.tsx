import { NavigationContext } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { type ReactElement, type ReactNode, useCallback, useContext, useEffect } from "react";
import { cardColumn } from "app/components/lists/cardColumn";
import { cardsAtOnce } from "app/components/lists/cardsAtOnce";
import { PagedListView, type PagedListViewProps } from "app/components/lists/PagedListView";
import type { PagedList } from "app/core/PagedList";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { onAppStateChange } from "app/platform/appState";

type Refreshable = Pick<PagedList<object, never>, "refresh">;

type PagedCardsProps<Item extends object> = Pick<PagedListViewProps<Item>, "keyExtractor"> & {
  list: PagedListViewProps<Item>["list"] & Refreshable;
  /** Stays while the cards below change. */
  header?: ReactElement;
  renderCard: (item: Item) => ReactElement;
  /** Asks for the first page again. */
  onRefresh: () => Promise<unknown>;
  emptyTx: TxKey;
};

/** Who takes up the phone again, perhaps hours later, looks for what is new. */
const useRefreshOnReturn = (list: Refreshable) => {
  const navigation = useContext(NavigationContext);
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === "active" && navigation?.isFocused() !== false) list.refresh();
      }),
    [list, navigation],
  );
};

/** Records as cards, page after page. */
export const PagedCards = observer(function PagedCards({
  list,
  header,
  renderCard,
  ...rest
}: PagedCardsProps<{ id: number }>) {
  useRefreshOnReturn(list);
  const { isWebAndIsLargerScreen } = useStores().stores.layoutStore;
  return (
    <PagedListView
      {...cardsAtOnce}
      keyExtractor={({ id }) => String(id)}
      {...rest}
      list={list}
      renderItem={useCallback(({ item }: { item: { id: number } }) => renderCard(item), [renderCard])}
      ListHeaderComponent={header}
      isInTwoColumns={isWebAndIsLargerScreen}
      contentContainerStyle={cardColumn}
    />
  );
}) as <Item extends { id: number }>(props: PagedCardsProps<Item>) => ReactNode;
