import { useNavigation } from "@react-navigation/native";
import { useOrderStart } from "app/components/records/useOrderStart";
import { trackEvent } from "app/core/analytics";
import { entries, handleNavigationPress } from "app/core/navigation/navigationGate";
import { useStores } from "app/core/useStores";

/** The way from the home screen to an order of drugs, for those who may order. */
export const useDrugOrder = () => {
  const { authStore, prescriptionStore } = useStores().stores;
  const navigation = useNavigation();
  const { start, ...rest } = useOrderStart(async (accountId) => {
    if (!(await prescriptionStore.checkBeforeOrder(accountId))) return;
    trackEvent("dashboard_order_prescription");
    navigation.navigate("PrescriptionOrder", { accountId });
  });
  const explainToGuest = () => handleNavigationPress(entries.prescriptions, authStore);
  return { ...rest, start: authStore.isGuestAccount ? explainToGuest : start };
};
