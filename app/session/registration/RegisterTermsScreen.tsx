import { useNavigation } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type ScrollViewInstance, StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { CheckableAccordion } from "app/components/choices/CheckableAccordion";
import { ConsentRows } from "app/components/choices/ConsentRows";
import { useConsentForm } from "app/components/choices/useConsentForm";
import { Text } from "app/components/texts/Text";
import { USER_DATA_STORAGE_KEY } from "app/core/constants";
import { navigate } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { saveHandover } from "app/platform/handover";
import { RegistrationStep } from "app/session/registration/RegistrationStep";
import { showMailbox } from "app/session/registration/showMailbox";
import type { RegistrationData } from "app/session/userApi";

/** Only confirmed here; the backend wants none of them. */
const CONFIRMATIONS = ["isAdult", "isDataAccurate", "hasReadTerms", "consentRegistration"];

export const RegisterTermsScreen = observer(function RegisterTermsScreen() {
  const { authStore, dictionaryStore, modalStore } = useStores().stores;
  const form = useConsentForm(dictionaryStore.availableConsents, CONFIRMATIONS);
  const { control } = form;
  const scroll = useRef<ScrollViewInstance>(null);
  const navigation = useNavigation();

  const confirmAtNode = async (data: RegistrationData) => {
    modalStore.setVisibleModal(false);
    // The node takes the page's place, and with it what the app remembers.
    if (isWeb) await saveHandover(USER_DATA_STORAGE_KEY, data);
    navigate("RegisterWKLogin");
  };
  const offerNode = (data: RegistrationData, message?: string) =>
    modalStore.openAlert({
      onlyTitle: true,
      title: message || translate("error.somethingWentWrong"),
      buttons: [{ title: translate("auth.epuapOrOnlineBanking"), onPress: () => confirmAtNode(data) }],
    });
  // What must be ticked stands first, and may be out of sight by now.
  const showMissing = () => scroll.current?.scrollTo({ y: 0 });
  const register = form.handleSubmit((ticks) => {
    authStore.setUser({ consentTypes: form.toAnswers(ticks) });
    return authStore.registration.registerNewUser(() => showMailbox(navigation), offerNode);
  }, showMissing);

  return (
    <RegistrationStep step={4} titleTx="auth.selectConsents" scrollRef={scroll} testID="RegisterTermsScreen">
      <CheckableAccordion
        withSeparator={false}
        label={translate("auth.selectAllTerms")}
        value={form.areAllTicked}
        onToggle={form.tickAll}
      />
      <CheckableAccordion isRequired control={control} name="isAdult" label={translate("auth.termAdult")} />
      <CheckableAccordion isRequired control={control} name="isDataAccurate" label={translate("auth.term1")} />
      <CheckableAccordion isRequired control={control} name="hasReadTerms" label={translate("auth.term3")} />
      <CheckableAccordion
        isRequired
        control={control}
        name="consentRegistration"
        label={translate("auth.term4")}
        expandedText={translate("auth.term4_long")}
      />
      <ConsentRows consents={form.shownConsents} control={control} />
      <Text preset="small" tx="common.legendObligatory" style={styles.legend} />
      <Button tx="common.accept" onPress={() => register()} />
    </RegistrationStep>
  );
});

const styles = StyleSheet.create({ legend: { color: color.error, marginVertical: spacing.s } });
