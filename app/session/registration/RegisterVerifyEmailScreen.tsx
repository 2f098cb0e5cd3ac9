import { observer } from "mobx-react-lite";
import { trackEvent } from "app/core/analytics";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";
import { AuthScreen } from "app/session/AuthScreen";
import { MailSent } from "app/session/MailSent";

export const RegisterVerifyEmailScreen = observer(function RegisterVerifyEmailScreen() {
  const { authStore, modalStore } = useStores().stores;
  const sendAgain = async () => {
    const { registerUserId, registration } = authStore;
    if (registerUserId === 0) return;
    const isSent = await registration.sendRegisterLinkAgain(registerUserId);
    if (isSent === undefined) return;
    modalStore.openSimpleInfoModal(isSent ? "alerts.emailSent" : "error.somethingWentWrong");
  };
  const signIn = () => {
    trackEvent("sign_in_from_register");
    navigate("LoginNavigator");
  };
  return (
    <AuthScreen isCentered testID="RegisterVerifyEmailScreen">
      <MailSent tx="auth.weSendYouLinkRegister" onSendAgain={sendAgain} onSignIn={signIn} />
    </AuthScreen>
  );
});
