import { type ReactNode, type Ref, useEffect, useState } from "react";
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { noOutline } from "app/components/fields/noOutline";
import { placeholderIn } from "app/components/fields/placeholderIn";
import { useInputRef } from "app/components/fields/useInputRef";
import { useSteadyCursor } from "app/components/fields/useSteadyCursor";
import { FloatingLabel } from "app/components/texts/FloatingLabel";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { translate } from "app/core/translate";
import { onAutofill } from "app/platform/autofill";
import { isIOS, isWeb } from "app/platform/flags";

type OutlinedInputProps = TextInputProps & {
  ref?: Ref<TextInputInstance>;
  height: number;
  /** Stands in the empty field, and on its outline as soon as there is something to read. */
  floatingLabel?: string;
  isError?: boolean;
  isRequired?: boolean;
  /** What stands under the field, and the id of the element that shows it. */
  message?: string;
  messageId?: string;
  isPassword?: boolean;
  outlineColor?: string;
  frameStyle?: StyleProp<ViewStyle>;
  /** Shown inside the outline, before and after the text. */
  start?: ReactNode;
  end?: ReactNode;
  /** Room kept below the text when the keyboard scrolls the field into view. */
  keyboardRoom?: number;
};

const END_WIDTH = 48;
/** Of the first line of a field with several. */
const LINE_HEIGHT = 52;
/** What a field grows by for letters of double size, so that a label of two lines still fits. */
const GROWTH = 28;

export const getGrowth = (fontScale: number) => GROWTH * Math.max(fontScale - 1, 0);

/** Nothing may change a password, and some browsers send what they check to their maker. */
const asTyped = { autoCapitalize: "none", autoCorrect: false, spellCheck: false } as const;

/** The outline that all text fields share, with the input in it. */
export const OutlinedInput = ({
  ref,
  height: usualHeight,
  floatingLabel,
  isError = false,
  isRequired = false,
  message,
  messageId,
  isPassword = false,
  outlineColor = palette.lightGrey,
  frameStyle,
  start,
  end,
  keyboardRoom = 0,
  placeholder,
  onChange,
  onFocus,
  onBlur,
  style,
  ...input
}: OutlinedInputProps) => {
  const [isFocused, setIsFocused] = useState(false);
  const [isAutofilled, setIsAutofilled] = useState(false);
  const inputRef = useInputRef(ref);
  const keepCursor = useSteadyCursor(inputRef, input.value);
  useEffect(() => onAutofill(inputRef.current, () => setIsAutofilled(true)), [inputRef]);

  const { fontScale } = useWindowDimensions();
  const growth = getGrowth(fontScale);
  // A browser can enlarge letters without a word to the page.
  const [labelHeight, setLabelHeight] = useState(0);
  // Most labels fit, and needn't have the field drawn again.
  const keepLabelHeight = (value: number) => setLabelHeight(value > usualHeight ? value : 0);
  const height = Math.max(usualHeight + growth, labelHeight);

  const isFloating = isFocused || isAutofilled || Boolean(input.value);
  const { multiline, returnKeyType } = input;
  const isProse = multiline || input.autoCapitalize === "sentences";
  const name = input.accessibilityLabel || floatingLabel || placeholder;
  // Of a hidden password TalkBack says the name by itself.
  const readValue = input.secureTextEntry ? undefined : input.value;
  const labelColor = isFocused ? palette.primaryBlack : palette.grey3;
  return (
    // The upper half of the label lies above the outline.
    <View style={floatingLabel ? { marginTop: spacing.xxs * fontScale } : undefined}>
      <View
        style={[
          styles.frame,
          isFocused && styles.focused,
          { height, borderColor: isError ? palette.brown : outlineColor },
          start ? styles.withStart : undefined,
          end ? styles.withEnd : undefined,
          frameStyle,
        ]}
      >
        {start}
        <TextInput
          underlineColorAndroid="transparent"
          {...{
            "aria-invalid": isError,
            "aria-required": isRequired,
            "aria-describedby": message ? messageId : undefined,
          }}
          // Phones know none of these.
          accessibilityHint={message || (isRequired ? translate("fields.isRequired") : undefined)}
          // An iPhone would change names and streets that it doesn't know.
          autoCorrect={isIOS ? isProse : undefined}
          // Stands above its number pads, which have no such key.
          inputAccessoryViewButtonLabel={
            returnKeyType && translate(returnKeyType === "next" ? "common.next" : "fields.done")
          }
          {...(isPassword && asTyped)}
          // Whoever has sent a mistake can mend it at once.
          blurOnSubmit={isWeb ? false : undefined}
          {...input}
          ref={inputRef}
          accessibilityLabel={name}
          {...placeholderIn(readValue, name, floatingLabel && !isFloating ? undefined : placeholder)}
          style={[
            styles.input,
            style,
            multiline
              ? [styles.multiline, floatingLabel ? styles.belowLabel : undefined]
              : { height: height + keyboardRoom, marginVertical: -keyboardRoom / 2 },
          ]}
          onChange={(event) => {
            keepCursor(event);
            onChange?.(event);
          }}
          onFocus={(event) => {
            onFocus?.(event);
            setIsFocused(true);
            setIsAutofilled(false);
          }}
          onBlur={(event) => {
            onBlur?.(event);
            setIsFocused(false);
          }}
        />
        {end}
      </View>
      {floatingLabel ? (
        <FloatingLabel
          text={floatingLabel}
          isFloating={isFloating}
          fieldHeight={multiline ? LINE_HEIGHT + growth : height}
          color={isError ? palette.brown : labelColor}
          endInset={end ? END_WIDTH : 0}
          onHeight={keepLabelHeight}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    flexDirection: "row",
    alignItems: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: rounding.xxs,
    paddingHorizontal: 1,
    backgroundColor: color.white,
  },
  /** The wider border takes the padding's place, so that the text stays where it is. */
  focused: { borderWidth: 2, paddingHorizontal: 0 },
  withStart: { paddingStart: 0 },
  withEnd: { paddingEnd: 0 },
  input: {
    flex: 1,
    alignSelf: "center",
    minWidth: 0,
    marginHorizontal: spacing.xs,
    padding: 0,
    fontFamily: typography.regular,
    // An iPhone enlarges the whole page when smaller letters are typed.
    fontSize: 16,
    color: palette.primaryBlack,
    textAlignVertical: "center",
    ...noOutline,
  },
  multiline: { alignSelf: "stretch", paddingTop: spacing.xxs, textAlignVertical: "top" },
  belowLabel: { paddingTop: spacing.s },
});
