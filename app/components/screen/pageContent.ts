import type { ViewStyle } from "react-native";
import { spacing } from "app/core/theme/spacing";

/** In a wide window, lines stay as short as can be read at a glance. */
export const column: ViewStyle = { width: "100%", maxWidth: 600, alignSelf: "center" };

/** For what stands side by side there. */
export const wideColumn: ViewStyle = { ...column, maxWidth: 1200 };

/** Of a page that shows one record. */
export const pageContent: ViewStyle = { ...column, gap: spacing.s, padding: spacing.s };
