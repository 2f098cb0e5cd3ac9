import type { UseFormReturn } from "react-hook-form";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { Loadings } from "app/core/enums";
import { areEqual } from "app/core/helpers/json";
import { resetRoute, watchLeaving } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { getLoginRoute } from "app/session/openLogin";
import { checkTestResultsApi, type Sample } from "app/session/resultsCheck/checkTestResultsApi";

const REGISTRATION = "RegisterNavigator/RegisterName";

/** Asks what has become of a sample, and leads the patient to where the results are. */
export const useCheckTestResults = ({ getValues }: Pick<UseFormReturn<Sample>, "getValues">) => {
  const { appStore, authStore, modalStore } = useStores().stores;

  const leadOn = (target: string) => {
    const isNew = target === REGISTRATION;
    appStore.setDeeplinkForGuest({ routeName: "TestResults" });
    if (authStore.isGuestAccount) {
      authStore.setGuestAccount(false, isNew, !isNew);
    } else if (authStore.isInside) {
      resetRoute(0, [{ name: HOME_DEFAULT_PATH }]);
    } else {
      const signIn = getLoginRoute();
      resetRoute(isNew ? 1 : 0, isNew ? [signIn, { name: "RegisterNavigator" }] : [signIn]);
    }
  };

  return async (sample: Sample) => {
    const hasLeft = watchLeaving();
    const call = checkTestResultsApi.checkTestResults(sample);
    const { data: answer } = await appStore.whileLoading(Loadings.CHECK_TEST_RESULTS, call);
    // Whoever has corrected the number meanwhile would take the answer for that of the new one.
    if (hasLeft() || !areEqual(getValues(), sample)) return;
    if (answer?.modal === undefined) {
      modalStore.openUnknownErrorModal();
      return;
    }
    const { modal, modalMessage, redirect, redirectUrlButton } = answer;
    const goOn = () => {
      if (redirect && redirectUrlButton) leadOn(redirectUrlButton);
    };
    if (!modal) {
      goOn();
      return;
    }
    modalStore.openAlert({
      onlyTitle: true,
      title: modalMessage,
      buttons: [
        {
          title: translate(redirect ? "alerts.ok" : "alerts.close"),
          onPress: () => modalStore.hideThen(goOn),
        },
      ],
    });
  };
};
