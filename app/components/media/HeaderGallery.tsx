import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { isIOS } from "app/platform/flags";

type HeaderGalleryProps = { hideGallery: () => void; onSave?: () => unknown; style?: StyleProp<ViewStyle> };

export const HEADER_HEIGHT = 56;

/** The gallery's black bar with the way back and, where it is possible, a way to keep the picture. */
export const HeaderGallery = ({ hideGallery, onSave, style }: HeaderGalleryProps) => (
  <View style={[styles.bar, style]}>
    <Icon icon={Icons.BACK} size={20} style={styles.icon} onPress={hideGallery} />
    {onSave && (
      <Icon icon={isIOS ? Icons.SHARE : Icons.DOWNLOAD_ARROW} size={20} style={styles.icon} onPress={onSave} />
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-between",
    height: HEADER_HEIGHT,
    paddingHorizontal: spacing.s,
    paddingBottom: spacing.s,
    backgroundColor: "black",
  },
  icon: { tintColor: palette.white },
});
