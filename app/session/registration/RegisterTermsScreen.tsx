import { useNavigation } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ConsentRows } from "app/components/choices/ConsentRows";
import { type Confirmation, useConsentForm } from "app/components/choices/useConsentForm";
import { Text } from "app/components/texts/Text";
import { navigate } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { RegistrationStep } from "app/session/registration/RegistrationStep";
import { showMailbox } from "app/session/registration/showMailbox";
import type { RegistrationData } from "app/session/userApi";

const CONFIRMATIONS: Confirmation[] = [
  { name: "isAdult", tx: "auth.termAdult" },
  { name: "isDataAccurate", tx: "auth.term1" },
  { name: "hasReadTerms", tx: "auth.term3" },
  { name: "consentRegistration", tx: "auth.term4", longTx: "auth.term4_long" },
];

export const RegisterTermsScreen = observer(function RegisterTermsScreen() {
  const { authStore, dictionaryStore, modalStore } = useStores().stores;
  const form = useConsentForm(dictionaryStore.availableConsents, CONFIRMATIONS);
  const navigation = useNavigation();

  const confirmAtNode = () => {
    modalStore.setVisibleModal(false);
    navigate("RegisterWKLogin");
  };
  const offerNode = (_: RegistrationData, message?: string) =>
    modalStore.openAlert({
      onlyTitle: true,
      title: message || translate("error.somethingWentWrong"),
      buttons: [{ title: translate("auth.epuapOrOnlineBanking"), onPress: confirmAtNode }],
    });
  const register = form.handleSubmit((ticks) => {
    authStore.setUser({ consentTypes: form.toAnswers(ticks) });
    return authStore.registration.registerNewUser(() => showMailbox(navigation), offerNode);
  });

  return (
    <RegistrationStep step={4} titleTx="auth.selectConsents" testID="RegisterTermsScreen">
      <ConsentRows form={form} />
      <Text preset="small" tx="common.legendObligatory" style={styles.legend} />
      <Button tx="common.accept" onPress={() => register()} />
    </RegistrationStep>
  );
});

const styles = StyleSheet.create({ legend: { color: color.error, marginVertical: spacing.s } });
