import { type ComponentType, type Ref, useId, useState } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { FieldMessage } from "app/components/fields/FieldMessage";
import { OutlinedInput } from "app/components/fields/OutlinedInput";
import { PasswordEye } from "app/components/fields/PasswordEye";
import { useInputRef } from "app/components/fields/useInputRef";
import { Text, type TextProps } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, type TxOptions, translate } from "app/core/translate";
import { isWeb } from "app/platform/flags";

type FieldStatus = "error" | "disabled";

type TextFieldAccessoryProps = {
  style: StyleProp<ViewStyle>;
  status?: FieldStatus;
  multiline?: boolean;
  editable: boolean;
};

export type TextFieldProps = Omit<TextInputProps, "style"> & {
  ref?: Ref<TextInputInstance>;
  /** The line above the frame. A field without it keeps its placeholder as its name, on the frame. */
  labelTx?: TxKey;
  labelTxOptions?: TxOptions;
  label?: string;
  LabelTextProps?: TextProps;
  placeholderTx?: TxKey;
  placeholderTxOptions?: TxOptions;
  helperTx?: TxKey;
  helperTxOptions?: TxOptions;
  helper?: string;
  HelperTextProps?: TextProps;
  errorTextPreset?: TextPreset;
  status?: FieldStatus;
  isRequired?: boolean;
  /** For passwords: hidden until the eye is pressed. */
  isSecure?: boolean;
  LeftAccessory?: ComponentType<TextFieldAccessoryProps>;
  RightAccessory?: ComponentType<TextFieldAccessoryProps>;
  fieldHeight?: number;
  /** Room below the field that the keyboard leaves free too, so that a message under it can be read. */
  keyboardAvoidingViewOffset?: number;
  multilineMinHeight?: number;
  /** False leaves the placeholder in the empty field only, for search boxes and chats. */
  withFloatingPlaceholder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inputWrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
};

/** The app's text entry. A press anywhere on it, its label and its message included, starts typing. */
export const TextField = ({
  ref,
  labelTx,
  labelTxOptions,
  label,
  LabelTextProps,
  placeholderTx,
  placeholderTxOptions,
  placeholder,
  helperTx,
  helperTxOptions,
  helper,
  HelperTextProps,
  errorTextPreset = "error",
  status,
  isRequired,
  isSecure = false,
  LeftAccessory,
  RightAccessory,
  fieldHeight = 52,
  keyboardAvoidingViewOffset = 60,
  multilineMinHeight = 112,
  withFloatingPlaceholder = true,
  containerStyle,
  inputWrapperStyle,
  editable = true,
  ...input
}: TextFieldProps) => {
  const inputRef = useInputRef(ref);
  const messageId = useId();
  const [isHidden, setIsHidden] = useState(isSecure);

  const { multiline } = input;
  const isDisabled = !editable || status === "disabled";
  const isError = status === "error";
  const labelText = translate(labelTx, labelTxOptions) || label;
  const placeholderText = translate(placeholderTx, placeholderTxOptions) || placeholder;
  const helperText = translate(helperTx, helperTxOptions) || helper;
  const isFloating = withFloatingPlaceholder && !labelText && !LeftAccessory && !multiline;
  const accessory = { status, multiline, editable: !isDisabled };

  const eye = (
    <PasswordEye
      isShown={!isHidden}
      size={isWeb ? 24 : 22}
      style={{ tintColor: isError ? palette.brown : palette.lightGrey }}
      onPress={() => setIsHidden(!isHidden)}
    />
  );
  const end = RightAccessory && <RightAccessory {...accessory} style={[styles.accessory, styles.atEnd]} />;

  return (
    <View
      style={[
        multiline ? { minHeight: multilineMinHeight } : undefined,
        styles.field,
        isDisabled && styles.disabled,
        containerStyle,
      ]}
      // A touchable element would be one more stop for the keyboard and take the focus from the input.
      onStartShouldSetResponder={() => !isDisabled}
      onResponderRelease={() => inputRef.current?.focus()}
    >
      {labelText ? (
        <Text preset="fieldLabel" {...LabelTextProps}>
          <Text preset="fieldLabelSmaller" style={styles.label} text={labelText} />
        </Text>
      ) : null}
      <OutlinedInput
        accessibilityLabel={labelText || placeholderText}
        {...input}
        ref={inputRef}
        height={multiline ? Math.max(fieldHeight, multilineMinHeight) : fieldHeight}
        keyboardRoom={keyboardAvoidingViewOffset}
        floatingLabel={isFloating ? placeholderText : undefined}
        placeholder={isFloating ? undefined : placeholderText}
        placeholderTextColor={palette.lightGrey}
        editable={!isDisabled}
        isError={isError}
        isRequired={isRequired}
        message={helperText}
        messageId={messageId}
        isPassword={isSecure}
        secureTextEntry={isHidden}
        frameStyle={inputWrapperStyle}
        start={LeftAccessory && <LeftAccessory {...accessory} style={[styles.accessory, styles.atStart]} />}
        end={isSecure ? eye : end}
      />
      <FieldMessage
        preset={errorTextPreset}
        {...HelperTextProps}
        id={messageId}
        text={helperText}
        style={[styles.helper, isError && styles.errorHelper]}
        textStyle={[isError ? styles.error : styles.label, HelperTextProps?.style]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  field: { marginBottom: spacing.l },
  disabled: { opacity: 0.5 },
  label: { color: palette.lightGrey },
  /** Hangs in the field's bottom margin. */
  helper: { flexDirection: "row", justifyContent: "flex-end", marginBottom: -22 },
  errorHelper: { justifyContent: "flex-start" },
  error: { color: palette.brown },
  accessory: { height: 40, justifyContent: "center", alignItems: "center" },
  atStart: { marginStart: spacing.xxs },
  atEnd: { marginEnd: spacing.xxs },
});
