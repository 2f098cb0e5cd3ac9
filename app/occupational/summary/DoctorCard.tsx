import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PersonnelImage } from "app/components/media/PersonnelImage";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { OccupationalVisitOption } from "app/core/entities/occupational";
import { formatFullPersonnelName } from "app/core/helpers/personnelName";
import { spacing } from "app/core/theme/spacing";

type DoctorCardProps = {
  visit: OccupationalVisitOption;
  onPressPersonnel: (personnelId: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Who will examine the patient. */
export const DoctorCard = ({ visit, onPressPersonnel, containerStyle }: DoctorCardProps) => {
  const { id, degree, firstName, lastName } = visit.schedules[0].personnel;
  const name = formatFullPersonnelName(degree, firstName, lastName);
  // It isn't always known yet.
  if (!name) return null;
  return (
    <View style={[styles.card, containerStyle]}>
      <Heading preset="regularBoldTighter" tx="occupationalMedicine.referralSummary.occupationalDoctorConsultation" />
      <View style={styles.row}>
        <PersonnelImage size={60} />
        <Text
          preset="linkSectionColored"
          text={name}
          style={styles.name}
          onPress={id === undefined ? undefined : () => onPressPersonnel(id)}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: spacing.xs },
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.s },
  name: { flexShrink: 1 },
});
