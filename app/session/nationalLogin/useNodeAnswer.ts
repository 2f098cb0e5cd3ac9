import { useEffect, useEffectEvent, useState } from "react";
import { dropHandover, type HandoverKey } from "app/core/handover";
import { isWeb } from "app/platform/flags";
import type { NodeAnswer } from "app/session/parts/NationalLogin";

/**
 * Asks once what has come of a visit to the login node, and again whenever the patient wants to know. What the web
 * version has kept for that waits until somebody knows, or the patient has left.
 */
export const useNodeAnswer = (ask: () => Promise<NodeAnswer>, handoverKey?: HandoverKey) => {
  const [answer, setAnswer] = useState<NodeAnswer>();
  const endJourney = () => {
    if (isWeb && handoverKey) dropHandover(handoverKey);
  };
  const askAgain = async () => {
    setAnswer(undefined);
    // Whoever has been elsewhere meanwhile finds that nobody knows.
    const next = (await ask()) ?? "unknown";
    if (next !== "unknown") endJourney();
    setAnswer(next);
  };
  const start = useEffectEvent(askAgain);
  const leave = useEffectEvent(endJourney);
  useEffect(() => {
    start();
    return () => leave();
  }, []);
  return { answer, askAgain };
};
