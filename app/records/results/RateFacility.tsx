import { observer } from "mobx-react-lite";
import { getFacilityById } from "app/api/getFacilityById";
import { ButtonRating } from "app/components/buttons/ButtonRating";
import { trackEvent } from "app/core/analytics";
import { deployment } from "app/core/config/deployment";
import { MODAL_DELAY_LONG } from "app/core/constants";
import type { Facility } from "app/core/entities/search";
import { delay } from "app/core/helpers/timing";
import { useLoadedValue } from "app/core/useLoadedValue";
import { useStores } from "app/core/useStores";
import { openAddress } from "app/platform/links";

type RateFacilityProps = { facilityId: number; onPressClose: () => void };

/** Asks to rate the facility that did the test on the public map, until the patient has been there. */
export const RateFacility = observer(function RateFacility({ facilityId, onPressClose }: RateFacilityProps) {
  const { authStore, modalStore } = useStores().stores;
  const ratedFacilities = authStore.userStorage?.ratedFacilitiesOnGoogle ?? [];

  const facility = useLoadedValue<Facility | null>(null, () => getFacilityById(facilityId));

  const rate = async () => {
    if (!facility.value) await facility.load();
    if (!facility.value) {
      modalStore.openUnknownErrorModal();
      return;
    }
    const { placeId } = facility.value;
    const page = placeId ? deployment.placeReviewPage + placeId : deployment.defaultPlaceReviewPage;
    if (!(await openAddress(page))) return;
    // The prompt goes once the patient no longer looks at it.
    await delay(MODAL_DELAY_LONG);
    if (placeId) {
      await authStore.profile.updateUserStorage(({ ratedFacilitiesOnGoogle = [] }) => ({
        ratedFacilitiesOnGoogle: [...ratedFacilitiesOnGoogle, facilityId],
      }));
    }
    trackEvent("rating_google");
  };

  if (ratedFacilities.some((id) => Number(id) === facilityId)) return null;
  return <ButtonRating tx="testResults.rateFacilityInGoogle" onPressRate={rate} onPressClose={onPressClose} />;
});
