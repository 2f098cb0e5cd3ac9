import type { ViewStyle } from "react-native";
import { pageContent } from "app/components/screen/pageContent";
import { spacing } from "app/core/theme/spacing";

/** The content of a list of cards. */
export const cardColumn: ViewStyle = { ...pageContent, paddingBottom: spacing.xl };
