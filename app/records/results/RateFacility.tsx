import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { ButtonRating } from "app/components/buttons/ButtonRating";
import { trackEvent } from "app/core/analytics";
import { deployment } from "app/core/config/deployment";
import { MODAL_DELAY_LONG } from "app/core/constants";
import { delay } from "app/core/helpers/timing";
import { useStores } from "app/core/useStores";
import { openAddress } from "app/platform/links";

type RateFacilityProps = { facilityId: number; onPressClose: () => void };

/** Asks to rate the facility that did the test on the public map, until the patient has been there. */
export const RateFacility = observer(function RateFacility({ facilityId, onPressClose }: RateFacilityProps) {
  const { authStore, detailsStore, modalStore } = useStores().stores;
  const ratedFacilities = authStore.userStorage?.ratedFacilitiesOnGoogle ?? [];

  const loadFacility = useCallback(() => detailsStore.getFacilitiesDetails(facilityId), [detailsStore, facilityId]);
  useFocusEffect(
    useCallback(() => {
      loadFacility();
    }, [loadFacility]),
  );

  const rate = async () => {
    // The store may hold another facility, which other screens have asked for.
    if (detailsStore.facilityDetails?.id !== facilityId) await loadFacility();
    const { facilityDetails } = detailsStore;
    if (facilityDetails?.id !== facilityId) {
      modalStore.openUnknownErrorModal();
      return;
    }
    const { placeId } = facilityDetails;
    const page = placeId ? deployment.placeReviewPage + placeId : deployment.defaultPlaceReviewPage;
    if (!(await openAddress(page))) return;
    // The prompt goes once the patient no longer looks at it.
    await delay(MODAL_DELAY_LONG);
    if (placeId) {
      const ratedFacilitiesOnGoogle = [...ratedFacilities, facilityId];
      await authStore.profile.updateUserStorage({ ratedFacilitiesOnGoogle });
    }
    trackEvent("rating_google");
  };

  if (ratedFacilities.some((id) => Number(id) === facilityId)) return null;
  return <ButtonRating tx="testResults.rateFacilityInGoogle" onPressRate={rate} onPressClose={onPressClose} />;
});
