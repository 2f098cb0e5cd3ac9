import { useEffect } from "react";
import type { BenefitCode } from "app/benefits/codes/BenefitCode";
import { REFRESH_INTERVAL } from "app/core/constants";
import { isDateBefore } from "app/core/helpers/dates";
import { onAppStateChange } from "app/platform/appState";

/** A code that runs out while it is shown gives way to what holds then, however long the phone has slept meanwhile. */
export const useExpiry = ({ code, find }: BenefitCode, userId?: number) => {
  const expiresAt = code?.expiresAt;
  useEffect(() => {
    const isOver = () => expiresAt !== undefined && isDateBefore(expiresAt, new Date());
    // For a phone whose clock is wrong it may be over from the start.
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
