import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  type Route,
  StackActions,
} from "@react-navigation/native";
import { areEqual } from "app/core/helpers/json";
import type { RouteName, RouteParams, Target } from "app/core/navigation/RouteParams";
import { getStores } from "app/core/useStores";

type AnyState = NavigationState | PartialState<NavigationState>;

export const navigationRef = createNavigationContainerRef<RouteParams>();

/** For a route that the backend names, with what it is opened with; one that there isn't opens nothing. */
export const navigateAsTold = (name: string, params?: object) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
};

/** Opens a route anywhere in the tree; one that lies below the current screen is gone back to. */
export const navigate = <Name extends RouteName>(
  name: Name,
  ...[params]: undefined extends RouteParams[Name] ? [params?: RouteParams[Name]] : [params: RouteParams[Name]]
) => navigateAsTold(name, params);

/** Opens a route above the current one even if it lies below already. A second press on the way opens nothing. */
export const push = <Name extends RouteName>(name: Name, params: RouteParams[Name]) => {
  const top = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined;
  if (!top || (top.name === name && areEqual(top.params, params))) return;
  navigationRef.dispatch(StackActions.push(name, params));
};

/**
 * For what comes from outside while the patient may be in the middle of something: opens the route above it, also where
 * the way back to it would close what has been begun.
 */
export const openBesides = (name: string, params?: { screen?: string } & object) => {
  if (!navigationRef.isReady()) return;
  const isBelow = navigationRef.getRootState()?.routes.some((route, index) => index > 0 && route.name === name);
  const isShown = navigationRef.getCurrentRoute()?.name === (params?.screen ?? name);
  if (isBelow && !isShown) navigationRef.dispatch(StackActions.push(name, params));
  else navigateAsTold(name, params);
};

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

/** For the end of work that takes its time: leads back to a route below, unless the patient has left that too. */
export const returnTo = (name: RouteName) => {
  const routes = navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : [];
  const route = routes.findLast((candidate) => candidate.name === name);
  if (route) navigateAsTold(name, route.params);
};

/** Opens a route that the backend names in place of the topmost screens. False if there is no such route. */
export const replaceAsTold = (screens: number, name: string, params?: object) => {
  if (!navigationRef.isReady() || !navigationRef.getRootState()?.routeNames.includes(name)) return false;
  navigationRef.dispatch(StackActions.pop(screens));
  navigateAsTold(name, params);
  return true;
};

/** For work that takes its time. The answer tells whether the patient has gone elsewhere meanwhile, or on to somebody else. */
export const watchLeaving = () => {
  const { accountStore } = getStores();
  const getPlace = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
  const start = getPlace();
  const person = accountStore.chosenAccount?.id;
  return () => getPlace() !== start || (person !== undefined && accountStore.chosenAccount?.id !== person);
};

export const resetRoot = (state: { index: number; routes: Target[] } = { index: 0, routes: [] }) => {
  if (navigationRef.isReady()) navigationRef.resetRoot(state);
};

export const resetRoute = (index: number, routes: Target[]) => resetRoot({ index, routes });

/** Opens a route right above the home screen: what lies between is finished. */
export const openAboveHome = <Name extends RouteName>(name: Name, params?: RouteParams[Name]) => {
  const home = navigationRef.isReady() ? navigationRef.getRootState()?.routes[0] : undefined;
  if (home) navigationRef.resetRoot({ index: 1, routes: [home, { name, params }] } as PartialState<NavigationState>);
};

export const getPreviousRoute = (): Route<string> | null => {
  const routes = navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined;
  return (routes?.at(-2) as Route<string> | undefined) ?? null;
};

export const getActiveRouteName = (state: AnyState): string => {
  const route = state.routes[state.index ?? 0];
  return route.state ? getActiveRouteName(route.state) : route.name;
};
