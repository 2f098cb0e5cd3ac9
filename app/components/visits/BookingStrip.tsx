import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { spacing } from "app/core/theme/spacing";

/** A coloured strip across a card, above what the card is about. */
export const BookingStrip = ({ color, children }: { color: string; children: ReactNode }) => (
  <View style={[styles.strip, { backgroundColor: color }]}>{children}</View>
);

const styles = StyleSheet.create({
  strip: { alignItems: "center", gap: spacing.xxs, paddingVertical: spacing.xxs, paddingHorizontal: spacing.s },
});
