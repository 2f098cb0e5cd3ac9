import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";

type StatusLineProps = {
  /** Marks the line. The words stay dark: few of the colours can be read. */
  color: string;
  /** In place of a dot. */
  icon?: Icons;
  text: string;
  isPast?: boolean;
  /** Follows the words in their line. */
  children?: ReactNode;
};

/** How a visit or its payment stands. */
export const StatusLine = ({ color, icon, text, isPast, children }: StatusLineProps) => (
  <View style={styles.row}>
    {icon ? (
      <Icon icon={icon} size={15} style={{ tintColor: color }} />
    ) : (
      <View style={[styles.dot, { backgroundColor: color }]} />
    )}
    <Text preset="smallTighter" style={[styles.text, isPast && styles.past]}>
      {text}
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  dot: { width: 10, height: 10, borderRadius: 5 },
  text: { flexShrink: 1 },
  past: { color: palette.grey3 },
});
