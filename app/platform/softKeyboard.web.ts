/** A browser decides itself where its keyboard goes. */
export const setKeyboardOverlay: typeof import("./softKeyboard").setKeyboardOverlay = () => {};
