/** A browser can show the app in several tabs, which share one session. A phone shows it once. */
export const onReturnToTab = (_listener: () => void) => {};
export const startAnew = () => {};
/** For what only one tab may do at a time. */
export const takeTurn = <Result>(job: () => Promise<Result>): Promise<Result> => job();
