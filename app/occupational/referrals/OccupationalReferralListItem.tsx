import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { BadgeInfo } from "app/components/visits/BadgeInfo";
import { RecordCard } from "app/components/visits/RecordCard";
import type { OccupationalReferral } from "app/core/entities/occupational";
import { formatDay } from "app/core/helpers/dates";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

type OccupationalReferralListItemProps = {
  occupationalReferral: OccupationalReferral;
  isLoading: boolean;
  onSchedulePress: (referral: OccupationalReferral) => Promise<unknown>;
};

/** An employer's referral, and the way to the examination. */
export const OccupationalReferralListItem = ({
  occupationalReferral,
  isLoading,
  onSchedulePress,
}: OccupationalReferralListItemProps) => {
  const { referringCompany, workPosition } = occupationalReferral;
  const issueDate = formatDay(occupationalReferral.issueDate);
  return (
    <RecordCard names={[referringCompany]}>
      <BadgeInfo badgeContent={{ tx: "occupationalMedicine.active", backgroundColor: color.success }} />
      {issueDate !== "" && (
        <>
          <Text preset="regularBoldTighter" tx="occupationalMedicine.issueDate" txOptions={{ date: issueDate }} />
          <Separator />
        </>
      )}
      <Text preset="smallTighter" text={referringCompany} />
      <Text preset="smallGray" text={workPosition} />
      <Button
        preset="thirdSelected"
        tx="occupationalMedicine.scheduleExamination"
        disabled={isLoading}
        isLoading={isLoading}
        style={styles.button}
        onPress={() => onSchedulePress(occupationalReferral)}
      />
    </RecordCard>
  );
};

const styles = StyleSheet.create({ button: { minHeight: 44, marginTop: spacing.xxs } });
