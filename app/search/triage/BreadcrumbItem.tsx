import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import type { TriageNode } from "app/search/triageApi";

type BreadcrumbItemProps = {
  item: TriageNode;
  index: number;
  handleBreadcrumbPress: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** An answer that has been given, and can be taken back. */
export const BreadcrumbItem = ({ item, index, handleBreadcrumbPress, containerStyle }: BreadcrumbItemProps) => (
  <View style={[styles.row, containerStyle]}>
    <Icon icon={Icons.CHECK_CIRCLE} size={26} />
    <Text preset="smallTighter" text={item.description} style={styles.description} />
    <Icon
      icon={Icons.CLOSE}
      size={16}
      style={styles.close}
      accessibilityLabel={translate("search.serviceTriage.changeAnswer", { answer: item.description })}
      onPress={() => handleBreadcrumbPress(index)}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.s,
    paddingTop: spacing.s,
    borderTopWidth: 1,
    borderTopColor: palette.lightPink,
  },
  description: { flex: 1 },
  close: { tintColor: "#B4B4B4" },
});
