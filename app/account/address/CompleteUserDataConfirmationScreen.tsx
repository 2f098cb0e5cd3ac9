import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { saveAddress } from "app/account/address/saveAddress";
import { UserDataStep } from "app/account/address/UserDataStep";
import { Button } from "app/components/buttons/Button";
import { HeaderSection } from "app/components/screen/HeaderSection";
import { Text } from "app/components/texts/Text";
import { isUserAddressComplete } from "app/core/helpers/addresses";
import { Icons } from "app/core/icons/Icons";
import { navigate, returnTo, watchLeaving } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Shows the data once more, and saves the new address. */
export const CompleteUserDataConfirmationScreen = observer(function CompleteUserDataConfirmationScreen({
  route,
}: ScreenProps<"CompleteUserDataConfirmation">) {
  const { accountStore, authStore, declarationStore, editUserStore } = useStores().stores;
  const declarationUserId = route.params?.declarationUserId;
  const { addressFirstRow, addressSecondRow, firstAndLastName, userToEdit } = editUserStore;
  const { id, email, phone, pesel } = userToEdit;
  const isForPatient = !declarationUserId && id === accountStore.currentUser?.id;

  /** A child's visit needs the parent's address as well. */
  const navigateBasedOnUserData = () => {
    const { user } = authStore;
    if (declarationUserId) {
      const isThere = declarationStore.setDeclarationToEdit(declarationUserId);
      navigate("DeclarationNavigator", { screen: isThere ? "SelectPersonnel" : "Management", initial: false });
    } else if (!user || isUserAddressComplete(user)) {
      returnTo("ScheduleConfirmation");
    } else {
      editUserStore.setUserToEdit(user);
      navigate("CompleteUserDataAddress");
    }
  };
  const confirm = async () => {
    const hasLeft = watchLeaving();
    if ((await saveAddress(authStore, userToEdit)) && !hasLeft()) navigateBasedOnUserData();
  };
  return (
    <UserDataStep part={4} headerText={translate("editUserData.confirmYourData")}>
      {isForPatient && <Text preset="smallSection" tx="editUserData.appointmentFor" />}
      <DataBlock
        icon={Icons.USER}
        tx="details.personalData"
        lines={[firstAndLastName, email, phone, pesel && `${translate("auth.pesel")} ${pesel}`]}
      />
      <DataBlock icon={Icons.HOME} tx="details.homeAddress" lines={[addressFirstRow, addressSecondRow]} />
      <View style={styles.buttons}>
        <Button tx="editUserData.confirm" onPress={confirm} />
        <Button
          preset="border"
          tx="editUserData.editData"
          onPress={() => navigate("CompleteUserDataAddress", route.params)}
        />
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
