import { StyleSheet, View } from "react-native";
import { Button, type ButtonProps } from "app/components/buttons/Button";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Page } from "app/components/screen/Page";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import { TextProfit } from "app/components/texts/TextProfit";
import { deployment } from "app/core/config/deployment";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { openAddress } from "app/platform/links";

/** The ways to prove who one is, which opens everything in the app, and what is gained by it. */
export const SettingsAccountValidationScreen = ({ route: { params } }: ScreenProps<"SettingsAccountValidation">) => {
  const { authStore, modalStore } = useStores().stores;
  const openNode = () => {
    if (authStore.nationalLogin.canExtend(params?.childId)) navigate("WebviewWkScreen", params);
    else modalStore.openSimpleInfoModal("accountValidation.wkMethodMissingData");
  };
  return (
    <Page endMatters titleTx="accountValidation.validateAccount">
      <RecordOwner accountId={params?.childId} />
      <TextHint title={translate("accountValidation.upgradingIsAllowedAfterValidating")} />
      <Heading preset="section" tx="accountValidation.validateAccountUsing" />
      <Method name="wkMethod" isRecommended onPress={openNode} />
      <Method
        name="testResultMethod"
        preset="border"
        onPress={() => openAddress(`https://${deployment.resultsHost}`)}
      />
      <Method name="inPersonMethod" preset="border" onPress={() => navigate("FacilitiesAndContact")} />
      <Heading preset="section" tx="accountValidation.validatingGivesYou" />
      <View>
        <TextProfit tx="accountValidation.profit1" />
        <TextProfit tx="accountValidation.profit2" />
        <TextProfit tx="accountValidation.profit3" />
        <TextProfit tx="accountValidation.profit4" />
      </View>
    </Page>
  );
};

type MethodProps = Pick<ButtonProps, "preset" | "onPress"> & {
  name: "wkMethod" | "testResultMethod" | "inPersonMethod";
  isRecommended?: boolean;
};

const Method = ({ name, isRecommended = false, ...button }: MethodProps) => (
  <View style={styles.method}>
    {isRecommended && <Text preset="smallerMinus" tx="accountValidation.recommended" style={styles.badge} />}
    <Text preset="regularBoldTighter" tx={`accountValidation.${name}Title`} />
    <Text preset="regularTighter" tx={`accountValidation.${name}Body`} />
    <Button {...button} tx={`accountValidation.${name}ButtonTitle`} />
    <Separator style={styles.end} />
  </View>
);

const styles = StyleSheet.create({
  method: { gap: spacing.xxs },
  badge: {
    alignSelf: "flex-start",
    paddingVertical: spacing.xxxs,
    paddingHorizontal: spacing.xxs,
    borderRadius: rounding.xxs,
    backgroundColor: palette.lighterGrey2,
  },
  end: { marginTop: spacing.xxs },
});
