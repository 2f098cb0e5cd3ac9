import { useEffect, useRef } from "react";
import { OutsidePage } from "app/components/screen/OutsidePage";
import { SIGNING_DOCUMENTS_STORAGE_KEY } from "app/core/constants";
import { saveHandover } from "app/core/handover";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { goToPage } from "app/platform/page";
import type { PageRequest } from "app/platform/webView";

/** Parts of the addresses to which the node sends the browser: when it has finished, and when it sends somebody away. */
const RETURN_PAGE = "/verifyDocumentSignature";
const START_PAGE = "/FirstLoginWhyZel";

/** The page of the national login node on which the patient signs. On the web it takes the place of the app. */
export const SigningDocumentsWKLoginScreen = ({ navigation, route }: ScreenProps<"SigningDocumentsWK">) => {
  const session = route.params;
  const { uri } = session;
  const { authStore } = useStores().stores;
  const isRequestHandled = useRef(false);

  useEffect(() => {
    if (!isWeb) return;
    let isShown = true;
    const leave = async () => {
      await saveHandover(SIGNING_DOCUMENTS_STORAGE_KEY, session, authStore.lastUserId);
      if (isShown) goToPage(uri, goBack);
    };
    leave();
    return () => {
      isShown = false;
    };
  }, [authStore, session, uri]);

  const followAddress = ({ url }: PageRequest) => {
    // The node's own pages can name the way back in their query.
    const [page] = url.split(/[?#]/);
    const isSentAway = page.includes(START_PAGE);
    if (isRequestHandled.current || (!isSentAway && !page.includes(RETURN_PAGE))) return;
    isRequestHandled.current = true;
    if (isSentAway) navigation.goBack();
    else navigation.replace("VerifyWKDocumentSignature", session);
  };
  return (
    <OutsidePage
      nameTx="content.signingPage"
      uri={isWeb ? undefined : uri}
      onAddress={followAddress}
      testID="signing"
    />
  );
};
