import { useEffect } from "react";
import type { BenefitCode } from "app/benefits/codes/BenefitCode";
import { REFRESH_INTERVAL } from "app/core/constants";
import { backendNow } from "app/core/helpers/backendTime";
import { isDateBefore } from "app/core/helpers/dates";
import { onAppStateChange } from "app/platform/appState";

/** A code that runs out while it is shown gives way to what holds then, however long the phone has slept meanwhile. */
export const useExpiry = ({ code, find }: BenefitCode, userId?: number) => {
  const expiresAt = code?.expiresAt;
  useEffect(() => {
    const isOver = () => expiresAt !== undefined && isDateBefore(expiresAt, backendNow());
    // One that is over although it has just come would be asked for without end.
    if (!expiresAt || isOver()) return;
    const check = () => isOver() && find(userId);
    const timer = setInterval(check, REFRESH_INTERVAL);
    const stopListening = onAppStateChange(check);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [expiresAt, find, userId]);
};
