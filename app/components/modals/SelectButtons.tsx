import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Button } from "app/components/buttons/Button";
import { useSharedWidth } from "app/components/modals/useSharedWidth";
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
  const sharedWidth = useSharedWidth();
  return (
    <View style={[styles.row, style]}>
      <Button preset="neutral" tx="common.cancel" style={sharedWidth} onPress={onCancel} />
      <Button
        preset={isReady ? "neutralSelected" : "neutralDisabled"}
        tx="common.select"
        disabled={!isReady}
        style={sharedWidth}
        onPress={onSelect}
      />
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: "row", flexWrap: "wrap", gap: spacing.s } });
