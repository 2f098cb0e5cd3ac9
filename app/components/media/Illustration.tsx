import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import type { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";

type IllustrationProps = { icon: Icons; height: number };

/** Of the window's height. On small phones a picture must not push the form out of sight. */
const LARGEST_SHARE = 0.2;

export const Illustration = ({ icon, height }: IllustrationProps) => {
  const window = useWindowDimensions();
  return (
    <View style={styles.row}>
      <Icon icon={icon} style={{ width: "100%", height: Math.min(height, window.height * LARGEST_SHARE) }} />
    </View>
  );
};

const styles = StyleSheet.create({ row: { marginBottom: spacing.s } });
