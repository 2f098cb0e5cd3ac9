import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { useStores } from "app/core/useStores";

/** Chooses what the way to the search has told already. Who leaves in between finds it chosen on the way back. */
export const useChosenBefore = (params: RouteParams["FiltersSearch"], isForWhomKnown: boolean) => {
  const { filterStore } = useStores().stores;
  const { dropPreset, initialSelect, isServicesReady } = filterStore;
  const chosen = useRef<RouteParams["FiltersSearch"]>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (!params?.serviceId || !isServicesReady || !isForWhomKnown || chosen.current === params) return;
      const { serviceId, personnelId, facilityId, payerId, isFromContractServices, referralId } = params;
      let isHere = true;
      initialSelect({ serviceId, personnelId, facilityId, payerId, isFromContractServices, referralId }).then(() => {
        if (isHere) chosen.current = params;
      });
      return () => {
        isHere = false;
        if (filterStore.isLost) chosen.current = undefined;
        // What is still to be asked or told would follow the patient elsewhere.
        dropPreset();
      };
    }, [params, isServicesReady, isForWhomKnown, filterStore, initialSelect, dropPreset]),
  );
};
