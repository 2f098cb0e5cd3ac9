import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { PagedCards } from "app/components/lists/PagedCards";
import { useFreshList } from "app/components/lists/useFreshList";
import { RecordListHeader } from "app/components/records/RecordListHeader";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import type { MyDocumentRecord } from "app/core/entities/document";
import { openContentLink } from "app/core/navigation/openContentLink";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { announce } from "app/platform/announce";
import type { PickedAsset } from "app/platform/pickedMedia";
import { AddFiles } from "app/records/documents/AddFiles";
import { documentTypes, MyDocumentTypeValue } from "app/records/documents/documentTypes";
import { MyDocumentsListItem } from "app/records/documents/MyDocumentsListItem";
import { addPickedFiles } from "app/records/documents/pickedFiles";

/** Surveys, reports, invoices, and the patient's own files. */
export const MyDocumentsScreen = observer(function MyDocumentsScreen({
  navigation,
  route: { params },
}: ScreenProps<"MyDocuments">) {
  const { accountStore, modalStore, myDocumentsStore } = useStores().stores;
  const [typeIndex, setTypeIndex] = useState(params?.documentTypeKey ?? 0);
  const { value: type } = documentTypes[typeIndex] ?? documentTypes[0];

  // A message may lead here while the screen is open.
  useEffect(() => setTypeIndex(params?.documentTypeKey ?? 0), [params]);
  const list = myDocumentsStore.getLists(type).of(accountStore);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a message that leads here tells of a new document
  const load = useCallback(() => list.load({}), [list, params]);
  useFreshList(list, load);

  const upload = (picked: PickedAsset[]) =>
    addPickedFiles(picked, [], modalStore, (files) => {
      if (files.length) navigation.navigate("MyDocumentUpload", { accountId: accountStore.chosenAccount?.id, files });
    });
  const askToDelete = (document: MyDocumentRecord) => {
    const remove = async () => {
      if (await myDocumentsStore.deleteMyDocumentsFile(document, type)) announce(translate("myDocuments.deleted"));
    };
    modalStore.openAlert({
      title: translate("myDocuments.deleteConfirmation"),
      description: document.name,
      buttons: [
        { title: translate("myDocuments.cancel"), preset: "border" },
        { title: translate("myDocuments.confirm"), onPress: () => modalStore.hideThen(remove) },
      ],
    });
  };
  return (
    <FeatureScreen titleTx="myDocuments.title">
      <PagedCards
        list={list}
        header={
          <RecordListHeader tabs={{ values: documentTypes, index: typeIndex, onChange: setTypeIndex }}>
            {type === MyDocumentTypeValue.Private && <AddFiles tx="myDocuments.addDocuments" onPick={upload} />}
          </RecordListHeader>
        }
        keyExtractor={({ key }) => key}
        renderCard={(document) => (
          <MyDocumentsListItem
            item={document}
            onPress={() => navigation.navigate("MyDocumentDetails", { document })}
            onPressDelete={() => askToDelete(document)}
            onShare={(isShared) => myDocumentsStore.updatePrivateDocumentFile(document, isShared)}
            // What follows from a child's document is booked for the child.
            onPressLink={(link) => openContentLink(link, document.user.id)}
          />
        )}
        onRefresh={load}
        emptyTx="myDocuments.emptyListInfo"
      />
    </FeatureScreen>
  );
});
