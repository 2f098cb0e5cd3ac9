import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { PagedCards } from "app/components/lists/PagedCards";
import { useFreshList } from "app/components/lists/useFreshList";
import { ListItemReferral } from "app/components/records/ListItemReferral";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { useStores } from "app/core/useStores";
import { ListItemInternalReferral } from "app/records/referrals/ListItemInternalReferral";
import { ReferralsHeader } from "app/records/referrals/ReferralsHeader";
import { ReferralsLocalStore } from "app/records/referrals/ReferralsLocalStore";

/** Referrals that can be booked in the app, and e-referrals with their codes. */
export const ReferralsScreen = observer(function ReferralsScreen() {
  const { accountStore, referralStore } = useStores().stores;
  const [local] = useState(() => new ReferralsLocalStore());
  const { isExternal } = local;
  const { type } = local.selectedArchivalType;

  const external = referralStore.patientExternalReferrals.of(accountStore);
  const internal = referralStore.patientInternalReferrals.of(accountStore);
  const load = useCallback(
    () => (isExternal ? external.load({}) : internal.load({ category: type })),
    [external, internal, isExternal, type],
  );
  // A visit that has been booked meanwhile has used up its referral.
  useFreshList(isExternal ? external : internal, load);

  const common = {
    header: <ReferralsHeader local={local} />,
    // Without a confirmed identity there may be some all the same.
    emptyTx: referralStore.isClosed ? "error.incompleteReferrals" : local.emptyTx,
    onRefresh: load,
  } as const;
  return (
    <FeatureScreen titleTx="referrals.referrals">
      {isExternal ? (
        <PagedCards
          {...common}
          list={external}
          renderCard={(referral) => <ListItemReferral showUserName item={referral} />}
        />
      ) : (
        <PagedCards
          {...common}
          list={internal}
          renderCard={(referral) => <ListItemInternalReferral showUserName item={referral} />}
        />
      )}
    </FeatureScreen>
  );
});
