import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { StepIndicatorVertical } from "app/components/screen/StepIndicatorVertical";
import { Heading } from "app/components/texts/Heading";
import type { OccupationalMedicineData } from "app/core/entities/occupational";
import { spacing } from "app/core/theme/spacing";

type TimelineSectionProps = {
  occupationalMedicineData: OccupationalMedicineData;
  onPressPersonnel: (personnelId: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Where the patient has to be, and when: first at the laboratory, then at the doctor's. */
export const TimelineSection = ({
  occupationalMedicineData: { laboratoryTest, occupationalVisit },
  onPressPersonnel,
  containerStyle,
}: TimelineSectionProps) => (
  <View style={[styles.section, containerStyle]}>
    <Heading preset="regularBoldTighter" tx="occupationalMedicine.referralSummary.visitTimeline" />
    {[laboratoryTest, occupationalVisit].map(
      (appointment) =>
        appointment && (
          <StepIndicatorVertical
            key={appointment.slotStart}
            forceDateWithDots
            data={appointment}
            onPressPersonnel={(id) => id && onPressPersonnel(id)}
          />
        ),
    )}
  </View>
);

const styles = StyleSheet.create({ section: { gap: spacing.xs } });
