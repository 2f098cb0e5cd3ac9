import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { UserDataStep } from "app/account/address/UserDataStep";
import { FormPersonalData, type PersonalFields } from "app/account/family/FormPersonalData";
import { Button } from "app/components/buttons/Button";
import { HeaderSection } from "app/components/screen/HeaderSection";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import { navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

const NEW_CHILD = { document: { type: "None" }, consentTypes: [], subAccount: true as const };

/** The first of the steps that add a child's account. */
export const AddChildAccountScreen = observer(function AddChildAccountScreen() {
  const { user } = useStores().stores.authStore;
  const form = useAppForm<PersonalFields>({
    mode: "onTouched",
    defaultValues: { firstName: "", lastName: "", pesel: "" },
  });
  const goOn = form.handleSubmit(({ firstName, lastName, pesel }) => {
    const names = { firstName: firstName.trim(), lastName: lastName.trim() };
    const child = { ...names, pesel, email: user?.email ?? "", ...NEW_CHILD };
    navigate("AddChildAccountAddress", { child });
  });
  return (
    <UserDataStep part={1} titleTx="settings.addChildAccount">
      <Text preset="regularTighter" tx="settings.childDataInfo" />
      <TextHint iconOnTop title={translate("settings.existingChildAccountInfo")} />
      <HeaderSection icon={Icons.USER} titleTx="details.personalData" />
      <View>
        <FormPersonalData personalForm={form} onSubmit={goOn} />
      </View>
      <Button preset="secondary" tx="common.next" onPress={() => goOn()} />
    </UserDataStep>
  );
});
