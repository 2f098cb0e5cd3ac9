import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { getMinTextLengthValidationRules, phoneValidationRules } from "app/components/fields/validationRules";
import { Text } from "app/components/texts/Text";
import { PHONE_PREFIX } from "app/core/constants";
import { formatPhoneNumber } from "app/core/helpers/texts";
import { useAppForm } from "app/core/helpers/useAppForm";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type PhoneEditorProps = {
  phone: string;
  autoFocus?: boolean;
  isSaving?: boolean;
  onSave: (phone: string) => void;
};

const LENGTH = 9;
const rules = { ...phoneValidationRules, ...getMinTextLengthValidationRules(LENGTH) };

/** Not cut to its length: who types the prefix too would be called at another number. */
const toDigits = (text: string) => formatPhoneNumber(text).replaceAll(" ", "");

/** Takes another number for the doctor to call. */
export const PhoneEditor = ({ phone, autoFocus, isSaving, onSave }: PhoneEditorProps) => {
  const { control, handleSubmit } = useAppForm({ defaultValues: { phone } });
  const save = handleSubmit((typed) => onSave(typed.phone));
  return (
    <>
      <View style={styles.number}>
        <Text text={PHONE_PREFIX} style={styles.prefix} />
        <ControlledTextField
          control={control}
          name="phone"
          rules={rules}
          controlFieldValue={toDigits}
          accessibilityLabel={translate("schedule.numberToCall").trim()}
          autoFocus={autoFocus}
          keyboardType="number-pad"
          autoComplete="tel-national"
          returnKeyType="done"
          containerStyle={styles.field}
          onSubmitEditing={() => save()}
        />
      </View>
      <Button preset="bookingPrimary" tx="common.save" disabled={isSaving} isLoading={isSaving} onPress={save} />
    </>
  );
};

const styles = StyleSheet.create({
  number: { flexDirection: "row", columnGap: spacing.xxs, marginTop: spacing.xxs },
  prefix: { lineHeight: 52 },
  field: { flex: 1 },
});
