import { AddressStep } from "app/account/address/AddressStep";
import { UserDataStep } from "app/account/address/UserDataStep";
import { navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

export const AddChildAccountAddressScreen = () => {
  const { setSubAccountData } = useStores().stores.editUserStore;
  return (
    <UserDataStep part={2} headerText={translate("settings.addChildAccount")}>
      <AddressStep
        level={1}
        onDone={(territory) => {
          setSubAccountData({ territory });
          navigate("AddChildAccountTerms");
        }}
      />
    </UserDataStep>
  );
};
