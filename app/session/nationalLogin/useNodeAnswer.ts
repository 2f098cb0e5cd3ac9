import { useEffect, useEffectEvent, useState } from "react";
import type { NodeAnswer } from "app/session/parts/NationalLogin";

/** Asks once what has come of a visit to the login node, and again whenever the patient wants to know. */
export const useNodeAnswer = (ask: () => Promise<NodeAnswer>) => {
  const [answer, setAnswer] = useState<NodeAnswer>();
  const askAgain = async () => {
    setAnswer(undefined);
    // Whoever has been elsewhere meanwhile finds that nobody knows.
    setAnswer((await ask()) ?? "unknown");
  };
  const start = useEffectEvent(askAgain);
  useEffect(() => {
    start();
  }, []);
  return { answer, askAgain };
};
