import { observer } from "mobx-react-lite";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { EmptyNotice } from "app/components/lists/EmptyNotice";
import { MissingProfile } from "app/components/lists/MissingProfile";
import { FeaturePage } from "app/components/screen/FeaturePage";
import { TwoColumns } from "app/components/screen/TwoColumns";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/** The partners' programmes that the signed-in patient's own package includes. */
export const MyBenefitsScreen = observer(function MyBenefitsScreen({ navigation }: ScreenProps<"MyBenefits">) {
  const { areRightsKnown, rightsOf, user } = useStores().stores.authStore;
  const { mindMedicalAssistance, fitRytmMedicalAssistance } = rightsOf(user?.id, {});
  return (
    <FeaturePage titleTx="myBenefits.title">
      <TwoColumns>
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
      </TwoColumns>
      <MissingProfile />
      {areRightsKnown && !mindMedicalAssistance && !fitRytmMedicalAssistance && <EmptyNotice tx="myBenefits.none" />}
    </FeaturePage>
  );
});
