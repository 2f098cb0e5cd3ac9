import { observer } from "mobx-react-lite";
import { Button } from "app/components/buttons/Button";
import { ButtonExpandable } from "app/components/buttons/ButtonExpandable";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { DeclarationPatientTextSection } from "app/declarations/choice/DeclarationPatientTextSection";
import { DeclarationStep } from "app/declarations/steps/DeclarationStep";
import { DeclarationHeaderStatus } from "app/declarations/steps/HeaderDeclaration";

/** Shows which data of the patient go into the form. */
export const PatientFormScreenScreen = observer(function PatientFormScreenScreen({
  navigation,
}: ScreenProps<"PatientForm">) {
  const { birthDateText, declaredAccount, declarationToEdit } = useStores().stores.declarationForm;
  return (
    <DeclarationStep level={DeclarationHeaderStatus.PATIENT_LEVEL}>
      <Text preset="regularTighter" tx="declaration.doctorSectionInfo" />
      <Heading level={1} preset="regularBoldTighter" tx="declaration.patientDataTitle" />
      {declaredAccount && <DeclarationPatientTextSection user={declaredAccount} birthDateText={birthDateText} />}
      <ButtonExpandable
        titleTx="declaration.clarifications"
        infoTxArray={[
          "declaration.clarifications_details_1_doctor",
          "declaration.clarifications_details_1_nurse",
          ...(declarationToEdit?.isMale ? [] : ["declaration.clarifications_details_1_midwife" as const]),
        ]}
      />
      <Button preset="secondary" tx="common.next" onPress={() => navigation.navigate("DoctorProvider")} />
    </DeclarationStep>
  );
});
