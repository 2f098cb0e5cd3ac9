import { StyleSheet } from "react-native";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";

/** Of the pages that each show one visit. */
export const visitStyles = StyleSheet.create({
  content: {
    width: "100%",
    maxWidth: 600,
    alignSelf: "center",
    gap: spacing.s,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.ml,
  },
  strips: { borderRadius: rounding.xs, overflow: "hidden" },
});
