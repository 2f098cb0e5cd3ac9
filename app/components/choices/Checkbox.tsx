import { type Ref, useId } from "react";
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon, type IconProps } from "app/components/media/Icon";
import { HiddenText } from "app/components/texts/HiddenText";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { openTextLink } from "app/platform/openTextLink";

export type CheckboxProps = {
  ref?: Ref<ViewInstance>;
  value?: boolean;
  /** Without it the box can't be pressed. */
  onToggle?: (value: boolean) => unknown;
  disabled?: boolean;
  tx?: TxKey;
  text?: string;
  textPreset?: TextPreset;
  /** A second, smaller line. */
  details?: string;
  multiline?: boolean;
  /** Shown under the text; a press opens it and leaves the box as it is. */
  link?: string;
  linkText?: string;
  circle?: boolean;
  /** "radio" for one of several answers that rule each other out. */
  accessibilityRole?: "checkbox" | "radio";
  isRequired?: boolean;
  isError?: boolean;
  /** For a box whose words stand elsewhere. */
  accessibilityLabel?: string;
  outlineStyle?: StyleProp<ViewStyle>;
  fillStyle?: IconProps["style"];
  textContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

const BOX_SIZE = 24;

export const Checkbox = ({
  ref,
  value = false,
  onToggle,
  disabled = false,
  tx,
  text,
  textPreset = "regularTighter",
  details,
  multiline = false,
  link,
  linkText = `(${translate("common.link")})`,
  circle = false,
  accessibilityRole = "checkbox",
  isRequired = false,
  isError = false,
  accessibilityLabel,
  outlineStyle,
  fillStyle,
  textContainerStyle,
  style,
}: CheckboxProps) => {
  const words = translate(tx) || text;
  const messageId = useId();
  const isRadio = accessibilityRole === "radio";
  const message = isError ? translate(isRadio ? "fields.chooseAnswer" : "fields.tickToGoOn") : undefined;
  const row = (
    <Touchable
      ref={ref}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel ?? (details ? `${words}, ${details}` : words)}
      accessibilityHint={message ?? (isRequired ? translate("fields.isRequired") : undefined)}
      {...{ "aria-describedby": message && messageId }}
      // Of a radio button both are said by its group.
      {...(!isRadio && { "aria-required": isRequired, "aria-invalid": isError })}
      aria-checked={value}
      disabled={!onToggle || disabled}
      hitSlop={TOUCH_MARGIN}
      style={[styles.row, style]}
      onPress={() => onToggle?.(!value)}
    >
      <View
        style={[styles.box, circle && styles.circle, value && styles.checked, outlineStyle, isError && styles.wrong]}
      >
        {value && <Icon icon={Icons.CHECK_RED} size={10} style={fillStyle} />}
      </View>
      {message && <HiddenText id={messageId} text={message} />}
      {words ? (
        <View style={[styles.words, textContainerStyle]}>
          <Text preset={textPreset} numberOfLines={multiline ? undefined : 1} text={words} />
          {details && <Text preset="small" text={details} style={styles.details} />}
        </View>
      ) : null}
    </Touchable>
  );
  if (!link) return row;
  return (
    <View>
      {row}
      <Text preset="linkSmallColored" style={styles.link} text={linkText} onPress={() => openTextLink(link)} />
    </View>
  );
};

const TOUCH_MARGIN = { top: 2, bottom: 2, left: 10, right: 10 };

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    maxWidth: "100%",
    paddingVertical: spacing.xxs,
  },
  box: {
    width: BOX_SIZE,
    height: BOX_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 5,
    borderColor: color.dim,
  },
  circle: { borderRadius: BOX_SIZE / 2 },
  checked: { borderColor: color.border },
  wrong: { borderColor: color.error },
  words: { flexShrink: 1, paddingLeft: spacing.xxs },
  details: { color: palette.grey3 },
  link: { alignSelf: "flex-start", marginTop: -spacing.xxs, marginLeft: BOX_SIZE + spacing.xxs },
});
