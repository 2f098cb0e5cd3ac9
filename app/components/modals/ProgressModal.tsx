import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ModalCard } from "app/components/modals/ModalCard";
import { ProgressBar } from "app/components/screen/ProgressBar";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Shows how far the saving of files to the device has come; whoever opened it closes it. */
export const ProgressModal = observer(function ProgressModal() {
  const { modalStore, documentStore, myDocumentsStore } = useStores().stores;
  const { progressModal, isVisibleProgressModal } = modalStore;
  if (!progressModal) return null;

  const { size, type } = progressModal;
  const savedFiles = type === "document" ? documentStore.downloadCounter : myDocumentsStore.myDocumentsDownloadCounter;
  const title = translate("documentDownload.downloadInProgress");
  return (
    <ModalCard visible={isVisibleProgressModal} label={title} style={styles.card}>
      <Text preset="section" text={`${title} ${size > 1 ? `${savedFiles}/${size}` : ""}`} style={styles.title} />
      {/* A sliver shows from the start that something is under way. */}
      <ProgressBar height={15} part={savedFiles || 0.1} size={size} />
    </ModalCard>
  );
});

const styles = StyleSheet.create({
  card: { padding: spacing.l },
  title: { textAlign: "center", marginBottom: spacing.s },
});
