import { DefaultTheme, type Theme } from "@react-navigation/native";
import { palette } from "app/core/theme/palette";

export const themeNavigation: Theme = {
  ...DefaultTheme,
  dark: false,
  colors: { ...DefaultTheme.colors, primary: palette.brown, text: palette.primaryBlack },
};
