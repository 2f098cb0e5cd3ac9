import { observer } from "mobx-react-lite";
import { AddressStep } from "app/account/address/AddressStep";
import { UserDataStep } from "app/account/address/UserDataStep";
import { Text } from "app/components/texts/Text";
import { isUserAddressComplete } from "app/core/helpers/addresses";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** Asks for the address without which nobody can be treated. */
export const CompleteUserDataAddressScreen = observer(function CompleteUserDataAddressScreen({
  route,
}: ScreenProps<"CompleteUserDataAddress">) {
  const { accountStore, authStore, editUserStore } = useStores().stores;
  const { firstAndLastName, updateUserAddress, userToEdit } = editUserStore;
  const { id, firstName, lastName, territory } = userToEdit;
  const { currentUser } = accountStore;
  const { user } = authStore;
  const isForBooking = !route.params?.declarationUserId;
  const isParentOfPatient = isForBooking && id !== currentUser?.id;
  const getReasonTx = () => {
    if (isParentOfPatient) return "editUserData.parentAddressBeforeVisit";
    return isUserAddressComplete(user) || id === user?.id
      ? "editUserData.addressBeforeVisit"
      : "editUserData.childAddressBeforeVisit";
  };
  return (
    <UserDataStep
      // The parent may follow the child, each with a form of their own.
      key={id}
      part={3}
      headerText={isWeb ? translate("schedule.completeAddressData", { firstName, lastName }) : firstAndLastName}
    >
      {isForBooking && <Text preset="regularTighter" tx={getReasonTx()} />}
      <AddressStep
        territory={territory}
        relative={
          isParentOfPatient
            ? { sameAddressTx: "editUserData.sameAsChild", territory: currentUser?.territory }
            : undefined
        }
        onDone={(typed) => {
          updateUserAddress({ territory: typed });
          navigate("CompleteUserDataConfirmation", route.params);
        }}
      />
    </UserDataStep>
  );
});
