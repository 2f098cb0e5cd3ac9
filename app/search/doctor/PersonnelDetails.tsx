import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { PersonnelImage } from "app/components/media/PersonnelImage";
import { FormattedTextItem } from "app/components/texts/FormattedTextItem";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { Personnel } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type PersonnelDetailsProps = {
  personnel: Personnel;
  /** The patient has been there before. */
  isMedicalHistory: boolean;
  isMedicalHistoryLoading: boolean;
  onPressShowHistory: () => void;
};

/** Who a doctor is, and the way to the patient's own visits there. */
export const PersonnelDetails = ({
  personnel,
  isMedicalHistory,
  isMedicalHistoryLoading,
  onPressShowHistory,
}: PersonnelDetailsProps) => {
  const { picture, title, speciality, dealsWith, education, facilities, knownLanguages } = personnel;
  return (
    <View style={styles.profile}>
      <View style={styles.person}>
        <PersonnelImage barcodeImage={picture} size={64} />
        <View style={styles.text}>
          <Text preset="regularBoldTighter" text={title} style={styles.name} />
          {speciality && <Text preset="smallGray" text={speciality.join(", ")} />}
        </View>
      </View>
      {Boolean(dealsWith) && (
        <Section icon={Icons.MEDICAL_CASE} tx="search.diseasesTreated">
          <Item text={dealsWith} />
        </Section>
      )}
      {Boolean(education) && (
        <Section icon={Icons.MEDICAL_CROSS} tx="search.education">
          <Text preset="small" text={education} />
        </Section>
      )}
      {facilities && (
        <Section icon={Icons.FACILITY} tx="search.facilitiesWherePersonnelWorks">
          {facilities.map(({ id, name }) => (
            <Item key={id} text={name} />
          ))}
        </Section>
      )}
      {Boolean(knownLanguages?.length) && (
        <Section icon={Icons.EARTH} tx="search.knowledgeOfLanguages">
          {knownLanguages?.map((language) => (
            <Item key={language} text={language} />
          ))}
        </Section>
      )}
      <Button
        preset={isMedicalHistory ? "bookingPrimary" : "bookingPrimaryDisabled"}
        tx="search.showHistoryWithPersonnel"
        goArrow
        goArrowColor={isMedicalHistory ? undefined : palette.whiteDisabled}
        disabled={!isMedicalHistory || isMedicalHistoryLoading}
        onPress={onPressShowHistory}
      />
    </View>
  );
};

const Section = ({ icon, tx, children }: { icon: Icons; tx: TxKey; children: ReactNode }) => (
  <View>
    <View style={styles.heading}>
      <Icon icon={icon} size={18} style={styles.icon} />
      <Heading preset="regularBoldTighter" tx={tx} style={styles.text} />
    </View>
    {children}
  </View>
);

const Item = ({ text }: { text?: string }) => <FormattedTextItem preset="small" text={text} color={color.secondary} />;

const styles = StyleSheet.create({
  profile: { gap: spacing.l },
  person: { flexDirection: "row", alignItems: "center", columnGap: spacing.s },
  text: { flex: 1 },
  name: { color: color.primary },
  heading: { flexDirection: "row", alignItems: "center", columnGap: spacing.xs, marginBottom: spacing.xxxs },
  icon: { tintColor: color.primary },
});
