import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FormButton } from "app/components/buttons/FormButton";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { useCreateMemoizedAccessory } from "app/components/fields/useCreateMemoizedAccessory";
import { companyBillingValidationRules } from "app/components/fields/validationRules";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { toNip } from "app/core/helpers/nip";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { EmployerCheck } from "app/occupational/form/EmployerCheck";
import { ReferralFormStep } from "app/occupational/form/ReferralFormStep";

/** The first step of a referral: who sends the patient, and for which job. */
export const ReferralEmployerDetailsScreen = observer(function ReferralEmployerDetailsScreen({
  navigation,
}: ScreenProps<"ReferralEmployerDetails">) {
  const { stores } = useStores();
  const [employer] = useState(() => new EmployerCheck(stores));
  useEffect(() => employer.stop, [employer]);
  const { companyName } = employer;
  const { control, handleSubmit, isEmptyFields } = useAppForm({ defaultValues: { employerNIP: "", jobPosition: "" } });
  const ConfirmedIcon = useCreateMemoizedAccessory({ icon: Icons.CHECK_CIRCLE, size: 24, containerStyle: styles.icon });

  const goOn = handleSubmit(({ employerNIP, jobPosition }) => {
    const { setOccupationalReferralFormField } = stores.examinationStore;
    setOccupationalReferralFormField("nip", employerNIP);
    setOccupationalReferralFormField("workPosition", jobPosition.trim());
    navigation.navigate("ReferralDetails");
  });
  const isDisabled = isEmptyFields || employer.isDue;
  return (
    <ReferralFormStep currentStep="companyDetails">
      <View style={styles.question}>
        <Text preset="regularBoldTighter" tx="occupationalMedicine.referralEmployerDetails.employerNIP" />
        <ControlledTextField
          control={control}
          name="employerNIP"
          rules={companyBillingValidationRules}
          placeholderTx="occupationalMedicine.referralEmployerDetails.employerNIPPlaceholder"
          controlFieldValue={toNip}
          keyboardType="number-pad"
          returnKeyType="done"
          status={employer.refusal ? "error" : undefined}
          helper={employer.refusal}
          RightAccessory={companyName === undefined ? undefined : ConfirmedIcon}
          containerStyle={companyName !== undefined && styles.confirmed}
          onChangeText={(text) => employer.follow(toNip(text))}
        />
        {companyName !== undefined && <Announcement preset="small" text={companyName} />}
      </View>
      {employer.hasFailed && (
        <FailedLoad tx="occupationalMedicine.referralEmployerDetails.checkFailed" onRetry={employer.ask} />
      )}
      {companyName !== undefined && (
        <View style={styles.question}>
          <Text preset="regularBoldTighter" tx="occupationalMedicine.referralEmployerDetails.jobPosition" />
          <ControlledTextField
            key={companyName}
            autoFocus
            control={control}
            name="jobPosition"
            placeholderTx="occupationalMedicine.referralEmployerDetails.jobPositionPlaceholder"
            returnKeyType="done"
            onSubmitEditing={isDisabled ? undefined : () => goOn()}
          />
        </View>
      )}
      <FormButton isReady={!isDisabled} tx="common.next" onPress={goOn} />
    </ReferralFormStep>
  );
});

const styles = StyleSheet.create({
  question: { gap: spacing.xxxs },
  icon: { marginEnd: spacing.xxs },
  // The company's name follows at once.
  confirmed: { marginBottom: spacing.xxxs },
});
