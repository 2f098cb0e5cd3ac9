import { observer } from "mobx-react-lite";
import { FormProvider } from "react-hook-form";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import { NameRows } from "app/components/fields/NameRows";
import { PeselRow } from "app/components/fields/PeselRow";
import { peselAndRequireAdultValidationRules, phoneValidationRules } from "app/components/fields/validationRules";
import { Illustration } from "app/components/media/Illustration";
import { formatPhoneNumber } from "app/core/helpers/texts";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { RegistrationStep } from "app/session/registration/RegistrationStep";
import { useSignInAtNode } from "app/session/registration/useSignInAtNode";
import { useCorrections } from "app/session/useCorrections";

const onlyDigits = (text: string) => text.replace(/\D/g, "");

export const RegisterNameScreen = observer(function RegisterNameScreen({ navigation }: ScreenProps<"RegisterName">) {
  const { authStore, modalStore } = useStores().stores;
  const signInAtNode = useSignInAtNode();
  const form = useAppForm({ mode: "onTouched", defaultValues: { firstName: "", lastName: "", phone: "", pesel: "" } });
  const { getFieldState, handleSubmit, setValue } = form;
  useCorrections(form);

  /** Somebody who is known already has an account, and can sign in instead. */
  const offerSignIn = (title: string) =>
    modalStore.openAlert({
      onlyTitle: true,
      title,
      buttonsVertical: true,
      buttons: [
        { title: translate("auth.loginWithEmail"), onPress: () => modalStore.hideThen(goBack) },
        {
          title: translate("auth.loginWithEPuapOrBanking"),
          preset: "border",
          onPress: () => modalStore.hideThen(signInAtNode),
        },
      ],
    });

  const goOn = handleSubmit(async (typed) => {
    const person = {
      firstName: typed.firstName.trim(),
      lastName: typed.lastName.trim(),
      phone: onlyDigits(typed.phone),
      pesel: typed.pesel.trim(),
    };
    const objections = await authStore.registration.findObjections(person);
    if (!objections) return;
    if (objections.length > 0) {
      offerSignIn(objections.join("\n\n"));
      return;
    }
    authStore.setUser(person);
    navigation.navigate("RegisterEnterEmail");
  });

  const groupDigits = (text: string) => {
    const { invalid, isTouched } = getFieldState("phone");
    setValue("phone", formatPhoneNumber(text), { shouldValidate: invalid || isTouched });
  };

  return (
    <RegistrationStep step={1} titleTx="auth.typeYourData" testID="RegisterNameScreen">
      <Illustration icon={Icons.WELCOME_EMAIL} height={140} />
      <FormProvider {...form}>
        <NameRows isOwnName next="phone" />
        <FormRowTwoColumn
          name="phone"
          labelTx="auth.phoneNumber"
          placeholderTx="auth.typeYourPhone"
          keyboardType="number-pad"
          autoComplete="tel-national"
          rules={phoneValidationRules}
          extraOnChange={groupDigits}
          next="pesel"
        />
        <PeselRow returnKeyType="done" rules={peselAndRequireAdultValidationRules} onSubmitEditing={() => goOn()} />
      </FormProvider>
      <Button tx="common.next" style={styles.button} onPress={() => goOn()} />
    </RegistrationStep>
  );
});

const styles = StyleSheet.create({ button: { marginTop: spacing.s } });
