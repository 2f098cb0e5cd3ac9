import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { saveAddress } from "app/account/address/saveAddress";
import { UserDataStep } from "app/account/address/UserDataStep";
import { Button } from "app/components/buttons/Button";
import { HeaderSection } from "app/components/screen/HeaderSection";
import { Text } from "app/components/texts/Text";
import { isUserAddressComplete, localAddressText } from "app/core/helpers/addresses";
import { fullName } from "app/core/helpers/fullName";
import { showPhoneNumber } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";
import { goBack, navigate, returnTo, watchLeaving } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Shows the data once more, and saves the new address. */
export const CompleteUserDataConfirmationScreen = observer(function CompleteUserDataConfirmationScreen({
  route,
}: ScreenProps<"CompleteUserDataConfirmation">) {
  const { authStore, declarationForm } = useStores().stores;
  const { person, patientId } = route.params;
  const { id = 0, email, phone, pesel, territory } = person;
  const { name, local1 = "", local2 } = territory?.street ?? {};

  /** A child's visit needs the parent's address as well. */
  const navigateBasedOnUserData = () => {
    const { user } = authStore;
    if (patientId === undefined) {
      returnTo("DeclarationNavigator");
      if (declarationForm.setDeclarationToEdit(id)) navigate("SelectPersonnel");
    } else if (!user || isUserAddressComplete(user)) {
      returnTo("ScheduleConfirmation");
    } else {
      navigate("CompleteUserDataAddress", { person: user, patientId });
    }
  };
  const confirm = async () => {
    const hasLeft = watchLeaving();
    if ((await saveAddress(authStore, person)) && !hasLeft()) navigateBasedOnUserData();
  };
  return (
    <UserDataStep part={4} titleTx="editUserData.confirmYourData">
      {id === patientId && <Text preset="smallSection" tx="editUserData.appointmentFor" />}
      <DataBlock
        icon={Icons.USER}
        tx="details.personalData"
        lines={[fullName(person), email, showPhoneNumber(phone), pesel && `${translate("auth.pesel")} ${pesel}`]}
      />
      <DataBlock
        icon={Icons.HOME}
        tx="details.homeAddress"
        lines={[
          [name, localAddressText(local1, local2)].filter(Boolean).join(" "),
          [territory?.city?.name, territory?.code].filter(Boolean).join(", "),
        ]}
      />
      <View style={styles.buttons}>
        <Button tx="editUserData.confirm" onPress={confirm} />
        <Button preset="border" tx="editUserData.editData" onPress={goBack} />
      </View>
    </UserDataStep>
  );
});

type DataBlockProps = { icon: Icons; tx: TxKey; lines: (string | undefined)[] };

const DataBlock = ({ icon, tx, lines }: DataBlockProps) => (
  <View style={styles.block}>
    <HeaderSection icon={icon} titleTx={tx} />
    {lines.filter(Boolean).map((line) => (
      <Text key={line} preset="regularTighter" text={line} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: spacing.xxs },
  buttons: { gap: spacing.xs, marginTop: spacing.s },
});
