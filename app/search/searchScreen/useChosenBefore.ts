import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { useStores } from "app/core/useStores";

/** Chooses what the way to the search has told already. Who leaves in between finds it chosen on the way back. */
export const useChosenBefore = (params: RouteParams["FiltersSearch"], isForWhomKnown: boolean) => {
  const { filterStore } = useStores().stores;
  const { isServicesReady } = filterStore;
  const followed = useRef<RouteParams["FiltersSearch"]>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (!params?.serviceId || !isServicesReady || !isForWhomKnown || followed.current === params) return;
      const { serviceId, personnelId, facilityId, payerId, isFromContractServices, referralId } = params;
      followed.current = params;
      filterStore.initialSelect({ serviceId, personnelId, facilityId, payerId, isFromContractServices, referralId });
      return () => {
        // What is still to be asked or told would follow the patient elsewhere.
        if (filterStore.dropPreset()) followed.current = undefined;
      };
    }, [params, isServicesReady, isForWhomKnown, filterStore]),
  );
};
