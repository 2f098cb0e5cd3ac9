import { HOME_DEFAULT_PATH } from "app/core/constants";
import { getFirstRoute, type Session } from "app/navigation/getFirstRoute";

/** Signed in or a guest, and past the onboarding. */
export const isHomeOpen = (session: Session & { isInside: boolean }) =>
  session.isInside && getFirstRoute(session) === HOME_DEFAULT_PATH;
