import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { toAddressFields, toTerritory } from "app/account/address/addressFields";
import { DataHeading } from "app/account/address/DataHeading";
import { UserDataStep } from "app/account/address/UserDataStep";
import { Button } from "app/components/buttons/Button";
import { Checkbox } from "app/components/choices/Checkbox";
import { FormAddress } from "app/components/fields/FormAddress";
import { Icon } from "app/components/media/Icon";
import { isUserAddressComplete } from "app/core/helpers/addresses";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** Asks for the address without which nobody can be treated. */
export const CompleteUserDataAddressScreen = observer(function CompleteUserDataAddressScreen({
  route,
}: ScreenProps<"CompleteUserDataAddress">) {
  const { firstAndLastName, userToEdit } = useStores().stores.editUserStore;
  const { id, firstName, lastName } = userToEdit;
  return (
    <UserDataStep
      part={3}
      headerText={isWeb ? translate("schedule.completeAddressData", { firstName, lastName }) : firstAndLastName}
    >
      {/* The parent may follow the child, each with a form of their own. */}
      <AddressStep key={id} onDone={() => navigate("CompleteUserDataConfirmation", route.params)} />
    </UserDataStep>
  );
});

const AddressStep = observer(function AddressStep({ onDone }: { onDone: () => void }) {
  const { authStore, editUserStore, modalStore } = useStores().stores;
  const { user } = authStore;
  const form = useAppForm({ defaultValues: toAddressFields(editUserStore.userToEdit.territory) });
  const [isCopyParentAddressChecked, setIsCopyParentAddressChecked] = useState(false);

  const handleToggleCopyParentAddress = (isChecked: boolean) => {
    setIsCopyParentAddressChecked(isChecked);
    form.reset(toAddressFields(isChecked ? user?.territory : undefined));
  };
  const goOn = form.handleSubmit((fields) => {
    editUserStore.updateUserAddress({ territory: toTerritory(fields) });
    onDone();
  });
  return (
    <>
      <DataHeading icon={Icons.HOME} tx="details.homeAddress">
        <Icon
          icon={Icons.INFO}
          size={20}
          style={{ tintColor: color.secondary }}
          accessibilityLabel={translate("editUserData.whyAddress")}
          onPress={() => modalStore.openSimpleInfoModal("editUserData.info")}
        />
      </DataHeading>
      {isUserAddressComplete(user) && (
        <Checkbox
          tx="settings.addressSameAsParent"
          multiline
          value={isCopyParentAddressChecked}
          onToggle={handleToggleCopyParentAddress}
        />
      )}
      <View>
        <FormAddress form={form} isCopyParentAddressChecked />
      </View>
      <Button tx="common.next" onPress={() => goOn()} />
    </>
  );
});
