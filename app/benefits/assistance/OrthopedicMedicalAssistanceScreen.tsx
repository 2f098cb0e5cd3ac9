import { observer } from "mobx-react-lite";
import { useState } from "react";
import { MedicalAssistanceContainer } from "app/benefits/assistance/MedicalAssistanceContainer";
import { MedicalAssistanceType } from "app/benefits/assistance/MedicalAssistanceType";
import { OrthopedicSurvey } from "app/benefits/assistance/OrthopedicSurvey";
import { OrthopedicSurveyLocalStore } from "app/benefits/assistance/OrthopedicSurveyLocalStore";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** Only for a fresh injury, so a survey stands before each new code. */
export const OrthopedicMedicalAssistanceScreen = observer(function OrthopedicMedicalAssistanceScreen() {
  const { modalStore } = useStores().stores;
  const [survey] = useState(() => new OrthopedicSurveyLocalStore());
  const reject = () => modalStore.onRejectedOrthopedicMedicalAssistance(() => navigate(HOME_DEFAULT_PATH));
  return (
    <MedicalAssistanceContainer
      txKey={MedicalAssistanceType.Orthopedic}
      startSurvey={survey.startAgain}
      survey={!survey.isPassed && <OrthopedicSurvey survey={survey} onRejected={reject} />}
    />
  );
});
