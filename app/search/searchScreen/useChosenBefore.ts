import { useEffect } from "react";
import { Filters } from "app/core/enums";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { useStores } from "app/core/useStores";

/** Chooses what the way to the search has told already. */
export const useChosenBefore = (params: NonNullable<RouteParams["FiltersSearch"]>, isForWhomKnown: boolean) => {
  const { filterStore } = useStores().stores;
  const { isServicesReady } = filterStore;

  useEffect(() => {
    const { serviceId, personnelId, facilityId, payerId, isFromContractServices } = params;
    if (!isServicesReady || !isForWhomKnown) return;
    if (isFromContractServices) {
      const payer = filterStore.filtersPayers.find(({ id }) => id === payerId);
      if (payer && !filterStore.isAnyServices) filterStore.pressFilter(payer, Filters.PAYERS);
    } else if (serviceId) {
      filterStore.initialSelect({ serviceId, personnelId, facilityId, payerId });
    }
  }, [params, isServicesReady, isForWhomKnown, filterStore]);
};
