import { StyleSheet } from "react-native";
import { FormNewPin } from "app/components/fields/FormNewPin";
import { trackEvent } from "app/core/analytics";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthScreen } from "app/session/AuthScreen";

const goOn = () => {
  trackEvent("auth_set_pin_onboarding");
  navigate("OnboardingWelcomeBiometric");
};

export const OnboardingRegisterPinScreen = () => (
  <AuthScreen style={styles.content} testID="OnboardingRegisterPinScreen">
    <AuthHeaderWithBack onPress={goBack} />
    <FormNewPin onDone={goOn} />
  </AuthScreen>
);

const styles = StyleSheet.create({ content: { gap: spacing.xl } });
