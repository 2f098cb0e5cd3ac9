/** A page of the app, as the browser's history has it. */
export type ShownPage = { key: string; address: string };

/** What the app shows, and how a press on the browser's back or forward button gets there. */
export type ShownApp = {
  /** Whose pages they are. */
  getPerson: () => string;
  /** From the first one to the one that is seen; none while the app has nothing to show. */
  getPages: () => ShownPage[];
  /** Leaves the page that is seen, unless it wants to stay. */
  goBack: () => void;
  /** Whether the address alone brings its page back. */
  canReopen: (address: string) => boolean;
  /** Opens it above the others. */
  reopen: (address: string) => void;
};
