import { StyleSheet } from "react-native";
import { Icons } from "app/core/icons/Icons";
import { goBack, navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthLogo } from "app/session/AuthLogo";
import { AuthScreen } from "app/session/AuthScreen";
import { EmailRequest } from "app/session/EmailRequest";

export const EnterEmailScreen = ({ navigation }: ScreenProps<"EnterEmail">) => {
  const { authStore } = useStores().stores;
  const sendLink = async (email: string) => {
    authStore.setUser({ email });
    if (await authStore.passwords.sendPasswordResetEmail()) navigation.navigate("ForgotPassword");
  };
  // After a reload of the page there is nothing to go back to.
  const leave = isWeb ? () => navigate("Login") : goBack;
  return (
    <AuthScreen testID="EnterEmailScreen">
      <AuthHeaderWithBack style={styles.header} onPress={leave}>
        <AuthLogo />
      </AuthHeaderWithBack>
      <EmailRequest icon={Icons.WELCOME} infoTx="auth.enterEmailInfo" buttonTx="auth.sendLink" onSubmit={sendLink} />
    </AuthScreen>
  );
};

const styles = StyleSheet.create({ header: { marginBottom: spacing.l } });
