import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { VisitRow } from "app/booking/confirmation/VisitRow";
import { Button } from "app/components/buttons/Button";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { getMinTextLengthValidationRules } from "app/components/fields/validationRules";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { HINT_SHOWING_DELAY_VERY_LONG, PHONE_PREFIX } from "app/core/constants";
import { formatPhoneNumber } from "app/core/helpers/texts";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

export type ContactPhoneProps = {
  phone: string;
  setTemporaryPhone: (phone: string) => void;
  /** The number is being changed. */
  changePhoneVisibility: boolean;
  setChangePhoneVisibility: (value: boolean) => void;
};

const LENGTH = 9;
const rules = getMinTextLengthValidationRules(LENGTH);

const toDigits = (text: string) => formatPhoneNumber(text).replaceAll(" ", "").slice(0, LENGTH);

/** Where the doctor calls for this visit. */
export const ContactPhone = ({
  phone,
  setTemporaryPhone,
  changePhoneVisibility,
  setChangePhoneVisibility,
}: ContactPhoneProps) => {
  const [isPhoneChanged, setIsPhoneChanged] = useState(false);
  const { control, handleSubmit } = useAppForm({ defaultValues: { phone } });

  useEffect(() => {
    if (!isPhoneChanged) return;
    const timer = setTimeout(() => setIsPhoneChanged(false), HINT_SHOWING_DELAY_VERY_LONG);
    return () => clearTimeout(timer);
  }, [isPhoneChanged]);

  const save = handleSubmit((typed) => {
    setChangePhoneVisibility(false);
    setIsPhoneChanged(typed.phone !== phone);
    setTemporaryPhone(typed.phone);
  });
  const change = () => {
    setIsPhoneChanged(false);
    setChangePhoneVisibility(true);
  };
  return (
    <VisitRow
      icon={Icons.MEDICAL_CASE}
      labelTx="schedule.numberToCall"
      value={changePhoneVisibility ? "" : phone}
      link={changePhoneVisibility ? undefined : { tx: "common.changeNumber", onPress: change }}
    >
      {changePhoneVisibility && (
        <>
          <View style={styles.number}>
            <Text text={PHONE_PREFIX} style={styles.prefix} />
            <ControlledTextField
              control={control}
              name="phone"
              rules={rules}
              controlFieldValue={toDigits}
              accessibilityLabel={translate("schedule.numberToCall").trim()}
              autoFocus={phone !== ""}
              keyboardType="number-pad"
              autoComplete="tel-national"
              returnKeyType="done"
              containerStyle={styles.field}
              onSubmitEditing={() => save()}
            />
          </View>
          <Button preset="bookingPrimary" tx="common.save" onPress={save} />
        </>
      )}
      {isPhoneChanged && (
        <View accessibilityLiveRegion="polite" style={styles.notice}>
          <Icon icon={Icons.SUCCESS} size={15} />
          <Text preset="small" tx="schedule.numberChanged" />
        </View>
      )}
    </VisitRow>
  );
};

const styles = StyleSheet.create({
  number: { flexDirection: "row", columnGap: spacing.xxs, marginTop: spacing.xxs },
  prefix: { lineHeight: 52 },
  field: { flex: 1 },
  notice: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
});
