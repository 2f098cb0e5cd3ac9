import type { ViewStyle } from "react-native";
import { spacing } from "app/core/theme/spacing";

/** The content of a list of cards. In a wide window they stay as narrow as can be read at a glance. */
export const cardColumn: ViewStyle = {
  gap: spacing.s,
  width: "100%",
  maxWidth: 600,
  alignSelf: "center",
  padding: spacing.s,
  paddingBottom: spacing.xl,
};
