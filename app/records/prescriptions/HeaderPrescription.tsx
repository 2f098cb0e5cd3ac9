import { observer } from "mobx-react-lite";
import { Button } from "app/components/buttons/Button";
import { ListDropdown } from "app/components/choices/ListDropdown";
import { RecordListHeader } from "app/components/records/RecordListHeader";
import { TextHint } from "app/components/texts/TextHint";
import { AccountType } from "app/core/enums";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import {
  drugOrderTypes,
  myPrescriptionsTypes,
  type PrescriptionLocalStore,
} from "app/records/prescriptions/PrescriptionLocalStore";

type HeaderPrescriptionProps = {
  local: PrescriptionLocalStore;
  isOrderStarting: boolean;
  onPressOrderPrescription: () => void;
};

/** Says whose prescriptions are listed, and which, and starts a new order. */
export const HeaderPrescription = observer(function HeaderPrescription({
  local,
  isOrderStarting,
  onPressOrderPrescription,
}: HeaderPrescriptionProps) {
  const { chosenAccount, hasSubAccounts } = useStores().stores.accountStore;
  const isOwn = !hasSubAccounts || chosenAccount?.accountType === AccountType.ADULT;
  return (
    <RecordListHeader tabs={{ values: myPrescriptionsTypes, index: local.typeIndex, onChange: local.setTypeIndex }}>
      <Button
        preset="bookingPrimary"
        tx="prescription.orderPrescription"
        disabled={isOrderStarting}
        isLoading={isOrderStarting}
        onPress={onPressOrderPrescription}
      />
      {local.areOrders ? (
        <ListDropdown
          titleTx="modalList.prescription"
          list={drugOrderTypes}
          value={local.selectedDrugOrderType}
          onChange={local.setSelectedDrugOrderType}
        />
      ) : (
        <TextHint
          iconOnTop
          title={translate(isOwn ? "prescription.showAccessCode" : "prescription.showAccessCodeOfFamily")}
        />
      )}
    </RecordListHeader>
  );
});
