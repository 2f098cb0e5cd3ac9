import { observer } from "mobx-react-lite";
import { AddressStep } from "app/account/address/AddressStep";
import { UserDataStep } from "app/account/address/UserDataStep";
import { Text } from "app/components/texts/Text";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** Asks for the address without which nobody can be treated. */
export const CompleteUserDataAddressScreen = observer(function CompleteUserDataAddressScreen({
  route,
}: ScreenProps<"CompleteUserDataAddress">) {
  const { authStore, editUserStore } = useStores().stores;
  const { firstAndLastName, updateUserAddress, userToEdit } = editUserStore;
  const { id, firstName, lastName, territory } = userToEdit;
  const isForPatient = id === authStore.currentUser?.id;
  return (
    <UserDataStep
      // The parent may follow the child, each with a form of their own.
      key={id}
      part={3}
      headerText={isWeb ? translate("schedule.completeAddressData", { firstName, lastName }) : firstAndLastName}
    >
      {!route.params?.declarationUserId && (
        <Text
          preset="regularTighter"
          tx={isForPatient ? "editUserData.addressBeforeVisit" : "editUserData.parentAddressBeforeVisit"}
        />
      )}
      <AddressStep
        territory={territory}
        onDone={(typed) => {
          updateUserAddress({ territory: typed });
          navigate("CompleteUserDataConfirmation", route.params);
        }}
      />
    </UserDataStep>
  );
});
