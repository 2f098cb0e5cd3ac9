import type { NavigationState, PartialState } from "@react-navigation/native";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import { convertQueryStringToObject } from "app/core/helpers/links";
import { homePlaces } from "app/navigation/homeScreens";
import type { Linking } from "app/navigation/navigationDeeplinkConfig";
import { getShownRoute } from "app/navigation/web/getShownRoute";

type PartialRoute = PartialState<NavigationState>["routes"][number];

const toPath = (names: string[]) => `/${names.join("/")}`;

const REOPENED_PATHS = homePlaces.filter(({ row }) => row.isReopened).map(({ path }) => toPath(path));

/** Where other pages lead back to. What came of the visit there can only be told once the patient's data is there. */
const RETURN_PATHS = new Map(
  homePlaces.flatMap(({ path, row }) => (row.address ? [[toPath([row.address]), path] as const] : [])),
);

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

const toRoute = ([name, ...inner]: string[], params: object): PartialRoute =>
  inner.length ? { name, state: { routes: [toRoute(inner, params)] } } : { name, params };

const toParkedRoute = ([routeName, screen]: string[], params: object) =>
  ({ routeName, params: screen ? { screen, params } : params }) as GuestDeeplink;

/** The route that waits for the patient's data when the address is opened before the sign-in. */
export const findParkedRoute = (address: string): GuestDeeplink | undefined => {
  const [path] = address.split("?");
  const returned = RETURN_PATHS.get(path);
  if (returned) return toParkedRoute(returned, {});
  return REOPENED_PATHS.includes(path)
    ? toParkedRoute(path.slice(1).split("/"), convertQueryStringToObject(address))
    : undefined;
};

/** Gives the screens inside the web version their addresses. What the onboarding holds up waits like a link. */
export const withPageAddresses = (
  linking: Linking,
  isHomeOpen: () => boolean,
  parkRoute: (route: GuestDeeplink) => void,
): Linking => ({
  ...linking,
  config: { screens: {} },
  /** The names of the routes on the way to the shown screen and, where they bring it back, its plain parameters. */
  getPathFromState: (state) => {
    const { path, params } = getShownRoute(state);
    if (path === toPath([HOME_DEFAULT_PATH])) return "/";
    return REOPENED_PATHS.includes(path) ? path + toQuery(params) : path;
  },
  getStateFromPath: (address, options) => {
    const linked = linking.getStateFromPath?.(address, options);
    if (linked) return linked;
    const [path] = address.split("?");
    const home = { name: HOME_DEFAULT_PATH };
    if (isHomeOpen() && REOPENED_PATHS.includes(path)) {
      return { routes: [home, toRoute(path.slice(1).split("/"), convertQueryStringToObject(address))] };
    }
    const parked = findParkedRoute(address);
    if (parked) parkRoute(parked);
    return isHomeOpen() ? { routes: [home] } : undefined;
  },
});
