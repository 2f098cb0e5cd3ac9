import type { NavigationAction, ParamListBase, Router, StackNavigationState } from "@react-navigation/native";

type State = StackNavigationState<ParamListBase>;
type StackRouter<Action extends NavigationAction> = Router<State, Action>;

/**
 * The rules of every stack in the app, its `UNSTABLE_router`: going to a screen that lies below goes back to it
 * instead of opening it a second time, a screen that replaces itself leaves alone what has been opened above it
 * meanwhile, and a reset to no screens starts the stack anew.
 */
export const stackRouter = <Action extends NavigationAction>(original: StackRouter<Action>) => ({
  getStateForAction: ((state, action, options) => {
    const { type, payload, source } = action;
    const answer = (changed: object) => original.getStateForAction(state, { ...action, payload: changed }, options);
    if (type === "NAVIGATE") return answer({ ...payload, pop: true });
    if (type === "REPLACE" && state.routes.some(({ key }) => key === source)) {
      return original.getStateForAction(state, { ...action, target: state.key }, options);
    }
    const isEmpty = type === "RESET" && !(payload as State | undefined)?.routes.length;
    return isEmpty ? original.getInitialState(options) : original.getStateForAction(state, action, options);
  }) satisfies StackRouter<Action>["getStateForAction"],
});
