import { StyleSheet } from "react-native";
import { FormNewPin } from "app/components/fields/FormNewPin";
import { trackEvent } from "app/core/analytics";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthScreen } from "app/session/AuthScreen";

export const OnboardingRegisterPinScreen = () => {
  const { authStore, modalStore } = useStores().stores;
  const save = async (pin: string) => {
    if (await authStore.shortcuts.savePin(pin)) {
      await modalStore.showNotice({ tx: "auth.setPINDone" });
      trackEvent("auth_set_pin_onboarding");
      navigate("OnboardingWelcomeBiometric");
    } else modalStore.handleErrorMessage();
  };
  return (
    <AuthScreen style={styles.content} testID="OnboardingRegisterPinScreen">
      <AuthHeaderWithBack onPress={goBack} />
      <FormNewPin onSubmit={save} />
    </AuthScreen>
  );
};

const styles = StyleSheet.create({ content: { gap: spacing.xl } });
