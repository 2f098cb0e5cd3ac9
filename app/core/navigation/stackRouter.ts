import type { NavigationAction, ParamListBase, Router, StackNavigationState } from "@react-navigation/native";

type State = StackNavigationState<ParamListBase>;
type StackRouter<Action extends NavigationAction> = Router<State, Action>;

/** As a change of the same stack, a reset also takes the screens that it leaves out of the browser's history. */
const toFullState = (state: State, asked: Partial<State> & Pick<State, "routes">) => ({
  ...state,
  index: asked.routes.length - 1,
  ...asked,
  stale: false,
});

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
    if (type !== "RESET") return original.getStateForAction(state, action, options);
    const asked = payload as State | undefined;
    return asked?.routes.length ? answer(toFullState(state, asked)) : original.getInitialState(options);
  }) satisfies StackRouter<Action>["getStateForAction"],
});
