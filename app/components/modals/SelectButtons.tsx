import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import { Button } from "app/components/buttons/Button";
import { LEAST_WIDTH } from "app/components/modals/AlertButtons";
import { spacing } from "app/core/theme/spacing";

type SelectButtonsProps = {
  /** There is something to take over. */
  isReady: boolean;
  onCancel: () => void;
  onSelect: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The two ways out of a dialog that asks for days or hours. */
export const SelectButtons = ({ isReady, onCancel, onSelect, style }: SelectButtonsProps) => {
  const { fontScale } = useWindowDimensions();
  const half = [styles.half, { flexBasis: LEAST_WIDTH * fontScale }];
  return (
    <View style={[styles.row, style]}>
      <Button preset="neutral" tx="common.cancel" style={half} onPress={onCancel} />
      <Button
        preset={isReady ? "neutralSelected" : "neutralDisabled"}
        tx="common.select"
        disabled={!isReady}
        style={half}
        onPress={onSelect}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: spacing.s },
  half: { flexGrow: 1, flexShrink: 1 },
});
