import { AddressStep } from "app/account/address/AddressStep";
import { UserDataStep } from "app/account/address/UserDataStep";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";

export const AddChildAccountAddressScreen = ({ route }: ScreenProps<"AddChildAccountAddress">) => (
  <UserDataStep part={2} titleTx="settings.addChildAccount">
    <AddressStep
      level={1}
      onDone={(territory) => navigate("AddChildAccountTerms", { child: { ...route.params.child, territory } })}
    />
  </UserDataStep>
);
