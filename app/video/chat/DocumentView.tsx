import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { PdfView } from "app/components/media/PdfView";
import { FullScreenWindow } from "app/components/modals/FullScreenWindow";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { type DocumentFile, DocumentMediaType } from "app/core/entities/document";
import { Icons } from "app/core/icons/Icons";

type DocumentViewProps = {
  document: DocumentFile | null;
  onClose: () => void;
  onSave: (document: DocumentFile) => unknown;
};

/** A document of the chat over the whole call. */
export const DocumentView = ({ document, ...actions }: DocumentViewProps) => (
  <FullScreenWindow visible={document !== null} label={document?.fileId} onClose={actions.onClose}>
    {document && <OpenDocument document={document} {...actions} />}
  </FullScreenWindow>
);

type OpenDocumentProps = DocumentViewProps & { document: DocumentFile };

const OpenDocument = ({ document, onClose, onSave }: OpenDocumentProps) => {
  const save = () => {
    trackEvent("save_file", { type: document.mediaType });
    return onSave(document);
  };
  return (
    <Screen
      preset="fixed"
      isWide
      unsafe
      headerOptions={{
        headerText: document.fileId,
        fixed: true,
        onLeftPress: onClose,
        rightIcon: Icons.DOWNLOAD_ARROW,
        onRightPress: save,
      }}
    >
      {document.mediaType === DocumentMediaType.PDF ? (
        <PdfView url={document.url} />
      ) : (
        <View style={styles.unseen}>
          <Icon icon={Icons.ICON_FILE} size={64} />
          <Text preset="regularTighter" text={document.fileId} style={styles.name} />
          <Button tx="documentDownload.download" onPress={save} />
        </View>
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  /** For a file that no view shows. */
  unseen: { ...pageContent, flex: 1, justifyContent: "center", alignItems: "center" },
  name: { textAlign: "center" },
});
