import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";

/** Stands where something will be shown in a moment. */
export const Spinner = ({ size = "large", style }: Pick<ActivityIndicatorProps, "size" | "style">) => (
  <ActivityIndicator
    size={size}
    color={color.primary}
    accessibilityLabel={translate("overlays.loading")}
    style={style}
  />
);
