import type { ReactElement } from "react";
import { FlatList, type ListRenderItem, StyleSheet } from "react-native";
import { MoreBelow } from "app/components/lists/MoreBelow";
import { Separator } from "app/components/screen/Separator";
import { palette } from "app/core/theme/palette";
import { choicesRole } from "app/platform/choicesRole";

type ChoiceListProps<Item> = {
  list: readonly Item[];
  keyOf: (item: Item) => number | string;
  renderItem: ListRenderItem<Item>;
  /** What the rows show besides their items, such as the current choice. */
  extraData?: unknown;
  /** Scrolls with the rows. */
  header?: ReactElement;
};

const Line = () => <Separator color={palette.lighterGrey} />;

/** As tall as its rows, as long as there is room for them; a long list is drawn as it is scrolled. */
export const ChoiceList = <Item,>({ list, keyOf, renderItem, extraData, header }: ChoiceListProps<Item>) => (
  <MoreBelow>
    <FlatList
      accessibilityRole={choicesRole}
      data={list}
      extraData={extraData}
      keyExtractor={(item) => String(keyOf(item))}
      renderItem={renderItem}
      ListHeaderComponent={header}
      ItemSeparatorComponent={Line}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    />
  </MoreBelow>
);

const styles = StyleSheet.create({ list: { flexGrow: 0 } });
