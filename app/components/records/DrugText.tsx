import { StyleSheet, View } from "react-native";
import { LabelledText } from "app/components/texts/LabelledText";
import type { DrugPackages } from "app/core/entities/prescription";
import { spacing } from "app/core/theme/spacing";

/** Which drug it is, and how much of it. */
export const DrugText = ({ name, form, pack, lag }: DrugPackages) => (
  <View style={styles.lines}>
    <LabelledText labelTx="prescription.name" text={[name, form, pack].filter(Boolean).join(" ")} />
    {Boolean(lag) && <LabelledText labelTx="prescription.lag" text={String(lag)} />}
  </View>
);

const styles = StyleSheet.create({ lines: { gap: spacing.xxxs } });
