import { StyleSheet } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Text } from "app/components/texts/Text";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { whiteCard } from "app/core/theme/surfaces";
import { withoutLinks } from "app/home/board/textWithLinks";
import type { DashboardItem } from "app/home/DashboardItem";

type ListItemDashboardVerticalProps = { item: DashboardItem; onPressItem: (item: DashboardItem) => void };

/** A card of the home screen in the list of all. */
export const ListItemDashboardVertical = ({ item, onPressItem }: ListItemDashboardVerticalProps) => {
  const { title, subtitle, description, descriptionSecond, bottomText } = item;
  return (
    <Touchable style={styles.card} onPress={() => onPressItem(item)}>
      <Text preset="regularTighter" text={title} />
      {subtitle && <Text preset="smallBold" text={subtitle} style={styles.subtitle} />}
      {description && <Text preset="smallTighter" text={withoutLinks(description)} style={styles.grey} />}
      {descriptionSecond && <Text preset="smallTighter" text={descriptionSecond} style={styles.grey} />}
      {bottomText && <Text preset="smallerMinus" text={bottomText} style={styles.grey} />}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  card: { ...whiteCard, rowGap: spacing.xxs, padding: spacing.s },
  subtitle: { color: color.primary },
  grey: { color: palette.grey3 },
});
