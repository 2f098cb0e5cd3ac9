import { NavigationContext } from "@react-navigation/native";
import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { type Ref, type RefObject, useContext, useEffect, useId, useState } from "react";
import { type FieldValues, type UseControllerProps, useController, useFormContext } from "react-hook-form";
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewInstance,
  type ViewStyle,
} from "react-native";
import { FieldButton } from "app/components/fields/FieldButton";
import { FieldMessage } from "app/components/fields/FieldMessage";
import { OutlinedInput } from "app/components/fields/OutlinedInput";
import { PasswordEye } from "app/components/fields/PasswordEye";
import { useInputRef } from "app/components/fields/useInputRef";
import { useShownFault } from "app/components/fields/useShownFault";
import { Icon } from "app/components/media/Icon";
import type { TextPreset } from "app/components/texts/textPresets";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

export type TextFieldFormProps = Omit<
  TextInputProps,
  "style" | "value" | "defaultValue" | "onChangeText" | "editable"
> & {
  /** The field of the surrounding form. */
  name?: string;
  rules?: UseControllerProps<FieldValues>["rules"];
  defaultValue?: unknown;
  labelTx?: TxKey;
  label?: string;
  placeholderTx?: TxKey;
  iconMode?: "password" | "correctFail" | "clear" | "none";
  /** Shows the tick of "correctFail". */
  isCorrect?: boolean;
  onClearPress?: () => void;
  /** The form holds an {id, name} record, which is chosen and not typed. */
  isComplexValue?: boolean;
  /** What opens the choice. */
  pressed?: RefObject<ViewInstance | null>;
  disabled?: boolean;
  disabledColor?: string;
  inputColor?: string;
  inputStyle?: StyleProp<TextStyle>;
  /** The id of what tells its faults in place of the line under it. */
  faultsId?: string;
  errorTextPreset?: TextPreset;
  extraOnChange?: (text: string) => void;
  extraOnBlur?: () => void;
  forwardedRef?: Ref<TextInputInstance>;
  style?: StyleProp<ViewStyle>;
};

const HEIGHT = 56;
const HIDE_PASSWORD_DELAY = 1000;

class LocalStore {
  showPassword = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setShowPassword(value: boolean) {
    this.showPassword = value;
  }
}

/** A password left readable is hidden again when its screen is left, once the new screen covers it. */
const useHideOnLeaving = (local: LocalStore) => {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (!navigation) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopListening = navigation.addListener("blur", () => {
      timer = setTimeout(() => local.setShowPassword(false), HIDE_PASSWORD_DELAY);
    });
    return () => {
      stopListening();
      clearTimeout(timer);
    };
  }, [navigation, local]);
};

/** An outlined field of the surrounding form, with its name on the outline. */
export const TextFieldForm = ({ name, ...rest }: TextFieldFormProps) => {
  const form = useFormContext();
  return form && name ? <FieldOfForm {...rest} name={name} /> : null;
};

const FieldOfForm = observer(function FieldOfForm({
  name,
  rules,
  defaultValue,
  labelTx,
  label,
  placeholderTx,
  placeholder,
  iconMode = "none",
  isCorrect = false,
  onClearPress,
  isComplexValue = false,
  pressed,
  disabled = false,
  disabledColor = color.dim,
  inputColor = palette.lightGrey,
  inputStyle,
  faultsId,
  errorTextPreset = "error",
  extraOnChange,
  extraOnBlur,
  forwardedRef,
  style,
  onBlur,
  ...input
}: TextFieldFormProps & { name: string }) {
  const { field, fieldState } = useController({ name, rules, defaultValue });
  const { error } = fieldState;
  const messageId = useId();
  const [local] = useState(() => new LocalStore());
  const ref = useInputRef(forwardedRef, isComplexValue ? undefined : field.ref);
  useShownFault(isComplexValue ? field.ref : undefined, pressed);
  useHideOnLeaving(local);

  const isPassword = iconMode === "password";
  const value = isComplexValue ? field.value?.name : field.value;
  const icons = {
    password: (
      <PasswordEye
        isShown={local.showPassword}
        size={25}
        testID="passwordEyeIcon"
        onPress={() => local.setShowPassword(!local.showPassword)}
      />
    ),
    correctFail: isCorrect && (
      <Icon
        icon={Icons.CHECK_CIRCLE}
        size={25}
        containerStyle={styles.tick}
        accessibilityLabel={translate("fields.isCorrect")}
      />
    ),
    clear: <FieldButton icon={Icons.CLOSE} size={16} labelTx="fields.clear" onPress={onClearPress} />,
    none: null,
  };

  return (
    <View style={[styles.field, style]}>
      <OutlinedInput
        {...input}
        ref={ref}
        isPassword={isPassword}
        height={HEIGHT}
        frameStyle={styles.frame}
        floatingLabel={translate(labelTx) || label}
        placeholder={translate(placeholderTx) || placeholder}
        placeholderTextColor={palette.lighterGrey}
        outlineColor={disabled ? color.dim : inputColor}
        selectionColor={inputColor}
        isError={Boolean(error)}
        isRequired={Boolean(rules?.required)}
        message={error?.message}
        messageId={faultsId ?? messageId}
        editable={!isComplexValue && !disabled}
        secureTextEntry={isPassword && !local.showPassword}
        style={[{ color: disabled ? disabledColor : color.text }, inputStyle]}
        end={icons[iconMode] || undefined}
        value={value ?? ""}
        onChangeText={(text) => {
          field.onChange(text);
          extraOnChange?.(text);
        }}
        onBlur={(event) => {
          field.onBlur();
          onBlur?.(event);
          extraOnBlur?.();
        }}
      />
      {!faultsId && <FieldMessage id={messageId} preset={errorTextPreset} text={error?.message} />}
    </View>
  );
});

const styles = StyleSheet.create({
  field: { flex: 1, paddingVertical: spacing.xxxs },
  frame: { borderRadius: 14 },
  tick: { width: 46, alignItems: "center" },
});
