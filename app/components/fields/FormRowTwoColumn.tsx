import { useState } from "react";
import { useFormContext } from "react-hook-form";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { TextFieldForm, type TextFieldFormProps } from "app/components/fields/TextFieldForm";

export type FormRowTwoColumnProps = Omit<TextFieldFormProps, "isCorrect"> & {
  rowStyle?: StyleProp<ViewStyle>;
  /** With the icon mode "correctFail": a tick shows while it holds for the typed text. */
  correctRuleFunction?: (text: string) => boolean;
  /** The field to which the keyboard's return key leads on. */
  next?: string;
};

/** One row of a form. */
export const FormRowTwoColumn = ({
  rowStyle,
  correctRuleFunction,
  autoCapitalize = "none",
  returnKeyType = "next",
  iconMode = "none",
  next,
  ...field
}: FormRowTwoColumnProps) => {
  const form = useFormContext();
  const [isCorrect, setIsCorrect] = useState(false);
  return (
    <View style={[styles.row, rowStyle]}>
      <TextFieldForm
        autoCapitalize={autoCapitalize}
        returnKeyType={returnKeyType}
        iconMode={iconMode}
        isCorrect={isCorrect}
        extraOnChange={(text) => {
          if (iconMode === "correctFail" && correctRuleFunction) setIsCorrect(correctRuleFunction(text));
        }}
        {...(next && { submitBehavior: "submit", onSubmitEditing: () => form.setFocus(next) })}
        {...field}
      />
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
