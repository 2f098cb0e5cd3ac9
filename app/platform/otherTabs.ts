/** A browser can show the app in several tabs, which share one session. A phone shows it once. */
export const tellOtherTabsOfSignOut = () => {};
export const onSignOutInOtherTab = (_listener: () => void) => {};
