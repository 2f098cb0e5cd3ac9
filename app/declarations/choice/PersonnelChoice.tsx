import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Spinner } from "app/components/screen/Spinner";
import { Heading } from "app/components/texts/Heading";
import { trackEvent } from "app/core/analytics";
import { PersonnelType } from "app/core/entities/declaration";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ListDropdownPersonnel } from "app/declarations/choice/ListDropdownPersonnel";

const TITLE_TX = {
  [PersonnelType.DOCTOR]: "declaration.selectDoctor",
  [PersonnelType.NURSE]: "declaration.selectNurse",
  [PersonnelType.MIDWIFE]: "declaration.selectMidwife",
} as const satisfies Record<PersonnelType, TxKey>;

/** Who of those at the chosen facility is declared for one role. */
export const PersonnelChoice = observer(function PersonnelChoice({ type }: { type: PersonnelType }) {
  const { declarationForm } = useStores().stores;
  const { doctor, nurse, midwife, personnelStates, getAvailablePersonnel, setPersonnel } = declarationForm;
  const chosen = { [PersonnelType.DOCTOR]: doctor, [PersonnelType.NURSE]: nurse, [PersonnelType.MIDWIFE]: midwife };
  const state = personnelStates[type];
  const seeProfile = (personnelId: number) => {
    trackEvent("declaration_open_doctors_from_list");
    navigate("PersonnelDetails", { accountId: declarationForm.declarationToEdit?.userId, personnelId });
  };
  return (
    <View style={styles.choice}>
      <Heading preset="regularBoldTighter" tx={TITLE_TX[type]} />
      {state === "loading" && <Spinner size="small" style={styles.spinner} />}
      {state === "failed" && <FailedLoad onRetry={() => getAvailablePersonnel(type)} />}
      {state === "ready" && (
        <ListDropdownPersonnel
          titleTx={TITLE_TX[type]}
          options={declarationForm[`available${type}`]}
          currentOption={chosen[type]}
          emptyTx="error.noData"
          onChangePersonnel={(person) => setPersonnel(person, type)}
          onSeeProfile={seeProfile}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  choice: { gap: spacing.xxs },
  // As high as the choice that takes its place.
  spinner: { height: 46 },
});
