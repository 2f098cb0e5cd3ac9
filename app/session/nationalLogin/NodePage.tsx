import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { OutsidePage } from "app/components/screen/OutsidePage";
import { EXTENSION_STORAGE_KEY, USER_DATA_STORAGE_KEY } from "app/core/constants";
import { saveHandover } from "app/core/handover";
import { consoleDev } from "app/core/helpers/consoleDev";
import { goBack } from "app/core/navigation/navigationService";
import type { OwnOrChild } from "app/core/navigation/RouteParams";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { showPageText } from "app/platform/page";
import type { PageRequest } from "app/platform/webView";
import { getRequestId } from "app/session/nationalLogin/getRequestId";
import type { TypedRegistration } from "app/session/nationalLogin/VerifyWKAccountCreationScreen";
import { type WkSourcePath, wkProxyApi } from "app/session/wkProxyApi";

type NodePageProps = {
  /** None when a signed-in patient only confirms who they are; the node then hands out no id. */
  sourcePath?: WkSourcePath;
  /** Whose account is extended by it. */
  extended?: OwnOrChild;
  /** Part of the address to which the node sends the browser when it has finished. */
  successMarker: string;
  onSuccess: (requestId: string) => void;
};

/** On this address the portal's web version shows its start page: the node has sent the patient away. */
const START_PAGE = "/FirstLoginWhyZel";

class NodePageLocalStore {
  /** Nothing while there is no page to show. */
  html = "";
  isRequestHandled = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  show(html: string) {
    this.html = html;
  }

  finish() {
    this.isRequestHandled = true;
  }
}

/** The national login node's own page. On the web it takes the place of the app, which it opens again at the end. */
export const NodePage = observer(function NodePage({ sourcePath, extended, successMarker, onSuccess }: NodePageProps) {
  const { authStore, modalStore } = useStores().stores;
  const [local] = useState(() => new NodePageLocalStore());
  const navigation = useNavigation();

  useEffect(() => {
    // Whoever has gone back while the page was on its way stays where they are.
    let isShown = true;
    let uncoverApp: (() => void) | undefined;
    const getWkHTML = async () => {
      try {
        const { data } = await wkProxyApi.authenticate(sourcePath);
        if (!isShown) return;
        if (!isWeb) {
          local.show(data);
          return;
        }
        if (sourcePath === "register") {
          const typed: TypedRegistration = { data: authStore.registration.registrationData };
          await saveHandover(USER_DATA_STORAGE_KEY, typed, null);
        } else if (!sourcePath) await saveHandover(EXTENSION_STORAGE_KEY, { ...extended }, authStore.lastUserId);
        if (isShown) uncoverApp = showPageText(data, goBack);
      } catch (error) {
        consoleDev("Get the login node's page", error);
        if (!isShown) return;
        navigation.goBack();
        modalStore.handleErrorMessage();
      }
    };
    getWkHTML();
    return () => {
      isShown = false;
      uncoverApp?.();
    };
  }, [authStore, extended, local, modalStore, navigation, sourcePath]);

  // The node's last page is no place to stay for somebody who comes back from the result.
  useFocusEffect(
    useCallback(() => {
      if (local.isRequestHandled) goBack();
    }, [local]),
  );

  const followAddress = ({ url }: PageRequest) => {
    if (local.isRequestHandled) return;
    if (sourcePath && url.includes(START_PAGE)) {
      local.finish();
      navigation.goBack();
      return;
    }
    if (!url.includes(successMarker)) return;
    const requestId = getRequestId(url);
    if (sourcePath && !requestId) {
      consoleDev("Login node", "RequestId not found in URL");
      return;
    }
    local.finish();
    onSuccess(requestId);
  };

  return <OutsidePage nameTx="content.identityPage" html={local.html} onAddress={followAddress} testID="loginNode" />;
});
