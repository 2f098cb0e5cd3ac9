import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { FilterBadge } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

export type SearchHint = Pick<FilterBadge, "id" | "title" | "subtitle" | "isSelected">;

type ListItemSearchHintProps<Hint extends SearchHint> = { item: Hint; onPress: (item: Hint) => void };

/** A facility in a list over a map. */
export const ListItemSearchHint = <Hint extends SearchHint>({ item, onPress }: ListItemSearchHintProps<Hint>) => (
  <Touchable style={styles.row} onPress={() => onPress(item)}>
    <View style={styles.texts}>
      <Text preset="regularTighter" text={item.title} />
      {Boolean(item.subtitle) && <Text preset="regularTighter" text={item.subtitle} style={styles.address} />}
    </View>
    {item.isSelected && (
      <Icon icon={Icons.CHECK} size={24} style={styles.check} accessibilityLabel={translate("content.chosen")} />
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: spacing.xs, paddingHorizontal: spacing.s },
  texts: { flex: 1 },
  address: { color: palette.grey3 },
  check: { tintColor: palette.black },
});
