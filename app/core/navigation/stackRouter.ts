import type { NavigationAction, ParamListBase, Router, StackNavigationState } from "@react-navigation/native";
import { findLastBeginning, type Marked } from "app/core/navigation/openedBesides";

type State = StackNavigationState<ParamListBase>;
type StackRouter<Action extends NavigationAction> = Router<State, Action>;

/**
 * The rules of every stack in the app, its `UNSTABLE_router`: going to a screen that lies below goes back to it instead
 * of opening it a second time, though only home is gone back to past what a message or a link has opened; a screen that
 * replaces itself leaves alone what has been opened above it meanwhile; and a reset to no screens starts the stack anew.
 */
export const stackRouter = <Action extends NavigationAction>(original: StackRouter<Action>) => ({
  getStateForAction: ((state, action, options) => {
    const { type, payload, source } = action;
    const { routes } = state;
    if (type === "NAVIGATE" || type === "PUSH") {
      const isHome = routes[0].name === (payload as { name?: string }).name;
      const start = isHome ? 0 : findLastBeginning(routes);
      const own = { ...state, index: state.index - start, routes: routes.slice(start) };
      const next = original.getStateForAction(own, { ...action, payload: { ...payload, pop: true } }, options) as State;
      return next && { ...next, index: next.index + start, routes: [...routes.slice(0, start), ...next.routes] };
    }
    const place = routes.findIndex(({ key }) => key === source);
    if (type === "REPLACE" && place >= 0) {
      const next = original.getStateForAction(state, { ...action, target: state.key }, options);
      const { besides }: Marked = routes[place];
      if (next && besides) Object.assign(next.routes[place], { besides });
      return next;
    }
    const isEmpty = type === "RESET" && !(payload as State | undefined)?.routes.length;
    return isEmpty ? original.getInitialState(options) : original.getStateForAction(state, action, options);
  }) satisfies StackRouter<Action>["getStateForAction"],
});
