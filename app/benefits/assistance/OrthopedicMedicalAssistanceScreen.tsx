import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { MedicalAssistanceContainer } from "app/benefits/assistance/MedicalAssistanceContainer";
import { MedicalAssistanceType } from "app/benefits/assistance/MedicalAssistanceType";
import { OrthopedicSurvey } from "app/benefits/assistance/OrthopedicSurvey";
import { OrthopedicSurveyLocalStore } from "app/benefits/assistance/OrthopedicSurveyLocalStore";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** Only for a fresh injury, so a survey stands before each new code. */
export const OrthopedicMedicalAssistanceScreen = observer(function OrthopedicMedicalAssistanceScreen() {
  const { accountStore, modalStore } = useStores().stores;
  const userId = accountStore.currentAccount?.id;
  const [survey] = useState(() => new OrthopedicSurveyLocalStore());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each patient of the family has an injury of their own
  useEffect(() => survey.startAgain(), [survey, userId]);

  const reject = () => modalStore.onRejectedOrthopedicMedicalAssistance(() => navigate(HOME_DEFAULT_PATH));
  return (
    <MedicalAssistanceContainer
      txKey={MedicalAssistanceType.Orthopedic}
      survey={!survey.isPassed && <OrthopedicSurvey survey={survey} onRejected={reject} />}
    />
  );
});
