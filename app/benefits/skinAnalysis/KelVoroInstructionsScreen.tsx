import { StackActions, useNavigation } from "@react-navigation/native";
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { EligibilityLocalStore } from "app/benefits/skinAnalysis/EligibilityLocalStore";
import { FileUploader } from "app/benefits/skinAnalysis/FileUploader";
import { KelvoroInstructions } from "app/benefits/skinAnalysis/KelvoroInstructions";
import { usePhoto } from "app/benefits/skinAnalysis/usePhoto";
import { useOneAccount } from "app/benefits/useOneAccount";
import { Button } from "app/components/buttons/Button";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { MissingProfile } from "app/components/lists/MissingProfile";
import { Icon } from "app/components/media/Icon";
import { Loading } from "app/components/screen/Loading";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { WideRow } from "app/components/screen/WideRow";
import { HtmlPage } from "app/components/texts/HtmlPage";
import { Text } from "app/components/texts/Text";
import type { DermaAnalysisEligibility } from "app/core/entities/document";
import { Icons } from "app/core/icons/Icons";
import { goBack } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** From here a photo of a skin change is taken or chosen, once one is included or paid for. */
export const KelVoroInstructionsScreen = observer(function KelVoroInstructionsScreen() {
  const { stores } = useStores();
  const { isWebAndIsLargerScreen } = stores.layoutStore;
  const userId = stores.accountStore.currentAccount?.id;
  const [{ eligibility, isLoading, hasFailed, check: checkFor }] = useState(() => new EligibilityLocalStore(stores));
  const check = useCallback(() => userId !== undefined && checkFor(userId), [checkFor, userId]);
  const { dialog } = useOneAccount("kelvoro.instructions.selectAccount", check);
  const isEligible = eligibility?.isEligible;
  const { myDocumentsStore } = stores;
  // The photo that was sent may have been the last one that is paid for.
  useEffect(() => reaction(() => myDocumentsStore.skinPhotosTried, check), [myDocumentsStore, check]);
  return (
    <Screen
      preset="scroll"
      unsafe
      headerOptions={{ headerTx: "kelvoro.title", fixed: true, onLeftPress: goBack }}
      style={styles.whole}
      childContainerStyle={[pageContent, styles.whole]}
    >
      <AccountChoice />
      <MissingProfile />
      {hasFailed && <FailedLoad tx="overlays.loadingFailed" onRetry={check} />}
      {isEligible && <Instructions isRow={isWebAndIsLargerScreen} />}
      {isEligible === false && <Offer {...eligibility} />}
      <Loading isLoading={isLoading} />
      {dialog}
    </Screen>
  );
});

const Instructions = ({ isRow }: { isRow: boolean }) => {
  const { takePhoto, selectFile } = usePhoto();
  return (
    <>
      <Icon icon={Icons.KELVORO} style={styles.logo} />
      <Text preset="big" tx="kelvoro.instructions.description" />
      <WideRow style={isRow && styles.row}>
        <View style={isRow && styles.part}>
          <KelvoroInstructions />
          {!isWeb && <Button tx="kelvoro.instructions.takePhoto" style={styles.camera} onPress={takePhoto} />}
        </View>
        <View style={isRow ? styles.standingLine : styles.line} />
        <View style={isRow && styles.part}>
          <FileUploader selectFile={selectFile} />
        </View>
      </WideRow>
    </>
  );
};

/** What the backend says about the price, and the way to the cart. */
const Offer = ({ message, buttonText }: Pick<DermaAnalysisEligibility, "message" | "buttonText">) => {
  const { accountStore, myDocumentsStore } = useStores().stores;
  const navigation = useNavigation();
  const order = () => {
    const userId = accountStore.currentAccount?.id;
    if (userId === undefined) return;
    const openCart = () => navigation.dispatch(StackActions.replace("ScheduleCart", { accountId: userId }));
    return myDocumentsStore.addDermaAnalysisToCart(userId, openCart);
  };
  return (
    <>
      <HtmlPage html={message ?? ""} showsVerticalScrollIndicator={false} />
      {buttonText && <Button text={buttonText} onPress={order} />}
    </>
  );
};

const styles = StyleSheet.create({
  // What the backend says fills the screen and scrolls by itself.
  whole: { flexGrow: 1 },
  logo: { width: "100%", height: isWeb ? 250 : 200 },
  row: { flexDirection: "row" },
  part: { flex: 1 },
  camera: { marginTop: spacing.s },
  line: { height: 1, marginVertical: 25, backgroundColor: color.dim },
  standingLine: { width: 1, marginHorizontal: 50, backgroundColor: color.dim },
});
