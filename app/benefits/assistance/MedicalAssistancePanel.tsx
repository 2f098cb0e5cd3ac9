import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { MedicalAssistanceInfo } from "app/benefits/assistance/MedicalAssistanceInfo";
import type { MedicalAssistanceType } from "app/benefits/assistance/MedicalAssistanceType";
import type { BenefitCode } from "app/benefits/codes/BenefitCode";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { column } from "app/components/screen/pageContent";
import { Icons } from "app/core/icons/Icons";

type MedicalAssistancePanelProps = {
  txKey: MedicalAssistanceType;
  benefitCode: BenefitCode;
  onGetCodePress: () => unknown;
};

/** The code with all that is to be known of the help, or the button that gets it. */
export const MedicalAssistancePanel = observer(function MedicalAssistancePanel({
  txKey,
  benefitCode,
  onGetCodePress,
}: MedicalAssistancePanelProps) {
  const { isLoading } = benefitCode;
  const { code, expiresAt } = benefitCode.code ?? {};
  if (code && expiresAt) return <MedicalAssistanceInfo txKey={txKey} code={code} expiresAt={expiresAt} />;
  return (
    <View style={column}>
      <Icon icon={Icons.MEDICAL_ASSISTANCE_BEFORE} style={styles.picture} />
      <Button
        preset="bookingPrimary"
        tx="myPackage.medicalAssistance.getCode"
        disabled={isLoading}
        isLoading={isLoading}
        onPress={onGetCodePress}
      />
    </View>
  );
});

const styles = StyleSheet.create({ picture: { width: "100%", maxWidth: 350, height: 350, alignSelf: "center" } });
