import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { FormButton } from "app/components/buttons/FormButton";
import { Checkbox } from "app/components/choices/Checkbox";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Announcement } from "app/components/texts/Announcement";
import { PersonnelType } from "app/core/entities/declaration";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { FacilityChoice } from "app/declarations/choice/FacilityChoice";
import { PersonnelChoice } from "app/declarations/choice/PersonnelChoice";
import { DeclarationStep } from "app/declarations/steps/DeclarationStep";

/** The patient chooses where they are looked after, and by whom. */
export const SelectPersonnelScreen = observer(function SelectPersonnelScreen({
  navigation,
}: ScreenProps<"SelectPersonnel">) {
  const { accountStore, declarationForm, facilitiesStore } = useStores().stores;
  const { declarationToEdit, declaredAccount, facility, missingChoiceTx, personnelStates, setDeclarationIsMale } =
    declarationForm;
  const isMale = Boolean(declarationToEdit?.isMale);
  const isLoading = [facilitiesStore.POZFacilities.state, ...Object.values(personnelStates)].includes("loading");
  const [isMissingShown, setIsMissingShown] = useState(false);

  useEffect(() => {
    declarationForm.openSelection();
  }, [declarationForm]);
  useEffect(() => {
    if (!missingChoiceTx) setIsMissingShown(false);
  }, [missingChoiceTx]);

  const goOn = () => {
    setIsMissingShown(Boolean(missingChoiceTx));
    if (missingChoiceTx) return;
    declarationForm.setDeclarationFacilityAndPersonnel();
    navigation.navigate("PatientForm");
  };
  const isBlocked = isMissingShown && missingChoiceTx !== undefined;
  return (
    <DeclarationStep>
      {accountStore.hasSubAccounts && declarationToEdit && <RecordOwner accountId={declarationToEdit.userId} />}
      <FacilityChoice />
      {facility && (
        <>
          <PersonnelChoice type={PersonnelType.DOCTOR} />
          <PersonnelChoice type={PersonnelType.NURSE} />
          {!declaredAccount?.pesel && (
            <Checkbox tx="declaration.iAmMan" value={isMale} onToggle={setDeclarationIsMale} />
          )}
          {!isMale && <PersonnelChoice type={PersonnelType.MIDWIFE} />}
        </>
      )}
      {isBlocked && !isLoading && <Announcement isAlert preset="error" tx={missingChoiceTx} />}
      <FormButton isReady={!isBlocked} tx="common.next" isLoading={isLoading} onPress={goOn} />
    </DeclarationStep>
  );
});
