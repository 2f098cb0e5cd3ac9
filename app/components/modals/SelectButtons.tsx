import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Button } from "app/components/buttons/Button";
import { spacing } from "app/core/theme/spacing";

type SelectButtonsProps = {
  /** There is something to take over. */
  isReady: boolean;
  onCancel: () => void;
  onSelect: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The two ways out of a dialog that asks for days or hours. */
export const SelectButtons = ({ isReady, onCancel, onSelect, style }: SelectButtonsProps) => (
  <View style={[styles.row, style]}>
    <Button preset="neutral" tx="common.cancel" style={styles.half} onPress={onCancel} />
    <Button
      preset={isReady ? "neutralSelected" : "neutralDisabled"}
      tx="common.select"
      disabled={!isReady}
      style={styles.half}
      onPress={onSelect}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", columnGap: spacing.s },
  half: { flex: 1 },
});
