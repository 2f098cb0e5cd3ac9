import type { NavigationState, PartialState } from "@react-navigation/native";

type State = NavigationState | PartialState<NavigationState>;

/** The screen that is seen: its parameters, and the names of the routes on the way to it as a path. */
export const getShownRoute = ({ routes, index = routes.length - 1 }: State): { path: string; params?: object } => {
  const { name, params, state } = routes[index];
  if (!state) return { path: `/${name}`, params };
  const inner = getShownRoute(state);
  return { path: `/${name}${inner.path}`, params: inner.params };
};
