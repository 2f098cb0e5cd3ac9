import type { ReactElement } from "react";
import { cardColumn } from "app/components/lists/cardColumn";
import { PagedListView, type PagedListViewProps } from "app/components/lists/PagedListView";
import type { TxKey } from "app/core/translate";

type PagedCardsProps<Item extends object> = Pick<PagedListViewProps<Item>, "list" | "keyExtractor"> & {
  /** Stays while the cards below change. */
  header?: ReactElement;
  renderCard: (item: Item) => ReactElement;
  /** Asks for the first page again. */
  onRefresh: () => Promise<unknown>;
  emptyTx: TxKey;
};

/** Records as cards, page after page. */
export const PagedCards = <Item extends { id: number }>({ header, renderCard, ...list }: PagedCardsProps<Item>) => (
  <PagedListView
    keyExtractor={({ id }) => String(id)}
    {...list}
    renderItem={({ item }) => renderCard(item)}
    ListHeaderComponent={header}
    contentContainerStyle={cardColumn}
  />
);
