import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

type ActionButtonsProps = {
  isWideScreen: boolean;
  loading: boolean;
  onPressSchedule: () => unknown;
  onPressSkip: () => void;
};

export const ActionButtons = ({ isWideScreen, loading, onPressSchedule, onPressSkip }: ActionButtonsProps) => (
  <View style={styles.buttons}>
    <Button
      preset={isWideScreen ? "smallSecondary" : "secondary"}
      tx="occupationalMedicine.referralSummary.scheduleOccupationalExam"
      disabled={loading}
      isLoading={loading}
      loadingColor={color.primary}
      loadingSize={22}
      style={isWideScreen ? styles.small : styles.large}
      onPress={onPressSchedule}
    />
    <Button
      preset={isWideScreen ? "smallSecondaryBorder" : "secondaryBorder"}
      tx="occupationalMedicine.referralSummary.skipOccupationalExam"
      disabled={loading}
      style={isWideScreen && styles.small}
      onPress={onPressSkip}
    />
  </View>
);

const styles = StyleSheet.create({
  buttons: { gap: spacing.xs },
  small: { minHeight: 37 },
  large: { minHeight: 54 },
});
