import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  type Route,
} from "@react-navigation/native";

type AnyState = NavigationState | PartialState<NavigationState>;
type RouteToOpen = { name: string; params?: object };

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/** Opens a route anywhere in the tree; one that lies below the current screen is gone back to. */
export const navigate = (name: string, params?: object) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
};

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

export const resetRoot = (state: PartialState<NavigationState> = { index: 0, routes: [] }) => {
  if (navigationRef.isReady()) navigationRef.resetRoot(state);
};

export const resetRoute = (index: number, routes: RouteToOpen[]) => resetRoot({ index, routes });

export const getPreviousRoute = (): Route<string> | null => {
  const routes = navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined;
  return (routes?.at(-2) as Route<string> | undefined) ?? null;
};

export const getActiveRouteName = (state: AnyState): string => {
  const route = state.routes[state.index ?? 0];
  return route.state ? getActiveRouteName(route.state) : route.name;
};
