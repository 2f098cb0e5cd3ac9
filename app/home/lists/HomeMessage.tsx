import { observer } from "mobx-react-lite";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Page } from "app/components/screen/Page";
import { useStores } from "app/core/useStores";
import { Message } from "app/home/lists/Message";

export const HomeMessage = observer(function HomeMessage() {
  const { appStore, importantMessageStore } = useStores().stores;
  const { importantMessage, state, getImportantMessage } = importantMessageStore;
  return (
    <Page titleTx="dashboard.importantMessage" refreshing={appStore.messageLoading} onRefresh={getImportantMessage}>
      {importantMessage && <Message message={importantMessage} />}
      {state === "failed" && <FailedLoad tx="dashboard.messageFailed" onRetry={getImportantMessage} />}
    </Page>
  );
});
