import { observer } from "mobx-react-lite";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { ServiceSearchHeader } from "app/search/components/ServiceSearchHeader";
import type { ContractServicesScreenLocalStore } from "app/search/contractServices/ContractServicesScreenLocalStore";
import { CONTRACTS_TYPES } from "app/search/contractServices/contractCategories";

/** What the patient looks for among the services of the contract. */
export const ContractServicesScreenHeader = observer(function ContractServicesScreenHeader({
  local,
}: {
  local: ContractServicesScreenLocalStore;
}) {
  const { selectContractService, selectedContractServiceIndex, typed } = local;
  return (
    <ServiceSearchHeader typed={typed}>
      <SegmentedControl
        gridMode
        values={CONTRACTS_TYPES}
        selectedIndex={selectedContractServiceIndex}
        onChange={({ nativeEvent: { selectedSegmentIndex } }) => {
          if (selectedSegmentIndex !== selectedContractServiceIndex) selectContractService(selectedSegmentIndex);
        }}
      />
    </ServiceSearchHeader>
  );
});
