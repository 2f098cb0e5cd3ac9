import { useEffect, useState } from "react";
import { consoleDev } from "app/core/helpers/consoleDev";
import { requestLiveCamera, requestLiveMicrophone } from "app/platform/permissions";

/** Asks for the microphone only where the camera is allowed: the doctor wants to see and hear the patient. */
const ask = async () => (await requestLiveCamera()) && (await requestLiveMicrophone());

export const useCheckVideoAudioPermissions = () => {
  const [outcome, setOutcome] = useState({ isCheckDone: false, isGranted: false });
  useEffect(() => {
    ask()
      .catch((error) => {
        consoleDev("Camera and microphone", error);
        return false;
      })
      .then((isGranted) => setOutcome({ isCheckDone: true, isGranted }));
  }, []);
  return outcome;
};
