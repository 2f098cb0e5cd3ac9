/** What a back button does: a slip of the hand must not end the visit. */
export const stay = () => {};
