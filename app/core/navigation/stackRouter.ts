import type {
  NavigationAction,
  NavigationState,
  ParamListBase,
  PartialState,
  Router,
  StackNavigationState,
} from "@react-navigation/native";
import { navigationRef } from "app/core/navigation/navigationService";
import { findLastBeginning, type Marked, markBesides } from "app/core/navigation/openedBesides";

type State = StackNavigationState<ParamListBase>;
type StackRouter<Action extends NavigationAction> = Router<State, Action>;
type AnyState = NavigationState | PartialState<NavigationState>;
type Target = { name: string; params?: object };

/** What a screen does with itself, and so in its own place, whatever lies above it by then. */
const OWN_STEPS = ["GO_BACK", "POP", "REPLACE", "FINISH_WITH", "SET_PARAMS"];

/** The routes that lead to an open screen, from the outermost stack on, and whether the patient sees it. */
const findWay = (state: AnyState | undefined, screen: string): { keys: string[]; isSeen: boolean } | undefined => {
  for (const [index, { key = "", state: inner }] of state?.routes.entries() ?? []) {
    const way = key === screen ? { keys: [], isSeen: true } : findWay(inner, screen);
    if (way) return { keys: [key, ...way.keys], isSeen: way.isSeen && index === state?.index };
  }
  return undefined;
};

/** Opens a route in place of all that a screen has come from, up to home or to where a message or a link had led away. */
const finishWith = (state: State, place: number, { name, params }: Target) => {
  if (!state.routeNames.includes(name)) return null;
  const { routes } = state;
  const start = findLastBeginning(routes.slice(0, place + 1));
  const route = { name, params, ...(start > 0 && markBesides()) };
  const remaining = [...routes.slice(0, start || 1), route, ...routes.slice(place + 1)];
  return { ...state, stale: true, routes: remaining } as PartialState<State>;
};

/**
 * The rules of every stack in the app, its `UNSTABLE_router`:
 *
 * - Going to a screen that lies below goes back to it instead of opening it a second time, though past what a message or
 *   a link has opened only home is gone back to.
 * - A screen's own `navigation` leads nobody on who has left it by then. One that is covered can still end or be
 *   replaced, and what lies above it stays.
 * - A reset to no screens starts the stack anew.
 */
export const stackRouter = <Action extends NavigationAction>(original: StackRouter<Action>) => ({
  getStateForAction: ((state, action, options) => {
    const { type, payload, source, target } = action;
    const { routes } = state;
    // By a target the phone tells what it has closed already.
    if (!target) {
      const isReady = navigationRef.isReady();
      const way = source && isReady ? findWay(navigationRef.getRootState(), source) : undefined;
      const place = source ? routes.findIndex(({ key }) => key === source || way?.keys.includes(key)) : state.index;
      if (place >= 0 && type === "FINISH_WITH") return finishWith(state, place, payload as Target);
      if (place >= 0 && OWN_STEPS.includes(type)) {
        const ownStep = { ...action, source: routes[place].key, target: state.key };
        const next = original.getStateForAction(state, ownStep, options);
        const { besides }: Marked = routes[place];
        if (next && besides && type === "REPLACE") Object.assign(next.routes[place], { besides });
        return next;
      }
      const isSeen = way ? way.isSeen : place >= 0;
      if (isReady && !isSeen) return state;
    }
    if (type === "NAVIGATE" || type === "PUSH") {
      const isHome = routes[0].name === (payload as Target).name;
      const start = isHome ? 0 : findLastBeginning(routes);
      const own = { ...state, index: state.index - start, routes: routes.slice(start) };
      const next = original.getStateForAction(own, { ...action, payload: { ...payload, pop: true } }, options) as State;
      return next && { ...next, index: next.index + start, routes: [...routes.slice(0, start), ...next.routes] };
    }
    const isEmpty = type === "RESET" && !(payload as State | undefined)?.routes.length;
    return isEmpty ? original.getInitialState(options) : original.getStateForAction(state, action, options);
  }) satisfies StackRouter<Action>["getStateForAction"],
  /** A stack that is covered stays so. */
  shouldActionChangeFocus: () => false,
});
