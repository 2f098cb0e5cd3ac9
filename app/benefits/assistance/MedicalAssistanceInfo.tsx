import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { MedicalAssistanceType } from "app/benefits/assistance/MedicalAssistanceType";
import { CodePicture } from "app/benefits/codes/CodePicture";
import { FramedCode } from "app/benefits/codes/FramedCode";
import { GivenCode } from "app/benefits/codes/GivenCode";
import { Tile } from "app/components/screen/Tile";
import { WideRow } from "app/components/screen/WideRow";
import { Text } from "app/components/texts/Text";
import { FormatDateType } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { digitGroupSeparatorRegex } from "app/core/helpers/patterns";
import { withoutBreaks } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { openAddress } from "app/platform/links";

type MedicalAssistanceInfoProps = { txKey: MedicalAssistanceType; code: string; expiresAt: string };

/** The code, and where, when and how the patient gets help for it. */
export const MedicalAssistanceInfo = observer(function MedicalAssistanceInfo({
  txKey,
  code,
  expiresAt,
}: MedicalAssistanceInfoProps) {
  const { currentAccount } = useStores().stores.accountStore;
  const [isWhole, setIsWhole] = useState(false);
  const texts = `myPackage.medicalAssistance.${txKey}` as const;
  const doorPhone = translate("myPackage.medicalAssistance.tw.number");
  const spacedCode = code.replace(digitGroupSeparatorRegex, "$1 $2 $3");
  const situations = translate(`${texts}.situationsDescription`, {
    additionalDescription: isWhole ? translate(`${texts}.additionalSituationsDescription`) : "",
  });
  return (
    <>
      <Text
        preset="smallSection"
        tx={`${texts}.authorizationBeneficiary`}
        txOptions={{ ...currentAccount }}
        style={styles.centred}
      />
      <CodePicture>
        <GivenCode labelTx={`${texts}.authorizationCodeInfo`} code={spacedCode}>
          <FramedCode code={spacedCode}>
            <View style={styles.divider} />
            <Text preset="regularTighter" text={formatDate(expiresAt, FormatDateType.DATE_WITH_HOURS_AND_MINUTES)} />
          </FramedCode>
        </GivenCode>
      </CodePicture>
      <Text preset="regularTighter" tx={`${texts}.howAndWhereDescription`} style={styles.centred} />
      <WideRow style={styles.cards}>
        <Card icon={Icons.WARNING} titleTx={`${texts}.whereTitle`} text={translate(`${texts}.whereDescription`)} />
        <Card icon={Icons.INFO_CHECKMARK_CIRCLE} titleTx={`${texts}.situationsTitle`} text={situations.trim()}>
          <Text
            preset="linkColoredTighter"
            text={translate(isWhole ? `${texts}.showLess` : `${texts}.showMore`).trim()}
            onPress={() => setIsWhole(!isWhole)}
          />
        </Card>
        <Card
          icon={Icons.CHECKMARK_DONE_CHECK}
          titleTx={`${texts}.howTitle`}
          text={translate(`${texts}.howDescription`).trim()}
        >
          {txKey === MedicalAssistanceType.Tw && (
            <Text
              preset="linkColoredTighter"
              text={withoutBreaks(doorPhone)}
              onPress={() => openAddress(`tel:${doorPhone}`)}
            />
          )}
        </Card>
      </WideRow>
    </>
  );
});

type CardProps = { icon: Icons; titleTx: TxKey; text: string; children?: ReactNode };

const Card = ({ icon, titleTx, text, children }: CardProps) => (
  <Tile icon={icon} titleTx={titleTx} style={styles.card}>
    <Text preset="longDescription">
      {text} {children}
    </Text>
  </Tile>
);

const styles = StyleSheet.create({
  centred: { textAlign: "center" },
  divider: { width: 1, height: 32, backgroundColor: color.dim },
  cards: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: spacing.xs },
  card: { width: 380, maxWidth: "100%" },
});
