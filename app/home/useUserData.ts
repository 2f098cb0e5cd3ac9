import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { REFRESH_INTERVAL } from "app/core/constants";
import { useStores } from "app/core/useStores";

/**
 * Loads what the signed-in patient's screens rely on. An old session isn't spared the attempt: if the backend doesn't
 * renew it, that ends it. A profile that can't be read is asked for again with each look at the screen.
 */
export const useUserData = () => {
  const { isGuestAccount, profile, user } = useStores().stores.authStore;
  const userId = user?.id;

  useEffect(() => {
    if (userId && !isGuestAccount) profile.getUserDataPackage();
  }, [userId, isGuestAccount, profile]);

  useFocusEffect(
    useCallback(() => {
      profile.getMissingUserData();
      const timer = setInterval(profile.getMissingUserData, REFRESH_INTERVAL);
      return () => clearInterval(timer);
    }, [profile]),
  );
};
