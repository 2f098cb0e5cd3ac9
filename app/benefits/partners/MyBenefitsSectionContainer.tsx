import { StackActions, useNavigation } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BenefitCode } from "app/benefits/codes/BenefitCode";
import { CodePicture } from "app/benefits/codes/CodePicture";
import { CodeDisplay } from "app/benefits/partners/CodeDisplay";
import { CopiedNotice } from "app/benefits/partners/CopiedNotice";
import { MissingProfile } from "app/components/lists/MissingProfile";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Page } from "app/components/screen/Page";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { copyText } from "app/platform/clipboard";
import { getApiLevel } from "app/platform/deviceInfo";
import { openAddress } from "app/platform/links";

/** Texts that run together. An address is a link to itself; partners' addresses are shown without their protocol. */
type Paragraph = { tx: TxKey; isBold?: boolean; isAddress?: boolean }[];

/** What is particular to one partner's programme. */
export type BenefitConfiguration = {
  sectionHeaderText: TxKey;
  /** What the record of a patient says whose package includes it. */
  entitlement: "mindMedicalAssistance" | "fitRytmMedicalAssistance";
  /** Names who may use it. */
  beneficiaryLabel: TxKey;
  benefitDetails?: Paragraph[];
  benefitCodeType: "mind" | "fitrytm";
  /** One, or one for each discount. */
  codes: { discount?: 20 | 40; txButton?: TxKey; txCode?: TxKey }[];
  instructions: Paragraph;
};

/** From this API level on, Android itself says that something was copied. */
const FIRST_API_LEVEL_THAT_TELLS = 33;

/** A partner's programme, with the codes that the signed-in patient gets for it. Children have no part in it. */
export const MyBenefitsSectionContainer = observer(function MyBenefitsSectionContainer({
  benefitConfiguration,
}: {
  benefitConfiguration: BenefitConfiguration;
}) {
  const { benefitCodeType, codes, benefitDetails = [], entitlement } = benefitConfiguration;
  const navigation = useNavigation();
  const { accountStore, authStore, modalStore } = useStores().stores;
  const { mainAccount } = accountStore;
  const isExcluded = !authStore.rightsOf(authStore.user?.id, { [entitlement]: true })[entitlement];
  const [offers] = useState(() =>
    codes.map((look) => ({
      ...look,
      benefitCode: new BenefitCode({ type: benefitCodeType, discount: look.discount }, modalStore),
    })),
  );
  const [isCopied, setIsCopied] = useState(false);
  const hideNotice = useCallback(() => setIsCopied(false), []);

  // Anybody can open its address.
  useEffect(() => {
    if (isExcluded) navigation.dispatch(StackActions.replace("MyBenefits"));
  }, [isExcluded, navigation]);

  useEffect(() => {
    // A discount is used once, so there is none from before to be found.
    for (const { discount, benefitCode } of offers) if (!discount) benefitCode.find();
    return () => {
      for (const { benefitCode } of offers) benefitCode.reset();
    };
  }, [offers]);

  const copy = async (code: string) => {
    if ((await copyText(code)) && getApiLevel() < FIRST_API_LEVEL_THAT_TELLS) setIsCopied(true);
  };
  if (!mainAccount) {
    return (
      <Page titleTx={benefitConfiguration.sectionHeaderText}>
        <MissingProfile />
      </Page>
    );
  }
  return (
    <View style={styles.screen}>
      <Page titleTx={benefitConfiguration.sectionHeaderText}>
        <RecordOwner accountId={mainAccount.id} />
        <Text
          preset="smallSection"
          tx={benefitConfiguration.beneficiaryLabel}
          txOptions={mainAccount}
          style={styles.centred}
        />
        {benefitDetails.map((texts) => (
          <RunTogether key={texts[0].tx} texts={texts} />
        ))}
        <CodePicture>
          <View style={styles.codes}>
            {offers.map(({ discount = 0, benefitCode, txButton, txCode }) => (
              <CodeDisplay
                key={discount}
                code={benefitCode.code?.code}
                isLoading={benefitCode.isLoading}
                txButton={txButton}
                txCode={txCode}
                onGetCodePress={() => benefitCode.order()}
                onCopyPress={copy}
              />
            ))}
          </View>
        </CodePicture>
        <RunTogether texts={benefitConfiguration.instructions} />
      </Page>
      {isCopied && <CopiedNotice onDismiss={hideNotice} />}
    </View>
  );
});

const RunTogether = ({ texts }: { texts: Paragraph }) => (
  <Text preset="regularTighter" style={styles.centred}>
    {texts.map(({ tx, isBold, isAddress }) =>
      isAddress ? (
        <Text key={tx} preset="linkColoredTighter" tx={tx} onPress={() => openAddress(`https://${translate(tx)}`)} />
      ) : (
        <Text key={tx} preset={isBold ? "regularBoldTighter" : "regularTighter"} tx={tx} />
      ),
    )}
  </Text>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  centred: { textAlign: "center" },
  codes: { alignItems: "center", gap: spacing.s },
});
