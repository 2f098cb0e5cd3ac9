import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";

/** Stands where something will be shown in a moment. */
export const Spinner = (look: Pick<ActivityIndicatorProps, "size" | "color" | "style">) => (
  <ActivityIndicator size="large" color={color.primary} accessibilityLabel={translate("overlays.loading")} {...look} />
);
