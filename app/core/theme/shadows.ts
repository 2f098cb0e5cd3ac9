import type { ViewStyle } from "react-native";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";

export const SHADOW_LIGHT: ViewStyle = {
  shadowColor: palette.black,
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.22,
  shadowRadius: 2.22,
  elevation: 3,
};

export const SHADOW_NORMAL: ViewStyle = {
  shadowColor: palette.black,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 3.84,
  elevation: 5,
};

/** The cards and boxes of the feature screens. */
export const SHADOW_BIG: ViewStyle = {
  shadowColor: palette.black,
  shadowOffset: { width: 0, height: 5 },
  shadowOpacity: 0.09,
  shadowRadius: 18,
  elevation: 18,
};

export const $selectModalWrapperShadow: ViewStyle = {
  shadowColor: color.primaryDarker,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 4,
  elevation: 5,
};
