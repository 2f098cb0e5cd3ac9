import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { TextFieldForm, type TextFieldFormProps } from "app/components/fields/TextFieldForm";

export type FormRowTwoColumnProps = Omit<TextFieldFormProps, "isCorrect"> & {
  rowStyle?: StyleProp<ViewStyle>;
  /** With the icon mode "correctFail": a tick shows while it holds for the typed text. */
  correctRuleFunction?: (text: string) => boolean;
};

class LocalStore {
  isCorrect = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setIsCorrect(value: boolean) {
    this.isCorrect = value;
  }
}

/** One row of a form. */
export const FormRowTwoColumn = observer(function FormRowTwoColumn({
  rowStyle,
  correctRuleFunction,
  autoCapitalize = "none",
  returnKeyType = "next",
  iconMode = "none",
  ...field
}: FormRowTwoColumnProps) {
  const [local] = useState(() => new LocalStore());
  return (
    <View style={[styles.row, rowStyle]}>
      <TextFieldForm
        autoCapitalize={autoCapitalize}
        returnKeyType={returnKeyType}
        iconMode={iconMode}
        isCorrect={local.isCorrect}
        extraOnChange={(text) => {
          if (iconMode === "correctFail" && correctRuleFunction) local.setIsCorrect(correctRuleFunction(text));
        }}
        {...field}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
