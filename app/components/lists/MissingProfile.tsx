import { observer } from "mobx-react-lite";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Spinner } from "app/components/screen/Spinner";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** In place of what only the patient's profile tells, until it has come. */
export const MissingProfile = observer(function MissingProfile({ tx }: { tx?: TxKey }) {
  const { areRightsKnown, isGuestAccount, isProfileMissing, profile } = useStores().stores.authStore;
  if (areRightsKnown || isGuestAccount) return null;
  return isProfileMissing ? <FailedLoad tx={tx} onRetry={profile.getMissingUserData} /> : <Spinner />;
});
