/** In browsers the stack of screens sees to it, and dialogs to themselves. */
export const readFromTitle: typeof import("./readFromTitle").readFromTitle = () => () => {};
