import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { PhoneChangedNote } from "app/components/visits/PhoneChangedNote";
import { PhoneEditor } from "app/components/visits/PhoneEditor";
import { PHONE_PREFIX } from "app/core/constants";
import { showPhoneNumber } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { animateNextLayout } from "app/platform/layoutAnimation";

type PhoneBookingProps = {
  phone?: string;
  /** Changes the number, and tells whether it could. Without it the visit is over. */
  onChange?: (phone: string) => Promise<boolean>;
  isOpenedAtFirst?: boolean;
};

/** Where the doctor calls, or has called. */
export const PhoneBooking = ({ phone = "", onChange, isOpenedAtFirst = false }: PhoneBookingProps) => {
  const [step, setStep] = useState<"shown" | "edited" | "changed">(isOpenedAtFirst ? "edited" : "shown");
  const [isSaving, setIsSaving] = useState(false);

  const go = (next: typeof step) => {
    animateNextLayout();
    setStep(next);
  };
  const save = async (typed: string) => {
    if (typed === phone) {
      go("shown");
      return;
    }
    setIsSaving(true);
    if (await onChange?.(typed)) go("changed");
    setIsSaving(false);
  };
  const isEdited = step === "edited";
  const isMissing = phone === "" && !isEdited;
  const labelTx = onChange ? "schedule.numberToCall" : "schedule.numberToCalled";
  return (
    <View style={styles.row}>
      <Icon icon={Icons.CALL} size={16} style={styles.icon} containerStyle={styles.iconArea} />
      <View style={styles.content}>
        <Text preset="small">
          {translate(isMissing ? "bookings.phoneMissing" : labelTx)}
          {!isEdited && (
            <>
              {!isMissing && <Text preset="smallBold" text={`${PHONE_PREFIX} ${showPhoneNumber(phone)}`} />}
              {"  "}
              {onChange && (
                <Text preset="linkSmallColored" tx="common.change" style={styles.link} onPress={() => go("edited")} />
              )}
            </>
          )}
        </Text>
        {isEdited && <PhoneEditor phone={phone} autoFocus isSaving={isSaving} onSave={save} />}
        {step === "changed" && <PhoneChangedNote />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", columnGap: spacing.xxs },
  iconArea: { marginTop: spacing.xxxs },
  icon: { tintColor: color.primary },
  content: { flex: 1 },
  link: { lineHeight: 24 },
});
