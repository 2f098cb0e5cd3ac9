import { observer } from "mobx-react-lite";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { useStores } from "app/core/useStores";

type AccountChoiceProps = {
  /** For a list, which can show the whole family. */
  canBeAll?: boolean;
  checkCoordinatedCareEligibility?: boolean;
};

/** For whom a screen is. */
export const AccountChoice = observer(function AccountChoice({ canBeAll, ...dropDown }: AccountChoiceProps) {
  const { accountStore } = useStores().stores;
  return (
    <ListDropdownCustomer
      {...dropDown}
      options={canBeAll ? accountStore.allFilterAccounts : accountStore.allRealAccounts}
      currentOption={canBeAll ? accountStore.chosenAccount : accountStore.currentAccount}
      showOnly={!accountStore.hasSubAccounts}
      onChangeAccount={accountStore.chooseAccount}
    />
  );
});
