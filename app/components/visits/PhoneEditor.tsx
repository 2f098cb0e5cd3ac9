import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import type { ButtonPreset } from "app/components/buttons/buttonPresets";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { getGrowth } from "app/components/fields/OutlinedInput";
import { getMinTextLengthValidationRules, phoneValidationRules } from "app/components/fields/validationRules";
import { Text } from "app/components/texts/Text";
import { PHONE_PREFIX } from "app/core/constants";
import { formatPhoneNumber } from "app/core/helpers/texts";
import { useAppForm } from "app/core/helpers/useAppForm";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type PhoneEditorProps = {
  phone: string;
  labelTx?: TxKey;
  buttonPreset?: ButtonPreset;
  autoFocus?: boolean;
  isSaving?: boolean;
  onSave: (phone: string) => unknown;
};

const LENGTH = 9;
const FIELD_HEIGHT = 52;
const rules = { ...phoneValidationRules, ...getMinTextLengthValidationRules(LENGTH) };

/** Not cut to its length: who types the prefix too would be called at another number. */
const toDigits = (text: string) => formatPhoneNumber(text).replaceAll(" ", "");

/** Takes another phone number. */
export const PhoneEditor = ({
  phone,
  labelTx = "schedule.numberToCall",
  buttonPreset = "bookingPrimary",
  autoFocus,
  isSaving,
  onSave,
}: PhoneEditorProps) => {
  const { control, handleSubmit } = useAppForm({ defaultValues: { phone } });
  const { fontScale } = useWindowDimensions();
  const save = handleSubmit((typed) => onSave(typed.phone));
  return (
    <>
      <View style={styles.number}>
        <Text text={PHONE_PREFIX} style={{ lineHeight: (FIELD_HEIGHT + getGrowth(fontScale)) / fontScale }} />
        <ControlledTextField
          control={control}
          name="phone"
          rules={rules}
          controlFieldValue={toDigits}
          accessibilityLabel={translate(labelTx).trim()}
          autoFocus={autoFocus}
          keyboardType="number-pad"
          autoComplete="tel-national"
          returnKeyType="done"
          containerStyle={styles.field}
          onSubmitEditing={() => save()}
        />
      </View>
      <Button preset={buttonPreset} tx="common.save" disabled={isSaving} isLoading={isSaving} onPress={save} />
    </>
  );
};

const styles = StyleSheet.create({
  number: { flexDirection: "row", columnGap: spacing.xxs, marginTop: spacing.xxs },
  field: { flex: 1 },
});
