import { observer } from "mobx-react-lite";
import { trackEvent } from "app/core/analytics";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";
import { AuthLogo } from "app/session/AuthLogo";
import { AuthScreen } from "app/session/AuthScreen";
import { MailSent } from "app/session/MailSent";

export const ForgotPasswordScreen = observer(function ForgotPasswordScreen() {
  const { authStore, modalStore } = useStores().stores;
  const sendAgain = async () => {
    if (await authStore.passwords.sendPasswordResetEmail()) modalStore.openSimpleInfoModal("alerts.emailSent");
  };
  const signIn = () => {
    trackEvent("sign_in_from_forget_password");
    navigate("Login");
  };
  return (
    <AuthScreen isCentered testID="ForgotPasswordScreen">
      <AuthLogo />
      <MailSent tx="auth.weSendYouLink" onSendAgain={sendAgain} onSignIn={signIn} />
    </AuthScreen>
  );
});
