import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ListDropdown } from "app/components/choices/ListDropdown";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { TextHint } from "app/components/texts/TextHint";
import { spacing } from "app/core/theme/spacing";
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
  const { allFilterAccounts, filterAccount, hasSubAccounts, setCurrentAndFilterAccount } = useStores().stores.authStore;
  return (
    <View style={styles.header}>
      <ListDropdownCustomer
        options={allFilterAccounts}
        currentOption={filterAccount}
        showOnly={!hasSubAccounts}
        onChangeAccount={setCurrentAndFilterAccount}
      />
      <SegmentedControl values={myPrescriptionsTypes} selectedIndex={local.typeIndex} onChange={local.setTypeIndex} />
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
        <TextHint iconOnTop title={translate("prescription.showAccessCode")} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ header: { gap: spacing.xs } });
