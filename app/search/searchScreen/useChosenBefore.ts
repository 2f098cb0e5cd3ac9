import { useEffect } from "react";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { useStores } from "app/core/useStores";

/** Chooses what the way to the search has told already. */
export const useChosenBefore = (params: NonNullable<RouteParams["FiltersSearch"]>, isForWhomKnown: boolean) => {
  const { filterStore } = useStores().stores;
  const { isServicesReady } = filterStore;

  useEffect(() => {
    const { serviceId, personnelId, facilityId, payerId } = params;
    if (!isServicesReady || !isForWhomKnown || !serviceId) return;
    filterStore.initialSelect({ serviceId, personnelId, facilityId, payerId });
  }, [params, isServicesReady, isForWhomKnown, filterStore]);
};
