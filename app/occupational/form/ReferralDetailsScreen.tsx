import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import { CALL_CENTER_PHONE_NUMBER, SMALL_SCREEN_MAX_WIDTH } from "app/core/constants";
import { withoutBreaks } from "app/core/helpers/texts";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ExaminationTypes } from "app/occupational/form/ExaminationTypes";
import { IssueDateField } from "app/occupational/form/IssueDateField";
import { ReferralDetailsLocalStore } from "app/occupational/form/ReferralDetailsLocalStore";
import { ReferralFormStep } from "app/occupational/form/ReferralFormStep";
import { YesNoRadioGroup } from "app/occupational/form/YesNoRadioGroup";
import { openAddress } from "app/platform/links";
import { askBeforeReload } from "app/platform/page";

/** The second step of a referral: what the employer asks for, and since when. */
export const ReferralDetailsScreen = observer(function ReferralDetailsScreen({
  navigation,
}: ScreenProps<"ReferralDetails">) {
  const { examinationStore, layoutStore, occupationalMedicineStore } = useStores().stores;
  const [local] = useState(() => new ReferralDetailsLocalStore());
  // This step stays below the next one, so it speaks for both.
  useEffect(askBeforeReload, []);
  const { examinationTypeOption, hasSanitaryReferral, hasStoolTestResults, referralIssueDate } = local;
  const isSanitary = hasSanitaryReferral === "yes";
  const question = (key: "examinationPurpose" | "issueDate", stepNumber: number) =>
    translate(`occupationalMedicine.referralDetails.${key}`, { stepNumber: isSanitary ? stepNumber + 1 : stepNumber });
  const purpose = question("examinationPurpose", 4);
  const issueDate = question("issueDate", 5);

  const buttonPreset = layoutStore.windowWidth > SMALL_SCREEN_MAX_WIDTH ? "secondaryStartSmall" : "secondary";

  const goOn = () => {
    const { setOccupationalReferralFormField } = examinationStore;
    setOccupationalReferralFormField("type", examinationTypeOption);
    setOccupationalReferralFormField("hasSanitaryExaminationReferral", isSanitary);
    setOccupationalReferralFormField("hasStoolResultsForCarrier", hasStoolTestResults === "yes");
    setOccupationalReferralFormField("issueDate", referralIssueDate);
    // The next page waits for them itself: here, answers could still be changed.
    occupationalMedicineStore.exposures.load();
    navigation.navigate("ReferralHazards", { hasSanitaryReferral: isSanitary });
  };
  return (
    <ReferralFormStep currentStep="referralDetails">
      <YesNoRadioGroup
        tx="occupationalMedicine.referralDetails.sanitaryReferral"
        value={hasSanitaryReferral}
        onValueChange={local.setHasSanitaryReferral}
      />
      {isSanitary && (
        <YesNoRadioGroup
          tx="occupationalMedicine.referralDetails.stoolResults"
          value={hasStoolTestResults}
          onValueChange={local.setHasStoolTestResults}
        >
          {hasStoolTestResults === "yes" && (
            <TextHint title={translate("occupationalMedicine.referralDetails.reminderBringResults")} />
          )}
        </YesNoRadioGroup>
      )}
      {local.isTypeAsked && (
        <View style={styles.question}>
          <Text preset="regularBoldTighter" text={purpose} />
          <ExaminationTypes
            label={purpose}
            value={examinationTypeOption}
            windowWidth={layoutStore.windowWidth}
            onChange={local.setExaminationTypeOption}
          />
        </View>
      )}
      {local.isForCallCenter && (
        <TextHint
          title={translate("occupationalMedicine.referralDetails.examinationTypes.extraInfo")}
          linkText={withoutBreaks(CALL_CENTER_PHONE_NUMBER)}
          onPressLink={() => openAddress(`tel:${CALL_CENTER_PHONE_NUMBER}`)}
        />
      )}
      {local.isDateAsked && (
        <View style={styles.question}>
          <Text preset="regularBoldTighter" text={issueDate} />
          <IssueDateField
            label={issueDate}
            day={referralIssueDate}
            isOpen={local.calendarModalVisibility}
            onToggle={local.toggleCalendarModalVisibility}
            onChange={local.setReferralIssueDate}
          />
        </View>
      )}
      <Button
        preset={referralIssueDate ? buttonPreset : `${buttonPreset}Disabled`}
        tx="common.next"
        disabled={!referralIssueDate}
        onPress={goOn}
      />
    </ReferralFormStep>
  );
});

const styles = StyleSheet.create({ question: { gap: spacing.xxs } });
