/*
 * Puts a success icon and a text in a row while `show` is true, and draws nothing at all
 * otherwise, so no gap is left above the list.
 */
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Announcement } from "app/components/texts/Announcement";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

/** Confirms above a list that another filter has been changed for it. */
export const ListItemFilterHeader = ({ show, text }: { show: boolean; text: string }) =>
  show ? (
    <View style={styles.row}>
      <Icon icon={Icons.SUCCESS} size={24} />
      <Announcement preset="smallTighter" text={text} style={styles.text} />
    </View>
  ) : null;

/**
 * `flex: 1` gives the text the width left by the icon, so a long one wraps beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs, paddingVertical: spacing.xxs },
  text: { flex: 1, color: color.success },
});
