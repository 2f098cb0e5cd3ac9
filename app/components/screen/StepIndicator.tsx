import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { SpokenAs } from "app/components/texts/SpokenAs";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { type TxKey, translate } from "app/core/translate";

type Step = {
  id: string | number;
  checked: boolean;
  tx: TxKey;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

type StepIndicatorProps = { steps: Step[]; showProgress?: boolean; style?: StyleProp<ViewStyle> };

/** How much of the line is covered, in per cent: up to the last step before the first open one. */
export const getProgress = (steps: Pick<Step, "checked">[]) => {
  const firstOpen = steps.findIndex(({ checked }) => !checked);
  const done = firstOpen === -1 ? steps.length : firstOpen;
  if (done <= 1) return 0;
  return ((done - 1) / (steps.length - 1)) * 100;
};

/** The longest word under a step, in letters of the usual size. */
const LABEL_WIDTH = 66;

/** The steps of a form in a row, with a check mark on those that have been reached. The last of these is being filled in. */
export const StepIndicator = ({ steps, showProgress = true, style }: StepIndicatorProps) => {
  const { width, fontScale } = useWindowDimensions();
  const hasRoom = width / steps.length >= LABEL_WIDTH * fontScale;
  const current = steps.findLast(({ checked }) => checked) ?? steps[0];
  const progress = showProgress ? getProgress(steps) : 0;
  const stateOf = (step: Step) => {
    if (step === current) return translate("content.currentStep");
    return step.checked && translate("content.stepDone");
  };
  return (
    <View style={style}>
      <View style={styles.line} />
      {progress > 0 && <View testID="progress" style={[styles.line, styles.progress, { width: `${progress}%` }]} />}
      <View style={styles.steps}>
        {steps.map((step) => (
          <SpokenAs
            key={step.id}
            // Forms have the same title on all their steps.
            level={step === current ? 1 : undefined}
            words={[translate(step.tx), stateOf(step)].filter(Boolean).join(", ")}
            style={[styles.step, step.style]}
            containerStyle={styles.narrow}
          >
            <View style={[styles.circle, step.checked && styles.checked]}>
              {step.checked && <Icon icon={Icons.CHECK_RED} size={12} style={styles.check} />}
            </View>
            {hasRoom && <Text preset="smallerMinus" tx={step.tx} style={[styles.label, step.textStyle]} />}
          </SpokenAs>
        ))}
      </View>
      {!hasRoom && (
        <Text
          aria-hidden
          preset="smallerMinus"
          text={translate(current?.tx).replace("\n", " ")}
          style={[styles.label, styles.onlyLabel]}
        />
      )}
    </View>
  );
};

const CIRCLE = 24;
const LABEL_GAP = 6;

const styles = StyleSheet.create({
  line: {
    position: "absolute",
    top: CIRCLE / 2,
    left: 0,
    width: "100%",
    height: 1,
    backgroundColor: palette.lighterGrey5,
  },
  progress: { backgroundColor: color.secondary },
  steps: { flexDirection: "row", justifyContent: "space-between" },
  narrow: { flexShrink: 1 },
  step: { alignItems: "center", rowGap: LABEL_GAP },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: palette.lighterGrey5,
  },
  checked: { backgroundColor: color.secondary },
  check: { tintColor: palette.white },
  label: { textAlign: "center" },
  onlyLabel: { marginTop: LABEL_GAP },
});
