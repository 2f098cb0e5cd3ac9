import type {
  NavigationAction,
  NavigationProp,
  NavigationState,
  ParamListBase,
  Router,
} from "@react-navigation/native";

/** The screen that an inner navigator is itself. */
export type Around = Pick<NavigationProp<ParamListBase>, "dispatch" | "isFocused"> | undefined;

/** Makes what leads out of an inner navigator a step of the screen around it, so that each stack knows who leads on. */
export const leadOut = <State extends NavigationState, Action extends NavigationAction>(
  takeStep: Router<State, Action>["getStateForAction"],
  around: Around,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const { source, target, ...step } = action;
    const next = takeStep(state, action, options);
    if (next || !source || target || !around) return next;
    if (source === state.routes[state.index].key) around.dispatch(step);
    return state;
  },
  /** What is covered stays so. */
  shouldActionChangeFocus: () => false,
});
