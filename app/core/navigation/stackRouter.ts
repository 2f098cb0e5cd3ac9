import type { NavigationAction, ParamListBase, Router, StackNavigationState } from "@react-navigation/native";
import { type Around, leadOut } from "app/core/navigation/leadOut";
import { findLastBeginning, type Marked } from "app/core/navigation/openedBesides";

type State = StackNavigationState<ParamListBase>;
type Routes = (State["routes"][number] & Marked)[];
type Target = { name: string; params?: object };
type StackRouter<Action extends NavigationAction> = Router<State, Action>;

/** Closes some routes, or puts another in their place. What a message or a link has opened still begins there. */
const closeRoutes = (state: State, first: number, last: number, opened: Routes = []): State => {
  const { besides }: Marked = state.routes[first] ?? {};
  const routes: Routes = [...state.routes.slice(0, first), ...opened, ...state.routes.slice(last + 1)];
  if (besides && routes[first]) routes[first] = { besides, ...routes[first] };
  return { ...state, index: routes.length - 1, routes };
};

/**
 * The rules of every stack in the app:
 *
 * - Going to a screen that lies below goes back to it instead of opening it a second time, though past what a message or
 *   a link has opened only home is gone back to. What shows one record always opens above.
 * - A screen's own `navigation` leads nobody on who has left it by then. One that is covered can still end or be
 *   replaced, and what lies above it stays.
 */
export const stackRouter = <Action extends NavigationAction>(original: StackRouter<Action>, around?: Around) => {
  type TakeStep = StackRouter<Action>["getStateForAction"];

  const goTo: TakeStep = (state, action, options) => {
    const { index, routes } = state;
    const { name, params } = action.payload as Target;
    // The menu's entries always bring the same ones, but each way there is to be told from the last.
    const payload = { ...action.payload, name, params: params && { ...params }, pop: true };
    const isHome = routes[0].name === payload.name;
    const isRecord = options.routeGetIdList[payload.name] !== undefined;
    const start = isRecord ? index : isHome ? 0 : findLastBeginning(routes);
    const own = { ...state, index: index - start, routes: routes.slice(start) };
    const next = original.getStateForAction(own, { ...action, payload }, options) as State | null;
    return next && { ...next, index: next.index + start, routes: [...routes.slice(0, start), ...next.routes] };
  };

  const takeStep: TakeStep = (state, action, options) => {
    const { type, source, target } = action;
    const { index, routes } = state;
    // By a target the phone tells what it has closed already.
    if (target) return original.getStateForAction(state, action, options);
    const place = source ? routes.findIndex(({ key }) => key === source) : index;
    if (place < 0) return state;
    if (type === "GO_BACK") {
      // Home is always there to go back to.
      const canEnd = routes.length > 1 && (place > 0 || around !== undefined);
      return canEnd ? closeRoutes(state, place, place) : null;
    }
    if (type === "REPLACE" || type === "FINISH_WITH") {
      const replace = { ...action, type: "REPLACE", source: routes[place].key, target: state.key };
      const next = original.getStateForAction(state, replace, options) as State | null;
      const start = type === "REPLACE" ? place : findLastBeginning(routes.slice(0, place + 1)) || 1;
      return next && closeRoutes(state, start, place, [next.routes[place]]);
    }
    const isSeen = !source || (place === index && (around?.isFocused() ?? true));
    if (!isSeen && type !== "SET_PARAMS") return state;
    return (type === "NAVIGATE" ? goTo : original.getStateForAction)(state, action, options);
  };

  return leadOut(takeStep, around);
};
