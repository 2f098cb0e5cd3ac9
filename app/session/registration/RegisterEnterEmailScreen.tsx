import { Icons } from "app/core/icons/Icons";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { AuthLogo } from "app/session/AuthLogo";
import { EmailRequest } from "app/session/EmailRequest";
import { RegistrationStep } from "app/session/registration/RegistrationStep";

export const RegisterEnterEmailScreen = ({ navigation }: ScreenProps<"RegisterEnterEmail">) => {
  const { authStore } = useStores().stores;
  const goOn = async (email: string) => {
    if (!(await authStore.registration.emailVerification(email))) return;
    authStore.setUser({ email });
    navigation.navigate("RegisterSetPassword");
  };
  return (
    <RegistrationStep step={2} logo={<AuthLogo />} testID="RegisterEnterEmailScreen">
      <EmailRequest
        icon={Icons.WELCOME_EMAIL}
        infoTx="auth.enterEmailInfoRegister"
        buttonTx="common.next"
        onSubmit={goOn}
      />
    </RegistrationStep>
  );
};
