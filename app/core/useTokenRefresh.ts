import { useEffect } from "react";
import { backendNow } from "app/core/helpers/backendTime";
import { decodeToken } from "app/core/helpers/decodeToken";

const CHECK_INTERVAL = 45_000;
const RENEW_WHEN_SECONDS_REMAIN = 180;

/** Keeps the session alive on screens that stay open long without asking the backend for anything. */
export const useTokenRefresh = (token: string, renew: (token: string) => void) => {
  useEffect(() => {
    const timer = setInterval(() => {
      const expiry = token ? decodeToken(token)?.exp : undefined;
      const isRunningOut =
        expiry !== undefined && expiry - Math.floor(backendNow().getTime() / 1000) < RENEW_WHEN_SECONDS_REMAIN;
      if (isRunningOut) renew(token);
    }, CHECK_INTERVAL);
    return () => clearInterval(timer);
  }, [token, renew]);
};
