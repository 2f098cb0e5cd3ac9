import { useEffect, useState } from "react";
import { useStores } from "app/core/useStores";

type Options = { isFromLink: boolean; onlyCoordinatedCare: boolean };

/**
 * A search is made for one person. Who acts for the whole family is asked for whom it is, unless that follows from the
 * way here.
 */
export const useForWhom = ({ isFromLink, onlyCoordinatedCare }: Options) => {
  const { accountStore, authStore, modalStore } = useStores().stores;
  const { allRealAccounts, chooseAccount, currentAccount, isAllAccount } = accountStore;
  // Each way to the search that names nobody brings another account store, and the question again.
  const [dismissedFor, setDismissedFor] = useState<object>();
  const isDismissed = dismissedFor === accountStore;

  const isEligible = !onlyCoordinatedCare || allRealAccounts.some((account) => account.coordinatedCareServiceId);
  const implied = isFromLink
    ? allRealAccounts[0]
    : allRealAccounts.find((account) => onlyCoordinatedCare && account.pozDek && account.coordinatedCareServiceId);

  useEffect(() => {
    if (!isAllAccount) setDismissedFor(undefined);
    else if (implied) chooseAccount(implied);
    else if (!isEligible) {
      modalStore.openSimpleInfoModal("search.coordinatedCareEligibilityInfo");
      setDismissedFor(accountStore);
    }
  }, [accountStore, isAllAccount, implied, isEligible, chooseAccount, modalStore]);

  const isAnswered = !isAllAccount || isDismissed;
  return {
    isAnswered: isAnswered && (authStore.isGuestAccount || authStore.isProfileKnown),
    isAsking: !isAnswered && !implied && isEligible,
    /** Without a choice the patient goes on for themselves. */
    dismiss: () => {
      if (!onlyCoordinatedCare || currentAccount?.coordinatedCareServiceId) setDismissedFor(accountStore);
    },
  };
};
