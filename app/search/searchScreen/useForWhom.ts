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
  const [isDismissed, setIsDismissed] = useState(false);

  const isEligible = !onlyCoordinatedCare || allRealAccounts.some((account) => account.coordinatedCareServiceId);
  const implied = isFromLink
    ? allRealAccounts[0]
    : allRealAccounts.find((account) => onlyCoordinatedCare && account.pozDek && account.coordinatedCareServiceId);

  useEffect(() => {
    if (!isAllAccount) setIsDismissed(false);
    else if (implied) chooseAccount(implied);
    else if (!isEligible) {
      modalStore.openSimpleInfoModal("search.coordinatedCareEligibilityInfo");
      setIsDismissed(true);
    }
  }, [isAllAccount, implied, isEligible, chooseAccount, modalStore]);

  const isAnswered = !isAllAccount || isDismissed;
  return {
    isAnswered: isAnswered && (authStore.isGuestAccount || authStore.isProfileKnown),
    isAsking: !isAnswered && !implied && isEligible,
    /** Without a choice the patient goes on for themselves. */
    dismiss: () => {
      if (!onlyCoordinatedCare || currentAccount?.coordinatedCareServiceId) setIsDismissed(true);
    },
  };
};
