import type { ReactNode } from "react";
import { type ActivityIndicatorProps, StyleSheet, View } from "react-native";
import { type ButtonPreset, textPresets, viewPresets } from "app/components/buttons/buttonPresets";
import { CustomContent, type CustomContentProps } from "app/components/buttons/CustomContent";
import { CustomContentWithGoArrow } from "app/components/buttons/CustomContentWithGoArrow";
import { Touchable, type TouchableProps } from "app/components/buttons/Touchable";
import { Spinner } from "app/components/screen/Spinner";
import { getWords } from "app/components/texts/Text";
import { color } from "app/core/theme/color";

/** Brown, but for the buttons that are brown themselves. */
const spinnerColor = (name: ButtonPreset) =>
  viewPresets[name].backgroundColor === color.primary ? color.textWhite : color.primary;

export type ButtonProps = TouchableProps &
  CustomContentProps & {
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
    children ??
    (goArrow ? <CustomContentWithGoArrow {...label} goArrowColor={goArrowColor} /> : <CustomContent {...label} />);
  return (
    <Touchable
      words={getWords({ tx, text })}
      {...rest}
      aria-busy={isLoading || undefined}
      style={[viewPresets[name], style, goArrow && styles.stretched]}
    >
      {isLoading ? (
        <>
          <View style={styles.hidden}>{content}</View>
          <Spinner color={loadingColor ?? spinnerColor(name)} size={loadingSize} style={styles.spinner} />
        </>
      ) : (
        content
      )}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  // The content keeps its room while it is hidden, so that the button doesn't shrink to the spinner.
  hidden: { opacity: 0 },
  spinner: { position: "absolute", top: 0, bottom: 0, left: 0, right: 0 },
  stretched: { alignItems: "stretch" },
});
