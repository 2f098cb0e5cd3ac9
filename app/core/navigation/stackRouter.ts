import type { NavigationAction, ParamListBase, Router, StackNavigationState } from "@react-navigation/native";

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>;

const isResetToNothing = ({ type, payload }: NavigationAction) =>
  type === "RESET" && (payload as { routes?: unknown[] } | undefined)?.routes?.length === 0;

/**
 * The rules of every stack in the app, its `UNSTABLE_router`: going to a screen that lies below goes back to it
 * instead of opening it a second time, and a reset to no screens starts the stack anew.
 */
export const stackRouter = <Action extends NavigationAction>(original: StackRouter<Action>) => ({
  getStateForAction: ((state, action, options) => {
    if (isResetToNothing(action)) return original.getInitialState(options);
    const asked = action.type === "NAVIGATE" ? { ...action, payload: { ...action.payload, pop: true } } : action;
    return original.getStateForAction(state, asked, options);
  }) satisfies StackRouter<Action>["getStateForAction"],
});
