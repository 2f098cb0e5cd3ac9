export const choicesRole: typeof import("./choicesRole").choicesRole = "radiogroup";
