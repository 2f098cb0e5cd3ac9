import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { Screen } from "app/components/screen/Screen";
import { Separator } from "app/components/screen/Separator";
import type { ContractService } from "app/core/entities/search";
import { goBack, navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { callReservations } from "app/search/components/callReservations";
import { ListItemFilterFooter } from "app/search/components/ListItemFilterFooter";
import { ContractServiceListItem } from "app/search/contractServices/ContractServiceListItem";
import { ContractServicesScreenHeader } from "app/search/contractServices/ContractServicesScreenHeader";
import { ContractServicesScreenLocalStore } from "app/search/contractServices/ContractServicesScreenLocalStore";
import { FoundList } from "app/search/pickers/FoundList";

/** The search chooses both once it is known for whom the visit is. What can't be booked here is booked by phone. */
const book = ({ id, contractId, isActive }: ContractService) =>
  isActive
    ? navigate("FiltersSearch", {
        accountId: undefined,
        serviceId: id,
        payerId: contractId,
        isFromContractServices: true,
      })
    : callReservations();

/** What one contract of the patient covers. */
export const ContractServicesScreen = observer(function ContractServicesScreen({
  route,
}: ScreenProps<"ContractServicesScreen">) {
  const { catalogueSearchStore } = useStores().stores;
  const { contractsServices } = catalogueSearchStore;
  const [local] = useState(() => new ContractServicesScreenLocalStore(catalogueSearchStore, route.params.contractId));
  const { typed } = local;
  const { items, isReady } = contractsServices;

  useEffect(() => {
    contractsServices.reset();
    typed.searchNow();
    return typed.drop;
  }, [contractsServices, typed]);

  return (
    <Screen unsafe headerOptions={{ headerTx: "contractServices.title", fixed: true, onLeftPress: goBack }}>
      <FoundList
        list={contractsServices}
        typed={typed}
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={useCallback(
          ({ item }: { item: ContractService }) => <ContractServiceListItem item={item} onItemPress={book} />,
          [],
        )}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={<ContractServicesScreenHeader local={local} />}
      >
        <ListItemFilterFooter
          showLink={isReady && items.length === 0}
          text={translate("search.searchAnyService")}
          textLink={translate("contractServices.searchAll")}
          onPressLink={() =>
            navigate("FiltersSearch", { accountId: undefined, toFiltersSearchServices: true, name: typed.name })
          }
        />
      </FoundList>
    </Screen>
  );
});
