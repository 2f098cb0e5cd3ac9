import { getStateFromPath as getDefaultState, type LinkingOptions } from "@react-navigation/native";
import { getEnv } from "app/core/config/getEnv";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import { convertQueryStringToObject } from "app/core/helpers/links";
import { navigationRef, openBesides } from "app/core/navigation/navigationService";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { DEEPLINK_ROUTES_MOBILE } from "app/navigation/deeplinkRoutes";
import { getFirstRoute, type Session } from "app/navigation/getFirstRoute";
import type { AuthStore } from "app/session/AuthStore";
import { openLogin, type Visitor } from "app/session/openLogin";

/** Marks a link as one into a screen of the app. */
const DEEPLINK_PARAMETER_IN_LINK = "utm_source";

export type Linking = LinkingOptions<RouteParams>;
type LinkReader = Visitor & Session & { registration: Pick<AuthStore["registration"], "activateAccountWithLink"> };
type ParkRoute = (route: GuestDeeplink) => void;

/** All others that begin so come back from the login node. */
const ACTIVATION_PATH = /^[^?#]*\/verify(?!DocumentSignature|AccountCreation)/;

/** With a PIN, a patient stays signed in and may well have forgotten the password. */
const findPasswordForm = (path: string) =>
  getDefaultState(path, { screens: { ResetPassword: "changePassword" } })?.routes[0];

const findFeature = (path: string) =>
  path.includes(DEEPLINK_PARAMETER_IN_LINK)
    ? DEEPLINK_ROUTES_MOBILE.find(({ pathIncludes }) => path.includes(pathIncludes))
    : undefined;

/** Anybody can write a link. Lists and records, which the app's own screens hand each other, aren't taken from it. */
const readPlainValues = (path: string) =>
  Object.fromEntries(
    Object.entries(convertQueryStringToObject(path)).filter(([, value]) => value === null || typeof value !== "object"),
  );

/** Where a marked link leads as soon as the patient's data is there. */
export const findLinkedRoute = (path: string): GuestDeeplink | undefined => {
  const feature = findFeature(path);
  if (!feature) return undefined;
  const { routeName, needsParams, isFilters } = feature;
  const params = needsParams ? readPlainValues(path) : {};
  // What a link hands over is only known once somebody has opened it.
  return (
    isFilters
      ? { routeName: "FiltersSearch", params: { toFiltersSearchServices: true, ...params } }
      : { routeName, params }
  ) as GuestDeeplink;
};

/** Links into the app. Those to a feature wait until the patient is signed in and the data is there. */
export const navigationDeeplinkConfig = (visitor: LinkReader, parkRoute: ParkRoute): Linking => ({
  prefixes: [getEnv("DEEPLINK_BASE"), getEnv("LOGIN_LINK_BASE_URL"), getEnv("LOGIN_VERIFY_LINK_BASE_URL")],
  config: {
    screens: {
      RegisterNavigator: {
        screens: { LoginNavigator: { screens: { Login: "/verify", ResetPassword: "changePassword" } } },
      },
    },
  },
  getStateFromPath: (path, options) => {
    const linked = findLinkedRoute(path);
    const passwordForm = visitor.isInside ? findPasswordForm(path) : undefined;
    if (linked) {
      parkRoute(linked);
    } else if (path === "/LoginForm" || path === "LoginForm") {
      openLogin(visitor);
      return undefined;
    } else if (ACTIVATION_PATH.test(path)) {
      visitor.registration.activateAccountWithLink(path);
      return undefined;
    } else if (passwordForm) {
      // It waits for nothing, as the session may be over. Then the form stays: it stands before the sign-in, too.
      if (!navigationRef.isReady()) return { routes: [{ name: getFirstRoute(visitor) }, passwordForm] };
      openBesides("ResetPassword", passwordForm.params);
      return undefined;
    }
    return getDefaultState(path, options);
  },
});
