import type { ViewStyle } from "react-native";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { SHADOW_BIG } from "app/core/theme/shadows";

export const whiteCard: ViewStyle = { ...SHADOW_BIG, borderRadius: 12, backgroundColor: palette.white };

/** Stands at the foot of a list, which goes on above it: so the shadow falls upwards. */
export const footPanel: ViewStyle = {
  ...SHADOW_BIG,
  shadowOffset: { width: 0, height: -4 },
  shadowOpacity: 0.2,
  borderTopLeftRadius: rounding.s,
  borderTopRightRadius: rounding.s,
  backgroundColor: color.background,
};
