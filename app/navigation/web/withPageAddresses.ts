import { ALL_ACCOUNTS, HOME_DEFAULT_PATH } from "app/core/constants";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import { convertQueryStringToObject } from "app/core/helpers/links";
import { findGate, type Visitor as GateVisitor } from "app/core/navigation/navigationGate";
import type { ScreenRow } from "app/core/navigation/ScreenTable";
import type { Session } from "app/navigation/getFirstRoute";
import { insidePlaces } from "app/navigation/insideScreens";
import { isHomeOpen } from "app/navigation/isHomeOpen";
import { findLinkedRoute, type Linking } from "app/navigation/navigationDeeplinkConfig";
import { getShownRoute } from "app/navigation/web/getShownRoute";
import type { PageRoute } from "app/navigation/web/usePageHistory";

type AllowedValues = NonNullable<ScreenRow["addressValues"]>[string];

const toPath = (names: string[]) => `/${names.join("/")}`;

/** Some pages that lead back put a slash behind it. */
const pathOf = (address: string) => address.split("?")[0].replace(/(.)\/$/, "$1");

/** The screens that an address opens again. */
const REOPENED = new Map(
  insidePlaces.flatMap(({ path, row }) => (row.isReopened ? [[toPath(path), row] as const] : [])),
);

/**
 * Where other pages lead back to, and what a reload finds there. What came of the visit can only be told once the
 * patient's data is there.
 */
const RETURN_PATHS = new Map(
  insidePlaces.flatMap(({ path, row }) =>
    row.entryAddress ? [[row.entryAddress], path].map((names) => [toPath(names), path] as const) : [],
  ),
);

const isAllowed = (value: unknown, allowed: AllowedValues) => {
  if (typeof allowed !== "string") return allowed.includes(value);
  // In links null is mostly written as nothing.
  if (allowed === "number or null") return value === null || value === "" || typeof value === "number";
  return typeof value === allowed;
};

/** Nothing else gets from a screen into its address, and so into the browser's history, nor from there into a screen. */
const pickValues = (path: string, params: object = {}) =>
  Object.entries(REOPENED.get(path)?.addressValues ?? {}).flatMap(([name, allowed]) => {
    const value = new Map(Object.entries(params)).get(name);
    return isAllowed(value, allowed) ? [[name, value] as const] : [];
  });

const toAddress = (path: string, params?: object) => {
  const values = pickValues(path, params).map(([name, value]) => [name, String(value)]);
  return values.length ? `${path}?${new URLSearchParams(values)}` : path;
};

const readParams = (address: string) => {
  const path = pathOf(address);
  const values = Object.fromEntries(pickValues(path, convertQueryStringToObject(address)));
  // It doesn't tell for whom the screen was open, so the patient is asked again. That needn't be who is chosen in the lists.
  return REOPENED.get(path)?.hasOwnAccount ? { accountId: ALL_ACCOUNTS.id, ...values } : values;
};

const toRoute = ([name, ...inner]: string[], params: object): PageRoute =>
  inner.length ? { name, state: { routes: [toRoute(inner, params)] } } : { name, params };

const toParkedRoute = ([routeName, screen]: string[], params: object) =>
  ({ routeName, params: screen ? { screen, params } : params }) as GuestDeeplink;

/** The route that waits for the patient's data when the address is opened before the sign-in. */
export const findParkedRoute = (address: string): GuestDeeplink | undefined => {
  const linked = findLinkedRoute(address);
  if (linked) return linked;
  const path = pathOf(address);
  const returned = RETURN_PATHS.get(path);
  if (returned) return toParkedRoute(returned, readParams(toPath(returned)));
  return REOPENED.has(path) ? toParkedRoute(path.slice(1).split("/"), readParams(address)) : undefined;
};

type Visitor = Session & GateVisitor & { isInside: boolean };

/** The screen that an address opens again, or what stands in for it: not everything is open to everybody. */
const findOpenRoute = (address: string, visitor: Visitor): PageRoute | undefined => {
  const path = pathOf(address);
  // Home leads on to a link.
  if (!isHomeOpen(visitor) || !REOPENED.has(path) || findLinkedRoute(address)) return undefined;
  const names = path.slice(1).split("/");
  const gate = findGate(names[0], visitor);
  return gate ? { name: "IncompleteAccountMenuInfo", params: gate } : toRoute(names, readParams(address));
};

/** The same for the browser's buttons. What has come of a visit to another page is told only on the way back from it. */
export const findLeftRoute = (address: string, visitor: Visitor) =>
  REOPENED.get(pathOf(address))?.entryAddress ? undefined : findOpenRoute(address, visitor);

/** Gives the screens inside the web version their addresses. What the onboarding holds up waits like a link. */
export const withPageAddresses = (
  linking: Linking,
  visitor: Visitor,
  parkRoute: (route: GuestDeeplink) => void,
): Linking => ({
  ...linking,
  config: { screens: {} },
  /** The names of the routes on the way to the shown screen and, where they bring it back, its plain parameters. */
  getPathFromState: (state) => {
    const { path, params } = getShownRoute(state);
    if (path === toPath([HOME_DEFAULT_PATH])) return "/";
    return toAddress(path, params);
  },
  getStateFromPath: (address, options) => {
    const linked = linking.getStateFromPath?.(address, options);
    if (linked) return linked;
    const home = { name: HOME_DEFAULT_PATH };
    const route = findOpenRoute(address, visitor);
    if (route) return { routes: [home, route] };
    const parked = findParkedRoute(address);
    if (parked) parkRoute(parked);
    return isHomeOpen(visitor) ? { routes: [home] } : undefined;
  },
});
