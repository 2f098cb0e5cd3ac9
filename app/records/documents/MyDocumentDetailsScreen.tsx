import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Icon } from "app/components/media/Icon";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Page } from "app/components/screen/Page";
import { Separator } from "app/components/screen/Separator";
import { Spinner } from "app/components/screen/Spinner";
import { Tile } from "app/components/screen/Tile";
import { Heading } from "app/components/texts/Heading";
import { DateBooking } from "app/components/visits/DateBooking";
import { type MyDocumentRecord, SaveFileType } from "app/core/entities/document";
import { Icons } from "app/core/icons/Icons";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { useStores } from "app/core/useStores";
import { isAndroid } from "app/platform/flags";
import { myDocumentsApi } from "app/records/documents/myDocumentsApi";
import { ShareCheckbox } from "app/records/documents/ShareCheckbox";
import { RecordFiles } from "app/records/files/RecordFiles";
import { useFiles } from "app/records/files/useFiles";

/** A document and its files. */
export const MyDocumentDetailsScreen = ({ route: { params } }: ScreenProps<"MyDocumentDetails">) => {
  const { document } = params;
  const { myDocumentsStore } = useStores().stores;
  const [isShared, setIsShared] = useState(document.sharedWithDoctor);
  const share = async (value: boolean) => {
    if (await myDocumentsStore.updatePrivateDocumentFile(document, value)) setIsShared(value);
  };
  return (
    <Page titleTx="myDocuments.title">
      <RecordOwner accountId={document.user.id} />
      <Heading level={1} preset="bold" text={document.name} />
      <Separator />
      <DateBooking date={document.date} />
      {document.customDocumentType === "patientUploaded" && <ShareCheckbox value={isShared} onShare={share} />}
      <DocumentFiles document={document} />
    </Page>
  );
};

const DocumentFiles = observer(function DocumentFiles({ document }: { document: MyDocumentRecord }) {
  const { myDocumentsStore } = useStores().stores;
  const { files, load } = useFiles(() => myDocumentsApi.downloadPrivateDocumentFile(document));

  const savable = files.value.filter(({ b64Content }) => b64Content);
  const saveAll = () => myDocumentsStore.onPressSaveAllItemsAndroid(savable);
  return (
    <Tile
      titleTx="myDocuments.document"
      action={
        isAndroid &&
        savable.length > 0 && <Icon icon={Icons.DOWNLOAD_ARROW} size={24} style={styles.icon} onPress={saveAll} />
      }
    >
      {files.state === "loading" && <Spinner />}
      {files.state === "failed" && <FailedLoad tx="documentDownload.filesFailed" onRetry={load} />}
      <RecordFiles files={files.value} pdfType={SaveFileType.SURVEY_PDF} />
    </Tile>
  );
});

const styles = StyleSheet.create({ icon: { tintColor: color.text } });
