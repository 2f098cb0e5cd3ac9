import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Text } from "app/components/texts/Text";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { type TestResultParameter, TestResultParameterNorm } from "app/records/results/TestResultRecord";

/** Not everybody can tell red from black. */
const DEVIATIONS: Partial<Record<TestResultParameterNorm, { sign: string; tx: TxKey }>> = {
  [TestResultParameterNorm.HIGH]: { sign: "↑", tx: "testResults.aboveNorm" },
  [TestResultParameterNorm.LOW]: { sign: "↓", tx: "testResults.belowNorm" },
};

/** A narrower table puts the name above its values. */
const LEAST_WIDTH = 340;

export const ParameterTable = ({ parameters }: { parameters: TestResultParameter[] }) => {
  const { width, fontScale } = useWindowDimensions();
  const nameStyle = width < LEAST_WIDTH * fontScale ? styles.nameAbove : styles.name;
  return (
    <View>
      <View style={styles.row}>
        <Text preset="smallTighter" tx="testResults.testName" style={[styles.title, nameStyle]} />
        <Text preset="smallTighter" tx="testResults.testResult" style={[styles.title, styles.value]} />
        <Text preset="smallTighter" tx="testResults.normRange" style={[styles.title, styles.reference]} />
      </View>
      {parameters.map((parameter) => (
        <ParameterRow key={parameter.name} parameter={parameter} nameStyle={nameStyle} />
      ))}
    </View>
  );
};

type ParameterRowProps = { parameter: TestResultParameter; nameStyle: object };

const ParameterRow = ({ parameter, nameStyle }: ParameterRowProps) => {
  const { modalStore } = useStores().stores;
  const { name, value, unit, reference, norm, description } = parameter;
  const deviation = norm && DEVIATIONS[norm];
  const measured = [value, unit].join(" ").trim();
  const explain = () =>
    modalStore.openAlert({
      title: name,
      description,
      buttons: [{ title: translate("alerts.ok") }],
    });
  return (
    <Touchable
      disabled={!description}
      // In the order of what can be seen, by which people who speak to their device call it.
      accessibilityLabel={[
        name,
        measured,
        reference && `${reference} (${translate("testResults.normRange")})`,
        deviation && translate(deviation.tx),
      ]
        .filter(Boolean)
        .join(", ")}
      style={[styles.row, styles.rule]}
      onPress={explain}
    >
      <Text preset="smallTighter" text={name} style={nameStyle} />
      <Text
        preset="smallTighter"
        text={deviation ? `${measured} ${deviation.sign}` : measured}
        style={[styles.value, deviation && styles.deviation]}
      />
      <Text preset="smallTighter" text={reference} style={styles.reference} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: spacing.xxs, paddingVertical: spacing.xs },
  rule: { borderTopWidth: 1, borderTopColor: palette.lightPink },
  title: { color: palette.grey3 },
  name: { width: "40%" },
  nameAbove: { width: "100%" },
  value: { flex: 1 },
  deviation: { color: color.error },
  reference: { flex: 1, textAlign: "right" },
});
