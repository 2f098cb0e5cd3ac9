import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { Checkbox } from "app/components/choices/Checkbox";
import { SelectUserModal } from "app/components/modals/SelectUserModal";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { getAccountAt, goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { announce } from "app/platform/announce";
import type { PickedAsset } from "app/platform/pickedMedia";
import { AddFiles } from "app/records/documents/AddFiles";
import { DocumentListItem } from "app/records/documents/DocumentListItem";
import { addPickedFiles } from "app/records/documents/pickedFiles";

/** The chosen files, before they become documents. */
export const MyDocumentUploadScreen = observer(function MyDocumentUploadScreen({
  navigation,
  route,
}: ScreenProps<"MyDocumentUpload">) {
  const { accountStore, authStore, modalStore, myDocumentsStore } = useStores().stores;
  const [files, setFiles] = useState(route.params.files);
  const [shareWithDoctor, setShareWithDoctor] = useState(false);
  // Nobody notices in time that a child's papers are about to land among the parent's own.
  const [isAsked, setIsAsked] = useState(false);
  const isAsking = () => accountStore.isAllAccount && !isAsked;

  const remove = (removed: PickedAsset) => {
    const others = files.filter((file) => file !== removed);
    setFiles(others);
    if (!others.length) goBack();
  };
  const upload = async () => {
    if (!(await authStore.profile.needUserData()) || isAsking()) return;
    const userId = accountStore.currentAccount?.id ?? 0;
    // Somebody else may have been chosen for the list below since, on one that a message had opened above.
    const { routes } = navigation.getState();
    const below = getAccountAt(routes[routes.findIndex(({ key }) => key === route.key) - 1]?.key);
    const isListed = below.filteredRealAccounts.some(({ id }) => id === userId);
    const list = myDocumentsStore.myAllPrivateDocuments.of(isListed ? below : accountStore);
    const missing = await myDocumentsStore.uploadPrivateDocuments(files, { shareWithDoctor, userId }, list);
    if (missing.length > 0) {
      setFiles(missing);
      return;
    }
    announce(translate("myDocuments.uploaded"));
    // Nobody finds them in the list below if it is somebody else's.
    if (isListed) navigation.goBack();
    else navigation.replace("MyDocuments", { accountId: userId, documentTypeKey: 1 });
  };
  return (
    <Screen preset="fixed" unsafe headerOptions={{ headerTx: "myDocuments.title", fixed: true, onLeftPress: goBack }}>
      <ScrollView style={styles.files} contentContainerStyle={pageContent}>
        <AccountChoice />
        <Heading level={1} preset="bold" tx="myDocuments.summary" />
        <Separator />
        {files.map((file, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two of the files may have the same name
          <DocumentListItem key={index} item={file} removeSelectedFile={remove} />
        ))}
        <AddFiles
          isSecondary
          tx="myDocuments.addMoreDocuments"
          onPick={(picked) => addPickedFiles(picked, files, modalStore, setFiles)}
        />
        <Separator />
        <Checkbox multiline tx="myDocuments.shareWithDoctor" value={shareWithDoctor} onToggle={setShareWithDoctor} />
      </ScrollView>
      <Button preset="footer" tx="myDocuments.upload" disabled={!files.length} onPress={upload} />
      <SelectUserModal
        show={isAsking()}
        titleTx="myDocuments.selectWhose"
        list={accountStore.allRealAccounts}
        onPressItem={accountStore.chooseAccount}
        onPressClose={() => setIsAsked(true)}
      />
    </Screen>
  );
});

const styles = StyleSheet.create({ files: { flex: 1 } });
