const KEY = "zel.lent";

/** When the tab was last lent to somebody else's page, in milliseconds; 0 if the app was left in any other way. */
export const tabLoan = {
  get: () => {
    try {
      return Number(window.sessionStorage.getItem(KEY));
    } catch {
      return 0;
    }
  },
  set: (time: number) => {
    try {
      window.sessionStorage.setItem(KEY, String(time));
    } catch {
      // Such a browser keeps nothing else for the way back either.
    }
  },
};
