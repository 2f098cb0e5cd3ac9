import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Screen } from "app/components/screen/Screen";
import { goBack } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { Message } from "app/home/lists/Message";

export const HomeMessage = observer(function HomeMessage() {
  const { appStore, importantMessageStore } = useStores().stores;
  const { importantMessage, state, getImportantMessage } = importantMessageStore;
  return (
    <Screen
      preset="scroll"
      unsafe
      headerOptions={{ headerTx: "dashboard.importantMessage", fixed: true, onLeftPress: goBack }}
      refreshing={appStore.messageLoading}
      childContainerStyle={styles.content}
      onRefresh={getImportantMessage}
    >
      {importantMessage && <Message message={importantMessage} />}
      {state === "failed" && <FailedLoad tx="dashboard.messageFailed" onRetry={getImportantMessage} />}
    </Screen>
  );
});

const styles = StyleSheet.create({ content: { maxWidth: 600, padding: spacing.xl } });
