import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from "@react-navigation/native";
import { areEqual } from "app/core/helpers/json";
import { findLastBeginning, markBesides } from "app/core/navigation/openedBesides";
import type { ForWhom, RouteName, RouteParams, Target, ToldRoute } from "app/core/navigation/RouteParams";
import type { OwnNavigation } from "app/core/navigation/ScreenTable";
import { getStores } from "app/core/useStores";
import type { SharedRoot } from "app/RootStore";

type AnyState = NavigationState | PartialState<NavigationState>;

export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Android may open the app's window anew before the old one has gone, which then leaves the new one's screens alone. */
export const attachScreens = (container: NavigationContainerRef<RouteParams> | null) => {
  navigationRef.current = container;
  return () => {
    if (navigationRef.current === container) navigationRef.current = null;
  };
};

const getState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
const getRoutes = () => getState()?.routes ?? [];

type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

type Open = <Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) => void;

/** Opens a route anywhere in the tree; one that lies below the current screen is gone back to. */
export const navigate: Open = (name: string, params?: object) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
};

const setRoutes = (routes: AnyState["routes"][number][]) => {
  const state = getState();
  if (state) navigationRef.resetRoot({ ...state, index: routes.length - 1, routes } as NavigationState);
};

/** Opens a route above all others. */
export const openAbove = (route: AnyState["routes"][number]) => setRoutes([...getRoutes(), route]);

/** Closes all steps of a form that is done with, wherever the patient has gone meanwhile. */
export const closeSteps = (firstStep: RouteName) =>
  setRoutes(getRoutes().filter(({ name }) => !name.startsWith(firstStep)));

/**
 * Opens a route in place of all that has led to what is finished now, up to home or to where a message or a link had led
 * away.
 */
export const finishWith = <Name extends RouteName>(
  { dispatch }: Pick<OwnNavigation, "dispatch">,
  name: Name,
  ...[params]: ParamsOf<Name>
) => dispatch({ type: "FINISH_WITH", payload: { name, params } });

/** For what a message, a link or a record leads to. The patient may be in the middle of the same, which stays below as it is. */
export const openBesides: Open = (name: string, params?: object) => {
  const top = getRoutes().at(-1);
  // A stack that is named alone begins with its first screen.
  const screen = params && "screen" in params ? params.screen : (top?.state?.routeNames?.[0] ?? name);
  const isOpen = top?.name === name && areEqual(top.params, params);
  const isShown = isOpen && navigationRef.getCurrentRoute()?.name === screen;
  if (isShown) navigationRef.dispatch(CommonActions.navigate(name, params));
  else openAbove({ name, params, ...markBesides() });
};

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

/** For the end of work that takes its time: leads back to a route below, unless the patient has left that too. */
export const returnTo = (name: RouteName) => {
  const routes = getRoutes();
  const route = routes.slice(findLastBeginning(routes)).findLast((candidate) => candidate.name === name);
  if (route) navigationRef.dispatch(StackActions.popTo(name, route.params));
};

/**
 * Opens what the backend names in place of the topmost screens. For whom that is only the way there can tell. False if
 * there is no such route.
 */
export const openAsTold = ({ screen, params }: ToldRoute, { accountId }: ForWhom, replaced = 0) => {
  const routes = getRoutes();
  if (!getState()?.routeNames.includes(screen)) return false;
  const start = findLastBeginning(routes);
  const open = start > 0 && start >= routes.length - replaced ? openBesides : navigate;
  if (replaced > 0) navigationRef.dispatch(StackActions.pop(replaced));
  open(...([screen, { ...params, accountId }] as Parameters<Open>));
  return true;
};

const getPlace = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/** What each open screen works with, by the key of its route. */
const rootsInUse = new Map<string | undefined, SharedRoot>();

/** Tells with which stores a screen works, until the answer is called. */
export const noteRoot = (place: string, root: SharedRoot) => {
  rootsInUse.set(place, root);
  return () => {
    rootsInUse.delete(place);
  };
};

/** For whom the open screens are. */
export const getOpenAccounts = () => [...rootsInUse.values()].map(({ stores }) => stores.accountStore);

/** For whom a screen is, by the key of its route. */
export const getAccountAt = (place?: string) => (rootsInUse.get(place)?.stores ?? getStores()).accountStore;

/** For work that takes its time. The answer tells whether the patient has gone elsewhere meanwhile, or on to somebody else. */
export const watchLeaving = () => {
  const start = getPlace();
  const getPerson = () => getAccountAt(getPlace()).chosenAccount?.id;
  const person = getPerson();
  return () => getPlace() !== start || (person !== undefined && getPerson() !== person);
};

export const resetRoute = (index: number, routes: Target[]) => {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index, routes });
};

export const getPreviousRoute = () => getRoutes().at(-2) ?? null;

export const getActiveRouteName = (state: AnyState): string => {
  const route = state.routes[state.index ?? 0];
  return route.state ? getActiveRouteName(route.state) : route.name;
};
