const PREFIX = "zel.";

/** Stays with the tab while pages of others take turns with the app in it. A duplicate of the tab begins with a copy. */
export const tabStorage = {
  set: (key: string, text: string) => {
    try {
      window.sessionStorage.setItem(PREFIX + key, text);
    } catch {
      // Such a browser keeps nothing else for the way back either.
    }
  },
  getString: (key: string) => {
    try {
      return window.sessionStorage.getItem(PREFIX + key) ?? undefined;
    } catch {
      return undefined;
    }
  },
};
