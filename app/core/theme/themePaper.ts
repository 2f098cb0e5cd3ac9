import { MD3LightTheme } from "react-native-paper";
import { palette } from "app/core/theme/palette";

/** The component kit draws its own controls in the app's brown. */
export const themePaper = {
  ...MD3LightTheme,
  dark: false,
  colors: {
    ...MD3LightTheme.colors,
    primary: palette.brown,
    text: palette.primaryBlack,
    /** The kit's own name for the colour of text. */
    onSurface: palette.primaryBlack,
  },
};
