import { useEffect } from "react";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { useStores } from "app/core/useStores";

/** Chooses what the way to the search has told already. */
export const useChosenBefore = (params: RouteParams["FiltersSearch"], isForWhomKnown: boolean) => {
  const { dropPreset, initialSelect, isServicesReady } = useStores().stores.filterStore;

  useEffect(() => {
    if (!params?.serviceId || !isServicesReady || !isForWhomKnown) return;
    const { serviceId, personnelId, facilityId, payerId, isFromContractServices } = params;
    initialSelect({ serviceId, personnelId, facilityId, payerId, isFromContractServices });
    // What is still to be asked or told would follow the patient elsewhere.
    return dropPreset;
  }, [params, isServicesReady, isForWhomKnown, initialSelect, dropPreset]);
};
