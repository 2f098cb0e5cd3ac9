import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Page } from "app/components/screen/Page";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { BadgeInfo } from "app/components/visits/BadgeInfo";
import { trackEvent } from "app/core/analytics";
import type { PersonnelType } from "app/core/entities/declaration";
import { SaveFileType } from "app/core/entities/document";
import { getFacilityAddress } from "app/core/helpers/addresses";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { DeclaredFacility } from "app/declarations/DeclaredFacility";
import { getDeclaredRoles } from "app/declarations/sections";
import { SigningOption } from "app/declarations/submit/SigningOption";
import { isWeb } from "app/platform/flags";

/** The filled declaration: to be read, changed and signed. */
export const SubmitScreen = observer(function SubmitScreen({ navigation }: ScreenProps<"Submit">) {
  const { accountStore, appStore, declarationForm, declarationStore, documentStore, modalStore } = useStores().stores;
  const { declarationToEdit, papers } = declarationForm;
  if (!declarationToEdit) return null;

  const showForm = async (type: PersonnelType) => {
    const file = await declarationStore.createDeclarationPDF(type, papers);
    if (!file || !navigation.isFocused()) return;
    if (isWeb) {
      await documentStore.saveSingleFileWeb(file);
      return;
    }
    navigation.navigate("PdfView", { fileType: SaveFileType.DECLARATION, file });
  };
  const signRemotely = async () => {
    const session = await declarationStore.initSigningDeclaration(papers);
    if (!session) return;
    trackEvent("wk_document_signature_initiate_signing");
    navigation.navigate("SigningDocumentsWK", session);
  };
  const sendToFacility = async () => {
    if (!(await declarationStore.submitDeclaration(papers))) return;
    modalStore.openAlert({
      title: `${translate("declaration.declarationEmailed")} ${getFacilityAddress(declarationToEdit.facility?.address)}`,
      description: translate("declaration.goToFacilityAndSign"),
      noCloseButton: true,
      backdropCloseDisabled: true,
      buttons: [
        {
          title: translate("common.understand"),
          onPress: () => modalStore.hideThen(() => navigation.navigate("Management")),
        },
      ],
    });
  };
  const edit = () => navigation.navigate("SelectPersonnel");
  const owner = accountStore.hasSubAccounts && <RecordOwner accountId={declarationToEdit.userId} />;
  // Whoever comes back in the middle of a change
  if (!declarationForm.isFilled) {
    return (
      <Page titleTx="declaration.fillDeclaration">
        {owner}
        <Text preset="regularTighter" tx="declaration.unfinished" />
        <Button preset="bookingPrimary" tx="declaration.editDeclaration" style={styles.form} onPress={edit} />
      </Page>
    );
  }
  return (
    <Page endMatters titleTx="declaration.fillDeclaration" isSending={appStore.appLoading}>
      {owner}
      <View>
        <Heading preset="sectionBold" tx="declaration.declarationFilled" />
        <DeclaredFacility titleTx="declaration.goesTo" facility={declarationToEdit.facility} />
      </View>
      <View>
        {getDeclaredRoles(declarationToEdit).map((type) => (
          <Button
            key={type}
            preset="bookingPrimary"
            tx={isWeb ? `declaration.downloadFilled${type}` : `declaration.viewFilled${type}`}
            style={styles.form}
            onPress={() => showForm(type)}
          />
        ))}
        <Text preset="linkColored" tx="declaration.editDeclaration" style={styles.edit} onPress={edit} />
      </View>
      <View>
        <Text preset="description" tx="declaration.lastStep" />
        <Heading preset="sectionBold" tx="declaration.fillDeclaration" />
      </View>
      <Separator />
      <View style={styles.recommended}>
        <BadgeInfo badgeContent={{ tx: "declaration.recommended", backgroundColor: palette.yellowgreen }} />
        <SigningOption
          title="declaration.profileTrust.title"
          description="declaration.profileTrust.description"
          buttonText="declaration.profileTrust.signWithTrustProfile"
          onPressSubmit={signRemotely}
        />
      </View>
      <Separator />
      <SigningOption
        title="declaration.inPersonSigning.title"
        description="declaration.inPersonSigning.description"
        buttonText="declaration.inPersonSigning.signInFacility"
        onPressSubmit={sendToFacility}
      />
    </Page>
  );
});

const styles = StyleSheet.create({
  form: { minHeight: 44 },
  recommended: { gap: spacing.xxs },
  edit: { alignSelf: "center", marginTop: spacing.s },
});
