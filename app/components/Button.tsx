import type { ReactNode } from "react";
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from "react-native";
import { type ButtonPreset, textPresets, viewPresets } from "app/components/buttonPresets";
import { Icon } from "app/components/Icon";
import { Text } from "app/components/Text";
import { Touchable, type TouchableProps } from "app/components/Touchable";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

/** Brown, but for the buttons that are brown themselves. */
const spinnerColor = (name: ButtonPreset) =>
  viewPresets[name].backgroundColor === color.primary ? color.textWhite : color.primary;

type Label = { tx?: TxKey; text?: string; textStyle?: StyleProp<TextStyle> };

export type ButtonProps = TouchableProps &
  Label & {
    children?: ReactNode;
    preset?: ButtonPreset;
    goArrow?: boolean;
    goArrowColor?: string;
    isLoading?: boolean;
    loadingColor?: string;
    loadingSize?: ActivityIndicatorProps["size"];
  };

/** The app's one push button. */
export const Button = ({
  tx,
  text,
  children,
  preset = "primary",
  style,
  textStyle,
  goArrow,
  goArrowColor,
  isLoading,
  loadingColor,
  loadingSize = "small",
  ...rest
}: ButtonProps) => {
  const name: ButtonPreset = preset in viewPresets ? preset : "primary";
  const label = { tx, text, textStyle: [textPresets[name], textStyle] };
  const content =
    children ?? (goArrow ? <LabelWithArrow {...label} arrowColor={goArrowColor} /> : <Label {...label} />);
  return (
    <Touchable
      {...rest}
      aria-busy={isLoading || undefined}
      style={[viewPresets[name], style, goArrow && styles.stretched]}
    >
      {isLoading ? (
        <>
          <View style={styles.hidden}>{content}</View>
          <ActivityIndicator
            accessibilityLabel={translate("overlays.loading")}
            color={loadingColor ?? spinnerColor(name)}
            size={loadingSize}
            style={styles.spinner}
          />
        </>
      ) : (
        content
      )}
    </Touchable>
  );
};

const Label = ({ tx, text, textStyle }: Label) => <Text tx={tx} text={text} style={textStyle} />;

const LabelWithArrow = ({ arrowColor = color.textWhite, ...label }: Label & { arrowColor?: string }) => (
  <View style={styles.row}>
    <View style={styles.besideArrow}>
      <Label {...label} />
    </View>
    <Icon icon={Icons.RIGHT_ARROW} size={12} style={{ tintColor: arrowColor }} containerStyle={styles.arrow} />
  </View>
);

const styles = StyleSheet.create({
  // The content keeps its room while it is hidden, so that the button doesn't shrink to the spinner.
  hidden: { opacity: 0 },
  spinner: { position: "absolute", top: 0, bottom: 0, left: 0, right: 0 },
  stretched: { alignItems: "stretch" },
  row: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
  // Equal on both sides, so that the label stays in the middle of the button.
  besideArrow: { flexShrink: 1, marginHorizontal: spacing.s },
  arrow: { position: "absolute", right: spacing.xs },
});
