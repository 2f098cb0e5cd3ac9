import { compareStructural } from "mobx";
import { memo, useCallback, useRef } from "react";
import { StyleSheet, type ViewInstance } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { ListWithArrows } from "app/components/lists/ListWithArrows";
import { Text } from "app/components/texts/Text";
import type { LoadState } from "app/core/LoadedValue";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { BoardLoading } from "app/home/board/BoardLoading";
import { BoardTitle } from "app/home/board/BoardTitle";
import { ListItemDashboard } from "app/home/board/ListItemDashboard";
import type { DashboardItem } from "app/home/DashboardItem";
import { announce } from "app/platform/announce";
import { moveFocus } from "app/platform/moveFocus";

type ListDashboardProps = {
  titleTx: TxKey;
  items: DashboardItem[];
  state: LoadState;
  emptyListTx?: TxKey;
  onPressHeader: () => void;
  onRetry: () => unknown;
  onPressItem: (item: DashboardItem) => void;
  onPressButton?: (item: DashboardItem) => void;
  onPressClose: (id: string) => void;
};

const USUAL_HEIGHT = 400;

/** A row of cards, without those that the patient has closed. It is drawn anew only for other cards. */
export const ListDashboard = memo(function ListDashboard({
  titleTx,
  onPressHeader,
  onPressClose,
  ...cards
}: ListDashboardProps) {
  const title = useRef<ViewInstance>(null);
  const close = useCallback(
    (id: string) => {
      onPressClose(id);
      // The button that had the focus goes with its card.
      moveFocus(title.current);
      announce(translate("dashboard.itemClosed"));
    },
    [onPressClose],
  );
  return (
    <>
      <BoardTitle ref={title} tx={titleTx} onPress={onPressHeader} />
      <Cards {...cards} onPressClose={close} />
    </>
  );
}, compareStructural);

const Cards = ({
  items,
  state,
  emptyListTx = "dashboard.noData",
  onRetry,
  ...presses
}: Omit<ListDashboardProps, "titleTx" | "onPressHeader">) => {
  if (state === "loading") return <BoardLoading height={USUAL_HEIGHT} />;
  const shown = items.filter(({ closed }) => !closed);
  if (shown.length === 0) {
    if (state === "failed") return <FailedLoad style={styles.notice} onRetry={onRetry} />;
    return <Text preset="description" tx={emptyListTx} style={styles.notice} />;
  }
  return (
    <ListWithArrows
      data={shown}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ListItemDashboard item={item} {...presses} />}
      flatListStyle={styles.cards}
    />
  );
};

const styles = StyleSheet.create({
  cards: { paddingHorizontal: spacing.s, paddingTop: spacing.xxs, paddingBottom: spacing.xl },
  notice: { paddingHorizontal: spacing.s, paddingBottom: spacing.xl },
});
