import type { ReactNode } from "react";
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from "react-native";
import { type ButtonPreset, textPresets, viewPresets } from "app/components/buttonPresets";
import { Icon } from "app/components/Icon";
import { Text } from "app/components/Text";
import { usePressOnce } from "app/components/usePressOnce";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { metrics } from "app/core/theme/metrics";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type Label = { tx?: TxKey; text?: string; textStyle?: StyleProp<TextStyle> };

export type ButtonProps = Omit<TouchableOpacityProps, "onPress" | "style"> &
  Label & {
    children?: ReactNode;
    preset?: ButtonPreset;
    style?: StyleProp<ViewStyle>;
    goArrow?: boolean;
    goArrowColor?: string;
    isLoading?: boolean;
    loadingColor?: string;
    loadingSize?: ActivityIndicatorProps["size"];
    /**
     * Return the promise of what it starts: until that has ended, further presses do nothing. Any handler will do,
     * a form's `handleSubmit(save)` too, whatever kind of event it expects.
     */
    onPress?: (event: never) => unknown;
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
  loadingColor = color.primary,
  loadingSize = "small",
  onPress,
  disabled,
  ...rest
}: ButtonProps) => {
  const { press, isWorking } = usePressOnce(onPress);
  const name: ButtonPreset = preset in viewPresets ? preset : "primary";
  const label = { tx, text, textStyle: [textPresets[name], textStyle] };
  const content =
    children ?? (goArrow ? <LabelWithArrow {...label} arrowColor={goArrowColor} /> : <Label {...label} />);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ disabled: Boolean(disabled), busy: Boolean(isLoading) || isWorking }}
      activeOpacity={metrics.activeOpacity}
      {...rest}
      disabled={disabled}
      style={[viewPresets[name], style, goArrow && styles.stretched]}
      onPress={press}
    >
      {isLoading ? <ActivityIndicator color={loadingColor} size={loadingSize} /> : content}
    </TouchableOpacity>
  );
};

const Label = ({ tx, text, textStyle }: Label) => <Text tx={tx} text={text} style={textStyle} />;

const LabelWithArrow = ({ arrowColor = color.textWhite, ...label }: Label & { arrowColor?: string }) => (
  <View style={styles.row}>
    <Label {...label} />
    <Icon icon={Icons.RIGHT_ARROW} size={12} style={{ tintColor: arrowColor }} containerStyle={styles.arrow} />
  </View>
);

const styles = StyleSheet.create({
  stretched: { alignItems: "stretch" },
  row: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
  arrow: { position: "absolute", right: spacing.xs },
});
