import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Photo } from "app/components/media/Photo";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Page } from "app/components/screen/Page";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { rounding } from "app/core/theme/rounding";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { getDataContent } from "app/platform/fileContent";
import { openAddress } from "app/platform/links";

/** The photo before it is sent. The press that sends it is the consent to the terms. */
export const KelVoroConfirmationScreen = observer(function KelVoroConfirmationScreen({
  route,
}: ScreenProps<"Confirmation">) {
  const { accountStore, myDocumentsStore } = useStores().stores;
  const account = accountStore.currentAccount;
  const { uri, filename } = route.params;
  const [isSent, setIsSent] = useState(false);
  const texts = "kelvoro.confirmation";

  const send = async () => {
    if (account) setIsSent(await myDocumentsStore.uploadDermaAnalysisDocument(uri, filename, account.id));
  };
  return (
    <Page endMatters titleTx="kelvoro.title">
      <Heading isHidden level={1} tx={`${texts}.title`} />
      {account && <RecordOwner accountId={account.id} />}
      <Photo
        accessible
        accessibilityLabel={filename}
        source={{ uri: getDataContent(uri) === undefined ? `data:image/png;base64,${uri}` : uri }}
        style={styles.photo}
      />
      <Button tx={`${texts}.delete`} onPress={goBack} />
      <Separator />
      <Text preset="regularBoldTighter" tx={`${texts}.analysisResultInfo`} style={styles.centred} />
      <Text preset="regularTighter" tx={`${texts}.documentsDisclaimer`} style={styles.centred} />
      <Text preset="regularTighter" tx={`${texts}.medicalDocumentationInfo`} style={styles.centred} />
      <Text preset="regularTighter" style={styles.centred}>
        {translate(`${texts}.regulations.content`)}
        <Text
          preset="linkColoredTighter"
          tx={`${texts}.regulations.linkText`}
          onPress={() => openAddress(translate(`${texts}.regulations.link`))}
        />
      </Text>
      <Button preset={isSent ? "neutralDisabled" : "primary"} tx={`${texts}.upload`} disabled={isSent} onPress={send} />
    </Page>
  );
});

const styles = StyleSheet.create({
  photo: { width: "100%", aspectRatio: 16 / 9, borderRadius: rounding.s },
  centred: { textAlign: "center" },
});
