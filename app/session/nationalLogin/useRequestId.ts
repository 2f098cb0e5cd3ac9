import { useRoute } from "@react-navigation/native";
import { getWebLinkParameterValue } from "app/core/helpers/links";

/** Of the check at the login node: the phone hands it on as a route parameter, the web finds it in the address. */
export const useRequestId = () => {
  const { samlRequestId } = (useRoute().params ?? {}) as { samlRequestId?: string };
  return samlRequestId ?? getWebLinkParameterValue("requestId") ?? "";
};
