import { observer } from "mobx-react-lite";
import { AddressStep } from "app/account/address/AddressStep";
import { UserDataStep } from "app/account/address/UserDataStep";
import { Text } from "app/components/texts/Text";
import { isUserAddressComplete } from "app/core/helpers/addresses";
import { fullName } from "app/core/helpers/fullName";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** Asks for the address without which nobody can be treated. */
export const CompleteUserDataAddressScreen = observer(function CompleteUserDataAddressScreen({
  route,
}: ScreenProps<"CompleteUserDataAddress">) {
  const { findUser, user } = useStores().stores.authStore;
  const { person, patientId } = route.params;
  const { id, firstName, lastName, territory } = person;
  const isForBooking = patientId !== undefined;
  const isParentOfPatient = isForBooking && id !== patientId;
  const getReasonTx = () => {
    if (isParentOfPatient) return "editUserData.parentAddressBeforeVisit";
    return isUserAddressComplete(user) || id === user?.id
      ? "editUserData.addressBeforeVisit"
      : "editUserData.childAddressBeforeVisit";
  };
  return (
    <UserDataStep
      part={3}
      titleTx="details.homeAddress"
      title={isWeb ? translate("schedule.completeAddressData", { firstName, lastName }) : fullName(person)}
    >
      {isForBooking && <Text preset="regularTighter" tx={getReasonTx()} />}
      <AddressStep
        territory={territory}
        relative={
          isParentOfPatient
            ? {
                sameAddressTx: "editUserData.sameAsChild",
                territory: findUser(patientId)?.territory,
              }
            : undefined
        }
        onDone={(typed) =>
          navigate("CompleteUserDataConfirmation", { person: { ...person, territory: typed }, patientId })
        }
      />
    </UserDataStep>
  );
});
