import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { SpokenAs } from "app/components/texts/SpokenAs";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { TestResultStatus } from "app/records/results/TestResultRecord";

type Step = { tx: TxKey; icon?: Icons; markColor?: string };

const { ORDERED, DONE, CANCELED, NONE } = TestResultStatus;

const LAST_STEPS: Partial<Record<TestResultStatus, Step>> = {
  [ORDERED]: { tx: "testResults.ready" },
  [DONE]: { tx: "testResults.ready", icon: Icons.CHECK_CIRCLE, markColor: color.success },
  [CANCELED]: { tx: "testResults.canceled", icon: Icons.CLOSE, markColor: color.error },
};

/** How far a test has come: the step that it has reached stands out. */
export const TestResultStatusInfo = ({ status }: { status: TestResultStatus }) => {
  if (status === NONE) return <Text preset="regularGrey" tx="error.noData" style={styles.capitals} />;
  const lastStep = LAST_STEPS[status];
  return (
    <SpokenAs words={translate(lastStep?.icon ? lastStep.tx : "testResults.ordered")} style={styles.line}>
      <StepText
        tx="testResults.ordered"
        {...(status === ORDERED && { icon: Icons.CHECK_CIRCLE, markColor: palette.orange })}
      />
      {lastStep && (
        <>
          <Icon icon={Icons.RIGHT_ARROW} size={12} style={styles.arrow} />
          <StepText {...lastStep} />
        </>
      )}
    </SpokenAs>
  );
};

/** The colour marks the icon. The words stay dark: few of the colours can be read. */
const StepText = ({ tx, icon, markColor }: Step) => (
  <View style={styles.step}>
    {icon && <Icon icon={icon} size={18} style={{ tintColor: markColor }} />}
    <Text preset={icon ? "smallBold" : "smallGray"} tx={tx} style={styles.capitals} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.xs },
  step: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxxs },
  arrow: { tintColor: palette.grey3 },
  capitals: { textTransform: "uppercase" },
});
