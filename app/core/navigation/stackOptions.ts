import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";

/** Every screen draws its own header. */
export const stackOptions: NativeStackNavigationOptions = {
  title: translate("common.brandTitle"),
  headerShown: false,
  contentStyle: { backgroundColor: color.background },
};
