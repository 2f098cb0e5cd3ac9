import { StyleSheet, View } from "react-native";
import { CustomContent, type CustomContentProps } from "app/components/buttons/CustomContent";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

type CustomContentWithGoArrowProps = CustomContentProps & { goArrowColor?: string };

/** A button's label in the middle, and an arrow at the end that says it leads on. */
export const CustomContentWithGoArrow = ({
  goArrowColor = color.textWhite,
  ...label
}: CustomContentWithGoArrowProps) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <CustomContent {...label} />
    </View>
    <Icon icon={Icons.RIGHT_ARROW} size={12} style={{ tintColor: goArrowColor }} containerStyle={styles.arrow} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
  // Equal on both sides, so that it stays in the middle of the button.
  label: { flexShrink: 1, marginHorizontal: spacing.s },
  arrow: { position: "absolute", right: spacing.xs },
});
