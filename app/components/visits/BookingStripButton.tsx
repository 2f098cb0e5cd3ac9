import { StyleSheet } from "react-native";
import { Button, type ButtonProps } from "app/components/buttons/Button";
import { fontSize } from "app/core/theme/fontSize";
import { spacing } from "app/core/theme/spacing";

/** What a strip asks to do next. It is read at a glance and pressed on the way to the doctor. */
export const BookingStripButton = ({ style, ...button }: Omit<ButtonProps, "preset" | "textStyle">) => (
  <Button {...button} preset="bookingSmallWhite" style={[styles.button, style]} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  button: { minWidth: 120, marginTop: 0, paddingVertical: spacing.xs },
  text: { fontSize: fontSize.small },
});
