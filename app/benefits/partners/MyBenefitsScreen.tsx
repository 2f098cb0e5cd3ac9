import { observer } from "mobx-react-lite";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { FeaturePage } from "app/components/screen/FeaturePage";
import { Text } from "app/components/texts/Text";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/** The partners' programmes that the signed-in patient's own package includes. */
export const MyBenefitsScreen = observer(function MyBenefitsScreen({ navigation }: ScreenProps<"MyBenefits">) {
  const { mindMedicalAssistance, fitRytmMedicalAssistance } = useStores().stores.authStore.user ?? {};
  return (
    <FeaturePage titleTx="myBenefits.title">
      {mindMedicalAssistance && (
        <ButtonIconWithSubtitle
          titleTx="myBenefits.mindoria.title"
          subtitleTx="myBenefits.mindoria.description"
          onPress={() => navigation.navigate("Mindoria")}
        />
      )}
      {fitRytmMedicalAssistance && (
        <ButtonIconWithSubtitle
          titleTx="myBenefits.fitRytm.title"
          subtitleTx="myBenefits.fitRytm.description"
          onPress={() => navigation.navigate("FitRytm")}
        />
      )}
      {!mindMedicalAssistance && !fitRytmMedicalAssistance && (
        <Text role="status" tx="myPackage.contractServices.noAvailablePackages" style={{ textAlign: "center" }} />
      )}
    </FeaturePage>
  );
});
