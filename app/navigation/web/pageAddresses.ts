import type { NavigationState, PartialState } from "@react-navigation/native";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import { convertQueryStringToObject } from "app/core/helpers/links";
import type { Linking } from "app/navigation/navigationDeeplinkConfig";

type State = NavigationState | PartialState<NavigationState>;
type PartialRoute = PartialState<NavigationState>["routes"][number];

/**
 * The screens that a reload or a bookmark brings back. The steps between them live on what was chosen before,
 * which goes with the page, so those addresses lead home.
 */
const REOPENED_PATHS = [
  "/FacilitiesAndContact",
  "/FaqMenu",
  "/FiltersSearch",
  "/HealthProgram",
  "/HomeMyBooking",
  "/MyDoctors",
  "/Prescription",
  "/Referrals",
  "/ScheduleCart",
  "/SettingsHome",
  "/TestResults",
  "/UserData",
  "/DeclarationNavigator/Management",
  "/KelVoroNavigator/Instructions",
  "/MyBenefitsNavigator/MyBenefits",
  "/MyDocumentsNavigator/MyDocuments",
  "/MyPackageNavigator/MyPackage",
  "/OccupationalMedicineNavigator/OccupationalReferralList",
];

/** Where the national login node leads back to. The result can only be told once the patient's data is there. */
const RETURN_ROUTES: Record<string, GuestDeeplink> = {
  "/wkresult": { routeName: "WkVerificationScreen" },
  "/verifyDocumentSignature": {
    routeName: "DeclarationNavigator",
    params: { screen: "VerifyWKDocumentSignature" },
  },
};

/** Addresses that mails and the login node lead to while nobody is signed in. */
const signInAddresses: Linking["config"] = {
  screens: {
    RegisterNavigator: {
      screens: {
        VerifyWKAccountCreation: "verifyAccountCreation",
        LoginNavigator: { screens: { ResetPassword: "changePassword", WkLoginVerificationScreen: "wklogin" } },
      },
    },
  },
};

const LONGEST_VALUE = 100;

/** Records and long texts stay out of the address bar, and so out of the browser's history. */
const isPlain = (value: unknown) =>
  typeof value === "number" ||
  typeof value === "boolean" ||
  (typeof value === "string" && value !== "" && value.length <= LONGEST_VALUE);

const toQuery = (params: object = {}) => {
  const values = Object.entries(params).filter(([, value]) => isPlain(value));
  return values.length ? `?${new URLSearchParams(values.map(([name, value]) => [name, String(value)]))}` : "";
};

const getShownRoute = ({ routes, index = routes.length - 1 }: State): { path: string; params?: object } => {
  const { name, params, state } = routes[index];
  if (!state) return { path: `/${name}`, params };
  const inner = getShownRoute(state);
  return { path: `/${name}${inner.path}`, params: inner.params };
};

/** The names of the routes on the way to the shown screen and, where they bring it back, its plain parameters. */
export const getPageAddress = (state: State): string => {
  const { path, params } = getShownRoute(state);
  if (path === `/${HOME_DEFAULT_PATH}`) return "/";
  return REOPENED_PATHS.includes(path) ? path + toQuery(params) : path;
};

const toRoute = ([name, ...inner]: string[], params: object): PartialRoute =>
  inner.length ? { name, state: { routes: [toRoute(inner, params)] } } : { name, params };

const toParkedRoute = ([routeName, screen]: string[], params: Record<string, unknown>) =>
  ({ routeName, params: screen ? { screen, params } : params }) as GuestDeeplink;

/**
 * Gives the screens of the web version their addresses. What can't be opened yet, since nobody is signed in or the
 * onboarding comes first, waits like a link into the app.
 */
export const withPageAddresses = (
  linking: Linking,
  isHomeOpen: () => boolean,
  parkRoute: (route: GuestDeeplink) => void,
): Linking => ({
  ...linking,
  config: signInAddresses,
  getPathFromState: getPageAddress,
  getStateFromPath: (address, options) => {
    const linked = linking.getStateFromPath?.(address, options);
    if (linked) return linked;
    const [path] = address.split("?");
    const returned = RETURN_ROUTES[path];
    if (returned) parkRoute(returned);
    const home = { name: HOME_DEFAULT_PATH };
    if (!REOPENED_PATHS.includes(path)) return isHomeOpen() ? { routes: [home] } : undefined;
    const names = path.slice(1).split("/");
    const params = convertQueryStringToObject(address);
    if (isHomeOpen()) return { routes: [home, toRoute(names, params)] };
    parkRoute(toParkedRoute(names, params));
    return undefined;
  },
});
