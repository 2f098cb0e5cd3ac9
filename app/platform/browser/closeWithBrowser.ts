type Close = () => void;

/** What lies over the page, the uppermost last. */
const open: Close[] = [];
const { history, navigation } = window;
const go = history.go.bind(history);

/** The app itself moves through the history, to follow its screens. Nobody has pressed a button then. */
let isOwnStep = false;
history.go = (steps) => {
  isOwnStep = true;
  go(steps);
};

/** Most presses lead one page back; newer browsers tell exactly. */
let lastMove = -1;
navigation?.addEventListener("currententrychange", ({ from }) => {
  lastMove = (navigation.currentEntry?.index ?? 0) - from.index;
});

/** Runs as soon as the page is back where a press has led away from. */
let closeOnReturn: Close | undefined;

/** A browser doesn't ask: it has moved by the time that the page learns of a press. Nobody else hears of this one. */
const handleMove = (event: PopStateEvent) => {
  const close = closeOnReturn;
  const isPress = !isOwnStep && !close;
  isOwnStep = false;
  closeOnReturn = isPress ? open.at(-1) : undefined;
  if (close || closeOnReturn) event.stopImmediatePropagation();
  // Whatever it does then isn't the browser's doing.
  if (close) setTimeout(close);
  if (closeOnReturn) go(-lastMove);
};
window.addEventListener("popstate", handleMove, true);

/** A press on the app's first page would lead out of it. */
const isOnFirstPage = () => {
  const index = navigation?.currentEntry?.index;
  return index !== undefined && !navigation.entries()[index - 1]?.sameDocument;
};

/** Until the returned function runs, the browser's back button closes this and leaves the page where it is. */
export const closeWithBrowser = (close: Close) => {
  if (isOnFirstPage()) history.pushState(history.state, "");
  open.push(close);
  return () => {
    open.splice(open.indexOf(close), 1);
  };
};
