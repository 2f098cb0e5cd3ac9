import { useEffect } from "react";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { useStores } from "app/core/useStores";

/** Chooses what the way to the search has told already. */
export const useChosenBefore = (params: RouteParams["FiltersSearch"], isForWhomKnown: boolean) => {
  const { initialSelect, isServicesReady } = useStores().stores.filterStore;

  useEffect(() => {
    if (!params?.serviceId || !isServicesReady || !isForWhomKnown) return;
    const { serviceId, personnelId, facilityId, payerId, isFromContractServices } = params;
    initialSelect({ serviceId, personnelId, facilityId, payerId, isFromContractServices });
  }, [params, isServicesReady, isForWhomKnown, initialSelect]);
};
