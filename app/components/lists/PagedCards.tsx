import { observer } from "mobx-react-lite";
import { type ReactElement, type ReactNode, useCallback } from "react";
import { cardColumn } from "app/components/lists/cardColumn";
import { cardsAtOnce } from "app/components/lists/cardsAtOnce";
import { MissingProfile } from "app/components/lists/MissingProfile";
import { PagedListView, type PagedListViewProps } from "app/components/lists/PagedListView";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";

type PagedCardsProps<Item extends object> = Pick<PagedListViewProps<Item>, "keyExtractor" | "list"> & {
  /** Stays while the cards below change. */
  header?: ReactElement;
  renderCard: (item: Item) => ReactElement;
  /** Asks for the first page again. */
  onRefresh: () => Promise<unknown>;
  emptyTx: TxKey;
};

/** Records as cards, page after page. */
export const PagedCards = observer(function PagedCards({
  list,
  header,
  renderCard,
  ...rest
}: PagedCardsProps<{ id: number }>) {
  const { authStore, layoutStore } = useStores().stores;
  const { isWebAndIsLargerScreen } = layoutStore;
  const isPatientUnknown = authStore.token !== "" && !authStore.areRightsKnown;
  return (
    <PagedListView
      {...cardsAtOnce}
      keyExtractor={({ id }) => String(id)}
      {...rest}
      list={list}
      renderItem={useCallback(({ item }: { item: { id: number } }) => renderCard(item), [renderCard])}
      ListHeaderComponent={header}
      // Who hasn't proved who they are is given none, which only the profile tells.
      ListEmptyComponent={isPatientUnknown ? <MissingProfile /> : undefined}
      isInTwoColumns={isWebAndIsLargerScreen}
      contentContainerStyle={cardColumn}
    />
  );
}) as <Item extends { id: number }>(props: PagedCardsProps<Item>) => ReactNode;
