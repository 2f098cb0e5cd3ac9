import type { ViewStyle } from "react-native";
import { spacing } from "app/core/theme/spacing";

/** Of a page that shows one record. */
export const pageContent: ViewStyle = {
  width: "100%",
  maxWidth: 600,
  alignSelf: "center",
  gap: spacing.s,
  paddingVertical: spacing.s,
  paddingHorizontal: spacing.ml,
};
