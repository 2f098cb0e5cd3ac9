import type { ViewStyle } from "react-native";
import { spacing } from "app/core/theme/spacing";

/** In a wide window, lines stay as short as can be read at a glance. */
export const column: ViewStyle = { width: "100%", maxWidth: 600, alignSelf: "center" };

/** Of a page that shows one record. */
export const pageContent: ViewStyle = { ...column, gap: spacing.s, padding: spacing.s };
