import { consoleDev } from "app/core/helpers/consoleDev";
import { navigationRef } from "app/core/navigation/navigationService";
import { logEvent } from "app/platform/analytics";

type Person = { lastUserId: number | null; isGuestAccount: boolean };
type Parameters = Record<string, string | number | boolean | null | undefined>;

let person: Person | undefined;

/** The session hands itself in, since every store may send events and none may import the session. */
export const setAnalyticsPerson = (session: Person) => {
  person = session;
};

const getUserId = () => (person?.isGuestAccount ? "guest" : (person?.lastUserId ?? "notLogged"));

export const trackEvent = (name: string, parameters: Parameters = {}) => {
  const screenName = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  const event = { screenName, userId: getUserId(), ...parameters };
  consoleDev("[Analytics] trackEvent", name, event);
  logEvent(name, event);
};
