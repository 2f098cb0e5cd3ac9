import { delayRating } from "app/account/rating/delayRating";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** Leads home from the questions about the app, which needn't wait until the backend has the answer. */
export const useExitAppRating = () => {
  const { authStore } = useStores().stores;
  return (feedback?: { message: string }) => {
    delayRating(authStore, feedback);
    navigate(HOME_DEFAULT_PATH);
  };
};
