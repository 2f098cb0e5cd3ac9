import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from "@react-navigation/native";
import { areEqual } from "app/core/helpers/json";
import { findLastBeginning, markBesides } from "app/core/navigation/openedBesides";
import type { RouteName, RouteParams, Target } from "app/core/navigation/RouteParams";
import type { OwnNavigation } from "app/core/navigation/ScreenTable";
import { getStores } from "app/core/useStores";

type AnyState = NavigationState | PartialState<NavigationState>;

export const navigationRef = createNavigationContainerRef<RouteParams>();

const getState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
const getRoutes = () => getState()?.routes ?? [];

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
  const top = getRoutes().at(-1);
  if (!top || (top.name === name && areEqual(top.params, params))) return;
  navigationRef.dispatch(StackActions.push(name, params));
};

/** Opens a route above all others. */
export const openAbove = (route: PartialState<NavigationState>["routes"][number]) => {
  const state = getState();
  if (!state) return;
  const routes = [...state.routes, route];
  navigationRef.resetRoot({ ...state, index: routes.length - 1, routes } as NavigationState);
};

/**
 * Opens a route in place of all that has led to what is finished now, up to home or to where a message or a link had led
 * away.
 */
export const finishWith = <Name extends RouteName>(
  { dispatch }: Pick<OwnNavigation, "dispatch">,
  name: Name,
  params?: RouteParams[Name],
) => dispatch({ type: "FINISH_WITH", payload: { name, params } });

/** For what comes from outside while the patient may be in the middle of something, which stays below as it is. */
export const openBesides = (name: string, params?: object) => {
  const routes = getRoutes();
  const screen = params && "screen" in params ? params.screen : name;
  const isShown = areEqual(routes.at(-1)?.params, params) && navigationRef.getCurrentRoute()?.name === screen;
  if (isShown) navigateAsTold(name, params);
  else openAbove({ name, params, ...markBesides() });
};

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

/** For the end of work that takes its time: leads back to a route below, unless the patient has left that too. */
export const returnTo = (name: RouteName) => {
  const routes = getRoutes();
  const route = routes.slice(findLastBeginning(routes)).findLast((candidate) => candidate.name === name);
  if (route) navigateAsTold(name, route.params);
};

/** Opens a route that the backend names in place of the topmost screens. False if there is no such route. */
export const replaceAsTold = (screens: number, name: string, params?: object) => {
  const routes = getRoutes();
  if (!getState()?.routeNames.includes(name)) return false;
  const start = findLastBeginning(routes);
  const open = start > 0 && start >= routes.length - screens ? openBesides : navigateAsTold;
  navigationRef.dispatch(StackActions.pop(screens));
  open(name, params);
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

export const getPreviousRoute = () => getRoutes().at(-2) ?? null;

export const getActiveRouteName = (state: AnyState): string => {
  const route = state.routes[state.index ?? 0];
  return route.state ? getActiveRouteName(route.state) : route.name;
};
