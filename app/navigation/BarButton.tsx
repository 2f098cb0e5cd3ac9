import { StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { SHADOW_NORMAL } from "app/core/theme/shadows";

const ICON_SIZE = 24;
const DISC = 52;
const HALO = 66;

/** The raised button in the middle of the tab bar: booking a visit is what most patients come for. */
export const BarButton = () => (
  <View style={styles.halo}>
    <View style={styles.disc}>
      <Icon icon={Icons.STETHOSCOPE_TAB} size={ICON_SIZE} style={styles.icon} />
    </View>
  </View>
);

const circle = (size: number): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  alignItems: "center",
  justifyContent: "center",
});

const styles = StyleSheet.create({
  halo: { ...circle(HALO), position: "absolute", bottom: -2, backgroundColor: color.white },
  disc: {
    ...SHADOW_NORMAL,
    ...circle(DISC),
    shadowColor: palette.barButtonBrown,
    backgroundColor: palette.barButtonBrown,
  },
  icon: { tintColor: color.white },
});
